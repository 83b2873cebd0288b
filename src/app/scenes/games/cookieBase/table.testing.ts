/** Helpers for the tests of the cookie games. */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import type { App } from '#test/openApp';
import { make, nextMove } from '#test/robot';
import type { Cookie } from './cookie.ts';

/** Returns what is on the table and around it, with positions on the screen. */
export const look = ({ page }: App) =>
  page.evaluate(() => {
    const { root } = window.game.sceneManager.active!;
    const at = (thing: Container) => ({ x: Math.round(thing.getGlobalPosition().x), y: Math.round(thing.getGlobalPosition().y) });
    const all = <T extends Container>(name: string) =>
      (root.getChildrenByLabel(new RegExp(`^${name}_\\d`), true) as T[]).sort((a, b) => a.label.localeCompare(b.label));
    return {
      cookies: all<Cookie>('cookie').map((cookie) => ({ ...at(cookie), ...cookie.kind, status: cookie.status as number })),
      cutters: all('shape').map(at),
      tubes: all('tube').map((tube) => ({ ...at(tube), color: Number(tube.label.at(-1)) })),
      guests: all<Spine & { getAnimation?(): Spine }>('guest').map((guest) => ({
        ...at(guest),
        label: guest.label,
        isShown: guest.visible,
        acts: (guest.getAnimation?.() ?? guest).getAnimationName(0),
        blinks: !!guest.getChildByLabel('wish', true)!.children[1]?.filters?.length,
      })),
      pulse: root.getChildByLabel('pulse', true)?.alpha,
    };
  });

type Seen = Awaited<ReturnType<typeof look>>;

/** Follows the hints until `isThere` returns true. Returns the start and end of the next hint, which has not been followed yet. */
export async function playUntil(app: App, isThere: (seen: Seen) => unknown) {
  for (let move = await nextMove(app); ; move = await nextMove(app)) {
    if (isThere(await look(app))) return { from: move.path[0]!, to: move.path.at(-1)! };
    await make(app, move);
  }
}

export const statuses = async (app: App): Promise<string> => (await look(app)).cookies.map(({ status }) => status).join('');
