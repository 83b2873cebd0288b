/*
 * Builds figures from the real characters and measures their rendered pixels. For each variant,
 * the characters are loaded first, because the figures are then built without waiting. Each
 * allowed target gets two strips with a decoy that changes from target to target, the target
 * itself and, where the cast allows it, broccoli. `filled` and `edges` then read the picture at
 * the seams and beside the board. The expectations are soft, so one run reports the failures of
 * many combinations.
 */
import { Container, Rectangle } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import type { PersType } from '#components/pers/baseConfig';
import { DraftBuilder } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { Loader } from '#engine/network/loader';
import { Scope } from '#engine/scene/scope';
import { openStage } from '#test/stage';
import { EYES_Y, type Side, STRIPS } from './config.ts';
import { Identikit } from './identikit.ts';
import { slotDraft } from './slotDraft.ts';
import type { Variant } from './variant.ts';

beforeAll(async () => {
  await openStage();
  Object.assign(Game, { sceneManager: {}, audio: { clearTags() {} } });
});

/** Returns the indices of the opaque pixels in this area of the screen. */
function filled(screen: Container, x: number, y: number, w: number, h: number): number[] {
  const { pixels } = Game.renderer.renderer.extract.pixels({ target: screen, frame: new Rectangle(x, y, w, h), resolution: 1 });
  // A pixel takes four bytes with alpha last, so pixel 5 has its alpha at byte 23. Pixels with an
  // alpha of 200 or less do not count, which keeps faint edges out of the measurement.
  return Array.from({ length: w * h }, (_, i) => i).filter((i) => pixels[i * 4 + 3]! > 200);
}

/** Returns the x of the leftmost and the rightmost opaque pixel in a row. */
function edges(screen: Container, y: number): number[] {
  const opaque = filled(screen, -400, y, 800, 1);
  // Both numbers count from x = -400, so the eyes are at 400. That is enough to compare two rows.
  // In an empty row both are undefined, the gap becomes NaN, and the check fails.
  return [opaque[0]!, opaque.at(-1)!];
}

/** A game with the characters of the second edition, and one with those of Crumbix. */
const variants = import.meta.glob<Variant>('../{zs2_puzzles,photorobot}/config.ts', { import: 'variant', eager: true });

test.each(Object.entries(variants))(
  'in %s, every target meets its decoys at both seams, is visible enough in both strips, and fits on its board',
  async (_, variant) => {
    const { cast, board } = variant;
    await Loader.run(Game.cache, (loader) => {
      for (const { spine } of cast.table.map(({ path }) => path))
        loader.addSpine(spine.key, [`/${spine.textureUrl}`], `/${spine.jsonUrl}`, `/${spine.atlasUrl}`);
    });
    const without = (...unfit: (readonly PersType[])[]) => cast.table.filter((kind) => !unfit.flat().includes(kind));

    for (const [i, rightPers] of without(cast.BadMiddlePerses).entries()) {
      const strip = (side: Side) => {
        const decoys = without(cast.exceptPerses, cast[`Bad${side}Perses`]);
        const broad = decoys.find(({ name }) => name === 'broccoli');
        return { perses: [decoys[i % decoys.length]!, rightPers, broad ?? rightPers], rightPosition: 1 };
      };
      const plate = { rightPers, Top: strip('Top'), Bottom: strip('Bottom') };
      const screen = new Container();
      const { content } = DraftBuilder.build({ children: [slotDraft(plate, 0, variant)] }, screen);
      const { pers, strips } = new Identikit(new Scope(), { content, index: 0, plate, variant });
      const { minY, maxY } = pers.getBounds();
      expect.soft(minY - EYES_Y, `${rightPers.name} is not cut off`).toBeGreaterThan(STRIPS.Top.window.y);
      expect.soft(Math.min(EYES_Y - minY, maxY - EYES_Y), `${rightPers.name} reaches into the strips`).toBeGreaterThan(135);
      expect.soft(maxY - EYES_Y - strips[1]!.seam, `enough of ${rightPers.name} is below the lower seam`).toBeGreaterThan(70);

      pers.visible = false;
      content.get<Container>('persCenterContainer0')!.children.at(-1)!.visible = false;
      for (const k of plate.Top.perses.keys()) {
        // Both strips show the same place `k`, and the other places are hidden so that they add no
        // pixels to the rows.
        for (const { perses } of strips) perses.forEach(({ parent }, i) => Object.assign(parent!, { visible: i === k, x: 0, alpha: 1 }));
        const names = [rightPers, plate.Top.perses[k]!, plate.Bottom.perses[k]!].map(({ name }) => name).join();
        for (const { side, seam } of strips) {
          const y = EYES_Y + Math.round(seam);
          const [above, below] = [edges(screen, y - 1), edges(screen, y)];
          // The worse of the two ends counts: rows [310, 490] and [313, 485] differ by 3 and 5, so
          // the gap is 5.
          const gap = Math.max(...above.map((x, end) => Math.abs(x - below[end]!)));
          expect.soft(gap, `${names}, ${side}`).toBeLessThan(8);
        }
        // Two columns, each two pixels wide, start two pixels outside the board. With a board of
        // 300, they cover -154 to -152 and 152 to 154.
        for (const x of [-board / 2 - 4, board / 2 + 2])
          expect.soft(filled(screen, x, EYES_Y - 400, 2, 800), `${names} next to the board`).toEqual([]);
      }
      screen.destroy({ children: true });
    }
  },
  300_000,
);
