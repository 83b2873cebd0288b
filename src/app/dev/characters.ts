/*
 * Provides a scene for trying out the characters by hand. The buttons change a field, such as the
 * edition or the mascots, and then reset the scene. The reset runs `preload` and `create` again,
 * which read these fields and load and build only what is now wanted. Such fields therefore have
 * to be set before the reset, and whatever belongs to a single run, such as the falling, is
 * cleared in `create`.
 */
import { Friend } from '#components/friend/friend';
import { FriendHelper } from '#components/friend/friendHelper';
import * as zs2Friends from '#components/friend/zs2/config';
import * as zs3Friends from '#components/friend/zs3/config';
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import * as crumbix from '#components/pers/crumbixPersConfig';
import { Pers } from '#components/pers/pers';
import { PersHelper } from '#components/pers/persHelper';
import * as zs2 from '#components/pers/zs2PersConfig';
import * as zs3 from '#components/pers/zs3PersConfig';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { queueManifest } from '#engine/network/manifest';
import { startPhysics } from '#engine/physics/physics';
import { Scene, type SceneData } from '#engine/scene';
import { CommonStyles } from '#engine/utils/commonStyles';
import { Utils } from '#engine/utils/utils';
import { Mascots } from './mascots.ts';

/**
 * Crumbix has food characters of its own but shares the friends of zs3.
 */
const EDITIONS = [
  { name: 'zs2', foods: Object.values<PersType>(zs2.PersTypes), friends: zs2Friends },
  { name: 'zs3', foods: Object.values<PersType>(zs3.PersTypes), friends: zs3Friends },
  { name: 'Crumbix', foods: Object.values<PersType>(crumbix.PersTypes), friends: zs3Friends },
];
const MENU = 'static/img/zs2/ui/zs2_ui_menu';
/**
 * The animations of zs2 are used for the food characters of all editions.
 */
const { Blink, Happy, LookAround } = zs2.PersAnimation;
const BODY = { restitution: 0.3, friction: 0.3 };
const COLUMNS = 10;
const TOP = 250;
const ROW_HEIGHT = 148;
const FRIEND_HEIGHT = 190;

/**
 * Shows all food characters of one edition, and the animal friends. They look at the finger and can be dragged. When a food
 * character is tapped, it says its size and name, and at the next tap its colour and name. Buttons change the edition and the
 * language, let all characters fall, reset them, or make them dance. The last button shows the mascot.
 */
export class CharactersScene extends Scene {
  static override readonly typeName = 'CharactersScene';
  private edition = 0;
  private crowd = new Crowd();
  private isFalling = false;
  /** Set while the mascots are shown instead of the other characters. */
  private mascots?: Mascots;
  /**
   * Grows with each new `Mascots`, so every one is given a different number.
   */
  private visits = 0;

  constructor(name: string, data?: SceneData) {
    super(name, data);
    // Done here and not in `create`, which runs again at each reset.
    Game.input.subscribe();
  }

  override preload(): void {
    const { foods, friends } = EDITIONS[this.edition]!;
    queueManifest(this.loader, {
      atlases: [{ key: 'menu', json: `${MENU}.json`, texture: `${MENU}.png` }],
      fonts: [{ key: 'Quib Round Bold', path: 'static/fonts/quib_round_bold.woff2' }],
    });
    // The menu and its font are needed in both modes, but the mascots replace the food characters
    // and friends, which are then not loaded.
    this.mascots?.preload();
    if (this.mascots) return;
    PersHelper.preloadMany(foods, this.loader);
    FriendHelper.preloadMany(Object.values(friends.FriendTypes), this.loader);
  }

  override async create(): Promise<void> {
    this.isFalling = false;
    // Comes before `build`, because the walls are physics bodies.
    startPhysics(this.scope);
    // The order is the drawing order: the meadow lies behind the buttons, and characters are added
    // later, in front of both.
    this.build({ children: [...meadow(), ...this.buttons(), ...walls()] });
    Game.renderer.enable();
    if (this.mascots) return this.mascots.create();
    this.addFriends();
    this.crowd = new Crowd(EDITIONS[this.edition]!.foods.map((type, i) => this.addFood(type, i)));
    this.crowd.changeDrag(true);
    this.crowd.startIdleAnimation(200, 0, [Blink, LookAround, ...zs2.PersIdleAnimations]);
  }

  /**
   * Places the characters row by row, with 60 left free on each side. In a scene 1920 wide, a
   * column is 180 wide, so character 12 stands in the third column of the second row, at x = 60 +
   * 180 * 2.5 = 510 and y = 250 + 148 = 398.
   */
  private addFood(type: PersType, index: number): Pers {
    const pers = new Pers(type, index, this.root, { lookAtCursor: true, input: { click: true, drag: { scale: 1.5 } } });
    const column = (Game.config.scene.width - 120) / COLUMNS;
    Utils.resize(pers, column - 10, ROW_HEIGHT - 8);
    pers.position.set(60 + column * ((index % COLUMNS) + 0.5), TOP + ROW_HEIGHT * Math.floor(index / COLUMNS));
    let taps = 0;
    // The counter is even at the first tap, which gives the size, and odd at the second, which
    // gives the colour. The argument is between 0 and 2: sizes 0, 1 and 2 become 2, 1 and 0, and
    // size 3 becomes 2 again.
    pers.on('input.up', () => (taps++ % 2 ? pers.sayColorName() : pers.saySizeName(2 - (type.size % 3))));
    // After "Fall", a character that is let go drops again. Before, it stays where it was put.
    pers.on('drag.up', () => this.isFalling && pers.enablePhysics());
    return pers;
  }

