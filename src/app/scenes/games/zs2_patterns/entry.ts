import type { FriendType } from '#components/friend/friendTable';
import { castFriends } from '#kit/cast/friends';
import { PatternsBase } from '../patternsBase/patternsBase.ts';
import { variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Tractor } from './tractor.ts';

/** The pattern game on a beach. An animal friend brings each pattern on two trailers, and the characters to choose from wait in crates. */
export default class ZS2Patterns extends PatternsBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  private driver!: FriendType;

  override preload(): void {
    super.preload();
    this.driver = castFriends(this.loader, 1)[0]!;
  }

  protected makeVehicle(): Tractor {
    return new Tractor(this.scope, this.content, this.driver);
  }
}
