import { Container, type Sprite } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { HelperHandService } from '#engine/game/appServices';
import type { Loader } from '#engine/network/loader';
import { Scope } from '#engine/scene/scope';
import { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import type { HelperHandOptions, TracedPath } from './events.ts';
import { bakeGhost, bakeMask, type GhostOptions } from './ghost.ts';

const SKELETON = 'helper_hand';
const PATIENCE_MS = 5000;
/** Opacity of the copy that the hand carries. It is pale, so that a child can tell it from the object itself, which stays where it is. */
const GHOST_ALPHA = 0.65;
/** Time for which the hand rests before it swipes, in milliseconds. */
const SWIPE_REST_MS = 1000;
/** Time in which the copy fades at the end of a drag and of a swipe, in milliseconds. */
const DRAG_FADE_MS = 200;
const SWIPE_FADE_MS = 250;
/** Maximum time for which the hand of a "steer" gesture pulls the vehicle. After that, it holds the vehicle still. */
const PULL_MS = 600;

/** Shows what to do next when the child hesitates. A game answers each "helperHand.ready" with one gesture or with "helperHand.interrupt". */
export class HelperHand implements HelperHandService {
  private active = false;
  private enabledOnMouseHold = false;
  private publishPosition = false;
  private isShowing = false;
  private scale = 1;
  private readonly patience = new Ticker().on('end', () => Game.broadcast.publish('helperHand.ready'));
  /** Owns the tweens, timers and pictures of the current gesture. */
  private gesture = new Scope();
  private followed?: Point;

  private readonly masks = new Container();
  private readonly group = new Container({ visible: false, interactiveChildren: false });
  private readonly pocket = this.group.addChild(new Container());
  private hand?: Spine;

  get visible(): boolean {
    return this.isShowing;
  }

  preload(loader: Loader): void {
    const path = 'static/img/atlases/helperHand/helper_hand';
    loader.addSpine(SKELETON, [`${path}.png`], `${path}.json`, `${path}.atlas`);
  }

  create(): void {
    this.hand = this.group.addChild(new Spine(Game.cache.own.getSpine(SKELETON)!));
    this.hand.scale.set(this.scale);
    Game.stage.hand.addChild(this.masks, this.group);
  }

  subscribe(): void {
    const { broadcast } = Game;
    document.addEventListener('visibilitychange', () => document.hidden && this.interrupt());
    broadcast.subscribe('input.click', () => this.interrupt());
    broadcast.subscribe('input.clickCancel', () => this.interrupt());
    broadcast.subscribe('input.clickStart', () => {
      if (this.enabledOnMouseHold) this.interrupt();
      else if (this.active) this.hide();
    });
    broadcast.subscribe('helperHand.activate', (options) => this.activate(options));
    broadcast.subscribe('helperHand.interrupt', () => this.interrupt());
    broadcast.subscribe('helperHand.deactivate', () => this.deactivate());
    broadcast.subscribe('helperHand.tap', (at) => this.tap(at));
    broadcast.subscribe('helperHand.follow', (thing) => this.tapFollow(thing));
    broadcast.subscribe('helperHand.drag', (from, to, ms, target, alpha, flipY, noScale, noPivot, at) =>
      this.drag(from, to, ms, { target, alpha, flipY, noScale, noPivot, at }),
    );
    broadcast.subscribe('helperHand.steer', (from, to, ms, target) =>
      this.drag(from, to, Math.min(ms, PULL_MS), { target }, Math.max(0, ms - PULL_MS)),
    );
    broadcast.subscribe('helperHand.swipe', (from, to, ms, target, alpha, noScale, noPivot) =>
      this.swipe(from, to, ms, { target, alpha, noScale, noPivot }),
    );
    broadcast.subscribe('helperHand.draw', (path, ms) => this.draw(path, ms));
    broadcast.subscribe('helperHand.arrow', (at) => this.arrow(at));
  }

  update(): void {
    if (this.followed) this.group.position.copyFrom(this.followed);
    if (this.publishPosition && this.isShowing) Game.broadcast.publish('helperHand.position', this.group.position);
  }

  private activate({ scale, delay = PATIENCE_MS, enabledOnMouseHold = false, publishPosition = false }: HelperHandOptions = {}): void {
    this.active = Game.prefs.getBoolean('helperHand.enabled', true);
    this.enabledOnMouseHold = enabledOnMouseHold;
    this.publishPosition = publishPosition;
    this.scale = scale || 1;
    this.hand?.scale.set(this.scale);
    this.wait(delay);
  }

  private wait(ms = PATIENCE_MS): void {
    Ticker.destroy(this.patience);
    this.patience.start(ms);
  }

  /** Ends the current gesture and starts to wait for the next hint. */
  interrupt(): void {
    if (!this.active) return;
    this.hide();
    this.wait();
  }

  /** Ends the current gesture. No hint follows until `interrupt` or `activate` is called. */
  hide(): void {
    Ticker.destroy(this.patience);
    if (!this.isShowing) return;
    this.isShowing = false;
    this.followed = undefined;
    this.gesture.end();
    this.hand?.stop(0, true);
  }

  deactivate(): void {
    this.active = false;
    this.hide();
  }

  /** Begins a gesture. Returns undefined if hints are off or the hand has not been created yet. */
  private show(at: Point, animation: string, loop = false): Spine | undefined {
    if (!this.active) return undefined;
    if (!this.hand) {
      this.interrupt();
      return undefined;
    }
    this.hide();
    this.gesture = new Scope();
    this.isShowing = true;
    this.group.visible = true;
    this.group.position.copyFrom(at);
    this.hand.play(animation, loop);
    return this.hand;
  }

  tap(at: Point): void {
    const hand = this.show(at, 'tap');
    if (!hand) return;
    Game.broadcast.publish('helperHand.tapStarted');
    hand.once('complete', () => {
      this.interrupt();
      Game.broadcast.publish('helperHand.tapCompleted');
    });
  }

  tapFollow(thing: Point): void {
    this.tap(thing);
    if (this.isShowing) this.followed = thing;
  }

  /** Shows how to drag something from one point to another. With `holdMs`, the hand rests at the end for this time before it leaves. */
  drag(from: Point, to: Point, ms: number, ghostOptions: GhostOptions = {}, holdMs = 0): void {
    const hand = this.show(from, 'drag');
    if (!hand) return;
    const { alpha = GHOST_ALPHA } = ghostOptions;
    const ghost = this.takeGhost(from, ghostOptions);
    if (ghost) ghost.alpha = 0;
    Game.broadcast.publish('helperHand.dragStarted');
    const leave = () => {
      this.fade(ghost, 0, DRAG_FADE_MS);
      this.lift(hand);
      Game.broadcast.publish('helperHand.dragCompleted');
    };
    hand.once('pause', () => {
      hand.pause();
      this.fade(ghost, alpha, ms / 4, Easing.inOutSine);
      this.gesture
        .tween(this.group)
        .to({ x: to.x, y: to.y }, ms)
        .easing(Easing.inOutSine)
        .once('complete', () => (holdMs ? this.gesture.after(holdMs, leave) : leave()))
        .start();
    });
  }

  swipe(from: Point, to: Point, ms: number, ghostOptions: GhostOptions = {}): void {
    const hand = this.show(from, 'swipe');
    if (!hand) return;
    const rest = Math.min(SWIPE_REST_MS, ms - SWIPE_REST_MS);
    const ghost = this.takeGhost(from, ghostOptions);
    if (ghost) {
      ghost.alpha = ghostOptions.alpha ?? GHOST_ALPHA;
      // The copy of the object fades together with the hand, so that the hand is never shown without it.
      const handMs = 1000 * hand.spine.state.getCurrent(0)!.animation!.duration;
      this.gesture.after(handMs - SWIPE_FADE_MS, () => this.fade(ghost, 0, SWIPE_FADE_MS));
    }
    Game.broadcast.publish('helperHand.swipeStarted');
    this.gesture
      .tween(this.group)
      .to({ x: to.x, y: to.y }, ms)
      .delay(rest)
      .easing(Easing.outExpo)
      .once('complete', () => {
        this.interrupt();
        Game.broadcast.publish('helperHand.swipeCompleted');
      })
      .start();
  }

  /** Traces the part of an outline that the child has not drawn yet. */
  draw(path: TracedPath, ms = 2000): void {
    const origin = path._waypointsContainer ? Utils.getWorldPosition(path._waypointsContainer) : { x: 0, y: 0 };
    const at = (progress: number) => Utils.vec2.add(origin, path.getPointAt(progress));
    const traced = { share: path.currentProgress };
    const hand = this.show(at(traced.share), 'drag');
    if (!hand) return;
    Game.broadcast.publish('helperHand.drawStarted');
    hand.once('pause', () => {
      hand.pause();
      this.gesture
        .tween(traced)
        .to({ share: 1 }, (ms + path.getTotalLength()) * (1 - traced.share))
        .easing(Easing.outSine)
        .onUpdate(({ share }) => this.group.position.copyFrom(at(share)))
        .once('complete', () => {
          this.lift(hand);
          Game.broadcast.publish('helperHand.drawCompleted');
        })
        .start();
    });
  }

  /** Shows a bobbing arrow until the hint is interrupted. */
  arrow({ x, y, angle = 0 }: Point & { angle?: number }): void {
    if (this.show({ x, y }, 'arrow_top_down', true)) this.group.angle = angle;
  }

  /** Plays the rest of the animation, in which the hand leaves the screen, and then ends the hint. */
  private lift(hand: Spine): void {
    hand.resume();
    // A very long frame can contain both the "pause" event and the end of the animation. Then "complete" has already been emitted.
    if (hand.spine.state.getCurrent(0)?.isComplete()) this.interrupt();
    else hand.once('complete', () => this.interrupt());
  }

  /** Creates a translucent copy of the target, which moves with the hand. */
  private takeGhost(from: Point, { target, ...options }: GhostOptions): Sprite | undefined {
    if (!target) return undefined;
    const ghost = bakeGhost(target, from, options);
    this.pocket.addChild(ghost);
    this.gesture.own(() => ghost.destroy());
    const mask = bakeMask(target);
    if (mask) {
      ghost.mask = this.masks.addChild(mask);
      this.gesture.own(() => mask.destroy());
    }
    return ghost;
  }

  private fade(ghost: Sprite | undefined, alpha: number, ms: number, easing = Easing.linear): void {
    if (ghost) this.gesture.tween(ghost).to({ alpha }, ms).easing(easing).start();
  }
}
