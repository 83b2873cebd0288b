import type { Passenger } from '../silhouettesBase/passenger.ts';
import type { Place, PlaceData } from '../silhouettesBase/place.ts';
import type { ScooterActing } from '../silhouettesBase/scooter.ts';
import { SilhouettesBase } from '../silhouettesBase/silhouettesBase.ts';
import { BlinkingPlace } from './blinkingPlace.ts';
import { emotions, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { wakePark } from './park.ts';

/** How far the cat's pupils move to the side, and up or down. */
const GAZE = { x: 18, y: 14 };

/**
 * The child matches characters with their silhouettes in a vending machine. The machine is in a park, where a big cat and three rocking unicorns
 * react to taps.
 */
export default class Shop extends SilhouettesBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;

  override async create(): Promise<void> {
    await super.create();
    wakePark(this.scope, this.content);
    this.scope.listen(this.content.danceAnimation, 'jump', () => this.placed.animateAll(emotions));
  }

  override show(): void {
    super.show();
    this.content.bgAnim.play('clouds', true);
  }

  /** Lets the cat follow a carried character with its eyes. Otherwise, it looks into the basket. */
  override update(dt: number): void {
    super.update(dt);
    const { cat, spawnPoints } = this.content;
    if (cat.isPlaying()) return;
    const { x, y } = cat.toLocal({ x: 0, y: 0 }, this.waiting.dragInProgress ?? spawnPoints);
    const angle = Math.atan2(y - cat.getBoneDataPos('look').y, x);
    const look = cat.getBone('look');
    const gaze = { x: look.data.x + GAZE.x * Math.cos(angle), y: look.data.y - GAZE.y * Math.sin(angle) };
    if (gaze.x === look.x && gaze.y === look.y) return;
    Object.assign(look, gaze);
    cat.refresh();
  }

  protected override makePlace(data: PlaceData): Place {
    return new BlinkingPlace(this.scope, data);
  }

  protected override scooterActing(): ScooterActing {
    const { scooterAnim } = this.content;
    return { roll: () => scooterAnim.play('idle', true), brake: () => scooterAnim.play('stop') };
  }

  protected override lifted({ place }: Passenger): void {
    place.glow();
  }
}
