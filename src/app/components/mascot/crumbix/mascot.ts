import { type Container, type DestroyOptions, Sprite } from 'pixi.js';
import type { FanfareParams } from '#components/fanfares/fanfaresConfig';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { destroyChildren } from '#engine/utils/bakedTextures';
import { type CatalogueItem, type CatalogueType, type ClothesType, ItemState } from './catalogue.ts';
import { Inventory } from './inventory.ts';
import { MascotBase, mascotSkeleton } from './mascotBase.ts';
import { MAIN_CHARACTER, type MetaRemoteConfig } from './metaRemoteConfig.ts';
import { Shooting } from './shooting.ts';

type Group = ClothesType | 'gun';
type Worn = Container & { itemData: CatalogueItem };

interface Dressing {
  currentContainers: Worn[];
  /** Display objects of the item that was taken off. The caller must destroy them. */
  previousContainers: Worn[];
  currentItemData: CatalogueItem;
  previousItemData?: CatalogueItem;
}

const FEET = ['L_01', 'R_01', 'L_02', 'R_02'];

/** Groups of items in the order in which the mascot puts them on. `slots` hold the item. The slots in `hides` are invisible while it is worn. */
const GROUPS: Record<Group, { slots: string[]; hides?: string[] }> = {
  hat: { slots: ['Slot_Hat'], hides: ['Hair_L', 'Hair_R', 'Hair_M'] },
  eyebrows: { slots: ['Slot_Eyebrows'] },
  glasses: { slots: ['Slot_Glasses'] },
  mustache: { slots: ['Slot_Moustache'] },
  footwear: { slots: FEET.map((foot) => `Slot_Boot_${foot}`), hides: FEET.map((foot) => `Sock_${foot}`) },
  gun: { slots: ['Slot_Pistol'] },
};

function clothes(type: ClothesType): ClothesType {
  if (!Object.hasOwn(GROUPS, type) || (type as Group) === 'gun') throw new Error(`Invalid slot type ${type}`);
  return type;
}

function pictureOf(item: CatalogueItem): Worn {
  const { name, tracks, anchor, offset, scale = 1, rotation = 0 } = item;
  const picture = tracks ? new Spine(mascotSkeleton(name)) : new Sprite({ texture: Game.cache.getTexture(name), anchor });
  const [wide, high = wide] = typeof scale === 'number' ? [scale] : scale;
  if (offset) picture.position.copyFrom(offset);
  picture.scale.set(wide, high);
  picture.rotation = rotation;
  return Object.assign(picture, { itemData: item });
}

/** Removes unknown names from the places where the mascot can be shown. The error is ignored, because the inventory has already logged it. */
const narrowSources = () => Inventory.readSources().catch(() => {});

/** A mascot that wears the items from the inventory. It can change clothes and shoot. */
export class Mascot extends MascotBase {
  private static settings?: Promise<unknown>;

  readonly inventory = Inventory;
  private readonly worn = new Map<Group, Worn[]>();
  private shooting?: Shooting;

  /** Remote settings of the mascot. Undefined until they have been read. */
  static get remoteConfig(): MetaRemoteConfig | undefined {
    return Inventory.remotes;
  }

  static override subscribe(): void {
    Game.broadcast.subscribe('remotes.activate', () => void Inventory.readRemotes());
    Game.broadcast.subscribe('lobby.gameListLoadComplete', () => void narrowSources());
  }

  /**
   * Returns the games and places where the mascot can be shown. The list is empty if there are no settings for the mascot. The settings are read at
   * the first call and again whenever they change.
   */
  static async sources(): Promise<readonly string[]> {
    if ((await Game.remotes.getObject(MAIN_CHARACTER)) === undefined) return [];
    if (!Mascot.settings) {
      Mascot.subscribe();
      Mascot.settings = Game.gamesRegistry.isComplete ? narrowSources() : Inventory.readRemotes();
    }
    await Mascot.settings;
    return Mascot.remoteConfig!.mainCharacter.Sources;
  }

  override create(parent?: Container, options: { canShoot?: boolean; interactive?: boolean } = { canShoot: true }): void {
    super.create(parent, options);
    for (const group of Object.keys(GROUPS) as Group[]) for (const slot of this.slotsOf(group)) destroyChildren(slot);
    Inventory.readItemsState(Mascot.remoteConfig);
    this.dressUp();
    if (options.canShoot) this.shooting = new Shooting(this, this.soundTags);
  }

  dressUp(): void {
    for (const group of Object.keys(GROUPS) as Group[])
      for (const old of this.putOn(group)?.previousContainers ?? []) old.destroy({ children: true });
  }

