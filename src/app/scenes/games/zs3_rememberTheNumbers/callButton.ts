import { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { throb } from '#kit/motion/glide';
import { W } from './measures.ts';
import { picture } from './parts.ts';

const ASIDE = 250;

/** The green button that starts the call. It appears when the number is complete. */
export class CallButton extends Container {
  readonly place: { x: number; y: number };

  constructor(private readonly scope: Scope) {
    super({ label: 'callButton', visible: false, eventMode: 'static', cursor: 'pointer', children: [picture('BG'), picture('PHONE')] });
    this.place = { x: W / 2 - this.width / 2 - 30, y: -288 };
  }

  /** Slides the button in and lets it pulse. Resolves when it has been tapped. */
  async offer(): Promise<void> {
    const { scope, place } = this;
    let isWaiting = true;
    const beckon = async () => {
      await scope.wait(500);
      scope.play('system_slide');
      await scope.move(this, { x: place.x }, 400, Easing.outBack);
      while (isWaiting) {
        await scope.wait(2000);
        await throb(scope, this, [0.9, 1], 300, Easing.outBack);
      }
    };
    this.position.set(place.x + ASIDE, place.y);
    this.visible = true;
    void beckon();
    await scope.next(this, 'pointerdown');
    this.visible = isWaiting = false;
  }
}
