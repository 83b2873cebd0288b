import type { Container, Sprite } from 'pixi.js';
import type { Spine } from '../../engine/animations/spine';
import { DB, DraftBuilder, type DraftContent } from '../../engine/draftBuilder/draftBuilder';
import { Game } from '../../engine/game';
import type { Loader } from '../../engine/network/loader';
import type { Button } from '../../engine/ui/button';
import { destroyChildren } from '../../engine/utils/bakedTextures';
import { ScreenUtils } from '../../engine/utils/screenUtils';
import './events';
import { gridDraft } from './gamesMapGrid';

const ANIMATED_AT_ONCE = 3;
const ICON_SPEED = 0.6;
/** How much of the picture's height the screen shows. */
const SHOWN = { ultraWide: 1090, other: 1230 };

interface Nodes {
  mainBack: Sprite;
  zestrelMapItemsContainer: Container;
  zestrelCrossItemsContainer: Container;
  exitButton: Button;
  settingsButton: Button;
}

/** The land with a plate for every game. Three icons act at a time; each hands over to another when it is done. */
export class ZestrelMap {
  private content!: DraftContent<Nodes>;
  private grid?: DraftContent;
  private readonly acting = new Map<string, Spine>();
  /** The sounds that icons have started: game id to play id. */
  private readonly sounds = new Map<string, number>();

  preload(loader: Loader): void {
    loader.addSpriteSheet('map_spritesheet', 'static/img/zs2/map/zestrel_map.json', 'static/img/zs2/map/zestrel_map.png');
  }

  create(parent: Container): void {
    const { ultraWide } = Game.config.viewport;
    const centre = [ScreenUtils.centerX, ScreenUtils.centerY];
    const button = { type: DB.BUTTON, anchor: 0.5, scale: ultraWide ? 0.5 : 0.4, pos: [0, ultraWide ? 50 : 35] } as const;
    const { broadcast } = Game;
    const root = DraftBuilder.build<Nodes>(
      {
        name: 'zestrelMapContainer',
        children: [
          { type: DB.SPRITE, name: 'mainBack', key: 'zestrel_map_background', anchor: 0.5, pos: centre },
          { type: DB.CONTAINER, name: 'zestrelMapItemsContainer' },
          { type: DB.CONTAINER, name: 'zestrelCrossItemsContainer', pos: centre },
          {
            ...button,
            name: 'exitButton',
            frames: { out: 'zs2_btn_exit' },
            visible: !Game.device.isIOS,
            events: { click: () => broadcast.publish('gamesMap.exitClick') },
          },
          {
            ...button,
            name: 'settingsButton',
            frames: { out: 'zs2_btn_settings' },
            events: { click: () => broadcast.publish('gamesMap.settingsClick') },
          },
        ],
      },
      parent,
    );
    this.content = root.content;
    broadcast.subscribe('gamesMap.show', () => this.show());
    broadcast.subscribe('gamesMap.hide', () => this.hide());
    broadcast.subscribe('lobby.backToMainMap', () => {
      broadcast.publish('gamesMap.backToMainMapClick');
      this.show();
    });
  }

  show(): void {
    this.buildGrid();
    for (let i = 0; i < ANIMATED_AT_ONCE; i++) this.animateIcon();
    this.layOut();
  }

  hide(): void {
    for (const [id, play] of this.sounds) Game.audio.stop(`sound_icon_${id}`, play);
    this.sounds.clear();
    this.clearGrid();
  }

  private clearGrid(): void {
    this.acting.clear();
    this.grid = undefined;
    destroyChildren(this.content.zestrelMapItemsContainer);
  }

  private buildGrid(): void {
    this.clearGrid();
    const games = [...Game.gamesRegistry.getAvailableList()];
    this.grid = DraftBuilder.build(gridDraft(games), this.content.zestrelMapItemsContainer).content;
  }

  private animateIcon(except?: string): void {
    const waiting = [...Game.gamesRegistry.getAvailableList().keys()].filter((id) => id !== except && !this.acting.has(id));
    const id = waiting[Math.floor(Math.random() * waiting.length)];
    const icon = id && this.grid?.get<Spine>(`game${id}ButtonAnimation`);
    if (!id || !icon) return;
    this.acting.set(id, icon);
    icon.play('play');
    icon.setSpeed(ICON_SPEED);
    icon.once('complete', () => {
      this.acting.delete(id);
      this.animateIcon(id);
    });
    if (Game.gamesRegistry.getMeta(id)?.icon?.animSound) icon.once('sound', () => this.playSound(id));
  }

  private playSound(id: string): void {
    const key = `sound_icon_${id}`;
    if (Game.cache.hasSound(key)) this.sounds.set(id, Game.audio.play(key));
  }

  private layOut(): void {
    const { width, ultraWide } = Game.config.viewport;
    const { mainBack, zestrelCrossItemsContainer, exitButton, settingsButton } = this.content;
    const scale = ScreenUtils.toY() / (ultraWide ? SHOWN.ultraWide : SHOWN.other);
    for (const layer of [mainBack, this.grid?.gamesContainer, zestrelCrossItemsContainer]) layer.scale.set(scale);
    const fromCentre = ultraWide ? 830 : width / 2 - (width < 1500 ? 75 : 150);
    exitButton.x = width / 2 - fromCentre;
    settingsButton.x = width / 2 + fromCentre;
  }
}
