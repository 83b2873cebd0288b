import { ColorMatrixFilter, Container, Graphics, Rectangle } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { KEY_HEIGHT, type Key, keyBoardColors, keys, SLIDE_MS } from './config.ts';
import { H, W } from './measures.ts';
import { picture } from './parts.ts';

const KEY_WIDTH = W / 3;
const GAP = 6;
const LIP = 14;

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
      const button = this.addChild(this.makeButton(key, keyBoardColors[i]!));
      button.position.set(((i % 3) - 1) * KEY_WIDTH, H / 2 + (Math.floor(i / 3) - 3.5) * KEY_HEIGHT);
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

  private makeButton(key: Key, color: number): Container {
    const hitArea = new Rectangle(-KEY_WIDTH / 2, -KEY_HEIGHT / 2, KEY_WIDTH, KEY_HEIGHT);
    const { x, y, width, height } = hitArea.clone().pad(-GAP);
    const cap = new Graphics();
    cap.roundRect(x, y, width, height, 40).fill(color);
    cap.roundRect(x, y, width, height, 40).fill({ color: 0x30104a, alpha: 0.3 });
    cap.roundRect(x, y, width, height - LIP, 40).fill(color);
    cap.roundRect(x + 24, y + 14, 54, 16, 8).fill({ color: 0xffffff, alpha: 0.5 });
    const children = [cap, picture(key, { y: -LIP / 2 })];
    return new Container({ label: `key_${key}`, eventMode: 'static', cursor: 'pointer', hitArea, children });
  }
}
