/*
 * Builds the vehicle on its platform, arranges its windows, seats the passengers who are aboard
 * from the start, and plays the signals and the take-off. Windows, lights and characters all hang
 * on slots of one skeleton, so they move with it and are destroyed with it. The list of windows
 * ties the parts together: a window's index there also names its light.
 */
import { type Container, Sprite } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { Companion } from '#kit/cast/companion';
import { fitted } from '#kit/cast/figures';
import { inWindow } from '#kit/cast/porthole';
import { act } from '#kit/motion/act';
import { glide, popIn, throb } from '#kit/motion/glide';
import { upright } from '#kit/motion/leap';
import { friendUfoIdleAnimation, type TransportName, transports, windowPlaces } from './config.ts';
import type { Level } from './levels.ts';
import { VEHICLE_SCALE } from './measures.ts';

const MAX_WINDOWS = 10;
const SEAT = { w: 150, h: 150 };

/** A plane, a helicopter or a flying saucer. Some of its windows may be taken from the start. */
export class Vehicle {
  /**
   * These are the windows after the taken ones. With 5 windows and 2 passengers aboard, windows 0
   * and 1 are taken and 2 to 4 are free.
   */
  readonly freeWindows: readonly Container[];
  /**
   * The constructor adds just the passengers who sit inside from the start.
   */
  readonly aboard = new Crowd();
  private readonly figure: Spine;
  private readonly windows: readonly Container[];
  private readonly pilot?: Companion;

  constructor(
    private readonly scope: Scope,
    readonly name: TransportName,
    { windows, aboard }: Level,
    cast: { kind: PersType; pilot: FriendType },
    platform: Container,
  ) {
    const figure = (this.figure = platform.addChild(new Spine(Game.cache.getSpine(name)!)));
    figure.scale.set(VEHICLE_SCALE);
    const places = windowPlaces(windows, name);
    // Five or more windows are drawn smaller, at 0.8.
    const size = windows > 4 ? 0.8 : 1;
    // The skeleton's ten window bones are all set here, and those beyond the level's number get
    // scale 0, which hides them. Object.assign skips an undefined source, so a bone without a
    // place would still get its scale.
    for (let i = 0; i < MAX_WINDOWS; i++) {
      const scale = i < windows ? size : 0;
      Object.assign(figure.getBone(`WINDOW_${i}`), places[i], { scaleX: scale, scaleY: scale });
    }
    // The update follows the changes to the bones and comes before the slots are filled and
    // measured.
    figure.update();
    this.windows = places.map((_, i) => upright(figure.getSlot(`Pers_${i}`)));
    this.freeWindows = this.windows.slice(aboard);
    for (const [i, window] of this.windows.entries()) {
      // The light is found through this.windows, so that list must be set before this loop. Taken
      // windows start lit, free ones dark.
      this.light(window).alpha = i < aboard ? 1 : 0;
      if (i >= aboard) continue;
      const pers = window.addChild(fitted(cast.kind, SEAT));
      const { at, scale } = inWindow(pers);
      Object.assign(pers, { position: at, scale });
      this.aboard.add(pers);
    }
    // The pilot exists only in the flying saucer, and takeOff uses its presence to choose between
    // the two kinds of departure.
    if (name !== 'ufo') return;
    this.pilot = new Companion(cast.pilot, upright(figure.getSlot('PILOT')), friendUfoIdleAnimation);
    this.pilot.passTime();
  }

  /** Centre of the vehicle's windows, on the screen. */
  get centre(): Point {
    const seen = this.windows.map((window) => Utils.getWorldPosition(window));
    // This is the midpoint between the outermost values, not the average: 0, 10 and 100 give 50.
    const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
    return { x: middle(seen.map(({ x }) => x)), y: middle(seen.map(({ y }) => y)) };
  }

  /** Turns the light in a window on or off. */
  lighten(window: Container, isOn: boolean): void {
    void glide(this.scope, this.light(window), { alpha: isOn ? 1 : 0 }, 200);
  }

  /** Shows that a passenger is missing in this window. */
  async alarm(window: Container): Promise<void> {
    // The sign starts at scale 0 and is a child of the window while it shows. Each step waits for
    // the one before, and the sign is destroyed once it has shrunk away.
    const sign = window.addChild(new Sprite({ label: 'alarm', texture: Game.cache.getTexture('alarm'), anchor: 0.5, scale: 0 }));
    const { scope } = this;
    await popIn(scope, sign, 300, Easing.outBack);
    await glide(scope, sign, { scale: 0.7 }, 150, Easing.outBack);
    await throb(scope, sign, [1, 0.7, 1, 0.7, 1, 0.7], 150);
    await glide(scope, sign, { scale: 0 }, 200);
    sign.destroy();
  }

  async takeOff(): Promise<void> {
    const { scope, figure, pilot } = this;
    const { sound, animation } = transports[this.name];
    scope.restart(sound);
    figure.setSpeed(0.8);
    // The two levers in the skeleton are hidden for the flight when there is a pilot, whose own
    // starting animation plays at the same time.
    if (pilot) for (const lever of ['RUCHKA_L', 'RUCHKA_R']) figure.getSlot(lever).renderable = false;
    pilot?.play(FriendAnimation.UfoStart);
    await act(scope, figure, animation);
    // Without a pilot, the figure moves another 500 to the left after its animation, and the
    // take-off resolves only after that.
    if (!pilot) await scope.move(figure, { x: figure.x - 500 }, 300);
  }

  private light(window: Container): Container {
    // The window must be one of this.windows. For another container indexOf gives -1, and no light
    // has that number.
    return this.figure.getSlot(`LIGHT_${this.windows.indexOf(window)}`);
  }

  destroy(): void {
    this.figure.destroy({ children: true });
  }
}
