import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, randomOf, shuffled, someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { sayNumber } from '#kit/counting/numbers';
import { maxPersCount, planetColors, planetKinds, planetsActionInterval, planetsCount } from './config.ts';
import { firstPlaces, isAnyBehind, reentry } from './lattice.ts';
import { Planet } from './planet.ts';

/** The group on a planet that is farther from the edges can be counted, and touched beside the buttons. */
const VIEW = { aside: 150, above: 150, below: 60 };

/** The saucer is led so much farther than to where a planet comes into view. */
const WELL_IN_VIEW = 40;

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
    // So that planets can be hidden and shown apart from all the rest.
    layer.isRenderGroup = true;
    const colors = someOf(planetColors, 3);
    // By turns, so that neighbours differ.
    const worlds = shuffled(planetKinds);
    this.pool = Array.from({ length: planetsCount }, (_, i) => {
      const planet = layer.addChild(new Planet(scope, worlds[i % worlds.length]!, randomOf(colors)!));
      planet.settle(randomOf(kinds)!, i % 3 ? randomInt(1, maxPersCount) : wanted);
      planet.hide();
      planet.eventMode = 'static';
      return planet.on('pointerdown', () => {
        void sayNumber(scope, planet.count);
        if (!planet.isEmpty) this.emit('chosen', planet);
      });
    });
    for (const place of firstPlaces(this.w, this.h)) this.addPlanet(place);
    this.update(0);
    scope.every(planetsActionInterval, () => void randomOf(this.active)!.playActionAnimaton());
  }

  /** Whether planets can be tapped. */
  set enabled(enabled: boolean) {
    this.layer.interactiveChildren = enabled;
  }

  /** Where nobody sees it, planets with the number of the turn before have this one instead: some are always near. */
  want(count: number): void {
    if (count === this.wanted) return;
    this.wantedBefore = this.wanted;
    this.wanted = count;
    for (const planet of [...this.active, ...this.pool]) if (!planet.visible) this.refill(planet);
  }

  update(dt: number): void {
    for (const planet of this.active) planet.update(dt);
  }

  move(step: Point): void {
    const { w, h, active } = this;
    for (let i = active.length - 1; i >= 0; i--) {
      const planet = active[i]!;
      planet.position.set(planet.x - step.x, planet.y - step.y);
      const opposite = reentry(planet, w, h);
      if (!opposite) continue;
      this.addPlanet(opposite);
      planet.hide();
      this.pool.unshift(...active.splice(i, 1));
    }
  }

  isInView({ x, y }: Point): boolean {
    return x > VIEW.aside && x < this.w - VIEW.aside && y > VIEW.above && y < this.h - VIEW.below;
  }

  /** The nearest planet with as many as are wanted; one in view, if there is any. */
  findWanted(from: Point): Planet | undefined {
    const far = (planet: Planet) => vec2.distance(planet, from);
    const right = this.active.filter(({ isEmpty, count }) => !isEmpty && count === this.wanted).sort((a, b) => far(a) - far(b));
    return right.find((planet) => this.isInView(planet)) ?? right[0];
  }

  /** Straight towards it, and on until it is seen beside the saucer. */
  wayTo(planet: Planet, saucer: Point): Point {
    const course = vec2.normalize(vec2.subtract(planet, saucer));
    const isSeenAfter = (way: number) => {
      const at = vec2.subtract(planet, vec2.multiply(course, way));
      return this.isInView(at) && !isAnyBehind([at], saucer, this.w);
    };
    const farthest = vec2.distance(planet, saucer) + this.h;
    let way = 0;
    while (way < farthest && !isSeenAfter(way)) way += 50;
    return vec2.multiply(course, way + WELL_IN_VIEW);
  }

  private addPlanet({ x, y }: Point): void {
    const planet = this.layer.addChild(this.pool.pop()!);
    planet.position.set(x, y);
    this.active.push(planet);
    this.refill(planet);
  }

  private refill(planet: Planet): void {
    if (planet.isEmpty || planet.count === this.wantedBefore) planet.settle(randomOf(this.kinds)!, this.wanted);
  }
}
