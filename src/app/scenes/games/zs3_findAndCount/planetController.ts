import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, randomOf, someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { sayNumber } from '#kit/counting/numbers';
import { maxPersCount, planetColors, planetSpawnMatrix, planetsActionInterval, planetsCount, WORLD_MARGIN } from './config';
import { Planet } from './planet';

/** A world of three by three screens without an end: for each planet that leaves it, another comes in at the opposite side. */
export class PlanetController extends EventEmitter<{ chosen: [planet: Planet] }> {
  /** Those in the world; the others wait in the pool. */
  readonly active: Planet[] = [];
  private readonly pool: Planet[];
  private readonly w = ScreenUtils.toX();
  private readonly h = ScreenUtils.toY();
  private wantedBefore?: number;

  /** Every third planet has the number that is wanted first, and so one in each screen has it. */
  constructor(
    scope: Scope,
    private readonly layer: Container,
    private readonly kinds: readonly PersType[],
    private wanted: number,
  ) {
    super();
    this.enabled = false;
    const colors = someOf(planetColors, 3);
    this.pool = Array.from({ length: planetsCount }, (_, i) => {
      const planet = layer.addChild(new Planet(scope, randomOf(colors)!));
      planet.settle(randomOf(kinds)!, i % 3 ? randomInt(1, maxPersCount) : wanted);
      planet.eventMode = 'static';
      return planet.on('pointerdown', () => {
        void sayNumber(scope, planet.count);
        if (!planet.isEmpty) this.emit('chosen', planet);
      });
    });
    for (const row of [-1, 0, 1]) for (const column of [-1, 0, 1]) this.fillSector(column * this.w, row * this.h);
    this.update(0);
    scope.every(planetsActionInterval, () => void randomOf(this.active)!.playActionAnimaton());
  }

  /** Whether planets can be tapped. */
  set enabled(enabled: boolean) {
    this.layer.interactiveChildren = enabled;
  }

  /** From now on planets that come in with the number of the turn before have this one instead. */
  want(count: number): void {
    if (count === this.wanted) return;
    this.wantedBefore = this.wanted;
    this.wanted = count;
  }

  update(dt: number): void {
    for (const planet of this.active) planet.update(dt);
  }

  move(step: Point): void {
    const { w, h, active } = this;
    for (let i = active.length - 1; i >= 0; i--) {
      const planet = active[i]!;
      const [x, y] = [planet.x - planet.speed * step.x, planet.y - planet.speed * step.y];
      planet.position.set(x, y);
      if (Math.abs(x - w / 2) < 1.5 * w + WORLD_MARGIN && Math.abs(y - h / 2) < 1.5 * h + WORLD_MARGIN) continue;
      this.addPlanet(w - x, h - y);
      planet.hide();
      this.pool.unshift(...active.splice(i, 1));
    }
  }

  /** The first one in view on which somebody lives. */
  searchOnWindowPlanet(): Planet | undefined {
    return this.active.find(({ x, y, isEmpty }) => !isEmpty && x > 100 && x < this.w && y > 50 && y < this.h);
  }

  private fillSector(left: number, top: number): void {
    // In the first view the saucer would hide a planet in the very middle.
    const patterns = planetSpawnMatrix.filter(([, middle]) => left || top || middle !== 2);
    for (const [row, column] of randomOf(patterns)!.entries())
      this.addPlanet(left + ((column - 0.5 + (Math.random() - 0.5) / 2) * this.w) / 3, top + ((row + 0.5) * this.h) / 3);
  }

  private addPlanet(x: number, y: number): void {
    const planet = this.layer.addChild(this.pool.pop()!);
    planet.position.set(x, y);
    this.active.push(planet);
    if (planet.isEmpty || planet.count === this.wantedBefore) planet.settle(randomOf(this.kinds)!, this.wanted);
  }
}