  private addFriends(): void {
    const { FriendTypes, FriendAnimation } = EDITIONS[this.edition]!.friends;
    const { width, height } = Game.config.scene;
    const { Laugh, Hi } = FriendAnimation;
    const options = { lookAtCursor: true, sayNameOnTap: true, idleAnimations: [Laugh, Hi] };
    for (const [i, type] of Object.values(FriendTypes).entries()) {
      const friend = new Friend(type, i, this.root, options);
      Utils.resize(friend, 0, FRIEND_HEIGHT);
      // The width is divided into seven places, and each friend stands in the middle of its own,
      // 10 above the lower edge. In a scene 1400 wide, the first two stand at x 100 and 300.
      friend.position.set((width / 7) * (i + 0.5), height - 10 - FRIEND_HEIGHT / 2);
    }
  }

  /**
   * Only food characters fall, because the friends are not part of the crowd. The body's data has
   * to be set before physics is enabled.
   */
  private fall(): void {
    this.isFalling = true;
    for (const pers of this.crowd.perses) {
      pers.physicsData = BODY;
      pers.enablePhysics();
    }
  }

  private nextEdition(): void {
    this.edition = (this.edition + 1) % EDITIONS.length;
    this.reset();
  }

  /** Switches to the next language, and resets the scene to load the voices of this language. */
  private nextLanguage(): void {
    const languages = Localization.getLanguages();
    // After the last language, the first follows. The same happens if the current language is not
    // in the list, since `indexOf` then returns -1.
    Localization.setLanguage(languages[(languages.indexOf(Localization.lang) + 1) % languages.length]!);
    this.reset();
  }

  /**
   * Makes new mascots even if some are shown already. The button "Change" relies on this.
   */
  private showMascots(areShown: boolean): void {
    this.mascots = areShown ? new Mascots(this, this.visits++) : undefined;
    this.reset();
  }

  /**
   * Called again at each reset, so the first two labels name the current edition and language.
   */
  private actions(): [text: string, click: () => void][] {
    const { mascots } = this;
    if (mascots)
      return [
        ['Act', () => mascots.act()],
        ['Shoot', () => mascots.shoot()],
        ['Change', () => this.showMascots(true)],
        ['Back', () => this.showMascots(false)],
      ];
    return [
      [EDITIONS[this.edition]!.name, () => this.nextEdition()],
      [Localization.lang, () => this.nextLanguage()],
      ['Fall', () => this.fall()],
      ['Stand', () => this.reset()],
      ['Dance', () => this.crowd.playHappyCrowd(Happy, this.soundTags)],
      ['Mascot', () => this.showMascots(true)],
    ];
  }

  private buttons(): DraftNode[] {
    const actions = this.actions();
    const style = CommonStyles.Style({ weight: CommonStyles.Weight.Bold, fontSize: 84, fill: 0xffffff, maxWidth: 340 });
    // Centres the row for any number of buttons, 236 apart. Six buttons reach from 590 left of the
    // middle to 590 right of it, four from 354 to 354.
    return actions.map(([text, click], i) => ({
      type: DB.TEXT_BUTTON,
      frames: { out: 'zs2_blue_btn' },
      clickSound: '',
      text,
      textAnchor: 0.5,
      style,
      pos: [Game.config.scene.width / 2 + (i - (actions.length - 1) / 2) * 236, 50],
      scale: [0.5, 0.4],
      events: { click },
    }));
  }
}

function meadow(): DraftNode[] {
  const { width, height } = Game.config.scene;
  // Each band is as high as the whole scene. The second one covers the lower part of the first and
  // runs past the lower edge.
  const band = (y: number, color: number): DraftNode => ({ type: DB.RECT, rect: { x: 0, y, w: width, h: height }, beginFill: { color } });
  return [band(0, 0xbfe8fb), band(860, 0x86cf62)];
}

/** Static bodies that keep falling characters on the screen. */
function walls(): DraftNode[] {
  const { width, height } = Game.config.scene;
  const wall = (x: number, y: number, w: number, h: number): DraftNode => ({
    type: DB.PHYSICS_BLOCK,
    pos: [x, y],
    size: [w, h],
    physicsOptions: { isStatic: true },
  });
  // Positions are the centres of the blocks. The floor is 100 thick and its centre lies 50 below
  // the scene, so its top is exactly the lower edge. The side walls reach two scene heights above
  // the top, so characters thrown upwards cannot easily leave sideways.
  return [wall(width / 2, height + 50, width, 100), wall(-50, 0, 100, 4 * height), wall(width + 50, 0, 100, 4 * height)];
}
