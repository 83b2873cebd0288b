import type { Loader } from '../network/loader.ts';

/** What the app builds for the engine: services of the frame around the games, known here only by what the start and the frames need. */
export interface AppService {
  /** Queues the service's files. They may arrive while the child already looks at the map. */
  preload(loader: Loader): void;
  /** Builds its screens, once the files are there. */
  create(): void | Promise<void>;
}

export interface HelperHandService extends AppService {
  subscribe(): void;
  update(): void;
}

export interface FanfaresService extends AppService {
  subscribe(): void;
}

export interface AppServices {
  levelProgress: AppService;
  helperHand: HelperHandService;
  fanfares: FanfaresService;
  migration: { migrate(): Promise<void> };
  appsflyer: { Init(): void };
  /** These work by the bus alone, and fetch their screens when they need them. */
  genericPopup: object;
  parental: object;
  rateUs: object;
  consent: object;
  privacyPolicy: object;
  ageSurvey: object;
  allowTracking: object;
  onboardingSurvey: object;
  ads: object;
  facebook: object;
  updater: object;
  cross: object;
}

export type AppServiceClasses = { readonly [K in keyof AppServices]: new () => AppServices[K] };
