import type { Container, Sprite } from 'pixi.js';
import { backdrop, popUp } from '#components/dialog/backdrop';
import { DB, DraftBuilder, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';

/** Asks whether to leave the app. */
export class ExitMenu {
  private readonly box: Sprite;

  constructor(private readonly container: Container) {
    const button = (name: string, frame: string, pos: [number, number], click: () => void, scale = 1): DraftNode => ({
      type: DB.BUTTON,
      name,
      frames: { out: frame },
      anchor: 0.5,
      pos,
      scale,
      events: { click },
    });
    const close = () => this.hide();
    const { content } = DraftBuilder.build<{ box: Sprite }>(
      {
        children: [
          backdrop(close),
          {
            type: DB.SPRITE,
            name: 'box',
            key: 'zs2_popup_back',
            anchor: 0.5,
            children: [
              button('exitMenuCloseButton', 'zs2_popup_btn_close', [-385, -260], close, 0.8),
              button('exitMenuOkButton', 'zs2_exit_menu_btn_ok', [150, 100], () => this.leaveApp()),
              { type: DB.SPRITE, key: 'zs2_exit_icon', anchor: 0.5, pos: [0, -120], scale: 0.8 },
              button('exitMenuNoButton', 'zs2_exit_menu_btn_no', [-150, 100], close),
            ],
          },
        ],
      },
      container,
    );
    this.box = content.box;
  }

  get isOpen(): boolean {
    return this.container.visible;
  }

  show(): void {
    popUp(this.container, this.box);
  }

  hide(): void {
    this.container.visible = false;
  }

  private leaveApp(): void {
    Game.device.exit();
    this.hide();
  }
}
