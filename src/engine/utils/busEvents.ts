import type { GameMetadata } from '../game/gameMetadata.ts';
import type { Locale } from '../languages.ts';

export interface Point {
  x: number;
  y: number;
}

/**
 * All events of the bus with their arguments. A feature declares its events next to its own code:
 * `declare module '<path>/engine/utils/busEvents.ts' { interface BusEvents { 'hand.tap': [point: Point] } }`.
 */
export interface BusEvents {
  'application.pause': [];
  'application.resume': [];
  'network.state.change': [connected: boolean];
  /** A touch ended, no matter where it began. Points are in stage coordinates, and the mouse has the ID 0. */
  'input.click': [point: Point, touchId: number];
  'input.clickStart': [point: Point, touchId: number];
  /** A finger or pressed mouse moved. */
  'input.hold': [point: Point, touchId: number];
  'input.clickCancel': [point: Point, touchId: number];
  'input.backbutton': [];
  'input.active': [];
  'input.inactive': [];
  'scene.start': [scene: { name: string; meta?: GameMetadata }];
  'scene.destroy': [scene: { name: string; meta?: GameMetadata }];
  'scene.show': [scene: { name: string; metadata?: GameMetadata }];
  'scene.show.complete': [scene: { name: string; metadata?: GameMetadata }];
  'scene.reset.complete': [scene: { name: string; metadata?: GameMetadata }];
  /** Request to cover the screen. The listener must call `covered` when the whole screen is hidden. */
  'overlay.show': [covered: () => void];
  'overlay.hide': [];
  'remotes.activate': [];
  'remotes.fetch': [];
  'localization.changed': [language: Locale];
  'analytics.logEvent': [event: { name: string; params: Record<string, unknown> }];
}
