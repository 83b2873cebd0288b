import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { RichText } from '#engine/ui/richText';
import type { Point } from '#engine/utils/busEvents';
import { countStyle } from './digits.ts';
import { sayNumber } from './numbers.ts';

export interface CountTiming {
  /** Time in which the number grows from nothing. Without it, the number appears at once. */
  popMs?: number;
  /** Time for which the number then stays before it fades. */
  stayMs?: number;
  fadeMs: number;
  /** Movement while the number is shown, in units of its parent. */
  drift?: { x?: number; y?: number; ms: number; delay?: number };
}

export interface CountNumber extends CountTiming {
  /** Position of the number's centre in the parent. */
  at: Point;
  /** Height of a line in pixels. */
  size: number;
  /** Key of the number's font, if the game has its own. */
  font?: string;
  /** Whether the parent is a slot of a skeleton, where y points up. */
  inSlot?: boolean;
}

export const POP_UP: CountTiming = { popMs: 500, stayMs: 250, fadeMs: 500 };

/** Shows the number that has just been counted. Resolves when it has faded and been removed. */
export async function showCount(scope: Scope, parent: Container, number: number, options: CountNumber): Promise<void> {
  const { at, size, font, inSlot, popMs = 0, stayMs = 0, fadeMs, drift } = options;
  const text = parent.addChild(new RichText({ text: `${number}`, style: countStyle(number, size, font) }));
  text.eventMode = 'none';
  text.anchor.set(0.5);
  text.position.copyFrom(at);

  const { position, scale } = text;
  const full = { x: 1, y: inSlot ? -1 : 1 };
  const tweens = [];
  if (drift) {
    const to = { x: at.x + (drift.x ?? 0), y: at.y + (drift.y ?? 0) };
    const way = scope.tween(position).to(to, drift.ms);
    tweens.push(way.delay(drift.delay ?? 0).start());
  }
  if (popMs) {
    scale.set(0);
    text.alpha = 0;
    tweens.push(scope.tween(scale).to(full, popMs).start(), scope.tween(text).to({ alpha: 1 }, popMs).start());
  } else scale.copyFrom(full);

  await scope.wait(popMs + stayMs);
  await scope.move(text, { alpha: 0 }, fadeMs);
  for (const tween of tweens) tween.stop();
  if (!text.destroyed) text.destroy();
}

/** Shows the number like `showCount`, and says it. */
export function countAloud(scope: Scope, parent: Container, number: number, options: CountNumber): Promise<void> {
  void sayNumber(scope, number);
  return showCount(scope, parent, number, options);
}
