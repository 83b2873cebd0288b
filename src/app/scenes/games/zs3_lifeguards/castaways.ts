import { EventEmitter } from 'eventemitter3';
import { type Container, Rectangle, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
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
import { groupLook, oceanObjects } from './config.ts';
import type { Nodes } from './draft.ts';
import { CARRIERS, LEFT_PIECE, type Place, STANDS, STOREY_VIEW, STOREYS } from './measures.ts';
import { isInView, type Waiting } from './vista.ts';

export const GROUP_COUNT = CARRIERS.length + Object.keys(STANDS).length;

/** Where there is room for a row of five, a smaller group is so much larger. */
const SIZES = [1.6, 1.6, 1.5, 1.2];

/** So often they look whether they are on the screen. */
const LOOKOUT_MS = 300;

/** So far these reach from the feet of their group. */
const FLOATING = new Rectangle(-460, -130, 920, 210);
const BALLOON = new Rectangle(-330, -720, 660, 850);
/** A child may take so long to count those who drift in the sea. */
const COUNTING_MS = 15_000;

/** Where the hand touches the group on the screen: it hides nobody who is to be counted. */
export const feetOf = (group: Container): Point => group.toGlobal({ x: 0, y: 15 });

/** The rectangle of the screen in which the group is seen. */
export function areaOf(group: CountedGroup): Rectangle {
  const { left, top, right, bottom } = group.hitArea as Rectangle;
  const [from, to] = [group.toGlobal({ x: left, y: top }), group.toGlobal({ x: right, y: bottom })];
  return new Rectangle(from.x, from.y, to.x - from.x, to.y - from.y);
}

/** The back row stands on what belongs to that place. It stays when they leave. */
function addStorey(group: CountedGroup, name: Place): void {
  if (group.places.every(({ y }) => y === 0)) return;
  const texture = Game.cache.getTexture(`Storey_${STOREYS[name]}`);
  const storey = new Sprite({ texture, x: group.x - STOREY_VIEW.w / 2, y: group.y + STOREY_VIEW.top });
  group.parent!.addChildAt(storey, group.parent!.getChildIndex(group));
}

/** The groups that wait all over the world. A tapped one says how many they are. */
export class Castaways extends EventEmitter<{ chosen: [group: CountedGroup] }> {
  /** Those that have not been rescued. */
  groups: readonly CountedGroup[];
  /** What is cut off by the edge with what carries them, and how they drift. */
  private readonly carriers = new Map<CountedGroup, { body: Rectangle; drift: number }>();
  private lookout?: Ticker;

  /** Each number comes about twice. */
  constructor(
    private readonly scope: Scope,
    nodes: Nodes,
    kinds: readonly PersType[],
  ) {
    super();
    // Only then is the slot where it is seen.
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
    const counts = shuffled(hosts.map((_, i) => (i % 10) + 1));
    this.groups = hosts.map(({ name, ground, place }, i) => {
      const group = Object.assign(ground.addChild(new CountedGroup(kinds[i]!, counts[i]!, groupLook)), place);
      group.scale.set(SIZES[group.count - 1] ?? 1);
      addStorey(group, name);
      const swimmer = oceanObjects.find((it) => it.name === name);
      if (swimmer) this.carriers.set(group, { body: FLOATING, drift: swimmer.drift });
      else if (name === 'ballon') this.carriers.set(group, { body: BALLOON, drift: 0 });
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

  /** Whether groups can be tapped. */
  set enabled(enabled: boolean) {
    for (const group of this.groups) group.eventMode = enabled ? 'static' : 'none';
  }

  /** The group of so many to which the way is shortest; one in view, if there is any. */
  find(count: number, wayTo: (group: CountedGroup) => Point): CountedGroup | undefined {
    const far = (group: CountedGroup) => vec2.magnitude(wayTo(group));
    const right = this.groups.filter((group) => group.count === count).sort((a, b) => far(a) - far(b));
    return right.find((group) => isInView(areaOf(group))) ?? right[0];
  }

  areas(): Rectangle[] {
    return this.groups.map(areaOf);
  }

  /** How many wait where, and for as long as a child counts. */
  waiting(): Waiting[] {
    const areas = this.areas();
    return this.groups.map((group, i) => {
      const area = areas[i]!;
      const carrier = this.carriers.get(group);
      if (!carrier) return { count: group.count, area, body: area };
      const { x, y } = group.getGlobalPosition();
      const way = carrier.drift * COUNTING_MS;
      const along = ({ x, y, width, height }: Rectangle) => new Rectangle(x + Math.min(0, way), y, width + Math.abs(way), height);
      const body = carrier.body.clone();
      return { count: group.count, area: along(area), body: along(Object.assign(body, { x: body.x + x, y: body.y + y })) };
    });
  }

  /** From now on those on the screen pass the time. */
  comeAlive(): void {
    const screen = new Rectangle(0, 0, ScreenUtils.toX(), ScreenUtils.toY());
    this.lookout ??= this.scope.every(LOOKOUT_MS, () => {
      for (const group of this.groups) group.setLively(screen.intersects(areaOf(group)));
    });
  }

  remove(rescued: CountedGroup): void {
    this.groups = this.groups.filter((group) => group !== rescued);
    rescued.destroy();
  }
}
