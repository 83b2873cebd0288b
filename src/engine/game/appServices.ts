import type { Loader } from '../network/loader.ts';

/** A service of the app with files of its own. The engine creates the object, and the app loads the files later. */
export interface AppService {
  /** Queues the service's files. They may be loaded while the map is already visible. */
  preload(loader: Loader): void;
  /** Creates the service's screens when its files have been loaded. */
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
  /** The engine calls no methods of the following services. They react to events, and load their screens when they need them. */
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
