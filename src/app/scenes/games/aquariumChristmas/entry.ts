/*
 * Runs the Christmas version of the aquarium game on top of `AquariumBase`, which gets its
 * settings, its layout and its characters from the members overridden here. What this class adds
 * is the scenery: a snowman that greets when the scene is shown and whenever the sleigh comes,
 * blinking lights on the sleigh, and falling snow.
 */
import type { PersType } from '#components/pers/baseConfig';
import type { EmitterConfig } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import { Snowfall } from '#kit/backdrop/snowfall';
import { AquariumBase } from '../aquariumBase/aquariumBase.ts';
import type { Find, Place } from '../aquariumBase/find.ts';
import { Bauble } from './bauble.ts';
import { snow, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';

/** Characters sit in baubles on a winter night. A reindeer collects them kind by kind, and a sleigh takes them away. */
export default class AquariumChristmas extends AquariumBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  /**
   * Is set only in `create`, so `show` must not run before that.
   */
  private snowfall!: Snowfall;

  override async create(): Promise<void> {
    await super.create();
    const { snowman, wheelbarrow, snowfallContainer } = this.content;
    snowman.play('snowman_0');
    this.snowfall = new Snowfall(snowfallContainer, snow.flakes, Game.cache.getJSON(snow.config) as EmitterConfig);
    this.cart.on('comes', () => {
      // Loops on while the cart's own animations play on track 1, which `variant.track` reserves
      // for them.
      wheelbarrow.play('wheelbarrow_lighting', true);
      this.greet();
    });
  }

  override show(): void {
    super.show();
    this.greet();
    this.snowfall.start();
  }

  /** Lets the snowman jump and wave. */
  private greet(): void {
    const { snowman } = this.content;
    snowman.play('snowman_2');
    // Follows the greeting on the same track and loops, so that the snowman does not stop in its
    // last pose.
    snowman.addTrack(0, 'snowman_1', true);
  }

  protected override makeFind(kind: PersType, place: Place): Find {
    return new Bauble(this.scope, kind, place);
  }
}
