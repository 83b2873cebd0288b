import type { Container } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { clamp } from '#kit/geometry';
import { Loop } from '#kit/sound/loop';
import { noHint } from '#kit/touch/hints';
import type { Bather } from './bather.ts';
import { config, sounds } from './config.ts';
import { Drop } from './drop.ts';
import type { FaucetSettings, WashNodes } from './variant.ts';

/** The shower. Its water runs while the child carries a dirty character, and washes the character while it is held in the stream. */
export class Faucet {
  readonly source: Container;
  private readonly water: Container;
  private readonly drops: readonly Drop[];
  private readonly stream: Loop;
  private readonly scrubbing?: Loop;
  private isOpen = false;
  /** Milliseconds since the water was turned on. `falling` is the number of drops that have appeared in this time. */
  private openMs = 0;
  private falling = 0;
  private washed?: Bather;

  /** `onTurn` is called when the water is turned on or off. */
  constructor(
    scope: Scope,
    { washContainer, dropsContainer, stream }: WashNodes,
    private readonly settings: FaucetSettings,
    private readonly onTurn: () => void,
  ) {
    this.source = washContainer;
    this.water = stream;
    this.drops = Array.from({ length: config.drops.count }, () => dropsContainer.addChild(new Drop(washContainer, settings)));
    dropsContainer.interactiveChildren = false;
    // The drops have their own render group. Otherwise, every drop that appears or disappears would cause a rebuild of the whole screen.
    dropsContainer.isRenderGroup = true;
    this.stream = new Loop(scope, sounds.stream);
    if (settings.scrubbing) this.scrubbing = new Loop(scope, settings.scrubbing);
    // On a slow screen, drops that appeared together in a frame would fall in rows.
    scope.listen(Game.physics, 'step', (ms: number) => this.update(ms));
  }

  open(): void {
    this.isOpen = true;
    this.openMs = this.falling = 0;
    this.onTurn();
    this.stream.start(config.softMs);
  }

  close(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.onTurn();
    this.stream.stop(config.softMs);
    this.stopWashing();
    for (const drop of this.drops) drop.despawn();
  }

  /** Called when the carried character has moved. */
  follow(bather: Bather): void {
    if (bather.isClean) this.close();
    else if (!this.reaches(bather)) this.stopWashing();
    else if (!this.washed) this.wash(bather);
  }

  private reaches({ x, y, widthPers }: Bather): boolean {
    const { source } = this;
    return Math.abs(source.x - x) - this.settings.margin < widthPers / 2 && source.y < y && y < config.streamEnd;
  }

  private wash(bather: Bather): void {
    this.washed = bather;
    this.scrubbing?.start(0);
    bather.cleanStart(() => this.close());
    noHint();
  }

  private stopWashing(): void {
    if (!this.washed) return;
    this.washed.cleanStop();
    this.scrubbing?.stop(1);
    this.washed = undefined;
  }

  private update(dt: number): void {
    const { count, apartMs } = config.drops;
    this.openMs += dt;
    this.water.alpha = clamp(this.water.alpha + (this.isOpen ? dt : -dt) / config.softMs, 0, 1);
    const due = this.isOpen ? Math.min(count, Math.floor(this.openMs / apartMs)) : 0;
    while (this.falling < due) this.drops[this.falling++]!.spawn();
    for (const drop of this.drops) drop.update(dt, this.washed);
  }
}
