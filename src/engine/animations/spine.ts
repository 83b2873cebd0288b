import { Container } from 'pixi.js';
import { type Bone, type SkeletonData, type SkeletonEvent, SkeletonView, type SlotContainer, type TrackEntry } from './skeletonView.ts';

/** What any figure may tell, whatever its animations hold: its own news, and what the renderer and the engine send to display objects. */
const COMMON_EVENTS = new Set(['start', 'complete', 'afterComplete', 'end', 'event', 'dispose', 'interrupt', 'create']);
const DISPLAY_EVENTS = /^(added|removed|destroyed|child|visible|on[A-Z]|global|right|pointer|mouse|touch|click|tap|wheel)|\./;

/** An animated figure: plays its animations by name and tells what happens in them by events of the same names. */
export class Spine extends Container {
  /** What a subclass emits besides the events of its animations. Listening to any other name is taken for a slip of the pen. */
  protected static readonly ownEvents: readonly string[] = [];
  readonly spine: SkeletonView;

  /** With `autoUpdate` off the figure moves only while it plays an animation, and costs nothing at rest. */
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

  /** Queues the animation behind the track's last one, after `delay` seconds or when that one ends. */
  addTrack(track: number, name: string, loop = false, delay = 0): TrackEntry {
    this.stopAfterwards(false);
    this.expect(this.hasAnimation(name), 'animation', name);
    return this.spine.state.addAnimation(track, name, loop, delay);
  }

  /** Clears the track and returns to the resting pose. */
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

  /** Where the bone rests, its parents' offsets added up, with y upwards. */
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
  /** Lets the next drawing show what has been changed in the skeleton, though the figure may be at rest. */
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

  /** Takes the resting pose. */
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

  /** An error of a listener stays with it: the animation goes on. */
  private tell(event: string, ...args: [TrackEntry, SkeletonEvent?]): void {
    try {
      this.emit(event, ...args);
    } catch (error) {
      console.error(`A listener of "${event}" of skeleton "${this.spine.spineData.name}" failed:`, error);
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
