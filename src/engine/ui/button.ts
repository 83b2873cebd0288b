/*
 * Shows a button whose texture and size follow the pointer. Pointer events choose a state,
 * `setFrame` shows its texture and emits its name, and `press` and `release` animate the size.
 * Both go through `scaleTo`, which keeps a single tween and calculates from the scale at rest, so
 * interrupted animations do not add up.
 */
import { type DestroyOptions, Sprite, type Texture } from 'pixi.js';
import { Time } from '../time.ts';
import type { Point } from '../utils/busEvents.ts';
import { pictureOf } from '../utils/pictureOf.ts';
import { Tween } from '../utils/tween.ts';
import { CLICK_SOUND, soundOnClick, tapToClick } from './click.ts';

/** Texture keys by state. States without a key use `out`. */
export interface ButtonFrames {
  out: string;
  over?: string;
  down?: string;
  disabled?: string;
}

export type ButtonState = keyof ButtonFrames;
export type ButtonTextures = Record<ButtonState, Texture>;

/**
 * Duration of each change of size, and of the pause between them in `animate`.
 */
const PRESS_MS = 100;
const PRESSED_SHARE = 0.8;

/**
 * With only `out` and `down` given, `over` and `disabled` show the picture of `out`.
 */
export function buttonTextures({ out, over = out, down = out, disabled = out }: ButtonFrames): ButtonTextures {
  return { out: pictureOf(out), over: pictureOf(over), down: pictureOf(down), disabled: pictureOf(disabled) };
}

/** A button with a texture for each state. It shrinks while it is pressed, and makes a click sound. */
export class Button extends Sprite {
  private textures: ButtonTextures;
  /** Scale before the first press. Each release restores it. */
  private restScale?: Point;
  private pressTween?: Tween;
  /**
   * Lets `disable` know whether there is a press to undo.
   */
  private isPressed = false;

  constructor(frames: ButtonFrames, clickSound = CLICK_SOUND) {
    const textures = buttonTextures(frames);
    super({ texture: textures.out, anchor: 0.5, eventMode: 'static', cursor: 'pointer' });
    // Pixi does not intend sprites to have children by default, but a button may need some, such
    // as a label.
    this.allowChildren = true;
    this.textures = textures;
    soundOnClick(this, clickSound);
    tapToClick(this);
    this.on('pointerover', () => this.setFrame('over'));
    // Changes only the texture. The button stays small until the finger is lifted, here or
    // elsewhere.
    this.on('pointerout', () => this.setFrame('out'));
    this.on('pointerdown', () => {
      this.setFrame('down');
      void this.press();
    });
    this.on('pointerup', () => {
      this.setFrame('over');
      void this.release();
      // Emitted last, so that listeners find the button already released.
      this.emit('up');
    });
    this.on('pointerupoutside', () => {
      this.setFrame('out');
      void this.release();
    });
  }

  setFrame(state: ButtonState): void {
    // If a width or height was set before, Pixi adapts the scale to a new texture. Putting the
    // scale back also keeps a running animation from jumping.
    const { x, y } = this.scale;
    this.texture = this.textures[state];
    this.scale.set(x, y);
    this.emit(state);
  }

  setFrames(frames: ButtonFrames): void {
    this.textures = buttonTextures(frames);
    this.setFrame('out');
  }

  enable(): void {
    this.eventMode = 'static';
    this.setFrame('out');
  }

  disable(): void {
    this.setFrame('disabled');
    this.eventMode = 'passive';
    // A disabled button gets no "pointerup" event, so it is released here.
    if (this.isPressed) void this.release();
  }

  /** Shrinks the button briefly, as if the child had pressed it. */
  async animate(): Promise<void> {
    await this.press();
    await Time.delay(PRESS_MS);
    await this.release();
  }

  override destroy(options?: DestroyOptions): void {
    // Must come first, because the tween changes the scale of this sprite.
    Tween.destroy(this.pressTween);
    super.destroy(options);
  }

  private press(): Promise<void> {
    this.isPressed = true;
    return this.scaleTo(PRESSED_SHARE);
  }

  private release(): Promise<void> {
    this.isPressed = false;
    return this.scaleTo(1);
  }

  private scaleTo(share: number): Promise<void> {
    // `animate` can get here after its pause, when the button is already destroyed.
    if (this.destroyed) return Promise.resolve();
    // Taken only once. During quick taps the current scale is somewhere in between, and using it
    // would make the button smaller with each tap.
    this.restScale ??= { x: this.scale.x, y: this.scale.y };
    const { x, y } = this.restScale;
    // Two tweens would otherwise change the same scale. The new one continues from the current
    // size.
    Tween.destroy(this.pressTween);
    return new Promise((done) => {
      // Both axes are multiplied, so a mirrored button stays mirrored: -0.5 becomes -0.4.
      const tween = new Tween(this.scale).to({ x: x * share, y: y * share }, PRESS_MS);
      // Also resolves when the tween is stopped, so that `animate` does not wait forever.
      this.pressTween = tween.once('complete', done).once('stop', done).start();
    });
  }
}
