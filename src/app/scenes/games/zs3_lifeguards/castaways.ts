import { EventEmitter } from 'eventemitter3';
import { type Container, Rectangle, Sprite } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomInt, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { CountedGroup } from '#kit/counting/countedGroup';
import { groupScale } from '#kit/counting/formation';
import { sayNumber } from '#kit/counting/numbers';
import { upright } from '#kit/motion/leap';
import { groupLook } from './config';
import type { Nodes } from './draft';
import { CARRIERS, LEFT_PIECE, ROWS, STANDS } from './measures';

export const GROUP_COUNT = CARRIERS.length + Object.keys(STANDS).length;

/** Where a finger would touch the group on the screen. */
export const middleOf = (group: Container): Point => group.toGlobal({ x: 0, y: -45 });

function isInView(group: Container): boolean {
  const { x, y } = middleOf(group);
  return x > 0 && x < ScreenUtils.toX() && y > 0 && y < ScreenUtils.toY();
}

/** A group of two rows has one for its back row, so that nobody stands on another's head. It stays when they leave. */
function addBench(group: CountedGroup): void {
  const seats = group.places.filter(({ y }) => y < 0).length;
  if (!seats) return;
  const bench = new Sprite({ texture: Game.cache.getTexture(`Bench_${seats}`), anchor: 0.5, x: group.x, y: group.y - ROWS.bench / 2 });
  group.parent!.addChildAt(bench, group.parent!.getChildIndex(group));
}

/** The groups that wait all over the world. A tapped one says how many they are. */
export class Castaways extends EventEmitter<{ chosen: [group: CountedGroup] }> {
  /** Those that have not been rescued. */
  groups: readonly CountedGroup[];

  /** Each of the wanted counts is among them. */
  constructor(scope: Scope, nodes: Nodes, kinds: readonly PersType[], wanted: readonly number[]) {
    super();
    const hosts = [
      ...CARRIERS.map((name) => ({ ground: upright(nodes[name].getSlot('Perses')), place: { x: 0, y: 0 } })),
      ...Object.values(STANDS).map(({ x, y }) =>
        x < 0 ? { ground: nodes.leftBG, place: { x: x - LEFT_PIECE.x, y: y - LEFT_PIECE.y } } : { ground: nodes.rightBG, place: { x, y } },
      ),
    ];
    const counts = shuffled(hosts.map((_, i) => wanted[i] ?? randomInt(1, 10)));
    this.groups = hosts.map(({ ground, place }, i) => {
      const group = Object.assign(ground.addChild(new CountedGroup(kinds[i]!, counts[i]!, groupLook)), place);
      group.scale.set(groupScale(group.count));
      addBench(group);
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

  /** The first group in view of so many. */
  find(count: number): CountedGroup | undefined {
    return this.groups.find((group) => group.count === count && isInView(group));
  }

  /** Only those in view pass the time. */
  checkPersesIdleAnim(): void {
    for (const group of this.groups) group.setLively(isInView(group));
  }

  remove(rescued: CountedGroup): void {
    this.groups = this.groups.filter((group) => group !== rescued);
    rescued.destroy();
  }
}
