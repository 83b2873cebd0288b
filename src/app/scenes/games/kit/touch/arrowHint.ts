import { type Container, Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';

export interface ArrowPlace {
  parent: Container;
  /** The arrow moves back and forth between the points `from` and `to`. */
  from: Point;
  to: Point;
  /** Direction of the arrow, in degrees clockwise from straight down. */
  angle?: number;
  mirrored?: boolean;
}

const PATIENCE_MS = 3000;
const FADE_MS = 300;
const BOB = { times: 3, ms: 400 };

/** Shows an arrow once. Its texture is "Arrow". */
async function showArrow(scope: Scope, { parent, from, to, angle = 0, mirrored }: ArrowPlace): Promise<void> {
  const texture = Game.cache.getTexture('Arrow');
  const arrow = parent.addChild(new Sprite({ label: 'arrow', texture, anchor: 0.5, position: from, angle, alpha: 0, eventMode: 'none' }));
  if (mirrored) arrow.scale.x = -1;
  const remove = scope.own(() => arrow.destroy());
  await scope.move(arrow, { alpha: 1 }, FADE_MS);
  for (let leg = 0; leg < 2 * BOB.times; leg++) {
    const { x, y } = leg % 2 ? from : to;
    await scope.move(arrow, { x, y }, BOB.ms, Easing.inOutCubic);
  }
  await scope.move(arrow, { alpha: 0 }, FADE_MS);
  remove();
}

/** Shows an arrow from time to time while a child holds something, until the child finds the place for it. */
export class ArrowHint {
  /** Identifies the current call of `begin`. When it changes, the loop that shows the arrows of that call ends. */
  private hold?: object;
  private showing?: Scope;

  constructor(private readonly scope: Scope) {}

  /** Waits, and then shows arrows until `stop` or `end` is called. `where` is called before each arrow and returns its place. */
  begin(where: () => ArrowPlace): void {
    this.end();
    this.showing = this.scope.inner();
    void this.repeat(this.showing, (this.hold = {}), where);
  }

  /** Stops showing arrows. An arrow that is already visible completes its movement. */
  stop(): void {
    this.hold = undefined;
  }

  /** Stops showing arrows, and removes an arrow that is visible. */
  end(): void {
    this.stop();
    this.showing?.end();
  }

  private async repeat(scope: Scope, hold: object, where: () => ArrowPlace): Promise<void> {
    for (await scope.wait(PATIENCE_MS); this.hold === hold; await scope.wait(PATIENCE_MS)) {
      await showArrow(scope, where());
    }
  }
}
