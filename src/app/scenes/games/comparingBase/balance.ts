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

/** How many weights stand on the pan itself. */
const BOTTOM_ROW = 3;

/** How it gets rid of a group: what it does, and how high and how fast the characters leave the layer in which groups are carried. */
const TOO_LIGHT = { animation: 'VESI_MALO_MALO_3', sound: 'tooLight', y: -700, ms: 600 } as const;
const TOO_HEAVY = { animation: 'VESI_MNOGO_MNOGO', sound: 'tooHeavy', y: 800, ms: 1000 } as const;

/** Weights lie on its left pan, the child puts a group of characters on the right one. It tells when they are level. */
export class Balance extends EventEmitter<{ level: [] }> {
  /** Who stands on it. */
  group!: Group;
  /** The number of weights. */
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

  /** Where a group comes to stand, on the stage. */
  get pan(): Point {
    return Utils.getWorldPosition(this.figure.getSlot('pers_position'));
  }

  /** So many weights fall on the left pan, which sinks under the first. */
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

  /** The weights vanish one by one, as quickly as the characters leave the other pan. */
  async unload(): Promise<void> {
    await Promise.all(
      this.weights.slice(0, this.count).map(async (weight, i) => {
        await this.scope.wait(Math.random() * 100 * (i + 1));
        await this.scope.move(weight.scale, { x: 0, y: 0 }, 200);
        weight.visible = false;
      }),
    );
  }

  /** A group flies from the child's hand on the right pan. */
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

  /** The group leaves it in a hurry, two of them first; completes when all are out of sight. */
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
