export type { FanfaresShowRequest } from './events.ts';
export { GameBase } from './gameBase.ts';
