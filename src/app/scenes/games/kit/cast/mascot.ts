/**
 * The mascot in a game. A game gets the grown mascot with one line in `create`, which also loads it. The mascot only appears in the game "matching"
 * and in the games that the remote settings name. When it is tapped, it publishes an analytics event. It is destroyed when the game ends.
 *
 *     this.mascot = await inviteMascot(this, 'compare', content.mascotContainer);   // or a slot of a vehicle
 *     this.mascot?.appear(animation);                                               // publishes an analytics event, and loops the animation
 *     this.mascot?.pushCartIn('LOW', 2000);                                         // or `sitAt`, in a vehicle
 *     await this.mascot?.act('MASCOT_HAPPY_3');
 *
 * At scale 1 it is 430 high and 260 wide, stands on its origin and faces left. When it pushes a cart, its hands are 170 in front of it, and 170
 * (HIGH) or 115 (LOW) above the ground. At the wheel it sits on its origin. The wheel, the saucer and the remote control are part of its figure. With
 * the remote control it comes in from the right of its origin, and leaves again.
 *
 * Babies do not depend on the remote settings:
 *
 *     preloadMascot(this.loader);                                                   // in `preload`
 *     const baby = parent.addChild(new Baby(this.scope));                           // a `Spine` that plays its own sounds
 *     reportMascot('pizza');
 *     baby.wear(picture);                                                           // upright on its bib
 *     await baby.act(BabyAnimation.Bite);                                           // food goes to `baby.mouth`
 *
 * A reward is requested with `offerReward`.
 */
import type { Container } from 'pixi.js';
import { armedMascotConfig, BABY, BabyAnimation, dressedMascotConfig, mascotConfig } from '#components/mascot/crumbix/config';
import { Inventory } from '#components/mascot/crumbix/inventory';
import { Mascot } from '#components/mascot/crumbix/mascot';
import { MascotBase, mascotSkeleton } from '#components/mascot/crumbix/mascotBase';
import type { SkeletonEvent } from '#engine/animations/skeletonView';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Cache } from '#engine/network/cache';
import { Loader } from '#engine/network/loader';
import type { Scene, Scope } from '#engine/scene';
import { Time } from '#engine/time';
import type { Point } from '#engine/utils/busEvents';
import { act } from '../motion/act.ts';

export { BABY, BabyAnimation };

/** Games in which the mascot can appear, with the names that analytics events use for them. */
const SOURCES = {
  aquarium: 'Aquarium',
  compare: 'Compare',
  countToFive: 'Count5',
  findAndTap: 'Find&Tap',
  formsColors: 'FormsColors',
  helicopter: 'Helicopters',
  matching: 'Matching',
  pickups: 'Pickups',
  pizza: 'Vazer',
  tractor: 'Tractor',
  washing: 'Washing',
} as const;
export type MascotGame = keyof typeof SOURCES;

export function reportMascot(game: MascotGame, what: 'Show' | 'Clicked' = 'Show'): void {
  Game.broadcast.publish('moscot.character.event', { source: SOURCES[game], eventName: `app_sc_mainCharacter${what}` });
}

/** Queues the files of the mascot's figure and voice, for games with babies. */
export const preloadMascot = (loader: Loader): void => MascotBase.preload(mascotConfig, loader);

/** Time after which a game goes on without the mascot's files, in milliseconds. */
const PATIENCE_MS = 10_000;

/** Loads the mascot's files, repeatedly if the line breaks for a moment. Resolves to false if they do not arrive. */
async function fetchMascot(cache: Cache): Promise<boolean> {
  const config = Inventory.wearsClothes() ? dressedMascotConfig : armedMascotConfig;
  const end = performance.now() + PATIENCE_MS;
  for (;;) {
    try {
      await Loader.run(cache, (loader) => Mascot.preload(config, loader));
      return true;
    } catch (error) {
      if (performance.now() > end) {
        console.error((error as Error).message);
        return false;
      }
      await Time.delay(500);
    }
  }
}

