import type { Container } from 'pixi.js';
import { SoundState, type SoundTags } from '#engine/audioManager';
import { DB, registerNodes } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { solid, withBody } from '#engine/physics/withBody';
import type { BodyOptions } from '#engine/physics/world';
import type { Scope } from '#engine/scene/scope';
import { Carry, Hand } from '#engine/touch/carry';
import { LatestFinger } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { type PersType, UnderTap } from './baseConfig.ts';
import { Character } from './character.ts';
import { type CharacterKeys, setUpCharacter } from './characterNode.ts';
import { Eyes } from './eyes.ts';
import { PersHelper } from './persHelper.ts';

interface DragOptions {
  /** Parent of the character while it is dragged. Default: the root of the running scene. */
  container?: Container;
  /** Factor by which the character is enlarged while it is dragged. */
  scale?: number;
}

export interface PersOptions {
  /** Whether the skeleton is always updated. If false, it is updated only while it plays an animation. Default: true. */
  autoUpdate?: boolean;
  input?: {
    /** Whether the character emits "input.up" when a finger that has pressed it is lifted. */
    click?: boolean;
    /** Makes the character draggable after a call of `enableDrag`. It then emits "drag.down", "drag.move" and "drag.up". */
    drag?: DragOptions;
  };
  /** Whether the pupils follow fingers and the tutorial hand. */
  lookAtCursor?: boolean;
  /** Time from the last touch until the pupils return to their resting position, in milliseconds. */
  eyesResetTime?: number;
}

const EYES_RESET_TIME = 1000;
const EFFECT_VOLUME = 0.4;
/** Milliseconds that a finger must stay down to drag a character. A shorter touch is a tap. */
const HOLD_MS = 90;
/** Shared by all characters, so that the child drags only one of them at a time. */
const hand = new Hand();

/** A food character. It plays animations, speaks, looks at fingers, can be tapped and dragged, and can have a body for physics. */
export class Pers extends withBody(Character) {
  /** Options for the character's body in the physics simulation. Without them, the character has no body. */
  physicsData?: BodyOptions;
  private offset: Point = { x: 0, y: 0 };
  private readonly eyes: Eyes;
  private readonly cries: SoundTags = {};
  /** Handles the dragging. Undefined if the character cannot be dragged. */
  protected carry?: Carry;
  private isDragAllowed = false;
  private readonly tap = new LatestFinger(this.scope, { move() {}, leave: () => this.emit('input.up') });

  constructor(
    private readonly type: PersType,
    private readonly index = 0,
    parent?: Container,
    readonly options: PersOptions = {},
    physicsData?: BodyOptions,
  ) {
    super(type.path.spine.key, options.autoUpdate);
    parent?.addChild(this);
    this.eyes = new Eyes(this.animation, this.scope);
    this.scope.own(() => Game.audio.clearTags(this.cries));
    this.physicsData = physicsData;
    this.enablePhysics({ isStatic: physicsData?.isStatic });
    const { input, lookAtCursor, eyesResetTime } = options;
    if (input?.click) {
      this.eventMode = 'static';
      this.on('pointerdown', (press) => this.tap.isDown || this.tap.follow(press));
    }
    if (input?.drag) this.letDrag(input.drag);
    if (lookAtCursor) this.lookAtFingers(eyesResetTime || EYES_RESET_TIME);
  }

  getIndex(): number {
    return this.index;
  }
  getType(): PersType {
    return this.type;
  }

  /** Plays an animation with one of its sounds. `onComplete` is called when it ends or, if another animation has replaced it, when that one ends. */
  playAnimation(animation: string, loop = false, onComplete?: () => void, withSound = true): void {
    this.animation.play(animation, loop);
    if (withSound) this.cryOnCue(PersHelper.getRandomSoundKey(this.type, animation));
    this.whenComplete(loop, onComplete);
  }

  private cryOnCue(key: string): void {
    if (!key) return;
    Game.audio.clearTags(this.cries);
    this.animation.removeAllListeners('PlaySound');
    this.animation.on('PlaySound', () => {
      this.scope.play(key, false, { soundState: SoundState.ForceRestart, volume: EFFECT_VOLUME, tags: this.cries });
    });
  }

  protected override rest(): void {
    this.animation.removeAllListeners('PlaySound');
    super.rest();
  }

  startPointerAnimation(): void {
    this.animation.stop(0, true);
    this.playAnimation(UnderTap, true);
  }
  stopPointerAnimation(): void {
    this.resetEyesPosition();
    this.animation.stop(0, true);
  }

  sayName(): void {
    this.scope.answer(this.nameKey);
  }

  /** Says the size and the name of the character. `size` is 0 for small, 1 for medium and 2 for big. */
  saySizeName(size: number): void {
    // French has both orders: "petite pomme" and "grande pomme", but "pomme moyenne".
    const isSizeFirst = Localization.getAudioPrefix() === 'fr' && size !== 1;
    const isNounFirst = Localization.isReverseWordOrder() && !isSizeFirst;
    this.sayWith(PersHelper.sizeKey(this.type, size), isNounFirst);
  }
  sayColorName(): void {
    this.sayWith(PersHelper.colorKey(this.type), Localization.isReverseWordOrder());
  }

  private get nameKey(): string {
    return PersHelper.nameKey(this.type);
  }

  /** Says the word before the character's name or, if `isNounFirst` is true, after it. */
  private sayWith(word: string, isNounFirst: boolean): void {
    this.scope.answer(...(isNounFirst ? [this.nameKey, word] : [word, this.nameKey]));
  }

