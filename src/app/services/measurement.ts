/** Starts the native services that measure how people use the app and how they found it, but only if the family has given its consent. */
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { hasConsent } from './consent.ts';
import { deployment } from './deployment.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'appsFlyer.allowed': [];
    'appsFlyer.banned': [];
  }
}

/** Calls a native service and logs the result. Logs nothing if the native app does not offer this service. */
async function logged(call: () => Promise<unknown> | undefined, success: (result: unknown) => string, failure: string): Promise<void> {
  try {
    const answer = call();
    if (answer) console.log(success(await answer));
  } catch (error) {
    console.error(`${failure}${error}`);
  }
}

/** Sends app events to the social network, and lets advertising networks know which advertisements led to an installation. */
export class Facebook {
  constructor() {
    this.measure();
    this.setAdvertiserTrackingEnabled();
    Game.broadcast.subscribe('consent.complete', () => this.measure());
    Game.broadcast.subscribe('consent.allow', () => this.setAdvertiserTrackingEnabled());
  }

  private measure(): void {
    if (!hasConsent() || !Game.device.isMobile) return;
    const phone = getPhone();
    const name = 'Facebook _setAutoLogAppEventsEnabled';
    void logged(
      () => phone.socialEvents?.setAutoLogAppEventsEnabled(true),
      () => `${name} success`,
      `${name} error: `,
    );
    if (!Game.device.isIOS) return;
    const skad = '[SKAD]registerAppForAdNetworkAttribution';
    void logged(
      () => phone.registerAppForAdNetworkAttribution?.(),
      (result) => `${skad}: ${result}`,
      `${skad} error: `,
    );
  }

  private setAdvertiserTrackingEnabled(): void {
    if (!hasConsent() || !Game.device.isIOS) return;
    const name = 'Facebook setAdvertiserTrackingEnabled';
    void logged(
      () => getPhone().socialEvents?.setAdvertiserTrackingEnabled(true),
      () => `${name} success`,
      `${name} error: `,
    );
  }
}

/** Reports which advertising campaign led to this installation. Does nothing until `Init` is called. */
export class Appsflyer {
  Init(): void {
    const { attributionDevKey: devKey, attributionAppId: appId } = deployment;
    if (!hasConsent() || !devKey) {
      console.log(`Attribution is not started: ${devKey ? 'there is no consent' : 'no key is set'}.`);
      return;
    }
    const foriOS = Game.device.isIOS && { appId, waitForATTUserAuthorization: 10 };
    const options = { devKey, isDebug: true, onInstallConversionDataListener: true, ...foriOS };
    void logged(
      () => getPhone().attribution?.start(options),
      (result) => `AF init ${result}`,
      'AF failed ',
    );
    if (!Game.prefs.getBoolean('appsFlyer.allowed', true)) this.banned();
    Game.broadcast.subscribe('appsFlyer.allowed', () => this.allowed());
    Game.broadcast.subscribe('appsFlyer.banned', () => this.banned());
  }

  allowed(): void {
    getPhone().attribution?.anonymizeUser(false);
  }

  banned(): void {
    getPhone().attribution?.anonymizeUser(true);
  }
}
