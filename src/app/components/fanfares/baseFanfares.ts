import { Container, Graphics } from 'pixi.js';
import { SoundState } from '../../../engine/audioManager';
import { Game } from '../../../engine/game';
import type { FanfaresService } from '../../../engine/game/appServices';
import type { FanfaresShowRequest } from '../../../engine/gameBase';
import type { Loader } from '../../../engine/network/loader';
import { queueAssets } from '../../../engine/network/manifest';
import { MemoryKeys } from '../../../engine/prefs/memoryKeys';
import { Scope } from '../../../engine/scene/scope';
import { AlignUtils } from '../../../engine/utils/alignUtils';
import type { Point } from '../../../engine/utils/busEvents';
import { ScreenUtils } from '../../../engine/utils/screenUtils';
import type { FanfareItem } from './fanfareItem';
import type { FanfareParams, FanfaresConfig } from './fanfaresConfig';
import { between, oneOf, wholeBetween } from './random';

/** How one item crosses the screen. */
export interface Flight {
  /** Shares of the viewport. */
  from: Point;
  /** Where it goes, seen from where it starts. */
  to(start: Point): Point;
  angle?: number;
}

const APPLAUSE = 'fanfares_applause';
const APPLAUSE_FADE_MS = 1000;
const END_MS = 1000;

/** Sends festive items across the screen for the child to burst. What flies how is up to those who extend it. */
export abstract class BaseFanfares implements FanfaresService {
  /** Everything that the present celebration has started. */
  private scope?: Scope;
  private items: FanfareItem[] = [];
  private total = 0;
  private tapped = 0;
  private previousKind = '';
  /** The code and the pictures are there; false when they cannot be had. */
  private settle!: (isThere: boolean) => void;
  private readonly ready = new Promise<boolean>((settle) => (this.settle = settle));
  private createItem!: (...args: ConstructorParameters<typeof FanfareItem>) => FanfareItem;

  constructor(private readonly config: FanfaresConfig) {}

  protected abstract getFlight(kind: string): Flight;

  protected getBulletKey({ atlasKey }: FanfareParams): string {
    return atlasKey;
  }
  protected getBulletSkin(_kind: FanfareParams): string {
    return '';
  }

  preload(loader: Loader): void {
    queueAssets(loader, this.config.assets);
    loader.once('error', () => this.settle(false));
  }

  /** The items bring the particles' code with them, which nothing needs before. */
  create(): void {
    import('./fanfareItem').then(
      ({ FanfareItem }) => {
        this.createItem = (...args) => new FanfareItem(...args);
        this.settle(true);
      },
      (error) => {
        console.error('The celebration could not be loaded:', error);
        this.settle(false);
      },
    );
  }

  subscribe(): void {
    const { broadcast } = Game;
    broadcast.subscribe('fanfares.show', (request) => void this.show(request));
    broadcast.subscribe('fanfares.deactivate', () => this.deactivate());
    broadcast.subscribe('input.clickStart', (point) => this.burstAt(point));
    broadcast.subscribe('input.hold', (point) => this.burstAt(point));
  }

  private async show({ parent, cb }: FanfaresShowRequest): Promise<void> {
    this.scope?.end();
    const scope = new Scope();
    this.scope = scope;
    const isThere = await this.ready;
    if (scope.ended) return;
    const kind = isThere && oneOf(Object.values(this.config.params).filter(({ name }) => name !== this.previousKind));
    if (!kind) {
      cb?.();
      return;
    }
    this.previousKind = kind.name;
    this.startSounds(scope, kind);
    this.launch(scope, kind, this.createLayer(parent), () => {
      Game.broadcast.publish('fanfares.finish');
      cb?.();
    });
  }

  /** Nothing beneath the celebration is touched. */
  private createLayer(parent: Container): Container {
    const shield = new Graphics({ eventMode: 'static' }).rect(0, 0, ScreenUtils.toX(), ScreenUtils.toY()).fill({ color: 0, alpha: 0.0001 });
    const layer = parent.addChild(new Container({ label: 'fanfaresParentContainer' }));
    layer.addChild(shield);
    return layer;
  }

  private startSounds({ soundTags: tags }: Scope, { startSoundName }: FanfareParams): void {
    const { audio } = Game;
    audio.play(startSoundName, false, { soundState: SoundState.ForceRestart, tags });
    const id = audio.play(APPLAUSE, true, { volume: 0, soundState: SoundState.ForceRestart, tags });
    audio.fade(APPLAUSE, id, 0.6, APPLAUSE_FADE_MS);
  }

  private launch(scope: Scope, kind: FanfareParams, layer: Container, end: () => void): void {
    let left = kind.maxCount;
    this.total = kind.maxCount;
    this.tapped = 0;
    Game.memory.setNumber(MemoryKeys.fanfaresPercentKey, 0);
    const landed = () => {
      if (--left > 0) return;
      Game.audio.fade(APPLAUSE, undefined, 0, APPLAUSE_FADE_MS, () => Game.audio.stop(APPLAUSE));
      scope.after(END_MS, end);
    };
    // Each item is made when it sets out: dozens at once would stop the picture.
    for (let i = 0; i < kind.maxCount; i++)
      scope.after(wholeBetween(kind.delay.min, kind.delay.max), () => this.fly(scope, kind, layer, landed));
  }

  private fly(scope: Scope, kind: FanfareParams, layer: Container, landed: () => void): void {
    const { maxClickDistance, idleTrackName } = this.config;
    const item = this.createItem(layer, {
      key: this.getBulletKey(kind),
      idleTrack: idleTrackName,
      fanfaresType: kind,
      soundTags: scope.soundTags,
      skinName: this.getBulletSkin(kind),
      maxClickDistance,
    });
    this.items.push(item);
    const container = item.getContainer();
    const size = between(kind.scale.min, kind.scale.max);
    item.getAnimation().scale.set(oneOf([-size, size]), size);
    const { from, to, angle = 0 } = this.getFlight(kind.name);
    AlignUtils.alignPercent(container, from.x, from.y);
    container.angle = angle;
    const { x, y } = to(container);
    const land = () => {
      this.items.splice(this.items.indexOf(item), 1);
      item.destroy();
      landed();
    };
    scope.tween(container).to({ x, y }, wholeBetween(kind.time.min, kind.time.max)).once('complete', land).start();
  }

  /** One touch bursts one item: the topmost that it meets. */
  private burstAt(point: Point): void {
    const item = this.items.findLast((item) => !item.isBurning && item.checkClickOnItem(point));
    if (!item) return;
    this.tapped++;
    item.showBurningAnimation(this.config.burningTrackName, this.config.particlesEventName);
  }

  private deactivate(): void {
    this.scope?.end();
    for (const item of this.items.splice(0)) item.destroy();
    const share = this.total ? Math.min(1, this.tapped / this.total) : 0;
    Game.memory.setNumber(MemoryKeys.fanfaresPercentKey, share);
  }
}
