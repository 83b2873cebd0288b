import { EventEmitter } from 'eventemitter3';
import { type Container, Rectangle, Sprite } from 'pixi.js';
import { PersColor, type PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { CountedGroup } from '#kit/counting/countedGroup';
import { sayNumber } from '#kit/counting/numbers';
import { upright } from '#kit/motion/leap';
import { onSurface } from '#kit/touch/near';
import { groupLook, oceanObjects } from './config.ts';
import type { Nodes } from './draft.ts';
import { CARRIERS, LEFT_PIECE, type Place, ROWS, STANDS, STOREY_VIEW, STOREYS } from './measures.ts';
import type { Waiting } from './vista.ts';

export const GROUP_COUNT = CARRIERS.length + Object.keys(STANDS).length;

/** Largest scales of groups with one to five characters, who stand in one row. Larger groups need more room and are not enlarged. */
const SIZES = [1.9, 1.9, 1.7, 1.4, 1.15];

/** Distance by which an empty aircraft rises, in pixels. */
const FLY_HOME = { way: 2500, ms: 3000 };

/** Interval between checks of which groups are on the screen. Only these play idle animations. */
const LOOKOUT_MS = 300;

/** Returns the bounds of an animal or vehicle in the sea. `depth` is the distance from the feet of its group down to the water. */
const afloat = (depth: number) => new Rectangle(-460, -130, 920, 130 + depth);
const PALM = new Rectangle(-345, -130, 690, 260);
/** Bounds of what carries each group, relative to the feet of the group. The airship also needs room for the buttons above it. */
const BODIES: Record<Place, Rectangle> = {
  whale: afloat(230),
  submarine: afloat(170),
  sharkBlue: afloat(150),
  sharkGrey: afloat(150),
  raft: afloat(80),
  ufo: new Rectangle(-430, -360, 860, 510),
  ballon: new Rectangle(-375, -800, 750, 930),
  lighthouse: new Rectangle(-275, -590, 550, 680),
  palm1: PALM,
  palm2: PALM,
  palm3: PALM,
  tree: new Rectangle(-365, -380, 730, 560),
  bridge: new Rectangle(-330, -140, 660, 180),
  nest: new Rectangle(-300, -130, 600, 240),
  log: new Rectangle(-290, -130, 580, 190),
  bushe: new Rectangle(-290, -130, 580, 230),
  rock: new Rectangle(-280, -130, 560, 200),
  knoll: new Rectangle(-280, -130, 560, 200),
  boat: new Rectangle(-330, -230, 680, 370),
};

/** Returns the scale at which a group fills its place. */
function sizeOf({ count }: CountedGroup, name: Place): number {
  return Math.max(1, Math.min(SIZES[count - 1] ?? 1, (0.85 * BODIES[name].width) / (ROWS.step * count)));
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
/** Time that a child needs to count a group. Groups in the sea drift on during this time. */
const COUNTING_MS = 15_000;
/** Margin above and below a group, which sways or floats up and down meanwhile. It sways twice as far to the sides. In pixels. */
const SWAY = 14;
/** Places that do not move. Their groups need no margin. */
const STILL: readonly Place[] = ['lighthouse', 'palm3', 'bushe', 'tree', 'bridge', 'rock', 'knoll', 'boat'];

/** Point on the screen at which the helper hand taps the group. It is at the feet so that the hand covers nobody. */
export const feetOf = (group: Container): Point => group.toGlobal({ x: 0, y: 15 });

/** Whether the helper hand can point at the feet of the group. */
export const isInReach = (group: Container): boolean => vec2.distance(feetOf(group), onSurface(feetOf(group))) === 0;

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
  /**
   * Bounds of what carries a group, its drift in pixels per millisecond, and the margin for its swaying. They help to find a view in which the edge of
   * the screen cuts off none of them.
   */
  private readonly carriers = new Map<CountedGroup, { body: Rectangle; drift: number; sway: number }>();
  /** The airship and the saucer, by their groups. They fly home without them, so that the edge of the screen never cuts off an empty one. */
  private readonly aircraft = new Map<CountedGroup, Container>();
  private lookout?: Ticker;

  /** Creates the groups. There are one or two groups of each size from 1 to 10 characters. */
  constructor(
    private readonly scope: Scope,
    nodes: Nodes,
    kinds: readonly PersType[],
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
    const counts = shuffled(hosts.map((_, i) => (i % 10) + 1));
    this.groups = hosts.map(({ name, ground, place }, i) => {
      const group = Object.assign(ground.addChild(new CountedGroup(looks[i]!, counts[i]!, groupLook)), place);
      group.scale.set(sizeOf(group, name));
      addStorey(group, name);
      const drift = oceanObjects.find((it) => it.name === name)?.drift ?? 0;
      if (name === 'ballon' || name === 'ufo') this.aircraft.set(group, nodes[name]);
      this.carriers.set(group, { body: BODIES[name], drift, sway: STILL.includes(name) ? 0 : SWAY });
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
    return right.find(isInReach) ?? right[0];
  }

  areas(): Rectangle[] {
    return this.groups.map(areaOf);
  }

  /** Returns the number of each group, and the areas that the group and the animal or vehicle under it cover while the child counts. */
  waiting(): Waiting[] {
    const areas = this.areas();
    return this.groups.map((group, i) => {
      const carrier = this.carriers.get(group)!;
      const area = areas[i]!.pad(2 * carrier.sway, carrier.sway);
      const { x, y } = group.getGlobalPosition();
      const way = carrier.drift * COUNTING_MS;
      const along = ({ x, y, width, height }: Rectangle) => new Rectangle(x + Math.min(0, way), y, width + Math.abs(way), height);
      const body = carrier.body.clone();
      return { count: group.count, area: along(area), body: along(Object.assign(body, { x: body.x + x, y: body.y + y }).enlarge(area)) };
    });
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
