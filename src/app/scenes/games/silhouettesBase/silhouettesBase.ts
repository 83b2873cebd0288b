import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { danceTogether } from '#kit/cast/dance';
import { Heap } from '#kit/cast/heap';
import { unlikeOutlines } from '#kit/cast/lookAlikes';
import { CROWD_IDLE } from '#kit/cast/pastimes';
import { glide } from '#kit/motion/glide';
import { Music } from '#kit/sound/loop';
import type { Tune } from '#kit/sound/tunes';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { DANCE_FADE_MS, HINT_MS } from './config.ts';
import type { SilhouettesNodes } from './draft.ts';
import { Passenger } from './passenger.ts';
import type { Place, PlaceData } from './place.ts';
import { Scooter, type ScooterActing } from './scooter.ts';
import type { Variant } from './variant.ts';

/**
 * A scooter brings nine characters to a shop: three kinds in three sizes. Each has a silhouette in the vending machine, to which the child
 * carries it. When all characters stand in the machine, they dance.
 */
export abstract class SilhouettesBase<Nodes extends SilhouettesNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;

  private kinds!: readonly PersType[];
  private tune!: Tune;

  private music!: Music;
  private places!: readonly Place[];
  /** Characters that lie in the basket or are carried. `placed` contains the characters that stand in the machine. */
  protected waiting!: Heap<Passenger>;
  protected placed!: Crowd<Passenger>;

  protected abstract makePlace(data: PlaceData): Place;
  protected abstract scooterActing(): ScooterActing;

  /** Called when a finger has lifted a character. */
  protected lifted(_passenger: Passenger): void {}
  /** Called when all three characters of a kind stand in the machine. */
  protected shelfFilled(): void {}
  /** Called when all nine characters stand in the machine. */
  protected machineFilled(): void {}

  override start(): void {
    const { kinds, shelves, dances } = this.variant;
    this.kinds = unlikeOutlines(shuffled(kinds), shelves.length);
    this.tune = randomOf(dances)!;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    this.loader.addSound(this.tune.key, this.tune.path);
    PersHelper.preloadMany(this.kinds, this.loader, ['size']);
  }

  override async create(): Promise<void> {
    await super.create();
    startPhysics(this.scope, { enableSleeping: true });
    const { silhouettesContainer: shadows, persContainer: guests } = this.build(this.draft()).content;
    const { sizes, shelves, correct, empty } = this.variant;
    this.places = this.kinds.flatMap((kind, shelf) =>
      sizes.map((box, size) => this.makePlace({ kind, size, box, at: shelves[shelf]![size]!, shadows, guests, correct, empty })),
    );
    this.waiting = new Heap();
    this.placed = new Crowd();
  }

  override show(): void {
    super.show();
    this.music = new Music(this.scope, this.variant.music).start();
    void this.play();
    answerHints(this.scope, () => this.showNextWay(), this.variant.hints);
  }

  /** Brings back characters that have fallen out of the basket or are carried below the screen. */
  override update(dt: number): void {
    super.update(dt);
    for (const passenger of this.waiting.perses.filter(({ y }) => y > ScreenUtils.toY())) {
      // `handlePause` ends the drag. The event "drag.up" then sends the character back.
      if (passenger.dragInProgress) passenger.handlePause();
      else void this.sendBack(passenger);
    }
  }

  private async play(): Promise<void> {
    const { spawnPoints, scooterContainer } = this.content;
    // The points start with the top row. Small characters at the top leave the face of each character free.
    const heap = shuffled(this.places).sort((a, b) => a.data.size - b.data.size);
    this.waiting.addMany(heap.map((place, i) => this.addPassenger(place, spawnPoints.children[i]!)));
    // Small characters are in front, because big ones would hide them.
    const bigFirst = [...this.waiting.perses].sort((a, b) => b.getIndex() - a.getIndex());
    spawnPoints.addChild(...bigFirst.map(({ parent }) => parent!));
    this.waiting.startIdleAnimation(...CROWD_IDLE.waiting);
    this.placed.startIdleAnimation(...CROWD_IDLE.placed);
    const all = Promise.all(this.waiting.perses.map((passenger) => this.settle(passenger)));
    const scooter = new Scooter(this.scope, scooterContainer, this.scooterActing());
    scooter.load();
    await scooter.arrive(ScreenUtils.centerX + this.variant.scooterStop);
    this.waiting.changeDrag(true);
    await all;
    this.machineFilled();
    await this.comeCloser();
    await this.dance();
    this.finish();
  }

  private addPassenger(place: Place, drop: Container): Passenger {
    const passenger = new Passenger(place, drop, this.content.inputContainer);
    passenger.on('drag.down', () => this.lifted(passenger));
    passenger.on('drag.up', () => void this.sendBack(passenger));
    return passenger;
  }

  /** Waits until the child has brought the character near its silhouette, then moves it exactly onto the silhouette. */
  private async settle(passenger: Passenger): Promise<void> {
    await this.scope.next(passenger, 'there');
    this.waiting.remove(passenger);
    await passenger.place.take(passenger);
    this.placed.add(passenger);
    const ofKind = this.placed.perses.filter((other) => other.getType() === passenger.getType());
    if (ofKind.length === this.variant.sizes.length) this.shelfFilled();
  }

  private async sendBack(passenger: Passenger): Promise<void> {
    this.waiting.remove(passenger);
    await passenger.flyBack();
    this.waiting.add(passenger);
  }

  private comeCloser(): Promise<void> {
    const { ms, ...pose } = this.variant.closeUp;
    return glide(this.scope, this.content.camera, pose, ms);
  }

  private async dance(): Promise<void> {
    this.placed.stopIdleAnimation();
    const slotOf = (dancer: Passenger) => `SP_${this.kinds.indexOf(dancer.getType())}_${dancer.getIndex()}`;
    await danceTogether(this.scope, {
      stage: this.content.danceAnimation,
      dancers: Object.fromEntries(this.placed.perses.map((dancer) => [slotOf(dancer), dancer])),
      tune: this.tune.key,
      fadeMs: DANCE_FADE_MS,
      music: this.music,
    });
  }

  /**
   * Makes the silhouette of a carried character glow. If none is carried, lets the helper hand carry a character from the basket to its silhouette.
   */
  private showNextWay(): void {
    const carried = this.waiting.dragInProgress;
    const next = this.waiting.getRandom();
    if (carried && this.variant.hints?.enabledOnMouseHold) carried.place.glow();
    else if (!carried && next?.dragEnabled) this.showWayOf(next);
    else noHint();
  }

  /**
   * Shows where a character belongs. The character is first moved in front of the others. Otherwise, a child who copies the hand might pick up a
   * neighbour whose leaves cover it.
   */
  private showWayOf(passenger: Passenger): void {
    this.content.spawnPoints.addChild(passenger.parent!);
    hintDrag(passenger, passenger.goal, HINT_MS);
  }
}
