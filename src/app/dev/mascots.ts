/*
 * Picks a gun and a bullet from the visit number, then loads, places and dresses the mascots. The
 * order of calls matters: the constructor's choice decides what preload queues, and create sets
 * the large mascot that act and shoot use. Items are chosen by a running number that wraps around,
 * so lists of different lengths can be walked with the same index.
 */
import { CLOTHES, type ClothesType } from '#components/mascot/crumbix/catalogue';
import { dressedMascotConfig } from '#components/mascot/crumbix/config';
import { Inventory } from '#components/mascot/crumbix/inventory';
import { Mascot } from '#components/mascot/crumbix/mascot';
import { MascotFanfaresConfig, preloadBullets } from '#components/mascot/crumbix/mascotFanfaresConfig';
import type { Scene } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';

const COLUMNS = 8;
const CROWD = 15;

/**
 * Wraps around: in a list of 5, n = 7 gives item 2. The list must not be empty, or the result is
 * undefined in spite of the type.
 */
const nth = <T>(list: readonly T[], n: number): T => list[n % list.length]!;

/**
 * Fifteen mascots that together wear the whole wardrobe, and a large one that shows its animations and shoots. `visit` counts how often the mascots
 * have been opened. The large one has a different gun each time.
 */
export class Mascots {
  private readonly gun;
  private readonly bullet;
  private star!: Mascot;
  private acted = 0;

  constructor(
    private readonly scene: Pick<Scene, 'loader' | 'root' | 'scope'>,
    private readonly visit: number,
  ) {
    this.gun = nth(Inventory.getItemsArray('gun'), visit);
    // Must follow the choice of the gun, because the gun's type decides which bullets fit.
    this.bullet = nth(Inventory.getBulletKeysByType(this.gun.bulletType!), visit);
  }

  preload(): void {
    Mascot.preload(dressedMascotConfig, this.scene.loader);
    preloadBullets([this.bullet], this.scene.loader);
  }

  create(): void {
    for (let i = 0; i < CROWD; i++) {
      // Fifteen mascots make a row of 8 and a row of 7. Number 0 stands at 0.5 / 8 of the width
      // and y = 390, number 8 at the same x and y = 690.
      const mascot = this.add(ScreenUtils.toX(((i % COLUMNS) + 0.5) / COLUMNS), 390 + 300 * Math.floor(i / COLUMNS), 0.58);
      // Numbers 0 to 4 get eyebrows, 5 to 9 glasses, and the rest neither. Mustaches start at 8,
      // so 8 and 9 wear both glasses and a mustache.
      const face: ClothesType[] = i < 5 ? ['eyebrows'] : i < 10 ? ['glasses'] : [];
      this.dress(mascot, i, ['hat', 'footwear', ...face, ...(i >= 8 ? (['mustache'] as const) : [])]);
      mascot.on('click', () => mascot.play('MASCOT_HAPPY_3'));
    }
    this.star = this.add(260, 1060, 0.8);
    this.dress(this.star, this.visit, ['hat', 'footwear']);
    // Putting on a gun hands back the containers it replaced. The first of them is destroyed here
    // with its children, since nothing else in this class keeps it.
    this.star.putOnGun(this.gun.name)?.previousContainers[0]?.destroy({ children: true });
    this.star.selectBullet(this.bullet);
    this.star.on('click', () => this.act());
  }

  /** Plays the large mascot's next animation. The baby's animations are included. */
  act(): void {
    // The counter is raised after use, so the first call plays animation 0, and after the last one
    // the round starts again.
    this.star.play(nth(this.star.anim.spine.spineData.animations, this.acted++).name, true);
  }

  shoot(): void {
    this.star.seriesShoot(MascotFanfaresConfig.params[this.gun.bulletType!]);
  }

  private add(x: number, y: number, scale: number): Mascot {
    const mascot = new Mascot();
    mascot.create(this.scene.root, { canShoot: true, interactive: true });
    mascot.position.set(x, y);
    mascot.scale.set(scale);
    // Binds the mascot's life to the scene's scope, so callers need not destroy it.
    this.scene.scope.own(() => mascot.destroy());
    return mascot;
  }

  private dress(mascot: Mascot, n: number, types: readonly ClothesType[]): void {
    // Every clothes type is emptied first, not just those in `types`, so nothing is left over from
    // what the mascot wore before. Removed items are no longer owned by the mascot and are
    // destroyed here.
    for (const old of CLOTHES.flatMap((type) => mascot.removeItem(type))) old.destroy();
    for (const type of types) mascot.putOnItem(type, nth(Inventory.getItemsArray(type), n).name);
  }
}
