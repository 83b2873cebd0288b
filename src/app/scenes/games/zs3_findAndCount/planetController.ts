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

/**
 * Minimum distances between a planet's centre and the edges of the screen, in pixels. Within these limits, the child can count the planet's
 * characters, and can tap the planet without hitting a button.
 */
const VIEW = { aside: 150, above: 150, below: 60 };

/** The hint shows a flight that is this many pixels longer than necessary, so that the planet is well in view at the end. */
const WELL_IN_VIEW = 40;

/**
 * An endless world of planets. Only three by three screens of it exist at a time. When a planet leaves this area, another one enters at the opposite
 * side.
 */
export class PlanetController extends EventEmitter<{ chosen: [planet: Planet] }> {
  /** Planets in the world. The others wait in the pool. */
  readonly active: Planet[] = [];
  private readonly pool: Planet[];
  private readonly w = ScreenUtils.toX();
  private readonly h = ScreenUtils.toY();
  private wantedBefore?: number;

  /** Creates the planets. Every third one gets the number that the child has to find first, so that each screen has one with this number. */
  constructor(
    scope: Scope,
    private readonly layer: Container,
    private readonly kinds: readonly PersType[],
    private wanted: number,
  ) {
    super();
    this.enabled = false;
    // The planets have their own render group. They can then be hidden and shown without rebuilding the rest of the scene.
    layer.isRenderGroup = true;
    const colors = someOf(planetColors, 3);
    // The planets get the kinds in turn, so that neighbours differ.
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

  set enabled(enabled: boolean) {
    this.layer.interactiveChildren = enabled;
  }

  /** Sets the number of characters that the child has to find in the next turn. Only planets that enter the world from now on are adapted to it. */
  want(count: number): void {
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

  /** Returns the nearest planet with the wanted number, preferably one in view. */
  findWanted(from: Point): Planet | undefined {
    const far = (planet: Planet) => vec2.distance(planet, from);
    const right = this.active.filter(({ isEmpty, count }) => !isEmpty && count === this.wanted).sort((a, b) => far(a) - far(b));
    return right.find((planet) => this.isInView(planet)) ?? right[0];
  }

  /** Returns how far the saucer has to fly towards the planet, as a vector, until the planet is in view and is not hidden by the saucer. */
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

  /** Lets the next planet from the pool enter the world. If it is empty or has the previous number, it gets the wanted number. */
  private addPlanet({ x, y }: Point): void {
    const planet = this.layer.addChild(this.pool.pop()!);
    planet.position.set(x, y);
    this.active.push(planet);
    if (planet.isEmpty || planet.count === this.wantedBefore) planet.settle(randomOf(this.kinds)!, this.wanted);
  }
}
