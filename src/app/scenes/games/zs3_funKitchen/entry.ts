import { Sprite } from 'pixi.js';
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { PersTypes } from '#components/pers/zs3PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Music } from '#kit/sound/loop';
import { answerHints } from '#kit/touch/hints';
import { Board } from './board';
import { Bowl } from './bowl';
import { boards, FOOD_COUNT, foodKinds, friends, juiceColors, meal, resources, scales, tray } from './config';
import { Blender, type Cooker, Pot } from './cookers';
import { type Course, JuiceGlass, SaladPlate, SoupPlate } from './courses';
import { draft, type Nodes } from './draft';
import { Food } from './food';
import { metadata, typeName } from './game';
import { KitchenFriend } from './kitchenFriend';
import { drawRecipes, type FoodRecipe, type Side } from './recipe';
import { Sharing } from './sharing';
import { SlicingController } from './slicingController';

type FoodName = keyof typeof foodKinds;

/**
 * The child cuts three foods and shares their pieces, as two recipes say, between a salad bowl and a blender or a pot. A tap on each
 * cooks; the cook carries both away, and a guest is fed with the salad and the juice or the soup.
 */
export default class FunKitchen extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private friendTypes!: readonly FriendType[];
  private foodNames!: readonly FoodName[];

  private nodes!: Nodes;
  private foods!: readonly Food[];
  private recipes!: readonly FoodRecipe[];
  private cook!: KitchenFriend;
  private cooker!: Cooker;
  private bowl!: Bowl;
  private boards!: Record<Side, Board>;
  private slicing!: SlicingController;
  private sharing!: Sharing;
  private courses!: readonly Course[];

  override start(): void {
    this.friendTypes = someOf(friends.types, 2);
    this.foodNames = someOf(Object.keys(foodKinds) as FoodName[], FOOD_COUNT);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    FriendHelper.preloadMany(this.friendTypes, this.loader);
    // Here food neither speaks nor laughs, so it comes without its voices.
    for (const name of this.foodNames) {
      const { key, textureUrl, jsonUrl, atlasUrl } = PersTypes[name].path.spine;
      this.loader.addPack(jsonUrl.replace('.json', '.pack'));
      this.loader.addSpine(key, [textureUrl], jsonUrl, atlasUrl);
    }
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope, foodNames } = this;
    this.nodes = this.build(draft()).content;
    const { boardsContainer, cookContainer, dishesContainer } = this.nodes;
    const scale = Game.config.viewport.ultraWide ? scales.ultraWide : scales.other;
    this.foods = foodNames.map((name) => new Food(PersTypes[name], foodKinds[name], scale.food));
    this.recipes = drawRecipes(this.foods.map(({ kind }) => kind.shape));
    this.courses = [];

    const juiceColor = foodNames.map((name) => juiceColors[PersTypes[name].color]).find(Boolean);
    this.cooker = Utils.randomBool() ? new Blender(scope, dishesContainer, juiceColor) : new Pot(scope, dishesContainer);
    this.bowl = new Bowl(scope, dishesContainer);
    const boardOn = (side: Side) => {
      const counts = this.recipes.map((recipe) => recipe[side]);
      return boardsContainer.addChild(new Board(scope, boards[side], this.foods, counts));
    };
    this.boards = { left: boardOn('left'), right: boardOn('right') };

    this.cook = new KitchenFriend(scope, this.friendTypes[1]!, cookContainer, friends.cook);
    this.cook.dressAsCook();
    this.slicing = new SlicingController(scope, this.nodes);
    this.sharing = new Sharing(scope, {
      targets: [
        { dish: this.cooker, board: this.boards.left },
        { dish: this.bowl, board: this.boards.right },
      ],
      size: scale.piece,
      onRefuse: () => this.cook.react(FriendAnimation.NotHappy),
    });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.cook.perform(FriendAnimation.Hi);
    void this.play();
    answerHints(this.scope, () => this.showHint());
  }

  private async play(): Promise<void> {
    for (const [i, food] of this.foods.entries()) {
      const pieces = await this.slicing.slice(food, this.recipes[i]!.cutLinesCount);
      if (i === 0) await this.showBoards();
      await this.sharing.share(food, pieces);
    }
    await this.prepareForCooking();
    const salver = await this.bringTray();
    await Promise.all([this.cooker.cookOnTap(), this.bowl.cookOnTap()]);
    await this.carryAway(salver);
    await this.feedGuest();
    this.finish();
  }

  private async showBoards(): Promise<void> {
    await this.boards.left.show();
    await this.cooker.jumpIn();
    await this.scope.wait(boards.pauseMs);
    await this.boards.right.show();
    await this.bowl.jumpIn();
  }

  private async prepareForCooking(): Promise<void> {
    for (const board of [this.boards.right, this.boards.left]) {
      await this.scope.wait(boards.pauseMs);
      await board.hide();
    }
    this.scope.restart('show_board');
    await this.cooker.rise();
  }

  /** It takes the place of the cutting board. */
  private async bringTray(): Promise<Sprite> {
    const { room, board } = this.nodes;
    await this.scope.move(board, { y: boards.away }, tray.ms);
    const x = Math.max(tray.from, ScreenUtils.centerX + 400);
    const salver = new Sprite({ texture: Game.cache.getTexture('Podnos')!, anchor: 0.5, scale: tray.scale, x, y: tray.y });
    room.addChildAt(salver, room.getChildIndex(board));
    await this.scope.move(salver, { x: 0 }, tray.ms);
    return salver;
  }

  private async carryAway(salver: Sprite): Promise<void> {
    const { scope, cook, cooker, bowl } = this;
    scope.restart('show_board');
    await Promise.all([cooker.toTray(), bowl.toTray()]);
    await cook.perform(FriendAnimation.Excited02);
    cook.figure.play(FriendAnimation.WalkL, true);
    const distance = ScreenUtils.centerX + meal.beyond;
    await Promise.all([
      ...[cook.figure, salver].map((it) => scope.move(it, { x: it.x + distance }, tray.leaveMs)),
      ...[cooker, bowl].map((dish) => dish.carry(distance, tray.leaveMs)),
    ]);
    cook.figure.visible = bowl.figure.visible = false;
  }

  private async feedGuest(): Promise<void> {
    const { scope, cooker } = this;
    const { room, guestContainer, foodContainer } = this.nodes;
    await scope.move(room, { y: 0 }, meal.viewMs);
    const { x, y, comeMs } = friends.guest;
    const guest = new KitchenFriend(scope, this.friendTypes[0]!, guestContainer, { x: -ScreenUtils.centerX - 200, y });
    void scope.move(guest.figure, { x }, comeMs);
    await guest.perform(FriendAnimation.EngGame02);

    const table = { scope, guest: guest.figure, isBusy: false };
    const salad = new SaladPlate(table, this.bowl.heap.takeOut());
    const drink = cooker instanceof Blender ? new JuiceGlass(table, cooker.juiceColor) : new SoupPlate(table);
    this.courses = [salad, drink];
    foodContainer.addChild(salad, drink);
    await Promise.all([salad.serve(), scope.wait(meal.drinkDelayMs).then(() => drink.serve())]);
  }

  private showHint(): void {
    if (this.slicing.cutLineHelper() || this.sharing.showHint()) return;
    const dishes = [this.cooker, this.bowl].filter((dish) => dish.isReady);
    const next = randomOf([...dishes, ...this.courses.filter((course) => course.isTempting)]);
    if (next) Game.broadcast.publish('helperHand.tap', next.middle);
    else Game.broadcast.publish('helperHand.interrupt');
  }
}
