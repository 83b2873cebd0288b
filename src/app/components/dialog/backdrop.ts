import type { Container } from 'pixi.js';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Tween } from '#engine/utils/tween';

/** Covers the whole screen, and keeps touches from reaching anything below it. The origin is the centre of the screen. */
export const cover = (color: number, alpha = 1, click?: () => void): DraftNode => {
  const w = ScreenUtils.toX();
  const h = ScreenUtils.toY();
  return {
    type: DB.RECT,
    rect: { x: -w / 2, y: -h / 2, w, h },
    beginFill: { color, alpha },
    interactive: true,
    events: { click },
  };
};

/** Darkens the screen behind a dialog. Calls `close` when it is tapped. */
export const backdrop = (close?: () => void): DraftNode => cover(0x000000, 0.75, close);

/** Shows a dialog: the screen fades in while the box grows. */
export function popUp(screen: Container, box: Container): void {
  screen.visible = true;
  screen.alpha = 0;
  box.scale.set(0.8);
  new Tween(screen).to({ alpha: 1 }, 150).start();
  new Tween(box.scale).to({ x: 1, y: 1 }, 300).easing(Easing.outBack).start();
}
