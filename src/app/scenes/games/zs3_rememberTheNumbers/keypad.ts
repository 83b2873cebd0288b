import { ColorMatrixFilter, Container, Rectangle } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { type Key, keys, ROW_COLORS, SLIDE_MS } from './config.ts';
import { H, KEY } from './measures.ts';
import { picture } from './parts.ts';

/**
 * Twelve coloured keys, which light up under a finger. Until they are needed, they are hidden below the phone's screen. Each press is emitted as
 * "key".
 */
export class Keypad extends Container {
  private readonly light = new ColorMatrixFilter({ resolution: 'inherit' });

  constructor(private readonly scope: Scope) {
    super({ y: H });
    this.light.brightness(1.5, true);
    scope.own(() => this.light.destroy());
    for (const [i, key] of keys.entries()) {
      const row = Math.floor(i / 3);
      const button = this.addChild(this.makeButton(key, ROW_COLORS[row]!));
      button.position.set(((i % 3) - 1) * KEY.w, H / 2 + (row - 3.5) * KEY.h);
      button.on('pointerdown', () => {
        button.filters = [this.light];
        this.emit('key', key);
      });
      for (const event of ['pointerup', 'pointerupoutside', 'pointerout']) button.on(event, () => (button.filters = []));
    }
  }

  buttonOf(key: Key): Container {
    return this.children[keys.indexOf(key)]!;
  }

  slide(isIn: boolean): Promise<void> {
    // Switches off the light of all keys. One may still be lit, because the system can cancel a touch.
    for (const button of this.children) button.filters = [];
    return this.scope.move(this, { y: isIn ? 0 : H }, SLIDE_MS);
  }

  private makeButton(key: Key, tint: number): Container {
    const hitArea = new Rectangle(-KEY.w / 2, -KEY.h / 2, KEY.w, KEY.h);
    const children = [picture('KEY', { tint }), picture(key, { y: -8 })];
    return new Container({ label: `key_${key}`, eventMode: 'static', cursor: 'pointer', hitArea, children });
  }
}
