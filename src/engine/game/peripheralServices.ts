import { Game } from '.';

/** The game frame asks before every exit, next and replay ("menu"), the settings when a parent does ("info"). */
export interface RateUsRequest {
  type: 'menu' | 'info';
  callback: () => void;
}

declare module '../utils/busEvents' {
  interface BusEvents {
    'consent.show': [done?: () => void];
    /** The question of consent has been dealt with for this time. */
    'consent.complete': [];
    'privacy.show': [done: () => void];
    'agesurvey.show': [done: (shown?: boolean) => void];
    'allowTracking.show': [done: (shown?: boolean) => void];
    'rateus.show': [request: RateUsRequest];
    'ads.disable': [];
    'ads.interstitial.show': [
      scene: string,
      source: 'gameStart' | 'gameFinish' | 'gameRestart',
      answer?: (result: string, data: unknown) => void,
    ];
  }
}

/** Stands in its place and does nothing yet. */
class Reserved {}

/** The same for a service with screens of its own, which the lobby sets up. */
class ReservedScreens {
  preload(): void {}
  create(): void {}
}

class RateUs extends ReservedScreens {
  constructor() {
    super();
    Game.broadcast.subscribe('rateus.show', ({ callback }) => callback());
  }
}

class AgeSurvey extends ReservedScreens {
  constructor() {
    super();
    Game.broadcast.subscribe('agesurvey.show', (done) => done(false));
  }
}

/** Answers for the privacy and tracking pages too. */
class Consent {
  constructor() {
    const { broadcast } = Game;
    broadcast.subscribe('consent.show', (done) => {
      broadcast.publish('privacy.show', () => {
        broadcast.publish('consent.complete');
        done?.();
      });
    });
    broadcast.subscribe('privacy.show', (done) => done());
    broadcast.subscribe('allowTracking.show', (done) => done(false));
  }
}

class Ads {
  constructor() {
    Game.broadcast.subscribe('ads.interstitial.show', (_scene, _source, answer) => answer?.('disabled', null));
  }
}

/**
 * The services around the games that ask, advertise, measure and update. None of them shows anything yet; each answers at once
 * what it is asked, so that nobody waits.
 */
export const peripheralServices = {
  rateUs: RateUs,
  ageSurvey: AgeSurvey,
  consent: Consent,
  ads: Ads,
  onboardingSurvey: ReservedScreens,
  facebook: Reserved,
  appsflyer: Reserved,
};

export type PeripheralServices = { [K in keyof typeof peripheralServices]: InstanceType<(typeof peripheralServices)[K]> };
