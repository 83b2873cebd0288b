import type { Container } from 'pixi.js';

interface MascotEvent {
  /** What reports call the game. */
  source: string;
  eventName: 'app_sc_mainCharacterShow' | 'app_sc_mainCharacterClicked';
}

declare module '../../../engine/utils/busEvents.ts' {
  interface BusEvents {
    /** The mascot has come on stage, or has been tapped. */
    'moscot.character.event': [event: MascotEvent];
    /** A good moment for a reward, to be shown in that container; `rewardY` is a share of the screen's height. */
    'meta.tryShowRandomReward': [parent: Container, place?: { direction: number; rewardY: number }];
    /** A banner has made the scene smaller. */
    'ads.scale': [];
  }
}
