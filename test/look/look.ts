/**
 * `npm run look -- GAME [WIDTH] [SEED]` lets the robot play a game and saves twelve moments from the start to the celebration, on one
 * sheet and each in full size. If the game gets stuck, the moments before that are saved. GAME can be a list with commas, or "all".
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import sharp from 'sharp';
import { test } from 'vitest';
import allGames from '../../assets/config/remotes_all_games.json' with { type: 'json' };
import type { HelperHand } from '../../src/app/components/helperHand/helperHand.ts';
import { openGame } from '../openApp.ts';
import { play } from '../robot.ts';

interface Moment {
  kind: 'hand' | 'play';
  /** Time since the game appeared, in milliseconds. */
  ms: number;
  address: string;
}

declare global {
  var moments: Moment[];
}

const SHOWN = { hands: 5, all: 12 };
const SHEET = { columns: 3, cell: 660, caption: 26 };
/** Time for which the helper hand must have been visible before a picture of it is taken. `carries` is used if the hand drags something. */
const HAND_MS = { comes: 900, carries: 2100 };
const CELEBRATION_MS = 2500;

const [named = '', width = '1920', seed = '1'] = (process.env.LOOK ?? '').split(' ');
const games = named === 'all' ? allGames.app_gp_MapConfig.Units.map(({ Name }) => Name) : named.split(',');

test.for(games)('a look at %s', async (id) => {
  const app = await openGame(id, { width: Number(width), seed: Number(seed) });
  const camera = await app.page.evaluateHandle(installCamera, HAND_MS);
  try {
    await play(app, { watchMs: HAND_MS.carries + 50 });
    await app.run(CELEBRATION_MS);
  } finally {
    await camera.evaluate((shoot) => shoot());
    await app.run(1);
    await save(choose(await app.page.evaluate(() => moments)), `.cache/look/${id}-${width}`);
  }
});

/**
 * Runs in the page. Takes pictures during the hints and between them. The longer the game lasts, the rarer the pictures become. Returns a function
 * that requests a picture of the next frame.
 */
function installCamera({ comes, carries }: typeof HAND_MS): () => void {
  const { renderer } = window.game;
  const hand = window.game.helperHand as HelperHand;
  const render = renderer.render.bind(renderer);
  const start = testClock.now;
  const next = { hand: 0, play: 0 };
  let handAway = 0;
  globalThis.moments = [];
  // The pictures are read from the canvas. Showing it on the page as well would take twice the time.
  renderer.canvas.style.opacity = '0';
  renderer.render = (stage) => {
    const ms = testClock.now - start;
    if (!hand.visible) handAway = ms;
    const handMs = ms - handAway;
    const isThere = handMs >= carries || (handMs >= comes && !robot.thing);
    const kind = isThere && next.play ? 'hand' : 'play';
    const isDue = ms >= next[kind];
    window.paintsScreen = isDue;
    render(stage);
    if (!isDue) return;
    next[kind] = ms + Math.max(4000, ms / 10);
    moments.push({ kind, ms, address: renderer.canvas.toDataURL('image/jpeg', 0.9) });
  };
  return () => (next.play = 0);
}

/** Selects `count` moments that are spread evenly over the time, including the first and the last. */
function spread(all: Moment[], count: number): Moment[] {
  const left = [...all];
  const gap = (i: number) => left[i + 1]!.ms - left[i - 1]!.ms;
  while (left.length > count) {
    const inner = Array.from({ length: left.length - 2 }, (_, i) => i + 1);
    left.splice(inner.sort((a, b) => gap(a) - gap(b))[0]!, 1);
  }
  return left;
}

function choose(all: Moment[]): Moment[] {
  const of = (kind: Moment['kind']) => all.filter((moment) => moment.kind === kind);
  const hands = spread(of('hand'), SHOWN.hands);
  return [...hands, ...spread(of('play'), SHOWN.all - hands.length)].sort((a, b) => a.ms - b.ms);
}

async function save(chosen: Moment[], name: string): Promise<void> {
  const { columns, cell, caption } = SHEET;
  const files = chosen.map(({ address }) => Buffer.from(address.split(',')[1]!, 'base64'));
  const pictures = await Promise.all(files.map((file) => loadImage(file)));
  const height = Math.round((cell * pictures[0]!.height) / pictures[0]!.width);
  const sheet = createCanvas(columns * cell, Math.ceil(chosen.length / columns) * (height + caption));
  const g = sheet.getContext('2d');
  g.fillRect(0, 0, sheet.width, sheet.height);
  Object.assign(g, { fillStyle: '#ffffff', font: '18px sans-serif', imageSmoothingQuality: 'high' });
  rmSync(name, { recursive: true, force: true });
  mkdirSync(name, { recursive: true });
  chosen.forEach(({ kind, ms }, i) => {
    const [x, y] = [(i % columns) * cell, Math.floor(i / columns) * (height + caption)];
    g.fillText(`${i + 1}.png   ${(ms / 1000).toFixed(1)} s   ${kind === 'hand' ? 'hint' : ''}`, x + 6, y + 19);
    g.drawImage(pictures[i]!, x + 2, y + caption, cell - 4, height);
  });
  await Promise.all(
    files.map((file, i) =>
      sharp(file)
        .png({ compressionLevel: 1 })
        .toFile(`${name}/${i + 1}.png`),
    ),
  );
  writeFileSync(`${name}.png`, sheet.toBuffer('image/png'));
  console.log(`Saved ${name}.png, and each moment in ${name}/`);
}
