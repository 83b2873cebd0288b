export type { FanfaresShowRequest } from './events';
export { GameBase } from './gameBase';
