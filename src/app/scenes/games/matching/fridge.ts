import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { columns, door, FRIDGE, lightOff, rows } from './config';
import type { Nodes } from './draft';
import { Hider } from './hider';

/** A sliding door, a light, and two shelves on which each of the kinds stands twice. */
export class Fridge {
  readonly hiders: readonly Hider[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    kinds: readonly PersType[],
  ) {
    this.hiders = shuffled([...kinds, ...kinds]).map((kind) => nodes.persesContainer.addChild(new Hider(scope, kind)));
    this.arrange(1);
  }

  get covered(): Hider[] {
    return this.hiders.filter(({ isCovered }) => isCovered);
  }

  /** Two on each shelf; they keep their columns on a screen that is shown smaller. */
  arrange(screenScale: number): void {
    const shares = Game.config.viewport.ultraWide ? columns.ultraWide : columns.usual;
    this.hiders.forEach((hider, i) => hider.position.set(ScreenUtils.toX(shares[i % 2]! / screenScale), rows[Math.floor(i / 2)]!));
  }

  open(): Promise<void> {
    return this.slideDoor(ScreenUtils.toX() + door.away, 'fridge_open');
  }

  close(): Promise<void> {
    return this.slideDoor(ScreenUtils.toX(FRIDGE) - door.overlap, 'door_close');
  }

  private async slideDoor(x: number, sound: string): Promise<void> {
    await this.scope.wait(door.afterMs);
    this.scope.play(sound);
    await this.scope.move(this.nodes.door, { x }, door.ms, Easing.outQuad);
  }

  async switchLightOff(): Promise<void> {
    const { shadow, persesContainer, persesTopContainer } = this.nodes;
    await this.scope.wait(lightOff.afterMs);
    this.scope.play('light_off');
    shadow.alpha = 0;
    shadow.visible = true;
    await this.scope.move(shadow, { alpha: 1 }, lightOff.ms);
    for (const hider of this.hiders) hider.vanish();
    persesTopContainer.addChild(persesContainer);
  }
}
