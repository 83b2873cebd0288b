import { type Container, Graphics, GraphicsContext, Rectangle, type Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, DraftBuilder, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { RegistryEntry } from '#engine/game/gamesRegistry';
import type { Button } from '#engine/ui/button';
import { destroyTree } from '#engine/utils/bakedTextures';
import { CommonStyles } from '#engine/utils/commonStyles';
import { ImageUtils } from '#engine/utils/imageUtils';
import { placeOf } from './mapLayout.ts';

const ICON_SPEED = 0.6;
const WINDOW = new Rectangle(-114, -111, 228, 222);
/** Outline of the plate, which is used as a mask. A drawn shape is much faster for this than a picture. */
const OUTLINE = new GraphicsContext().roundRect(WINDOW.x, WINDOW.y, WINDOW.width, WINDOW.height, 97).fill(0xffffff);

/** A plate with the icon and the name of a game. They move together when the plate is pressed. */
export class MapPlate {
  readonly button: Button;
  private readonly icon?: Spine;
  /** Holds the icon and its mask. */
  private readonly window?: Container;
  /** Picture of the resting icon. While it is shown, the icon needs neither an animation nor a mask. */
  private still?: Sprite;
  private isActing = false;

  constructor(
    readonly id: string,
    metadata: RegistryEntry['metadata'],
    index: number,
    parent: Container,
  ) {
    const { content } = DraftBuilder.build({ children: [plate(id, index, !!metadata.icon?.spine)] }, parent);
    this.button = content.get<Button>(`game${index}Button`)!;
    this.button.interactiveChildren = false;
    if (!metadata.icon?.spine) return;
    this.icon = content.get<Spine>(`game${id}ButtonAnimation`)!;
    this.icon.pause();
    // The icon of a catalog may be larger than its plate, so it has no mask.
    if ('type' in metadata) return;
    this.window = this.icon.parent!;
    this.icon.mask = this.window.addChild(new Graphics(OUTLINE));
  }

  /** Plays the icon's animation once. Returns false if there is no icon. */
  act(onSound: () => void, onEnd: () => void): boolean {
    const { icon } = this;
    if (!icon) return false;
    this.setActing(true);
    icon.play('play');
    icon.setSpeed(ICON_SPEED);
    icon.once('complete', onEnd);
    if (icon.spine.spineData.findEvent('sound')) icon.once('sound', onSound);
    return true;
  }

  rest(): void {
    this.icon?.off('complete').off('sound').stop();
    this.icon?.update();
    this.icon?.pause();
    this.setActing(false);
  }

  /**
   * Whether the picture of the resting icon is missing and can be taken now. It cannot be taken while the graphics card is reset, because it would be
   * empty.
   */
  get wantsStill(): boolean {
    return !!this.window && !this.still && !this.isActing && this.button.visible && !Game.renderer.isLost;
  }

  takeStill(): void {
    this.still = this.button.addChildAt(ImageUtils.snapshot(this.window!, WINDOW), 0);
    Object.assign(this.still, { label: 'still', x: WINDOW.x, y: WINDOW.y });
    this.setActing(false);
  }

  dropStill(): void {
    if (!this.still) return;
    destroyTree(this.still);
    this.still = undefined;
    this.window!.visible = true;
  }

  private setActing(isActing: boolean): void {
    this.isActing = isActing;
    if (!this.still) return;
    this.still.visible = !isActing;
    this.window!.visible = isActing;
  }
}

const plate = (id: string, i: number, hasIcon: boolean): DraftNode => ({
  type: DB.BUTTON,
  name: `game${i}Button`,
  frames: { out: 'zestrel_map_cross' },
  // A press makes no click sound, because the finger may only be scrolling the map. The code that opens the game plays the sound instead.
  clickSound: '',
  anchor: 0.5,
  scale: 1.02,
  pos: placeOf(i),
  children: [...(hasIcon ? [icon(id, i)] : []), name(id)],
});

const icon = (id: string, i: number): DraftNode => ({
  type: DB.CONTAINER,
  name: `animationContainer${i}`,
  children: [{ type: DB.SPINE, name: `game${id}ButtonAnimation`, key: `icon_${id}`, scale: 0.75, pos: [0, -20] }],
});

const name = (id: string): DraftNode => ({
  type: DB.SPRITE,
  key: 'zestrel_map_label_1',
  anchor: 0.5,
  pos: [0, 92],
  children: [
    {
      type: DB.RICH_TEXT,
      locKey: `minigame_${id}`,
      anchor: 0.5,
      style: CommonStyles.Style({ weight: true, align: 'center', fill: 0x611d79, fontSize: 25, maxWidth: 222, lineHeight: 25 }),
    },
  ],
});