  /** Puts on the item with this name or, without a name, the one that is in use. Returns null if there is no such item. */
  readonly putOnItem = (type: ClothesType, name?: string) => this.putOn(clothes(type), name);
  readonly putOnHat = (name?: string) => this.putOn('hat', name);
  readonly putOnEyebrows = (name?: string) => this.putOn('eyebrows', name);
  readonly putOnGlasses = (name?: string) => this.putOn('glasses', name);
  readonly putOnMustache = (name?: string) => this.putOn('mustache', name);
  readonly putOnFootwear = (name?: string) => this.putOn('footwear', name);
  readonly putOnGun = (name?: string) => this.putOn('gun', name);

  /** Takes off the item and returns its display objects, which the caller must destroy. */
  removeItem(type: ClothesType): Worn[] {
    this.showCovered(clothes(type), true);
    return this.takeOff(type);
  }
  readonly removeHat = () => this.removeItem('hat');
  readonly removeEyebrows = () => this.removeItem('eyebrows');
  readonly removeGlasses = () => this.removeItem('glasses');
  readonly removeMustache = () => this.removeItem('mustache');
  readonly removeFootwear = () => this.removeItem('footwear');

  readonly getSlots = (type: ClothesType) => this.slotsOf(clothes(type));
  readonly getHat = () => this.slotsOf('hat');
  readonly getEyebrows = () => this.slotsOf('eyebrows');
  readonly getGlasses = () => this.slotsOf('glasses');
  readonly getMustache = () => this.slotsOf('mustache');
  readonly getFootwear = () => this.slotsOf('footwear');

  getItem(type: ClothesType): CatalogueItem | null {
    return this.worn.get(clothes(type))?.[0]?.itemData ?? null;
  }

  getAllItems(types: readonly CatalogueType[]): CatalogueItem[] {
    return types.flatMap((type) => Inventory.getItemsArray(type));
  }

  changeHairVisibility(visible: boolean): void {
    this.showCovered('hat', visible);
  }

  getGun(): { containers: Container[]; cfg?: CatalogueItem } {
    return { containers: this.slotsOf('gun'), cfg: Inventory.getPickedItem('gun') };
  }

  /** Returns the name of the selected bullet. */
  getBullet(): { id: string } {
    const bullets = this.fittingBullets();
    return { id: (bullets.find(({ state }) => state === ItemState.Picked) ?? bullets[0])?.name ?? '' };
  }

  selectBullet(name: string): void {
    for (const bullet of this.fittingBullets())
      if (bullet.state === ItemState.Picked) Inventory.changeItemState(bullet.name, ItemState.Available);
    Inventory.changeItemState(name, ItemState.Picked);
  }

  /** Shoots a series of bullets. If the mascot cannot shoot, nothing happens and `onComplete` is not called. */
  seriesShoot(params: FanfareParams, onComplete?: () => void): void {
    const bullet = Inventory.getItem('bullet', this.getBullet().id);
    if (bullet && this.parent) this.shooting?.seriesShoot(this.parent, bullet.name, bullet.angle!, params, onComplete);
  }

  override destroy(options?: DestroyOptions): void {
    this.shooting?.destroy();
    super.destroy(options);
  }

  private fittingBullets(): CatalogueItem[] {
    const gun = Inventory.getPickedItem('gun');
    return gun ? Inventory.getBulletsByType(gun.bulletType!) : [];
  }

  private slotsOf(group: Group): Container[] {
    return GROUPS[group].slots.map((name) => this.anim.getSlot(name));
  }

  private showCovered(group: Group, visible: boolean): void {
    for (const name of GROUPS[group].hides ?? []) for (const picture of this.anim.getSlot(name).children) picture.visible = visible;
  }

  private putOn(group: Group, name?: string): Dressing | null {
    const item = name ? Inventory.getItem(group, name) : Inventory.getPickedItem(group);
    if (!item) return null;
    this.showCovered(group, false);
    const previousContainers = this.takeOff(group);
    Inventory.changeItemState(item.name, ItemState.Picked);
    const currentContainers = this.slotsOf(group).map((slot) => slot.addChildAt(pictureOf(item), 0));
    this.worn.set(group, currentContainers);
    return { currentContainers, previousContainers, currentItemData: item, previousItemData: previousContainers[0]?.itemData };
  }

  private takeOff(group: Group): Worn[] {
    const taken = this.worn.get(group) ?? [];
    this.worn.delete(group);
    for (const picture of taken) picture.removeFromParent();
    if (taken[0]) Inventory.changeItemState(taken[0].itemData.name, ItemState.Available);
    return taken;
  }
}