  private lookAtFingers(resetTime: number): void {
    this.eyes.find(this.type.orbitNames, this.type.pupilNames);
    this.glanceAtFingers(resetTime, (point) => (point ? this.setEyesPosition(point) : this.resetEyesPosition()));
  }

  /** Turns both pupils towards a point on the stage. */
  setEyesPosition(point: Point, orbits = this.type.orbitNames, pupils = this.type.pupilNames): void {
    const place = this.animation.spine.toLocal(point);
    orbits.forEach((orbit, i) => this.eyes.lookAt(orbit, pupils[i]!, place));
  }
  setEyePosition(orbit: string, pupil: string, point: Point): void {
    this.eyes.lookAt(orbit, pupil, this.animation.spine.toLocal(point));
  }
  resetEyesPosition(pupils = this.type.pupilNames): void {
    for (const pupil of pupils) this.resetEyePosition(pupil);
  }
  resetEyePosition(pupil: string): void {
    this.eyes.rest(pupil);
  }

  /** Returns the centre of the resting figure, in the character's own units. */
  getCenter(): Point {
    const [root, body] = this.animation.spine.spineData.bones;
    if (root?.x !== 0 || root.y !== 0) throw new Error('Invalid root bone position');
    if (!body) throw new Error('Invalid pers bone');
    return { x: body.x, y: -body.y };
  }
  getWorldCenter(): Point {
    return Utils.vec2.add(Utils.getWorldPosition(this, false), this.getCenter());
  }

  /** Moves the pivot to the centre of the figure. The character and its body are then positioned, rotated and scaled around it. */
  setPivotToCenter(): void {
    const { x, y } = this.getCenter();
    this.pivot.set(x, y);
    const { collider } = this.type;
    if (collider) this.offset = { x: collider.offset.x + x, y: collider.offset.y + y };
  }

  /** Returns the offset from the character's position to the point between its eyes. */
  getEyesPosition(): Point {
    const { x, y } = this.animation.getBoneDataPos('EYES_PIVOT');
    return { x: x * this.scale.x, y: -y * this.scale.y };
  }
  getGlobalEyesPosition(): Point {
    return Utils.vec2.add(Utils.getWorldPosition(this, false), this.getEyesPosition());
  }

  get colliderOffset(): Point {
    return { ...this.offset };
  }
  setColliderOffset({ x, y }: Point): void {
    this.offset = { x, y };
  }

  /** Replaces the character's physics body by one that fits its current size. With `useOffset`, the pivot is moved to the centre of the figure. */
  enablePhysics({ useOffset = true, isStatic = false } = {}): void {
    const { collider } = this.type;
    if (!this.physicsData || !collider) return;
    this.disablePhysics();
    if (useOffset) this.setPivotToCenter();
    const [sx, sy] = [solid(this.scale.x), solid(this.scale.y)];
    const outline = collider.vertices.map(({ x, y }) => ({ x: x * sx, y: y * sy }));
    const body = Game.physics.polygon(Utils.getWorldPosition(this, false), outline, { ...this.physicsData, isStatic });
    Game.physics.addBody(this, body);
    Game.physics.syncPosition(body);
  }

  disablePhysics(): void {
    if (this.physicsData) Game.physics.removeBody(this);
  }

  /**
   * Lets the child drag the character. Its origin is then under the finger. When it is dropped, it returns to its previous parent, but stays at the
   * same place on the screen.
   */
  private letDrag({ container, scale = 1 }: DragOptions): void {
    let home: Container;
    this.carry = new Carry(this.scope, this, {
      hand,
      holdMs: HOLD_MS,
      grip: { x: 0, y: 0 },
      back: false,
      mayTake: () => this.dragEnabled,
      onTake: (held) => {
        home = this.parent!;
        this.leavePlace(held, scale);
        this.moveInto(container ?? Game.sceneManager.active!.root);
        this.emit('drag.down', { x: this.x, y: this.y });
      },
      onMove: () => this.emit('drag.move'),
      onDrop: () => {
        this.moveInto(home);
        this.emit('drag.up');
      },
    });
  }

  private leavePlace(held: Scope, growth: number): void {
    const { x, y } = this.scale;
    this.startPointerAnimation();
    this.disablePhysics();
    this.rotation = 0;
    this.scale.set(x * growth, y * growth);
    held.own(() => {
      this.scale.set(x, y);
      this.stopPointerAnimation();
    });
  }

  private moveInto(layer: Container): void {
    const place = layer.toLocal(this.position, this.parent!);
    layer.addChild(this);
    this.position.copyFrom(place);
  }

  get dragEnabled(): boolean {
    return this.isDragAllowed;
  }
  get dragInProgress(): boolean {
    return this.carry?.isCarried ?? false;
  }
  enableDrag(): void {
    this.isDragAllowed = true;
  }
  /** Prevents further drags. A running drag continues. */
  disableDrag(): void {
    this.isDragAllowed = false;
  }
  /** Ends a running drag, leaves the character where it is, and allows the next drag. */
  resetDrag(): void {
    this.enableDrag();
    this.tap.letGo();
    this.carry?.stop();
    this.stopPointerAnimation();
  }
  handlePause(): void {
    this.carry?.drop();
  }

  changeFaceVisibility(visible: boolean): void {
    for (const name of this.type.faceSlots) if (this.animation.hasSlot(name)) this.animation.getSlot(name).renderable = visible;
  }
}

declare module '#engine/draftBuilder/draftNode' {
  interface DraftNodes {
    [DB.PERS]: CharacterKeys<Pers> & { persType: PersType; options?: PersOptions };
  }
}

registerNodes({
  [DB.PERS]: ({ persType, options, ...keys }, build) => setUpCharacter(new Pers(persType, keys.index, undefined, options), keys, build),
});
