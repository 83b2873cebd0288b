import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { shuffled } from '#engine/utils/random';
import { progress } from '#kit/motion/glide';
import { lightOff } from './config.ts';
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

  open(): Promise<void> {
    return this.swingDoor('fridge_open', (share) => share);
  }

  close(): Promise<void> {
    return this.swingDoor('door_close', (share) => 1 - share);
  }

  /**
   * Opens or closes the door, which has its hinges on the right. While it opens, its front gets narrower until it disappears. Then its inner side
   * appears to the right of the hinges. `openness` converts the progress of the movement into the fraction by which the door is open.
   */
  private async swingDoor(sound: string, openness: (share: number) => number): Promise<void> {
    const { doorFront, doorBack } = this.nodes;
    const show = (share: number) => {
      const edge = openness(share) * (FRIDGE.w + door.openWidth) - FRIDGE.w;
      doorFront.scale.x = Math.max(0, -edge / FRIDGE.w);
      doorBack.scale.x = Math.max(0, edge / door.openWidth);
    };
    await this.scope.wait(door.afterMs);
    this.scope.play(sound);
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
}
