import type { Container } from 'pixi.js';

interface MascotEvent {
  /** Name of the game in analytics events. */
  source: string;
  eventName: 'app_sc_mainCharacterShow' | 'app_sc_mainCharacterClicked';
}

declare module '../../../engine/utils/busEvents.ts' {
  interface BusEvents {
    /** Published when the mascot has appeared or has been tapped. */
    'moscot.character.event': [event: MascotEvent];
    /** Published when a reward can be shown in this container. `rewardY` is a fraction of the screen's height, and `direction` is always 0. */
    'meta.tryShowRandomReward': [parent: Container, place?: { direction: number; rewardY: number }];
    /** Published when an advertising banner has reduced the size of the scene. */
    'ads.scale': [];
  }
}
