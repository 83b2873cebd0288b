/*
 * Shows a nine-slice picture for the current state of a button and tells others about that state.
 * Pointer events on the picture lead to `setFrame`, which swaps the texture and emits the state's
 * name on the button itself. Labels listen to these events to change their style. The button's
 * origin stays fixed while the picture is placed around it by the anchor.
 */
import { Container, NineSliceSprite } from 'pixi.js';
import { type ButtonFrames, type ButtonState, type ButtonTextures, buttonTextures } from '../../ui/button.ts';
import { CLICK_SOUND, soundOnClick, tapToClick } from '../../ui/click.ts';
import type { Point } from '../../utils/busEvents.ts';

/** Widths of a picture's left, top, right and bottom border, in pixels. The borders keep their width when the picture is stretched. */
export interface Borders {
  l: number;
  t: number;
  r: number;
  b: number;
}

export interface Button9Options {
  frames: ButtonFrames;
  rect: Borders;
  width: number;
  height: number;
  anchor?: Point;
  clickSound?: string;
}

/** A button that stretches its picture to any size but keeps the borders. Its child `bg` receives the touches. */
export class Button9 extends Container {
  readonly bg: NineSliceSprite;
  /** Initial position and size of the background. */
  readonly initialX: number;
  readonly initialY: number;
  readonly initialWidth: number;
  readonly initialHeight: number;
  private textures: ButtonTextures;

  constructor({ frames, rect, width, height, anchor = { x: 0.5, y: 0.5 }, clickSound }: Button9Options) {
    super();
    this.textures = buttonTextures(frames);
    // The anchor becomes an offset of the picture: 300 by 60 with an anchor of 0.5 puts it at
    // (-150, -30).
    this.bg = this.addChild(
      new NineSliceSprite({
        texture: this.textures.out,
        leftWidth: rect.l,
        topHeight: rect.t,
        rightWidth: rect.r,
        bottomHeight: rect.b,
        width,
        height,
        position: { x: -width * anchor.x, y: -height * anchor.y },
        eventMode: 'static',
        cursor: 'pointer',
      }),
    );
    [this.initialX, this.initialY, this.initialWidth, this.initialHeight] = [this.bg.x, this.bg.y, width, height];
    // An empty `clickSound` also falls back to the default sound here.
    soundOnClick(this.bg, clickSound || CLICK_SOUND);
    tapToClick(this.bg);
    this.bg.on('pointerover', () => this.setFrame('over'));
    this.bg.on('pointerout', () => this.setFrame('out'));
    this.bg.on('pointerdown', () => this.setFrame('down'));
    // The pointer is still over the picture after a release, so "over" is emitted first and "up"
    // second. A label with a style for "down" returns to its normal style on "up".
    this.bg.on('pointerup', () => {
      this.setFrame('over');
      this.emit('up');
    });
    this.bg.on('pointerupoutside', () => this.setFrame('out'));
  }

  setFrame(state: ButtonState): void {
    this.bg.texture = this.textures[state];
    this.emit(state);
  }

  /**
   * The button shows "out" afterwards, whatever its state was before.
   */
  setFrames(frames: ButtonFrames): void {
    this.textures = buttonTextures(frames);
    this.setFrame('out');
  }

  /**
   * The picture keeps its left edge, so it grows or shrinks on the right and is no longer centred
   * on the origin.
   */
  changeWidth(width: number): void {
    this.bg.width = width;
  }
  changeHeight(height: number): void {
    this.bg.height = height;
  }
  resetHeight(): void {
    this.changeHeight(this.initialHeight);
  }

  enable(): void {
    this.bg.eventMode = 'static';
    this.setFrame('out');
    this.emit('enabled');
  }

  disable(): void {
    this.setFrame('disabled');
    // A passive picture gets no pointer events itself, so its state stays until code changes it.
    this.bg.eventMode = 'passive';
    this.emit('disabled');
  }
}
