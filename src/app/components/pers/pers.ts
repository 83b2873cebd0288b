import type { Container } from 'pixi.js';
import type { SoundTags } from '#engine/audioManager';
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
import { type PersType, UnderTap, Unhappy } from './baseConfig.ts';
import { Character } from './character.ts';
import { type CharacterKeys, setUpCharacter } from './characterNode.ts';
import { Eyes } from './eyes.ts';
import { PersHelper } from './persHelper.ts';

interface DragOptions {
  /** The layer in which it moves; the running scene's root without one. */
  container?: Container;
  /** How much larger it is meanwhile. */
  scale?: number;
}

export interface PersOptions {
  /** Whether the skeleton moves on by itself, as it does unless this is off. */
  autoUpdate?: boolean;
  input?: {
    /** It emits "input.up" when the finger that pressed it leaves. */
    click?: boolean;
    /** Once it may, it is carried by a finger that stays on it, and emits "drag.down", "drag.move" and "drag.up". */
    drag?: DragOptions;
  };
  /** The pupils follow fingers and the tutorial hand. */
  lookAtCursor?: boolean;
  /** How long after the last look the pupils return. */
  eyesResetTime?: number;
}

const EYES_RESET_TIME = 1000;
const EFFECT_VOLUME = 0.4;
/** A finger has to stay that long before it lifts a character: a shorter touch is a tap. */
const HOLD_MS = 90;
/** A child carries one character at a time. */
const hand = new Hand();

/** A food character on the stage: it acts and speaks, looks at fingers, is tapped and carried, and can fall as a body. */
export class Pers extends withBody(Character) {
  /** Options of the body; without them the character takes no part in physics. */
  physicsData?: BodyOptions;
  private offset: Point = { x: 0, y: 0 };
  private readonly eyes: Eyes;
  private readonly cries: SoundTags = {};
  /** How fingers carry it, if they do. */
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

  /**
   * Plays an animation with one of its sounds. What is to happen when it is over happens when the skeleton next completes one, be
   * it this one or what has replaced it.
   */
  playAnimation(animation: string, loop = false, onComplete?: () => void, withSound = true): void {
    this.animation.play(animation, loop);
    if (withSound) this.cryOnCue(PersHelper.getRandomSoundKey(this.type, animation), animation === Unhappy);
    this.whenComplete(loop, onComplete);
  }

  private cryOnCue(key: string, isComplaint: boolean): void {
    if (!key) return;
    Game.audio.clearTags(this.cries);
    this.animation.removeAllListeners('PlaySound');
    this.animation.on('PlaySound', () => this.scope.cry(key, { isComplaint, volume: EFFECT_VOLUME, tags: this.cries }));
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

  /** Says its size and its name: 0 is small, 1 medium and 2 big. */
  saySizeName(size: number): void {
    // "Petite pomme", "grande pomme", but "pomme moyenne".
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

  /** The word before the name, or after it where the language wants that. */
  private sayWith(word: string, isNounFirst: boolean): void {
    this.scope.answer(...(isNounFirst ? [this.nameKey, word] : [word, this.nameKey]));
  }

  private lookAtFingers(resetTime: number): void {
    this.eyes.find(this.type.orbitNames, this.type.pupilNames);
    this.glanceAtFingers(resetTime, (point) => (point ? this.setEyesPosition(point) : this.resetEyesPosition()));
  }

  /** Turns both pupils towards a point of the stage. */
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

  /** The middle of the resting figure, in its own units. */
  getCenter(): Point {
    const [root, body] = this.animation.spine.spineData.bones;
    if (root?.x !== 0 || root.y !== 0) throw new Error('Invalid root bone position');
    if (!body) throw new Error('Invalid pers bone');
    return { x: body.x, y: -body.y };
  }
  getWorldCenter(): Point {
    return Utils.vec2.add(Utils.getWorldPosition(this, false), this.getCenter());
  }

  /** The character then stands, turns and grows about its middle; so does its body. */
  setPivotToCenter(): void {
    const { x, y } = this.getCenter();
    this.pivot.set(x, y);
    const { collider } = this.type;
    if (collider) this.offset = { x: collider.offset.x + x, y: collider.offset.y + y };
  }

  /** From the character's position to the point between its eyes. */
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

  /** Gives the character a new body at its present size; with `useOffset` both turn about the character's middle. */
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

  /** The finger holds it by its origin. Let go, it is back where it was taken from, at the place to which it was carried. */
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
  /** A drag under way goes on. */
  disableDrag(): void {
    this.isDragAllowed = false;
  }
  /** Ends a drag where the character is and allows the next. */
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
