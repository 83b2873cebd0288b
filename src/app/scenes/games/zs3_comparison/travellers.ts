import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { fitted } from '#kit/cast/figures';
import { act } from '#kit/motion/act';
import { fly } from '#kit/motion/fly';
import { leapInto, squash } from '#kit/motion/leap';
import { inAWave } from '#kit/motion/wave';
import { BACK_ROW, INTO_BUS, JELLY, march, ONTO_PAN, pile, roomInBus, roomOnPan } from './config.ts';

/** The characters of one stage, on their way from the station over the balance to the bus. */
export class Travellers extends Crowd {
  /** `air` is the parent of the characters while they jump. */
  constructor(
    private readonly scope: Scope,
    kind: PersType,
    count: number,
    private readonly air: Container,
  ) {
    super(Array.from({ length: count }, (_, index) => fitted(kind, roomOnPan(count), { index, isWatchful: false })));
    for (const pers of this.perses) {
      pers.eventMode = 'static';
      pers.on('pointerdown', () => pers.sayName());
    }
  }

  /**
   * Lets the characters hop along the floor at the height `y` and jump on to the pan, one after the other. Each promise resolves when a character has
   * landed.
   */
  march(station: Container, y: number, pan: Container): Promise<void>[] {
    const { scope, perses } = this;
    // The second row looks over the heads of the first one.
    const places = pile(perses.length, roomOnPan(perses.length).apart, 0.8 * perses[0]!.height);
    const from = station.toLocal({ x: ScreenUtils.toX(), y: 0 }).x + march.beyond;
    return perses.map(async (pers, i) => {
      await scope.wait(march.apartMs * i);
      station.addChild(pers).position.set(from, y);
      for (let hop = 1; hop <= march.hops; hop++) {
        const x = from + ((march.to - from) * hop) / march.hops;
        this.bounce(pers);
        await fly(scope, pers, { x, y }, { height: march.height, over: 1, ms: march.hopMs });
      }
      this.bounce(pers);
      await leapInto(scope, pers, pan, { ...ONTO_PAN, at: places[i], layer: this.air });
      this.wobble(pers);
    });
  }

  /** Lets all characters play an animation. Resolves when the last one has finished. */
  async act(animation: string): Promise<void> {
    await Promise.all(this.perses.map((pers) => act(this.scope, pers, animation)));
  }

  /** Lets the characters jump into the bus, starting with those on top of the pile. */
  async board(seats: Container): Promise<void> {
    const { scope, perses } = this;
    const { apart, size } = roomInBus(perses.length);
    const places = pile(perses.length, apart, BACK_ROW);
    const scale = (perses[0]!.scale.x * size) / Math.max(perses[0]!.width, perses[0]!.height);
    await inAWave(scope, [...perses].reverse(), 200, async (pers, i) => {
      scope.restart('TubeJump');
      await leapInto(scope, pers, seats, { ...INTO_BUS, at: places[i], scale, layer: this.air });
    });
  }

  private bounce(pers: Pers): void {
    this.scope.restart('TubeJump');
    this.wobble(pers);
  }

  private wobble(pers: Pers): void {
    void squash(this.scope, pers.getAnimation(), JELLY, Easing.outCirc);
  }
}
