/*
 * Runs the game from the random choice of friends and foods to the end of the dinner. The choice
 * is made first, because loading and building both depend on it. After the scene is built, one
 * asynchronous sequence leads through slicing, sharing, cooking, carrying and dining, and each
 * stage starts when the previous one has resolved. Hints run beside this sequence and ask the
 * helpers what currently waits for the child.
 */
import { FriendHelper } from '#components/friend/friendHelper';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { PersTypes } from '#components/pers/zs3PersConfig';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { named } from '#kit/cast/kinds';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { Music } from '#kit/sound/loop';
import { answerHints, hintTap } from '#kit/touch/hints';
import { Board } from './board.ts';
import { Bowl } from './bowl.ts';
import { boards, defaultJuiceColor, FOOD_COUNT, type FoodName, foodKinds, friends, juiceColors, resources, scales } from './config.ts';
import { Blender, type Cooker, Pot } from './cookers.ts';
import { Dinner } from './dinner.ts';
import { draft, type Nodes } from './draft.ts';
import { Food, preloadFood } from './food.ts';
import { metadata, typeName } from './game.ts';
import { KitchenFriend } from './kitchenFriend.ts';
import { drawRecipes, type FoodRecipe, type Side } from './recipe.ts';
import { Sharing } from './sharing.ts';
import { SlicingController } from './slicingController.ts';
import { Tray } from './tray.ts';

/**
 * The child cuts three foods. Two recipes tell how many pieces belong in a salad bowl, and how many in a blender or a pot. Each dish cooks when it is
 * tapped. The cook carries both dishes away, and a guest is fed with the salad and the juice or the soup.
 */
export default class FunKitchen extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /**
   * The first one is the guest, and the second one is the cook.
   */
  private friendTypes!: readonly FriendType[];
  private foodNames!: readonly FoodName[];

  /**
   * Has the same order as `foodNames` and `recipes`: the recipe at index i belongs to the food at
   * index i.
   */
  private foods!: readonly Food[];
  private recipes!: readonly FoodRecipe[];
  private cook!: KitchenFriend;
  private cooker!: Cooker;
  private bowl!: Bowl;
  private slicing!: SlicingController;
  private sharing!: Sharing;
  private tray!: Tray;
  private dinner!: Dinner;

  /**
   * Makes the choices before the base class starts, since `preload` and `create` read them.
   */
  override start(): void {
    this.friendTypes = someOf(friends.types, 2);
    const names = shuffled(Object.keys(foodKinds) as FoodName[]);
    const kinds = unlikeLooks(named(PersTypes, names), FOOD_COUNT);
    // Turns the chosen kinds back into names, which are the keys of `foodKinds`. The shuffled
    // order is kept.
    this.foodNames = names.filter((name) => kinds.includes(PersTypes[name]));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    FriendHelper.preloadMany(this.friendTypes, this.loader);
    for (const name of this.foodNames) preloadFood(PersTypes[name], this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope, foodNames } = this;
    const nodes = this.build(draft()).content;
    const { boardsContainer, cookContainer, dishesContainer } = nodes;
    // The foods come first, because the recipes are drawn from their shapes and the boards show
    // both.
    this.foods = foodNames.map((name) => new Food(scope, PersTypes[name], foodKinds[name]));
    this.recipes = drawRecipes(this.foods.map(({ kind }) => kind.shape));

    this.cooker = Utils.randomBool() ? new Blender(scope, dishesContainer, this.juiceColor) : new Pot(scope, dishesContainer);
    this.bowl = new Bowl(scope, dishesContainer);
    // The counts keep the order of the foods, so the count at index i tells how many pieces of
    // food i belong in the dish on this side.
    const boardOn = (side: Side) => {
      const counts = this.recipes.map((recipe) => recipe[side]);
      return boardsContainer.addChild(new Board(scope, boards[side], this.foods, counts));
    };
    const targets = [
      { dish: this.cooker, board: boardOn('left') },
      { dish: this.bowl, board: boardOn('right') },
    ];

    this.cook = new KitchenFriend(scope, this.friendTypes[1]!, cookContainer, friends.cook);
    this.cook.dressAsCook();
    this.slicing = new SlicingController(scope, nodes);
    // A refusal does not interrupt the cook: `react` does nothing while another animation is
    // playing.
    this.sharing = new Sharing(scope, { targets, size: scales.piece, onRefuse: () => this.cook.react(FriendAnimation.NotHappy) });
    this.tray = new Tray(scope, nodes);
    this.dinner = new Dinner(scope, nodes);
  }

  /** Colour of the first food that colours the juice. */
  private get juiceColor(): string {
    // Foods whose colour has no entry in `juiceColors` are skipped. If the first food has none and
    // the second has one, the second decides; if no food has one, the default is used.
    return this.foodNames.map((name) => juiceColors[PersTypes[name].color]).find(Boolean) ?? defaultJuiceColor;
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    void this.cook.perform(FriendAnimation.Hi);
    void this.play();
    answerHints(this.scope, () => this.showHint());
  }

  /**
   * Each food is sliced and completely shared before the next one is brought.
   */
  private async play(): Promise<void> {
    const { slicing, sharing, cook, cooker, bowl, tray } = this;
    for (const [i, food] of this.foods.entries()) {
      const pieces = await slicing.slice(food, this.recipes[i]!.cutLinesCount);
      // The recipes appear once, after the first food has been cut, and stay until all foods are
      // shared.
      if (i === 0) await sharing.showRecipes();
      await sharing.share(food, pieces);
    }
    await sharing.hideRecipes();
    await cooker.rise();
    await tray.bring();
    // Both dishes wait at the same time, so the child may tap them in either order. The tray
    // leaves when both have finished cooking.
    await Promise.all([cooker.cookOnTap(), bowl.cookOnTap()]);
    await tray.carryAway(cook, cooker, bowl);
    // Has to come last, because serving takes the pieces out of the heaps of the dishes.
    await this.dinner.serve(this.friendTypes[0]!, cooker, bowl);
    this.finish();
  }

  /**
   * Slicing is asked first, then sharing, and the first one that reports a hint ends the search.
   * Otherwise, the hint points at a random dish or course that waits for a tap, or gets undefined
   * if there is none.
   */
  private showHint(): void {
    if (this.slicing.cutLineHelper() || this.sharing.showHint()) return;
    const dishes = [this.cooker, this.bowl].filter((dish) => dish.isReady);
    hintTap(randomOf([...dishes, ...this.dinner.tempting])?.middle);
  }
}
