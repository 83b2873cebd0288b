import { ScreenUtils } from '#engine/utils/screenUtils';
import { BABY, Baby, preloadMascot, reportMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { praise } from '#kit/sound/voices';
import { BabyGuest } from '../cookingBase/babyGuest';
import { PizzaDough } from '../pizzaBase/dough';
import type { Kitchen } from '../pizzaBase/draft';
import type { Party } from '../pizzaBase/eating';
import { PizzaGame } from '../pizzaBase/pizzaGame';
import { GUEST, recipe, resources } from './config';
import { PizzaCutting } from './cutting';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** The pizza is cut in half, for two babies. */
export default class Pizza extends PizzaGame {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly recipe = recipe;

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    praise.preload(this.loader);
    preloadMascot(this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
  }

  protected override stepDone(): void {
    offerReward(this.root, 1);
  }

  protected dough(kitchen: Kitchen): PizzaDough {
    return new PizzaDough(kitchen);
  }

  protected cutting(kitchen: Kitchen): PizzaCutting {
    return new PizzaCutting(kitchen);
  }

  protected party({ scope, nodes }: Kitchen): Party {
    const { scale, hiddenY, y, pauseMs, sound } = GUEST;
    const invite: Party['invite'] = (index, x, options) => {
      const baby = nodes.pizzaGuestContainer.addChild(new Baby(scope));
      Object.assign(baby, { label: `guest_${index}`, scale, x, y: hiddenY });
      reportMascot('pizza');
      const guest = new BabyGuest(scope, baby, { ...options, pauseMs });
      void guest.rise(y, 200 + 300 * index, sound);
      return { guest, goal: { x: ScreenUtils.centerX + x, y: ScreenUtils.centerY + y + BABY.mouth.y * scale } };
    };
    return { scale: 0.7, up: 100, hover: 0, bibScale: 0.15, invite };
  }
}
