import type { Container, Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, DraftBuilder, type DraftContent, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Loader } from '#engine/network/loader';
import { Scope } from '#engine/scene';
import type { Button } from '#engine/ui/button';
import { destroyChildren } from '#engine/utils/bakedTextures';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import './events';
import { gridDraft, ON_ONE_SCREEN, placeOf, plate } from './gamesMapGrid';
import { Sideways } from './sideways';

const ANIMATED_AT_ONCE = 3;
const ICON_SPEED = 0.6;
/** How much of the picture's height the screen shows. */
const SHOWN = { ultraWide: 1090, other: 1230 };

/** Clouds by their place and size; each drifts to and fro in its own time. */
const CLOUDS = [
  { pos: [-740, -472], scale: 0.76, drift: 70, ms: 21_000 },
  { pos: [-170, -494], scale: 0.81, drift: -50, ms: 17_000 },
  { pos: [440, -479], scale: 1, drift: 60, ms: 25_000 },
  { pos: [1060, -476], scale: 0.89, drift: -70, ms: 19_000 },
] as const;
const SAILS = { pos: [960, -254], turnMs: 16_000 } as const;
/** When the map appears its plates hop, one after the other along the road. */
const HOP = { height: 26, ms: 420, apartMs: 70 };

/** From the middle of a plate to where nothing of it is. */
const PLATE_REACH = 170;

interface Nodes {
  mainBack: Sprite;
  sails: Sprite;
  zestrelMapItemsContainer: Container;
  zestrelCrossItemsContainer: Container;
  exitButton: Button;
  settingsButton: Button;
}

/** The land with a plate for every game. Three icons act at a time; each hands over to another when it is done. */
export class ZestrelMap {
  private content!: DraftContent<Nodes>;
  private root!: Container;
  private grid?: DraftContent;
  /** The games' plates by id, in the order of the list. */
  private readonly plates = new Map<string, Container>();
  private sideways?: Sideways;
  /** How far the child had pushed the map when it went into a game. */
  private pushed = 0;
  private readonly acting = new Set<string>();
  /** All that moves and sounds while the map is seen. */
  private scope = new Scope();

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
          { type: DB.SPRITE, name: 'mainBack', key: 'zestrel_map_background', anchor: 0.5, pos: centre, children: moving },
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
    this.root = root;
    root.eventMode = 'static';
    broadcast.subscribe('gamesMap.show', () => this.show());
    broadcast.subscribe('gamesMap.hide', () => this.hide());
    broadcast.subscribe('lobby.backToMainMap', () => {
      broadcast.publish('gamesMap.backToMainMapClick');
      // The lobby has mostly just shown it.
      if (!this.grid) this.show();
    });
  }

  show(): void {
    this.hide();
    this.scope = new Scope();
    this.grid = DraftBuilder.build(gridDraft(), this.content.zestrelMapItemsContainer).content;
    this.grid.gamesContainer.x = this.pushed;
    this.sideways = new Sideways(this.scope, this.root, this.grid.gamesContainer);
    this.layOut();
    this.addPlates();
    this.scope.listen(Game.time, 'update', () => this.showWhatIsInSight());
    this.moveLand();
    this.inSight().forEach((id, i) => this.hop(id, i));
    for (let i = 0; i < ANIMATED_AT_ONCE; i++) this.animateIcon();
  }

  /** Gives the games a plate whose icons have come since. More than a screen holds can be pushed sideways. */
  addPlates(): void {
    const { grid, plates, sideways } = this;
    if (!grid || !sideways) return;
    const games: Container = grid.gamesContainer;
    for (const [id, { metadata }] of Game.gamesRegistry.getAvailableList()) {
      if (plates.has(id)) continue;
      if (metadata.icon?.spine && !Game.cache.hasSpine(`icon_${id}`)) break;
      const click = () => !sideways.hasMoved && Game.broadcast.publish('gamesMap.gameClick', id);
      const built = DraftBuilder.build({ children: [plate(id, metadata, plates.size, click)] }, games);
      Object.assign(grid, built.content);
      plates.set(id, built.children[0]!);
    }
    sideways.length = Math.max(0, placeOf(plates.size - 1)[0] - placeOf(ON_ONE_SCREEN - 1)[0]) * games.scale.x;
    this.showWhatIsInSight();
  }

  /** Plates beyond the screen's edges cost no time. */
  private showWhatIsInSight(): void {
    for (const [id, plate] of this.plates) {
      const { x, scale } = plate.parent!.parent!;
      plate.visible = Math.abs(x + plate.x * scale.x) < ScreenUtils.centerX + PLATE_REACH;
      if (!plate.visible && this.acting.has(id)) this.handOver(id);
    }
  }

  private inSight(): string[] {
    return [...this.plates].filter(([, { visible }]) => visible).map(([id]) => id);
  }

  hide(): void {
    this.scope.end();
    this.pushed = this.grid?.gamesContainer.x ?? this.pushed;
    this.plates.clear();
    this.acting.clear();
    this.grid = undefined;
    destroyChildren(this.content.zestrelMapItemsContainer);
  }

  private moveLand(): void {
    const { mainBack, sails } = this.content;
    this.scope.tween(sails).to({ angle: '+360' }, SAILS.turnMs).repeat(Number.POSITIVE_INFINITY).start();
    for (const [i, { pos, drift, ms }] of CLOUDS.entries()) {
      const cloud = mainBack.children[i]!;
      cloud.x = pos[0];
      const way = this.scope.tween(cloud).to({ x: pos[0] + drift }, ms);
      way.easing(Easing.inOutSine).yoyo().repeat(Number.POSITIVE_INFINITY).start();
    }
  }

  private hop(id: string, i: number): void {
    const plate = this.plates.get(id)!;
    const { y } = plate;
    const hop = this.scope.tween(plate).to({ y: [y - HOP.height, y] }, HOP.ms);
    hop
      .delay(i * HOP.apartMs)
      .easing(Easing.inOutSine)
      .start();
  }

  private animateIcon(except?: string): void {
    const waiting = this.inSight().filter((id) => id !== except && !this.acting.has(id));
    const id = randomOf(waiting);
    const icon = id && this.grid?.get<Spine>(`game${id}ButtonAnimation`);
    if (!id || !icon) return;
    this.acting.add(id);
    icon.play('play');
    icon.setSpeed(ICON_SPEED);
    icon.off('complete').off('sound');
    icon.once('complete', () => this.handOver(id));
    const sound = `sound_icon_${id}`;
    if (Game.gamesRegistry.getMeta(id)?.icon?.animSound) icon.once('sound', () => Game.cache.hasSound(sound) && this.scope.play(sound));
  }

  private handOver(id: string): void {
    if (this.acting.delete(id)) this.animateIcon(id);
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

const moving: DraftNode[] = [
  ...CLOUDS.map(({ pos, scale }): DraftNode => ({ type: DB.SPRITE, key: 'zestrel_map_cloud', anchor: 0.5, pos, scale })),
  { type: DB.SPRITE, name: 'sails', key: 'zestrel_map_sails', anchor: 0.5, pos: SAILS.pos },
];
