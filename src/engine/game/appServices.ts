/** What the app builds for the engine: services of the frame around the games, known here only by what the main loop and the start need. */
export interface AppService {
  preload(): void;
  create(): void;
}

export interface AppServices {
  genericPopup: AppService;
  levelProgress: AppService;
  parental: AppService;
  helperHand: AppService & { subscribe(): void; update(): void };
  fanfares: { preload(): void; subscribe(): void };
}

export type AppServiceClasses = { readonly [K in keyof AppServices]: new () => AppServices[K] };
