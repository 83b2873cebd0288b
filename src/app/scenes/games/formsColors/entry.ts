import { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { shuffled } from '#engine/utils/random';
import { Baby, preloadMascot, reportMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { sayAlone } from '#kit/sound/voices';
import { noHint } from '#kit/touch/hints';
import { SOUNDS, TUBE } from '../cookieBase/config';
import { CookieStatus, pictureOf } from '../cookieBase/cookie';
import { CookieGame } from '../cookieBase/cookieGame';
import type { Bakery } from '../cookieBase/draft';
import type { Seat } from '../cookieBase/feeding';
import { riseDelay } from '../cookieBase/friends';
import type { CookieKind } from '../cookieBase/kinds';
import { pulse } from '../cookieBase/reminders';
import { ShapeEating } from '../cookieBase/shapeEating';
import { preloadShapeWords, shapeKey } from '../cookieBase/shapeWords';
import { byWay } from '../cookieBase/spread';
import { BabyGuest } from '../cookingBase/babyGuest';
import { spriteOf } from '../cookingBase/nodes';
import { GUEST, growth, recipe, resources } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** Cookies of three shapes get three colours, for three babies. What is held for long makes its place shine. */
export default class FormsColors extends CookieGame {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly recipe = recipe;
  protected readonly spread = byWay(growth);

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadShapeWords(this.kinds, this.loader);
    preloadMascot(this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
  }

  protected glaze({ type, color }: CookieKind): Container {
    return spriteOf(`formsColors_${type}_glaze_${color}`);
  }

  protected override rolledOut(): void {
    offerReward(this.content.metaRandomReward, 0.9);
    noHint();
  }

  protected cutterTaken(kind: CookieKind, held: Scope): void {
    const outline = this.cookies.find((cookie) => cookie.kind === kind && cookie.status === CookieStatus.Dot);
    void sayAlone(this.scope, shapeKey(kind));
    if (outline) pulse(held, outline, pictureOf(recipe, 'fill', kind));
  }

  protected serve(bakery: Bakery): Promise<void> {
    const eating = new ShapeEating(bakery, this.cookies, {
      wishes: shuffled(this.kinds),
      tube: ({ color }) => [
        spriteOf(`formsColors_glaze_square_${color}`),
        Object.assign(spriteOf(`formsColors_tube_${color}`), { x: TUBE.middle }),
      ],
      invite: (index, kind, isTempted) => this.invite(index, kind, isTempted),
    });
    const eaten = this.run(eating);
    reportMascot('formsColors');
    return eaten;
  }

  private invite(index: number, kind: CookieKind, isTempted: () => boolean): Seat {
    const { scope } = this;
    const { guestContainer } = this.content;
    const { seats, scale, hiddenY, y, mouthY, bibY, pauseMs, wishScale } = GUEST;
    const x = seats[index]!;
    const baby = Object.assign(guestContainer.addChild(new Baby(scope)), { label: `guest_${index}`, scale, x, y: hiddenY });
    const guest = new BabyGuest(scope, baby, { pauseMs, isTempted });
    const wish = new Container({ label: 'wish', scale: wishScale, children: [spriteOf(pictureOf(recipe, 'fry', kind)), this.glaze(kind)] });
    guest.wear(wish);
    void guest.rise(y, riseDelay(index), SOUNDS.slide);
    return {
      guest,
      goal: () => guestContainer.toGlobal({ x, y: mouthY }),
      aim: () => guestContainer.toGlobal({ x, y: bibY }),
      remind: (held) => pulse(held, wish, pictureOf(recipe, 'fill', kind)),
    };
  }
}