/** Loads the mascot and adds it to `parent`. Resolves to undefined if the game has no mascot, or if its files do not arrive. */
export async function inviteMascot(
  { scope, cache }: Pick<Scene, 'scope' | 'cache'>,
  game: MascotGame,
  parent: Container,
): Promise<GameMascot | undefined> {
  const isWanted = (await Mascot.sources()).includes(game) || game === 'matching';
  const isHere = isWanted && (await fetchMascot(cache));
  if (!scope.ended) return isHere ? new GameMascot(scope, game, parent) : undefined;
  // The child has left the game in the meantime. The game must not go on, and nothing else releases the files that have just arrived.
  cache.destroy();
  return new Promise(() => {});
}

/** Height of the cart's handle. */
type Handle = 'HIGH' | 'LOW';

const pushing = (handle: Handle, step: string): string => `MASCOT_DRIVE_3_${handle}_${step}`;

/** The mascot for one play of a game. */
export class GameMascot extends Mascot {
  constructor(
    private readonly scope: Scope,
    private readonly game: MascotGame,
    parent: Container,
  ) {
    super();
    this.create(parent, { canShoot: false, interactive: true });
    this.on('click', () => reportMascot(game, 'Clicked'));
    scope.own(() => this.destroy());
  }

  /** Publishes the analytics event for a mascot that has appeared, and loops the animation. */
  appear(animation?: string): void {
    reportMascot(this.game);
    if (animation) this.play(animation, true);
  }

  /** Resolves when the animation is over or another one replaces it. */
  act(animation: string): Promise<void> {
    return act(this.scope, this.anim, animation);
  }

  /** Seats the mascot upright in the slot of a vehicle, where y points up. */
  sitAt({ x, y, scale }: Point & { scale: number }): void {
    this.position.set(x, y);
    this.scale.set(scale, -scale);
  }

  /** Lets the mascot appear behind a cart that it pushes. It stops the cart after `brakeMs`. */
  pushCartIn(handle: Handle, brakeMs: number): void {
    this.appear(pushing(handle, 'WALK_IDLE'));
    this.scope.after(brakeMs, () => this.playThenLoop(pushing(handle, 'STOP'), pushing(handle, 'STAND_IDLE')));
  }

  pushCartOut(handle: Handle): void {
    this.playThenLoop(pushing(handle, 'START'), pushing(handle, 'WALK_IDLE'));
  }

  playThenLoop(once: string, looped: string): void {
    this.play(once);
    this.anim.addTrack(0, looped, true);
  }
}

/** The mascot's baby, which sits and waits to be fed. Its origin is the point on which it sits. `BABY` has its dimensions. */
export class Baby extends Spine {
  static readonly PASTIMES = [BabyAnimation.Blink, BabyAnimation.Laugh, BabyAnimation.LookAround, BabyAnimation.Happy];

  constructor(protected readonly scope: Scope) {
    super(mascotSkeleton());
    const voice = new MascotBase();
    this.on('event', (_entry, { data }: SkeletonEvent) => voice.playSound(data.name));
    scope.own(() => voice.destroy());
    this.play(BabyAnimation.Static);
    this.update();
  }

  /** Position of the baby's mouth on the screen, to which food is brought. */
  get mouth(): Point {
    return this.toGlobal(BABY.mouth);
  }
  /** Position of the baby's bib on the screen. */
  get bib(): Point {
    return this.toGlobal(BABY.bib);
  }

  /** Puts a picture upright on the centre of the bib. The picture keeps its scale. */
  wear(picture: Container): void {
    this.getSlot('Slot_BIB').addChild(picture);
    picture.position.set(-85, 0);
    picture.angle = -90;
    picture.scale.y = -Math.abs(picture.scale.y);
  }

  /** Resolves when the animation is over or another one replaces it. */
  act(animation: string): Promise<void> {
    return act(this.scope, this, animation);
  }
}
