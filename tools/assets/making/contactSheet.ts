/**
 * Draws generated pictures side by side, at the size at which they are shown: `node --import tsx tools/assets/making/contactSheet.ts PART-OF-A-PATH
 * FILE.png [HEIGHT]`. If only one skeleton matches, its animations are shown instead.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createCanvas, loadImage, type SKRSContext2D } from '@napi-rs/canvas';
import { Figure } from '../figures/madeFigure.ts';
import { pathsOf } from '../job.ts';
import { withoutRepeats } from './catalogue.ts';
import { Workshop } from './workshop.ts';

/** A picture, a sheet or a skeleton, with the paths of its files. */
interface Drawing {
  name: string;
  png: string;
  skeleton?: { json: string; atlas: string };
}

/**
 * One place on the sheet. `draw` works in the drawing's own units, so the canvas must be moved and
 * scaled before it is called.
 */
interface Cell {
  name: string;
  /** Bounds of the drawing, in its own units. */
  x: number;
  y: number;
  w: number;
  h: number;
  draw: (g: SKRSContext2D) => void;
}

const [part = '', file = 'sheet.png', height = '200'] = process.argv.slice(2);
const workshop = await Workshop.open(undefined, true);
const { jobs, faults } = workshop.catalogue;
for (const fault of withoutRepeats(faults)) console.error(fault);
/**
 * The set keeps a job once, even if several entries of the map share it.
 */
const drawings = [...new Set(jobs.values())]
  .flatMap((job): Drawing[] => {
    const { png, atlas, ...data } = pathsOf(job);
    if (!png) return [];
    // With an atlas, each remaining path is a skeleton that uses the same picture, so an atlas of
    // three skeletons gives three drawings. A sheet has no atlas and is shown as a whole.
    return atlas ? Object.values(data).map((json) => ({ name: json, png, skeleton: { json, atlas } })) : [{ name: png, png }];
  })
  .filter(({ name }) => name.includes(part));
if (!drawings.length) throw new Error(`no picture or skeleton has "${part}" in its path`);

const made = async (path: string) => readFileSync((await workshop.need(path))!);

async function cellsOf({ name, png, skeleton }: Drawing): Promise<Cell[]> {
  const page = await loadImage(await made(png));
  if (!skeleton) return [{ name, x: 0, y: 0, w: page.width, h: page.height, draw: (g) => g.drawImage(page, 0, 0) }];
  const [json, atlas] = await Promise.all([made(skeleton.json), made(skeleton.atlas)]);
  const figure = new Figure({ json: json.toString(), atlas: atlas.toString(), page });
  const { x, y, width: w, height: h, animations } = figure.data;
  const pose = (title: string, animation?: string, time = 0): Cell => ({
    name: title,
    x,
    y: -y - h,
    w,
    h,
    // The figure is posed only when its cell is drawn, because all cells of a skeleton share it.
    draw: (g) => figure.pose(animation, time).draw(g),
  });
  if (drawings.length > 1 || !animations.length) return [pose(name)];
  // Three moments of each animation: a duration of 2 gives the times 0.3, 0.8 and 1.4.
  return animations.flatMap((it) => [0.15, 0.4, 0.7].map((share) => pose(it.name, it.name, it.duration * share)));
}

const cells = (await Promise.all(drawings.map(cellsOf))).flat();
workshop.close();
const tall = Number(height);
/**
 * All cells are as wide as the widest drawing needs, plus a tenth, but at most twice as wide as
 * high. With a height of 200 and a widest ratio of 1.5, this gives 330, and so 5 columns.
 */
const wide = Math.round(tall * Math.min(2, Math.max(...cells.map(({ w, h }) => w / h)) * 1.1));
const columns = Math.max(1, Math.floor(1800 / wide));
const canvas = createCanvas(columns * wide, Math.ceil(cells.length / columns) * (tall + 40));
const g = canvas.getContext('2d');
g.fillStyle = '#bfe6fa';
g.fillRect(0, 0, canvas.width, canvas.height);
cells.forEach(({ name, x, y, w, h, draw }, i) => {
  const scale = Math.min(wide / w, tall / h) * 0.9;
  g.save();
  g.translate((i % columns) * wide, Math.floor(i / columns) * (tall + 40));
  g.fillStyle = '#43324f';
  g.fillText(name.slice(-Math.round(wide / 6)), 4, tall + 34);
  // The middle of the drawing goes to the middle of the cell, 16 pixels lower.
  g.translate(wide / 2, tall / 2 + 16);
  g.scale(scale, scale);
  g.translate(-x - w / 2, -y - h / 2);
  draw(g);
  g.restore();
});
writeFileSync(file, canvas.toBuffer('image/png'));
