import { EventEmitter } from 'eventemitter3';
import { type Container, Rectangle, Sprite } from 'pixi.js';
import { PersColor, type PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { CountedGroup } from '#kit/counting/countedGroup';
import { sayNumber } from '#kit/counting/numbers';
import { upright } from '#kit/motion/leap';
import { groupLook } from './config.ts';
import type { Nodes } from './draft.ts';
import { CARRIERS, LEFT_PIECE, type Place, ROWS, STANDS, STOREY_VIEW, STOREYS } from './measures.ts';
import { isInView } from './view.ts';

export const GROUP_COUNT = CARRIERS.length + Object.keys(STANDS).length;

/** Largest scales of groups with one to five characters, who stand in one row. Larger groups need more room and are not enlarged. */
const SIZES = [1.9, 1.9, 1.7, 1.4, 1.15];

/** Distance by which an empty aircraft rises, in pixels. */
const FLY_HOME = { way: 2500, ms: 3000 };

/** Interval between checks of which groups are on the screen. Only these play idle animations. */
const LOOKOUT_MS = 300;

/** Widths of the places that are narrower than the others, in pixels. */
const NARROW: Partial<Record<Place, number>> = { lighthouse: 550, bridge: 660, nest: 600, log: 580, bushe: 580, rock: 560, knoll: 560 };

/** Returns the scale at which a group fills its place. */
function sizeOf({ count }: CountedGroup, name: Place): number {
  return Math.max(1, Math.min(SIZES[count - 1] ?? 1, (0.85 * (NARROW[name] ?? Infinity)) / (ROWS.step * count)));
}

/** Places with so many leaves that green characters would be hard to see there. */
const LEAFY: readonly Place[] = ['palm1', 'palm2', 'palm3', 'tree', 'bushe'];

/** Chooses a kind of characters for each place. */
function kindsFor(places: readonly Place[], kinds: readonly PersType[]): PersType[] {
  const isGreen = ({ color }: PersType) => color === PersColor.GREEN;
  const others = kinds.filter((kind) => !isGreen(kind));
  const amongLeaves = others.splice(0, LEAFY.length);
  const elsewhere = shuffled([...others, ...kinds.filter(isGreen)]);
  return places.map((place) => (LEAFY.includes(place) ? amongLeaves : elsewhere).pop()!);
}

/** Point on the screen at which the helper hand taps the group. It is at the feet so that the hand covers nobody. */
export const feetOf = (group: Container): Point => group.toGlobal({ x: 0, y: 15 });

/** Bounds of the group on the screen. */
export function areaOf(group: CountedGroup): Rectangle {
  const { left, top, right, bottom } = group.hitArea as Rectangle;
  const [from, to] = [group.toGlobal({ x: left, y: top }), group.toGlobal({ x: right, y: bottom })];
  return new Rectangle(from.x, from.y, to.x - from.x, to.y - from.y);
}

/** Adds the object on which the group's back row stands. The object stays when the group leaves. */
function addStorey(group: CountedGroup, name: Place): void {
  if (group.places.every(({ y }) => y === 0)) return;
  const texture = Game.cache.getTexture(`Storey_${STOREYS[name]}`);
  const storey = new Sprite({ texture, x: group.x - STOREY_VIEW.w / 2, y: group.y + STOREY_VIEW.top });
  group.parent!.addChildAt(storey, group.parent!.getChildIndex(group));
}

/** All groups of characters that wait to be rescued. A group that is tapped says its number. */
export class Castaways extends EventEmitter<{ chosen: [group: CountedGroup] }> {
  /** Groups that have not been rescued yet. */
  groups: readonly CountedGroup[];
  /** The airship and the saucer, by their groups. They fly home without them. */
  private readonly aircraft = new Map<CountedGroup, Container>();
  private lookout?: Ticker;

  /** Creates the groups. At least one of them has each of the `wanted` numbers. The others have any number from 1 to 10. */
  constructor(
    private readonly scope: Scope,
    nodes: Nodes,
    kinds: readonly PersType[],
    wanted: readonly number[],
  ) {
    super();
    // Updates the skeletons first. Otherwise, their slots would not be in the right positions yet.
    for (const name of CARRIERS) nodes[name].update();
    const hosts = [
      ...CARRIERS.map((name) => ({ name, ground: upright(nodes[name].getSlot('Perses')), place: { x: 0, y: 0 } })),
      ...Object.entries(STANDS).map(([name, { x, y }]) => ({
        name: name as keyof typeof STANDS,
        ...(x < 0
          ? { ground: nodes.leftBG, place: { x: x - LEFT_PIECE.x, y: y - LEFT_PIECE.y } }
          : { ground: nodes.rightBG, place: { x, y } }),
      })),
    ];
    const looks = kindsFor(
      hosts.map(({ name }) => name),
      kinds,
    );
    const counts = shuffled(hosts.map((_, i) => wanted[i] ?? randomInt(1, 10)));
    this.groups = hosts.map(({ name, ground, place }, i) => {
      const group = Object.assign(ground.addChild(new CountedGroup(looks[i]!, counts[i]!, groupLook)), place);
      group.scale.set(sizeOf(group, name));
      addStorey(group, name);
      if (name === 'ballon' || name === 'ufo') this.aircraft.set(group, nodes[name]);
      const reach = group.places.at(-1)!.x + 60;
      const top = group.places[0]!.y - 130;
      Object.assign(group, { isRenderGroup: true, cursor: 'pointer', hitArea: new Rectangle(-reach, top, 2 * reach, 40 - top) });
      return group.on('pointerdown', () => {
        void sayNumber(scope, group.count);
        this.emit('chosen', group);
      });
    });
    this.enabled = true;
  }

  set enabled(enabled: boolean) {
    for (const group of this.groups) group.eventMode = enabled ? 'static' : 'none';
  }

  /**
   * Returns the group with this number that is nearest to the helicopter, preferably one in view. `wayTo` returns a group's offset from the
   * helicopter.
   */
  find(count: number, wayTo: (group: CountedGroup) => Point): CountedGroup | undefined {
    const far = (group: CountedGroup) => vec2.magnitude(wayTo(group));
    const right = this.groups.filter((group) => group.count === count).sort((a, b) => far(a) - far(b));
    return right.find((group) => isInView(areaOf(group))) ?? right[0];
  }

  areas(): Rectangle[] {
    return this.groups.map(areaOf);
  }

  /** From now on, plays idle animations of the groups that are on the screen. */
  comeAlive(): void {
    const screen = new Rectangle(0, 0, ScreenUtils.toX(), ScreenUtils.toY());
    this.lookout ??= this.scope.every(LOOKOUT_MS, () => {
      for (const group of this.groups) group.setLively(screen.intersects(areaOf(group)));
    });
  }

  remove(rescued: CountedGroup): void {
    this.groups = this.groups.filter((group) => group !== rescued);
    const craft = this.aircraft.get(rescued);
    if (craft) void this.scope.move(craft, { y: craft.y - FLY_HOME.way }, FLY_HOME.ms, Easing.inQuad);
    rescued.destroy();
  }
}
