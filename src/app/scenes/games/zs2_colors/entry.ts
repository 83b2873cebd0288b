/*
 * Fits the shared washing game to the garden: it supplies the variant and the scene, and adds the
 * clouds, the tap and a tractor with an animal at the wheel.
 */
import type { FriendType } from '#components/friend/friendTable';
import type { Spine } from '#engine/animations/spine';
import { castFriends } from '#kit/cast/friends';
import { WashingBase } from '../washingBase/washingBase.ts';
import { SECOND_CLOUDS_MS, tap, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Tractor } from './tractor.ts';

/** The characters are washed under a garden shower, and an animal friend takes them away with a tractor. */
export default class Colors extends WashingBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  /**
   * Has no value until preload has run, so makeHead must not be called before that.
   */
  private driver!: FriendType;

  override preload(): void {
    super.preload();
    // The friend is cast during preload because the choice is made with the scene's loader.
    this.driver = castFriends(this.loader, 1)[0]!;
  }

  override show(): void {
    super.show();
    const { clouds1, clouds2 } = this.content;
    clouds1.play('play', true);
    // The second clouds repeat the first ones' animation 12 seconds behind, and stay hidden until
    // then.
    this.scope.after(SECOND_CLOUDS_MS, () => {
      clouds2.visible = true;
      clouds2.play('play', true);
    });
  }

  protected makeHead(wagons: readonly Spine[]): Tractor {
    return new Tractor(this.scope, this.content, wagons, this.driver);
  }

  protected override turnTap(): void {
    this.content.kran.play(tap.animation);
    this.scope.restart(tap.sound);
  }
}
