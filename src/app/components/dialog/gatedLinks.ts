/** Links for parents, which open after the parental gate. */
import { Game } from '#engine/game';
import { deployment } from '../../services/deployment.ts';
import { openAddress } from '../../services/links.ts';

const behindGate = (address: string, what: string): void =>
  Game.broadcast.publish('parentalgate.show', { cb: () => openAddress(address, what) });

export const openPrivacyPolicy = (): void => behindGate(deployment.privacyPolicyUrl, 'the privacy policy');
export const openTermsOfUse = (): void => behindGate(deployment.termsOfUseUrl, 'the terms of use');
