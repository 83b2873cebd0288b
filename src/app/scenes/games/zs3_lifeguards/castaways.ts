import { EventEmitter } from 'eventemitter3';
import { type Container, Rectangle, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';
import { CountedGroup } from '#kit/counting/countedGroup';
import { groupScale } from '#kit/counting/formation';
import { sayNumber } from '#kit/counting/numbers';
import { upright } from '#kit/motion/leap';
import { groupLook } from './config.ts';
import type { Nodes } from './draft.ts';
import { CARRIERS, LEFT_PIECE, type Place, STANDS, STOREY_VIEW, STOREYS } from './measures.ts';

export const GROUP_COUNT = CARRIERS.length + Object.keys(STANDS).length;

/** So often they look whether they are in view. */
const LOOKOUT_MS = 300;

/** A group that is farther from the edges is in view. */
const VIEW = { aside: 150, above: 170 };

/** Where a finger would touch the group on the screen. */
export const middleOf = (group: Container): Point => group.toGlobal({ x: 0, y: -45 });

/** Whether it can be counted, and touched beside the buttons. */
export function isInView(group: Container): boolean {
  const { x, y } = middleOf(group);
  return x > VIEW.aside && x < ScreenUtils.toX() - VIEW.aside && y > VIEW.above && y < ScreenUtils.toY();
}

/** The back row stands on what belongs to that place. It stays when they leave. */
function addStorey(group: CountedGroup, name: Place): void {
  if (group.places.every(({ y }) => y === 0)) return;
  const texture = Game.cache.getTexture(`Storey_${STOREYS[name]}`);
  const storey = new Sprite({ texture, x: group.x - STOREY_VIEW.w / 2, y: group.y + STOREY_VIEW.top });
  group.parent!.addChildAt(storey, group.parent!.getChildIndex(group));
}

/** They think of a helicopter: whoever sees them knows that they want to get away from there. */
function addThought({ parent, places, scale, x, y }: CountedGroup): Sprite {
  const first = places[0]!;
  const at = { x: x + (first.x - 46) * scale.x, y: y + (first.y - 40) * scale.y };
  return parent!.addChild(new Sprite({ texture: Game.cache.getTexture('Thought'), anchor: 1, ...at }));
}

/** The groups that wait all over the world. A tapped one says how many they are. */
export class Castaways extends EventEmitter<{ chosen: [group: CountedGroup] }> {
  /** Those that have not been rescued. */
  groups: readonly CountedGroup[];
  private lookout?: Ticker;
  private readonly thoughts = new Map<CountedGroup, Sprite>();

  /** Each of the wanted counts is among them. */
  constructor(
    private readonly scope: Scope,
    nodes: Nodes,
    kinds: readonly PersType[],
    wanted: readonly number[],
  ) {
    super();
    const hosts = [
      ...CARRIERS.map((name) => ({ name, ground: upright(nodes[name].getSlot('Perses')), place: { x: 0, y: 0 } })),
      ...Object.entries(STANDS).map(([name, { x, y }]) => ({
        name: name as keyof typeof STANDS,
        ...(x < 0
          ? { ground: nodes.leftBG, place: { x: x - LEFT_PIECE.x, y: y - LEFT_PIECE.y } }
          : { ground: nodes.rightBG, place: { x, y } }),
      })),
    ];
    const counts = shuffled(hosts.map((_, i) => wanted[i] ?? randomInt(1, 10)));
    this.groups = hosts.map(({ name, ground, place }, i) => {
      const group = Object.assign(ground.addChild(new CountedGroup(kinds[i]!, counts[i]!, groupLook)), place);
      group.scale.set(groupScale(group.count));
      addStorey(group, name);
      this.thoughts.set(group, addThought(group));
      const reach = group.places.at(-1)!.x + 80;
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
    return right.find(isInView) ?? right[0];
  }

  /** The rectangles of the screen in which the groups are seen. */
  areas(): Rectangle[] {
    return this.groups.map((group) => {
      const { left, top, right, bottom } = group.hitArea as Rectangle;
      const [from, to] = [group.toGlobal({ x: left, y: top }), group.toGlobal({ x: right, y: bottom })];
      return new Rectangle(from.x, from.y, to.x - from.x, to.y - from.y);
    });
  }

  /** From now on those in view pass the time. */
  comeAlive(): void {
    this.lookout ??= this.scope.every(LOOKOUT_MS, () => {
      for (const group of this.groups) group.setLively(isInView(group));
    });
  }

  /** What they have been thinking of is there. */
  fulfil(group: CountedGroup): void {
    this.thoughts.get(group)!.destroy();
  }

  remove(rescued: CountedGroup): void {
    this.groups = this.groups.filter((group) => group !== rescued);
    rescued.destroy();
  }
}
