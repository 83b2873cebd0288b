import { Container, Graphics } from 'pixi.js';
import { SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import type { FanfaresService } from '#engine/game/appServices';
import type { FanfaresShowRequest } from '#engine/gameBase';
import type { Loader } from '#engine/network/loader';
import { queueAssets } from '#engine/network/manifest';
import { MemoryKeys } from '#engine/prefs/memoryKeys';
import { Scope } from '#engine/scene/scope';
import { feelFingers } from '#engine/touch/finger';
import { AlignUtils } from '#engine/utils/alignUtils';
import { destroyTree } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { randomBetween, randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { FanfareItem } from './fanfareItem.ts';
import type { FanfareParams, FanfaresConfig } from './fanfaresConfig.ts';

/** Path of one item across the screen. */
export interface Flight {
  /** Start, in fractions of the viewport. */
  from: Point;
  /** Returns the end point for a start point. Both are in pixels. */
  to(start: Point): Point;
  angle?: number;
}

const APPLAUSE = 'fanfares_applause';
const APPLAUSE_FADE_MS = 1000;
const END_MS = 1000;
/** Maximum time for which the app waits for the celebration's files, in milliseconds. */
const PATIENCE_MS = 3000;

/** Sends balloons or other items across the screen. An item bursts when the child touches it. Subclasses define the paths of the items. */
export abstract class BaseFanfares implements FanfaresService {
  /** Owns the timers, movements and sounds of the current celebration. */
  private scope = new Scope();
  private items: FanfareItem[] = [];
  private total = 0;
  private tapped = 0;
  private previousKind = '';
  private itemClass!: typeof FanfareItem;
  private settle!: (isThere: true) => void;
  private readonly ready = new Promise<true>((settle) => (this.settle = settle));

  constructor(private readonly config: FanfaresConfig) {}

  protected abstract getFlight(kind: string): Flight | undefined;

  protected getBulletKey({ atlasKey = '' }: FanfareParams): string {
    return atlasKey;
  }
  protected getBulletSkin(_kind: FanfareParams): string {
    return '';
  }

  preload(loader: Loader): void {
    queueAssets(loader, this.config.assets);
  }

  /** Loads the class of the items. This happens as late as possible, because the class needs the code for particles, which is not used earlier. */
  async create(): Promise<void> {
    this.itemClass = (await import('./fanfareItem.ts')).FanfareItem;
    this.settle(true);
  }

  subscribe(): void {
    const { broadcast } = Game;
    broadcast.subscribe('fanfares.show', (request) => void this.show(request));
    broadcast.subscribe('fanfares.deactivate', () => this.deactivate());
  }

  private async show({ parent, cb }: FanfaresShowRequest): Promise<void> {
    this.clear();
    const scope = new Scope();
    this.scope = scope;
    const isThere = await Promise.race([this.ready, scope.wait(PATIENCE_MS)]);
    if (scope.ended) return;
    const kind = isThere && randomOf(Object.values(this.config.params).filter(({ name }) => name !== this.previousKind));
    if (!parent || !kind) {
      cb?.();
      return;
    }
    this.previousKind = kind.name;
    feelFingers(scope, (point) => this.burstAt(point));
    this.launch(scope, kind, this.createLayer(scope, parent), () => {
      Game.broadcast.publish('fanfares.finish');
      cb?.();
    });
  }

  /** Creates a layer that keeps touches from reaching anything below it. */
  private createLayer(scope: Scope, parent: Container): Container {
    const shield = new Graphics({ eventMode: 'static' }).rect(0, 0, ScreenUtils.toX(), ScreenUtils.toY()).fill({ color: 0, alpha: 0.0001 });
    const layer = parent.addChild(new Container({ label: 'fanfaresParentContainer' }));
    layer.addChild(shield);
    scope.own(() => destroyTree(layer));
    return layer;
  }

  private launch(scope: Scope, kind: FanfareParams, layer: Container, end: () => void): void {
    const applause = this.startSounds(scope, kind);
    let left = kind.maxCount;
    this.total = kind.maxCount;
    this.tapped = 0;
    Game.memory.setNumber(MemoryKeys.fanfaresPercentKey, 0);
    const landed = () => {
      if (--left > 0) return;
      Game.audio.fade(APPLAUSE, applause, 0, APPLAUSE_FADE_MS, () => Game.audio.stop(APPLAUSE, applause));
      scope.after(END_MS, end);
    };
    // Each item is created only when it starts, because creating dozens of them at once would delay a frame.
    const { delay, maxCount } = kind;
    const pause = (delay.max - delay.min) / maxCount;
    for (let i = 0; i < maxCount; i++) scope.after(delay.min + pause * randomBetween(i, i + 1), () => this.fly(scope, kind, layer, landed));
  }

  /** Plays the fanfare and starts the applause. Returns the play ID of the applause. */
  private startSounds(scope: Scope, { startSoundName }: FanfareParams): number {
    scope.play(startSoundName, false, { soundState: SoundState.ForceRestart });
    const id = scope.play(APPLAUSE, true, { volume: 0, soundState: SoundState.ForceRestart });
    Game.audio.fade(APPLAUSE, id, 0.6, APPLAUSE_FADE_MS);
    return id;
  }

  private fly(scope: Scope, kind: FanfareParams, layer: Container, landed: () => void): void {
    const flight = this.getFlight(kind.name);
    // An item of an unknown kind has no path and is skipped. It must still be counted, because the celebration ends after the last item.
    if (!flight) {
      landed();
      return;
    }
    const { maxClickDistance, idleTrackName } = this.config;
    const item = new this.itemClass(layer, {
      key: this.getBulletKey(kind),
      idleTrack: idleTrackName,
      fanfaresType: kind,
      soundTags: scope.soundTags,
      skinName: this.getBulletSkin(kind),
      maxClickDistance,
    });
    this.items.push(item);
    const container = item.getContainer();
    const size = randomBetween(kind.scale.min, kind.scale.max);
    item.getAnimation().scale.set(randomOf([-size, size]), size);
    const { from, to, angle = 0 } = flight;
    AlignUtils.alignPercent(container, from.x, from.y);
    container.angle = angle;
    const { x, y } = to(container);
    const land = () => {
      this.items.splice(this.items.indexOf(item), 1);
      item.destroy();
      landed();
    };
    scope.tween(container).to({ x, y }, randomInt(kind.time.min, kind.time.max)).once('complete', land).start();
  }

  /** Bursts the topmost item at this point, if there is one. */
  private burstAt(point: Point): void {
    const item = this.items.findLast((item) => !item.isBurning && item.checkClickOnItem(point));
    if (!item) return;
    this.tapped++;
    item.showBurningAnimation(this.config.burningTrackName, this.config.particlesEventName);
  }

  private deactivate(): void {
    this.clear();
    const share = this.total ? Math.min(1, this.tapped / this.total) : 0;
    Game.memory.setNumber(MemoryKeys.fanfaresPercentKey, share);
  }

  private clear(): void {
    this.scope.end();
    this.items = [];
  }
}
