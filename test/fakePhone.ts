import type { PhoneBridge, TrackingStatus } from '../src/engine/platform/phoneBridge.ts';

export interface FakePhone {
  platformId: 'android' | 'ios';
  /** What iOS says about tracking, and then what its prompt is answered with. "broken" makes it fail. */
  tracking?: [status: string, answer?: string];
  country?: string;
  offline?: boolean;
}

declare global {
  /** What the app has asked of the fake phone: the name of each call, and its arguments as JSON. */
  var phoneCalls: string[];
}

/** Puts a phone with all its services in the browser's place. It uses nothing around it, so that it runs in a page too. */
export function installFakePhone({ platformId, tracking = ['authorized'], country, offline }: FakePhone): void {
  globalThis.phoneCalls = [];
  const noted =
    <T = void>(name: string, answer?: T) =>
    async (...args: unknown[]) => {
      phoneCalls.push([name, ...args.map((value) => JSON.stringify(value))].join(' '));
      if (answer === 'broken') throw new Error(`${name} is broken`);
      return answer as T;
    };
  const iOS: Partial<PhoneBridge> = {
    tracking: { status: noted('status', tracking[0] as TrackingStatus), request: noted('prompt', tracking[1] as TrackingStatus) },
    registerAppForAdNetworkAttribution: noted('adNetwork'),
  };
  globalThis.phone = {
    platformId,
    isOnline: () => !offline,
    countries: async () => ({ sim: country }),
    appInfo: async () => ({ name: 'Tom & Co 100%', versionNumber: '2.1', versionCode: '21' }),
    openAddress: noted('open'),
    openStorePage: noted('store'),
    logEvent: noted('logEvent'),
    exit: noted('exit'),
    share: noted('share'),
    advertisingId: noted('advertisingId', 'ad-1234'),
    socialEvents: { setAutoLogAppEventsEnabled: noted('appEvents'), setAdvertiserTrackingEnabled: noted('advertiserTracking') },
    attribution: { start: noted('attribution'), anonymizeUser: noted('anonymize') },
    ...(platformId === 'ios' && iOS),
  };
}
