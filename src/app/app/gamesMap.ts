import type { Container, FederatedPointerEvent } from 'pixi.js';
import { DB, DraftBuilder, type DraftContent, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Loader } from '#engine/network/loader';
import { turn } from '#engine/network/turn';
import { Scope } from '#engine/scene';
import type { Button } from '#engine/ui/button';
import { destroyChildren } from '#engine/utils/bakedTextures';
import { randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { unloadPictures } from '#engine/utils/unloadPictures';
import './events.ts';
import { MapLand } from './mapLand.ts';
import { placeOf, STRETCH, stretchesFor } from './mapLayout.ts';
import { MapPlate } from './mapPlate.ts';
import { playIconSound } from './mapSounds.ts';
import { Sideways } from './sideways.ts';

const ANIMATED_AT_ONCE = 3;
/** Height of the visible part of the landscape, in units of the landscape. */
const SHOWN = { ultraWide: 1090, other: 1230 };
/** When the map appears, the plates of the games hop once on the spot, one after the other in the order of the road. */
const HOP = { height: 26, ms: 420, apartMs: 70 };
/**
 * Arrows at the sides of a long map. They are `inset` pixels from the left or right edge of the screen, and `y` pixels from its top. They move to and
 * fro by `beckon` pixels. A tap scrolls the map by `stretches` times the width of a `STRETCH`.
 */
const ARROW = { inset: 105, y: 175, beckon: 14, ms: 600, stretches: 2 };
/** Distance from the centre of a game's plate to its outermost visible point, in pixels. */
const PLATE_REACH = 170;

interface Nodes {
  /** Contains everything that scrolls. */
  world: Container;
  landContainer: Container;
  gamesContainer: Container;
  arrows: Container;
  backArrow: Button;
  onArrow: Button;
  exitButton: Button;
}

/** The map: a landscape with a plate for each game. Three icons are animated at a time. When the animation of one ends, another one starts. */
export class ZestrelMap {
  private content!: DraftContent<Nodes>;
  private land!: MapLand;
  private readonly plates: MapPlate[] = [];
  private readonly acting = new Set<MapPlate>();
  /** Scrolls the map. Undefined while the map is hidden. */
  private sideways?: Sideways;
  private isTakingStill = false;
  /** The x of `world` when the visible plates were last updated. */
  private seenAt = 0;
  /** Owns the animations and sounds of the map while it is visible. */
  private scope = new Scope();

  /** `stillToCome` returns how many games of a long list are still being loaded. The landscape already has room for them. */
  constructor(private readonly stillToCome: () => number) {}

  preload(loader: Loader): void {
    loader.addSpriteSheet('map_spritesheet', 'static/img/zs2/map/zestrel_map.json', 'static/img/zs2/map/zestrel_map.png');
  }

  create(parent: Container): void {
    const { broadcast } = Game;
    this.content = DraftBuilder.build<Nodes>(draft(), parent).content;
    const { world, landContainer, backArrow, onArrow, exitButton } = this.content;
    exitButton.visible = !Game.device.isIOS;
    this.land = landContainer.addChild(new MapLand());
    // As a render group, `world` scrolls as a single object. Otherwise, each of its parts would have to be moved.
    world.isRenderGroup = true;
    world.eventMode = 'static';
    world.hitArea = { contains: () => true };
    const leap = ARROW.stretches * STRETCH.width * landScale();
    backArrow.on('click', () => this.sideways?.glideBy(leap));
    onArrow.on('click', () => this.sideways?.glideBy(-leap));
    Game.renderer.canvas.addEventListener('webglcontextlost', () => this.plates.forEach((plate) => plate.dropStill()));
    broadcast.subscribe('gamesMap.show', () => this.show());
    broadcast.subscribe('gamesMap.hide', () => {
      // Frees the memory of the graphics card for the game that is being opened.
      unloadPictures(world);
      this.hide();
    });
    broadcast.subscribe('lobby.backToMainMap', () => {
      broadcast.publish('gamesMap.backToMainMapClick');
      // The lobby scene shows the map before it publishes this event. Other publishers need not do so.
      if (!this.sideways) this.show();
    });
  }

  /** Shows the map at the position to which the child has scrolled it. */
  show(): void {
    this.hide();
    const { world, arrows } = this.content;
    const scope = (this.scope = new Scope());
    this.sideways = new Sideways(scope, world, world);
    this.addPlates();
    scope.listen(Game.time, 'update', () => {
      if (world.x !== this.seenAt) this.showWhatIsInSight();
      void this.takeStill();
    });
    this.land.liven(scope);
    arrows.x = 0;
    scope.tween(arrows).to({ x: ARROW.beckon }, ARROW.ms).easing(Easing.inOutSine).yoyo().repeat(Number.POSITIVE_INFINITY).start();
    this.inSight().forEach(({ button }, i) => this.hop(button, i));
  }

  hide(): void {
    this.scope.end();
    this.sideways = undefined;
    this.plates.length = 0;
    this.acting.clear();
    destroyChildren(this.content.gamesContainer);
  }

  /**
   * Adds plates for up to `most` games whose icons have been loaded since the last call. They come after all other plates, so that none moves away under
   * a finger. If there are more games than fit on the screen, the map can be scrolled.
   */
  addPlates(most = Number.POSITIVE_INFINITY): void {
    const { plates, sideways } = this;
    if (!sideways) return;
    const games = [...Game.gamesRegistry.getAvailableList()];
    const further = games.filter(([id]) => !plates.some((plate) => plate.id === id));
    for (const [id, { metadata }] of further.slice(0, most)) {
      if (metadata.icon?.spine && !Game.cache.hasSpine(`icon_${id}`)) break;
      const plate = new MapPlate(id, metadata, plates.length, this.content.gamesContainer);
      plate.button.on('click', ({ pointerId }: FederatedPointerEvent) => {
        if (sideways.isTap(pointerId)) Game.broadcast.publish('gamesMap.gameClick', id);
      });
      plates.push(plate);
    }
    const stretches = stretchesFor(games.length + this.stillToCome());
    this.land.lengthen(stretches);
    sideways.length = stretches * STRETCH.width * landScale();
    this.showWhatIsInSight();
    for (let i = this.acting.size; i < ANIMATED_AT_ONCE; i++) this.animateIcon();
  }

  /**
   * Whether the child has almost reached the end of the map. The place for the next plate is then at most the width of one `STRETCH` to the right of
   * the screen's centre.
   */
  get isNearEnd(): boolean {
    const [x] = placeOf(this.plates.length);
    return !!this.sideways && this.content.world.x + (x - STRETCH.width) * landScale() < ScreenUtils.centerX;
  }

  /** Hides the plates outside the screen, because drawing them would take time. Shows an arrow at each side where there are more plates. */
  private showWhatIsInSight(): void {
    const { world, gamesContainer, backArrow, onArrow } = this.content;
    this.seenAt = world.x;
    for (const plate of this.plates) {
      plate.button.visible = Math.abs(world.x + plate.button.x * gamesContainer.scale.x) < ScreenUtils.centerX + PLATE_REACH;
      if (!plate.button.visible) this.handOver(plate);
    }
    backArrow.visible = -world.x > PLATE_REACH;
    onArrow.visible = this.sideways!.length + world.x > PLATE_REACH;
  }

  /** Replaces one resting icon by a picture of it, which is faster to draw. Waits for `turn`, so that only one slow task runs in each frame. */
  private async takeStill(): Promise<void> {
    if (this.isTakingStill || !this.plates.some((plate) => plate.wantsStill)) return;
    this.isTakingStill = true;
    await turn();
    this.isTakingStill = false;
    this.plates.find((plate) => plate.wantsStill)?.takeStill();
  }

  private inSight(): MapPlate[] {
    return this.plates.filter(({ button }) => button.visible);
  }

  private hop(plate: Container, i: number): void {
    const hop = this.scope.tween(plate).to({ y: [plate.y - HOP.height, plate.y] }, HOP.ms);
    hop
      .delay(i * HOP.apartMs)
      .easing(Easing.inOutSine)
      .start();
  }

  private animateIcon(except?: MapPlate): void {
    const plate = randomOf(this.inSight().filter((it) => it !== except && !this.acting.has(it)));
    if (!plate) return;
    const isActing = plate.act(
      () => playIconSound(this.scope, plate.id),
      () => this.handOver(plate),
    );
    if (isActing) this.acting.add(plate);
  }

  private handOver(plate: MapPlate): void {
    if (!this.acting.delete(plate)) return;
    plate.rest();
    this.animateIcon(plate);
  }
}

const landScale = (): number => ScreenUtils.toY() / (Game.config.viewport.ultraWide ? SHOWN.ultraWide : SHOWN.other);

function draft(): DraftRoot {
  const { width, ultraWide } = Game.config.viewport;
  const layer = (name: string): DraftNode => ({
    type: DB.CONTAINER,
    name,
    pos: [ScreenUtils.centerX, ScreenUtils.centerY],
    scale: landScale(),
  });
  const fromCentre = ultraWide ? 830 : width / 2 - (width < 1500 ? 75 : 150);
  const tab = (name: string, out: string, side: number, event: 'gamesMap.exitClick' | 'gamesMap.settingsClick'): DraftNode => ({
    type: DB.BUTTON,
    name,
    frames: { out },
    anchor: 0.5,
    scale: ultraWide ? 0.5 : 0.4,
    pos: [width / 2 + side * fromCentre, ultraWide ? 50 : 35],
    events: { click: () => Game.broadcast.publish(event) },
  });
  const arrow = (name: string, out: string, x: number): DraftNode => ({
    type: DB.BUTTON,
    name,
    frames: { out },
    anchor: 0.5,
    pos: [x, ARROW.y],
  });
  return {
    name: 'zestrelMapContainer',
    children: [
      {
        type: DB.CONTAINER,
        name: 'world',
        children: [layer('landContainer'), { type: DB.CONTAINER, name: 'zestrelMapItemsContainer', children: [layer('gamesContainer')] }],
      },
      layer('zestrelCrossItemsContainer'),
      {
        type: DB.CONTAINER,
        name: 'arrows',
        children: [arrow('backArrow', 'zestrel_map_back', ARROW.inset), arrow('onArrow', 'zestrel_map_on', width - ARROW.inset)],
      },
      tab('exitButton', 'zs2_btn_exit', -1, 'gamesMap.exitClick'),
      tab('settingsButton', 'zs2_btn_settings', 1, 'gamesMap.settingsClick'),
    ],
  };
}
