/** Links for parents. They open only after the parental gate has been passed. */
import { Game } from '#engine/game';
import { deployment } from '../../services/deployment.ts';
import { openAddress } from '../../services/links.ts';

const behindGate = (address: string, what: string): void =>
  Game.broadcast.publish('parentalgate.show', { cb: () => openAddress(address, what) });

export const openPrivacyPolicy = (): void => behindGate(deployment.privacyPolicyUrl, 'the privacy policy');
export const openTermsOfUse = (): void => behindGate(deployment.termsOfUseUrl, 'the terms of use');
