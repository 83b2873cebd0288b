/*
 * Tests the size, texture and text style of buttons by emitting pointer events on them directly.
 * Each test gets its own clock, tween manager, texture cache and silent audio in `Game`. No frames
 * are drawn, so the tests advance the animations themselves with `Game.tween.update`.
 */
import { Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AudioManager } from '../audioManager.ts';
import { TextButton } from '../draftBuilder/widgets/textButton.ts';
import { Game } from '../game/index.ts';
import { Cache } from '../network/cache.ts';
import type { Time } from '../time.ts';
import { TweenManager } from '../utils/tween.ts';
import { Button } from './button.ts';
import type { RichText } from './richText.ts';

beforeEach(() => {
  Game.time = { lastTime: 0 } as Time;
  Game.tween = new TweenManager();
  Game.cache = new Cache();
  // The label repeats the key, so a test can tell which texture is shown.
  for (const key of ['out', 'down', 'disabled']) Game.cache.addTexture(key, new Texture({ label: key }));
  Game.audio = { play: vi.fn() } as unknown as AudioManager;
});

// Pressed, the scale is 0.5 * 0.8 = 0.4. After "pointerup" the state is `over`, which has no key
// here, so the `out` texture is shown.
test.each([
  { name: 'shrinks when it is pressed', events: ['pointerdown'], scale: 0.4, frame: 'down' },
  { name: 'has its old size when it is released', events: ['pointerdown', 'pointerup'], scale: 0.5, frame: 'out' },
  {
    name: 'has its old size after a finger has slid off',
    events: ['pointerdown', 'pointerout', 'pointerupoutside'],
    scale: 0.5,
    frame: 'out',
  },
  { name: 'has its old size when it is disabled while pressed', events: ['pointerdown', 'disable'], scale: 0.5, frame: 'disabled' },
  { name: 'has its old size after many quick taps', events: Array(4).fill(['pointerdown', 'pointerup']).flat(), scale: 0.5, frame: 'out' },
])('a mirrored button $name', ({ events, scale, frame }) => {
  const button = new Button({ out: 'out', down: 'down', disabled: 'disabled' });
  button.scale.set(-0.5, 0.5);
  for (const [i, event] of events.entries()) {
    if (event === 'disable') button.disable();
    else button.emit(event, {});
    Game.time.lastTime = i * 30;
    // Events are 30 ms apart but a change of size takes 100 ms, so each event interrupts the
    // animation before it. Sizes must not drift when that happens.
    Game.tween.update(i * 30);
  }
  // Late enough for the last animation to finish.
  Game.tween.update(1000);
  expect([button.scale.x, button.scale.y, button.texture.label]).toEqual([-scale, scale, frame]);
});

test('a button that is destroyed while it is animated leaves no tween', () => {
  const button = new Button({ out: 'out' });
  button.emit('pointerdown', {} as never);
  button.destroy();
  // A tween that was left would go on changing the scale of a destroyed button.
  expect(Game.tween.count).toBe(0);
});

test("the text style of a button depends on the button's state", () => {
  const style = (fontSize: number) => ({ fontSize });
  const frames = { out: 'out' };
  const button = new TextButton({ frames, text: 'Go', style: style(1), styleDown: style(2), styleDisabled: style(3) });
  const label = button.children[0] as RichText;
  const seen = ['pointerdown', 'pointerup', 'pointerover', 'pointerdown', 'pointerout'].map((event) => {
    button.emit(event, {});
    return label.style.fontSize;
  });
  button.disable();
  seen.push(label.style.fontSize);
  button.enable();
  seen.push(label.style.fontSize);
  // Size 2 belongs to the two presses and 3 to the disabled button. Sliding off and enabling both
  // bring back 1.
  expect(seen).toEqual([2, 1, 1, 2, 1, 3, 1]);
});
