import { Container } from 'pixi.js';
import { type Bone, type SkeletonData, type SkeletonEvent, SkeletonView, type SlotContainer, type TrackEntry } from './skeletonView.ts';

/** Events that every skeleton can emit. `COMMON_EVENTS` are mainly those of animations. `DISPLAY_EVENTS` matches those of any display object. */
const COMMON_EVENTS = new Set(['start', 'complete', 'afterComplete', 'end', 'event', 'dispose', 'interrupt', 'create']);
const DISPLAY_EVENTS = /^(added|removed|destroyed|child|visible|on[A-Z]|global|right|pointer|mouse|touch|click|tap|wheel)|\./;

/** Plays the animations of a skeleton by name. The events in an animation are emitted under their own names. */
export class Spine extends Container {
  /** Events that a subclass emits itself. Listening to any other unknown event is reported as a mistake. */
  protected static readonly ownEvents: readonly string[] = [];
  readonly spine: SkeletonView;

  /** If `autoUpdate` is false, the skeleton is updated only while it plays an animation. */
  constructor(
    data: SkeletonData,
    private readonly autoUpdate = true,
  ) {
    super();
    this.spine = this.addChild(new SkeletonView(data));
    this.spine.autoUpdate = autoUpdate;
    this.spine.state.addListener({
      start: (entry) => this.tell('start', entry),
      complete: (entry) => {
        this.tell('complete', entry);
        this.tell('afterComplete', entry);
      },
      end: (entry) => this.tell('end', entry),
      event: (entry, event) => {
        this.tell('event', entry, event);
        this.tell(event.data.name, entry, event);
      },
      dispose: (entry) => this.tell('dispose', entry),
      interrupt: (entry) => this.tell('interrupt', entry),
    });
  }

  override on(event: string | symbol, listener: (...args: any[]) => void, context?: unknown): this {
    this.expectEvent(event);
    return super.on(event, listener, context);
  }
  override once(event: string | symbol, listener: (...args: any[]) => void, context?: unknown): this {
    this.expectEvent(event);
    return super.once(event, listener, context);
  }

  play(name: string, loop = false): TrackEntry {
    return this.playTrack(0, name, loop);
  }

  playTrack(track: number, name: string, loop = false): TrackEntry {
    this.resume();
    this.stopAfterwards(track === 0 && !loop);
    this.expect(this.hasAnimation(name), 'animation', name);
    return this.spine.state.setAnimation(track, name, loop);
  }

  /**
   * Queues an animation on a track. It starts `delay` seconds after the start of the previous one. If `delay` is 0, it starts when the previous one
   * ends.
   */
  addTrack(track: number, name: string, loop = false, delay = 0): TrackEntry {
    this.stopAfterwards(false);
    this.expect(this.hasAnimation(name), 'animation', name);
    return this.spine.state.addAnimation(track, name, loop, delay);
  }

  /** Clears the track and resets the pose. */
  stop(track = 0, removeListeners = false, stopUpdate = true): void {
    this.spine.state.clearTrack(track);
    this.reset();
    this.spine.autoUpdate = this.autoUpdate || !stopUpdate;
    if (!this.autoUpdate) this.update();
    if (removeListeners) this.removeAllListeners();
  }

  setSkin(name: string): void {
    this.expect(!!this.spine.spineData.findSkin(name), 'skin', name);
    this.spine.skeleton.setSkinByName(name);
    if (!this.autoUpdate) this.update();
  }

  hasAnimation(name: string): boolean {
    return !!this.spine.spineData.findAnimation(name);
  }

  hasSlot(name: string): boolean {
    return !!this.spine.slot(name);
  }
  getSlot(name: string): SlotContainer {
    const slot = this.spine.slot(name);
    this.expect(!!slot, 'slot', name);
    if (!slot) throw new Error(`Invalid slot name: ${name}`);
    return slot;
  }

  hasBone(name: string): boolean {
    return !!this.spine.skeleton.findBone(name);
  }
  getBone(name: string): Bone {
    const bone = this.spine.skeleton.findBone(name) as Bone | null;
    this.expect(!!bone, 'bone', name);
    if (!bone) throw new Error(`Invalid bone name: ${name}`);
    return bone;
  }

  /** Returns the bone's position in the setup pose: the sum of its own offset and those of all its parents. Rotations are ignored. y points up. */
  getBoneDataPos(name: string): { x: number; y: number } {
    const sum = { x: 0, y: 0 };
    for (let { data, parent } = this.getBone(name); ; { data, parent } = parent) {
      sum.x += data.x;
      sum.y += data.y;
      if (!parent) return sum;
    }
  }

  getAnimationName(track: number): string {
    return this.spine.state.getCurrent(track)?.animation.name ?? '';
  }

  isPlaying(): boolean {
    return this.spine.state.tracks.some((entry) => entry);
  }

  update(dt = 0): void {
    this.spine.update(dt);
  }
  /** Must be called after a change to the skeleton's bones or slots. The next rendering then shows it, even if no animation is playing. */
  refresh(): void {
    this.spine.isStale = true;
  }
  pause(): void {
    this.spine.autoUpdate = false;
  }
  resume(): void {
    this.spine.autoUpdate = true;
  }

  setSpeed(speed = 1): void {
    this.spine.state.timeScale = speed;
  }
  setDelayLimit(limit = 33.33): void {
    this.spine.delayLimit = limit;
  }

  reset(): void {
    this.spine.skeleton.setToSetupPose();
  }

  invertY(): void {
    this.spine.scale.y *= -1;
  }

  private readonly rest = (): void => this.pause();

  private stopAfterwards(stops: boolean): void {
    if (this.autoUpdate) return;
    this.off('afterComplete', this.rest);
    if (stops) this.once('afterComplete', this.rest);
  }

  /** Emits an event. Errors of its listeners are logged, so that the animation continues. */
  private tell(event: string, ...args: [TrackEntry, SkeletonEvent?]): void {
    try {
      this.emit(event, ...args);
    } catch (error) {
      console.error(`A listener for "${event}" on skeleton "${this.spine.spineData.name}" failed:`, error);
    }
  }

  private expectEvent(event: string | symbol): void {
    const name = String(event);
    const isOwn = (this.constructor as typeof Spine).ownEvents.includes(name);
    this.expect(isOwn || COMMON_EVENTS.has(name) || DISPLAY_EVENTS.test(name) || !!this.spine.spineData.findEvent(name), 'event', name);
  }

  private expect(found: boolean, what: string, name: string): void {
    if (!found) console.error(`Skeleton "${this.spine.spineData.name}" has no ${what} "${name}"`);
  }
}
