import type { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { spriteOf } from '#kit/nodes';
import type { PathDrawer } from '../tracing/pathDrawer.ts';
import { Stroke } from '../tracing/stroke.ts';
import { water } from './config.ts';

/**
 * Fills the gaps between the drops that the child leads along a stroke, so that they look like one body of water. It grows while the child traces,
 * and shrinks when the drops run back.
 */
export function joinDrops(scope: Scope, drawer: PathDrawer, layer: Container): void {
  const { apart, followMs } = water.body;
  const stroke = new Stroke(drawer.config);
  const steps = Math.ceil(stroke.length / apart);
  const discs = Array.from({ length: steps + 1 }, (_, i) =>
    layer.addChild(spriteOf('Water_Body', { position: stroke.at(i / steps), visible: false })),
  );
  let reach = -apart;
  scope.listen(Game.time, 'update', (dt: number) => {
    const goal = (drawer.currentWaypointIndex - 1) * drawer.config.waypointsInterval + 1;
    reach += (goal - reach) * Math.min(1, dt / followMs);
    for (const [i, disc] of discs.entries()) disc.visible = (i / steps) * stroke.length <= reach;
  });
}
