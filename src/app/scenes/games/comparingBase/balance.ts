import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { seat } from '#kit/cast/slots';
import { act } from '#kit/motion/act';
import { fly } from '#kit/motion/fly';
import { inAWave } from '#kit/motion/wave';
import { COUNTS, weightsOnPan } from './config.ts';
import type { Group } from './group.ts';
import type { Variant, WeighingSounds } from './variant.ts';

/** Number of weights in the bottom row, directly on the pan. */
const BOTTOM_ROW = 3;

/** Time until a jumping character begins to fall off the pan. */
const TAKE_OFF_MS = 200;

/**
 * How the balance throws off a group with too few or too many characters. They fly to `y`, which is above or below the screen, in coordinates of the
 * layer for carried groups.
 */
const TOO_LIGHT = { animation: 'VESI_MALO_MALO_3', sound: 'tooLight', y: -700, ms: 600 } as const;
const TOO_HEAVY = { animation: 'VESI_MNOGO_MNOGO', sound: 'tooHeavy', y: 800, ms: 1000 } as const;

/**
 * A balance with weights on its left pan. The child puts a group of characters on the right pan. If there are as many characters as weights, the pans
 * come to the same height, and the balance emits "level".
 */
export class Balance extends EventEmitter<{ level: [] }> {
  /** Group on the right pan. */
  group!: Group;
  /** Number of weights on the left pan. */
  count = 0;
  private readonly weights: readonly Spine[];
  private readonly sounds: WeighingSounds;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    variant: Variant,
  ) {
    super();
    this.sounds = variant.sounds;
    this.weights = COUNTS.map(() => new Spine(Game.cache.getSpine(variant.weight)!, false));
    for (const weight of this.weights) {
      weight.visible = false;
      seat(weight, figure.getSlot('weight_position'));
    }
  }

  /** Position of the right pan on the screen. */
  get pan(): Point {
    return Utils.getWorldPosition(this.figure.getSlot('pers_position'));
  }

  /** Drops `count` weights on the left pan, which sinks when the first one lands. */
  async load(count: number): Promise<void> {
    this.count = count;
    await inAWave(this.scope, this.weights.slice(0, count), 150, async (weight, i) => {
      const [x, y] = weightsOnPan[count]![i]!;
      weight.scale.set(1, -1);
      weight.position.set(x * weight.width, -y * weight.height);
      weight.visible = true;
      weight.once('sound', () => this.scope.play(i < BOTTOM_ROW ? this.sounds.weight : this.sounds.upperWeight));
      await act(this.scope, weight, 'GIRYA');
      if (i === 0) this.figure.play('VESI_GIRYA');
    });
  }

  /** Makes the weights vanish while the characters, which jump after these delays, leave the other pan. */
  async unload(delays: readonly number[]): Promise<void> {
    await Promise.all(
      delays.map(async (delay, i) => {
        const weight = this.weights[i]!;
        await this.scope.wait(delay + TAKE_OFF_MS);
        await this.scope.move(weight.scale, { x: 0, y: 0 }, 200);
        weight.visible = false;
      }),
    );
  }

  /** Lets the group fly to the right pan from the place where the child has released it. */
  async take(group: Group): Promise<void> {
    this.group = group;
    const { x, y } = group.parent!.toLocal(this.pan);
    const flight = { height: 200, above: 'both', over: 1, ms: 500 } as const;
    group.shrinkForPan(flight.ms);
    await fly(this.scope, group, { x, y }, flight);
    seat(group, this.figure.getSlot('pers_position'));
  }

  get isLevel(): boolean {
    return this.group.count === this.count;
  }

  async comeLevel(): Promise<void> {
    for (const sound of this.sounds.level) this.scope.play(sound);
    await act(this.scope, this.figure, 'VESI_RAVNO_RAVNO');
    this.emit('level');
  }

  /** Throws the group off the pan: two characters one after the other, then all others. Resolves when they have left the screen. */
  async throwOff(layer: Container): Promise<void> {
    const { animation, sound, y, ms } = this.group.count < this.count ? TOO_LIGHT : TOO_HEAVY;
    this.scope.play(this.sounds[sound]);
    this.figure.play(animation);
    await Promise.all(
      shuffled(this.group.members).map(async (pers, i) => {
        await this.scope.next(this.figure, `fly_${Math.min(i, 2)}`);
        Utils.changeParent(pers, layer);
        await this.scope.move(pers, { y }, ms, Easing.outCubic);
      }),
    );
  }
}
