import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { shuffled } from '#engine/utils/random';
import { progress } from '#kit/motion/glide';
import { BRIGHTEN_MS, lightOff } from './config.ts';
import type { Nodes } from './draft.ts';
import { Hider } from './hider.ts';
import { columns, door, FRIDGE, rows } from './measures.ts';

/** A fridge with a door, a light, and two shelves. Two characters of each kind stand on the shelves. */
export class Fridge {
  readonly hiders: readonly Hider[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    kinds: readonly PersType[],
  ) {
    this.hiders = shuffled([...kinds, ...kinds]).map((kind) => nodes.persesContainer.addChild(new Hider(scope, kind)));
    this.hiders.forEach((hider, i) => hider.position.set(columns[i % 2]!, rows[Math.floor(i / 2)]!));
  }

  get covered(): Hider[] {
    return this.hiders.filter(({ isCovered }) => isCovered);
  }

  /**
   * Opens the door, which has its hinges on the right. Its front gets narrower until it disappears. Then its inner side appears to the right of the
   * hinges.
   */
  async open(): Promise<void> {
    const { doorFront, doorBack } = this.nodes;
    const show = (share: number) => {
      const edge = share * (FRIDGE.w + door.openWidth) - FRIDGE.w;
      doorFront.scale.x = Math.max(0, -edge / FRIDGE.w);
      doorBack.scale.x = Math.max(0, edge / door.openWidth);
    };
    await this.scope.wait(door.afterMs);
    this.scope.play('fridge_open');
    await progress(this.scope, door.ms, show, Easing.outQuad);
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

  /** Makes the fridge the brighter, the fewer characters still hide in it. */
  async brighten(): Promise<void> {
    await this.scope.move(this.nodes.shadow, { alpha: (0.3 * this.covered.length) / this.hiders.length }, BRIGHTEN_MS);
  }

  /** Brings everybody back who has been found. */
  async reunite(): Promise<void> {
    await Promise.all(this.hiders.map((hider) => hider.comeBack()));
  }
}
