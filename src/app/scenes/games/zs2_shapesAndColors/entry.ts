import { Container } from 'pixi.js';
import { FriendHelper } from '#components/friend/friendHelper';
import { FriendTypes } from '#components/friend/zs2/config';
import { shuffled } from '#engine/utils/random';
import { sayAlone } from '#kit/sound/voices';
import { onScreen } from '#kit/touch/near';
import { SOUNDS } from '../cookieBase/config';
import { pictureOf } from '../cookieBase/cookie';
import { CookieGame } from '../cookieBase/cookieGame';
import type { Bakery } from '../cookieBase/draft';
import { inviteFriend, riseDelay } from '../cookieBase/friends';
import type { CookieKind } from '../cookieBase/kinds';
import { blink } from '../cookieBase/reminders';
import { type Party, ShapeEating } from '../cookieBase/shapeEating';
import { preloadShapeWords, shapeKey } from '../cookieBase/shapeWords';
import { inSteps } from '../cookieBase/spread';
import { tintedDrop, tintedGlaze, tintedTube } from '../cookieBase/tinted';
import { spriteOf } from '../cookingBase/nodes';
import { GUEST, recipe, resources } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

const FRIENDS = [FriendTypes.Tiger, FriendTypes.Dog, FriendTypes.Monkey];

/** Cookies of three shapes get three colours, for a tiger, a dog and a monkey. */
export default class ShapesAndColors extends CookieGame {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly recipe = recipe;
  protected readonly spread = inSteps;
  protected readonly glaze = tintedGlaze;

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadShapeWords(this.kinds, this.loader);
    FriendHelper.preloadMany(FRIENDS, this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
  }

  protected cutterTaken(kind: CookieKind): void {
    void sayAlone(this.scope, shapeKey(kind));
  }

  protected serve(bakery: Bakery): Promise<void> {
    const { scale, pauseMs, goal, wishScale } = GUEST;
    const seats = shuffled(GUEST.seats);
    const party: Party = {
      wishes: this.kinds,
      tube: (kind) => [tintedDrop(kind), tintedTube(kind, tintedDrop(kind))],
      invite: (index, kind, isTempted) => {
        const glaze = tintedGlaze(kind);
        const wish = new Container({ label: 'wish', scale: wishScale, children: [spriteOf(pictureOf(recipe, 'fry', kind)), glaze] });
        const { guest, y } = inviteFriend(bakery, { type: FRIENDS[index]!, index, scale, x: seats[index]!, wish, pauseMs, isTempted });
        void guest.rise(y, riseDelay(index), SOUNDS.slide);
        return {
          guest,
          goal: () => onScreen(guest.figure, goal),
          aim: () => guest.mouth,
          remind: (held) => void blink(held, glaze),
        };
      },
    };
    return this.run(new ShapeEating(bakery, this.cookies, party));
  }
}
