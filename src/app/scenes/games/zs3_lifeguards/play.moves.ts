import type { App } from '#test/openApp';
import type { Move, OwnMoves } from '#test/robot';
import type { Castaways } from './castaways';
import type { Helicopter } from './helicopter';

/** While the child may search: the number that is wanted, the helicopter, and all groups, seen or not. */
export const lookAround = ({ page }: App) =>
  page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    const scene = sceneManager.active as unknown as { castaways: Castaways; helicopter: Helicopter; persCount: number };
    const { steering, figure } = scene.helicopter;
    if (!steering.enabled || steering.state || figure.parent!.parent!.scale.x !== 1) return undefined;
    const groups = scene.castaways.groups.map((group) => {
      const { x, y } = group.toGlobal({ x: 0, y: -45 });
      return { x, y, count: group.count };
    });
    return { wanted: scene.persCount, width: renderer.width, at: { x: figure.x, y: figure.y }, groups };
  });

type View = NonNullable<Awaited<ReturnType<typeof lookAround>>>;
type Group = View['groups'][number];

const gap = (a: View['at'], b: View['at']) => Math.hypot(a.x - b.x, a.y - b.y);

/** A tap on the group, or else a press on a free place that brings it nearer. */
export function towards({ width, at, groups }: View, group: Group): Move {
  const isFree = (point: View['at']) =>
    gap(point, { x: at.x + 36, y: at.y + 55 }) > 90 &&
    groups.every((other) => other === group || Math.abs(other.x - point.x) > 300 || Math.abs(other.y - 65 - point.y) > 170);
  const isSeen = ({ x, y }: View['at']) => x > 40 && x < width - 40 && y > 130 && y < 1060;
  if (isSeen(group) && gap(group, { x: at.x + 36, y: at.y + 55 }) > 90) return { path: [group] };
  const far = gap(group, at);
  const goal = { x: at.x + ((group.x - at.x) * 60) / far, y: at.y + ((group.y - at.y) * 60) / far };
  const free = [0, -200, 200, -400, 400].flatMap((dy) => [-150, 200, -400, 450, -650, 650].map((dx) => ({ x: at.x + dx, y: at.y + dy })));
  return { path: [free.find((point) => isSeen(point) && isFree(point))!, goal], holdMs: Math.max(300, Math.min(4000, 2 * far - 900)) };
}

export const nearest = ({ at, groups }: View, fits: (count: number) => boolean): Group =>
  groups.filter(({ count }) => fits(count)).sort((a, b) => gap(a, at) - gap(b, at))[0]!;

/** The hand does not tell where to fly. */
const moves: OwnMoves = async (app) => {
  const view = await lookAround(app);
  return view
    ? towards(
        view,
        nearest(view, (count) => count === view.wanted),
      )
    : 'wait';
};
export default moves;
