import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { RichText } from '#engine/ui/richText';
import type { Point } from '#engine/utils/busEvents';
import type { StyleRecord } from '#engine/utils/commonStyles';
import { sayNumber } from './numbers.ts';

export interface CountTiming {
  /** It grows out of nothing in this time; without it, it is there at once. */
  popMs?: number;
  /** Then it stays, and fades. */
  stayMs?: number;
  fadeMs: number;
  /** Meanwhile it moves by so much of its parent's units. */
  drift?: { x?: number; y?: number; ms: number; delay?: number };
}

export interface CountNumber extends CountTiming {
  /** Where its middle is in the parent. */
  at: Point;
  /** Font, fill and the size at which it is seen; it has a white rim unless this says otherwise. */
  style: StyleRecord;
  /** The parent is a slot of a skeleton, where y points up. */
  inSlot?: boolean;
}

export const POP_UP: CountTiming = { popMs: 500, stayMs: 250, fadeMs: 500 };

/** Shows the number that has just been counted, and completes when it has faded and is gone. */
export async function showCount(scope: Scope, parent: Container, number: number, options: CountNumber): Promise<void> {
  const { at, style, inSlot, popMs = 0, stayMs = 0, fadeMs, drift } = options;
  const text = parent.addChild(new RichText({ text: `${number}`, style: { stroke: { color: 'white', width: 8 }, ...style } }));
  text.eventMode = 'none';
  text.anchor.set(0.5);
  text.position.copyFrom(at);

  const { position, scale } = text;
  const size = { x: 1, y: inSlot ? -1 : 1 };
  const tweens = [];
  if (drift) {
    const to = { x: at.x + (drift.x ?? 0), y: at.y + (drift.y ?? 0) };
    const way = scope.tween(position).to(to, drift.ms);
    tweens.push(way.delay(drift.delay ?? 0).start());
  }
  if (popMs) {
    scale.set(0);
    text.alpha = 0;
    tweens.push(scope.tween(scale).to(size, popMs).start(), scope.tween(text).to({ alpha: 1 }, popMs).start());
  } else scale.copyFrom(size);

  await scope.wait(popMs + stayMs);
  await scope.move(text, { alpha: 0 }, fadeMs);
  for (const tween of tweens) tween.stop();
  if (!text.destroyed) text.destroy();
}

/** The same, and the voice says it. */
export function countAloud(scope: Scope, parent: Container, number: number, options: CountNumber): Promise<void> {
  void sayNumber(scope, number);
  return showCount(scope, parent, number, options);
}
