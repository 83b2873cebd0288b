import type { PhoneBridge, TrackingStatus } from '../src/engine/platform/phoneBridge.ts';

export interface FakePhone {
  platformId: 'android' | 'ios';
  /** Tracking status on iOS, and the parents' answer when the system asks for permission. With "broken", the call fails. */
  tracking?: [status: string, answer?: string];
  country?: string;
  offline?: boolean;
  /** Address of the phone's files, which `test/phoneStorage.ts` serves. Without it, the phone cannot store files. */
  data?: string;
}

declare global {
  /** Calls of the app to the fake phone: the name of each call, and its arguments as JSON. */
  var phoneCalls: string[];
}

/** Simulates a phone with all its services. The function uses nothing from outside, so that it can also run in a page. */
export function installFakePhone({ platformId, tracking = ['authorized'], country, offline, data }: FakePhone): void {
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
  const ask = async (method: string, address: string, body?: BodyInit) => {
    // A request that is interrupted because the page closes never resolves.
    const response = await fetch(address, { method, body }).catch(() => new Promise<never>(() => {}));
    if (response.status !== 200) throw new Error(`${method} ${address} is refused`);
    return response;
  };
  const has = (address: string) =>
    ask('HEAD', address).then(
      () => true,
      () => false,
    );
  const storage = (data: string): Partial<PhoneBridge> => ({
    files: {
      directories: { data },
      has,
      list: async (folder) => (await ask('GET', `${folder}?list`)).json(),
      read: async (file) => new Uint8Array(await (await ask('GET', file)).arrayBuffer()),
      write: async (file, bytes) => void (await ask('PUT', file, bytes)),
      remove: async (address) => void (await ask('DELETE', address)),
    },
    findFile: async (path) => ((await has(data + path)) ? data + path : undefined),
  });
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
    ...(data && storage(data)),
  };
}
