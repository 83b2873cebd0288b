/**
 * `npm run bench -- games [GAME…]` measures each game. Times are printed as multiples of the times of one game, `zs2_aquarium`. This game is measured
 * again after every few others, because the speed of a machine changes within minutes. The results are only printed. No result makes the run fail.
 */
import { afterAll, test } from 'vitest';
import allGames from '../../assets/config/remotes_all_games.json' with { type: 'json' };
import { type Costs, costsOf, pixelsOfWholeMap } from './gameCosts.ts';

const YARDSTICK = 'zs2_aquarium';
const GAMES_BETWEEN = 6;

const named = process.env.BENCH?.split(',').filter(Boolean) ?? [];
const games = (named.length ? named : allGames.app_gp_MapConfig.Units.map(({ Name }) => Name)).filter((id) => id !== YARDSTICK);
const turns = [YARDSTICK, ...games.flatMap((id, i) => ((i + 1) % GAMES_BETWEEN && i + 1 < games.length ? [id] : [id, YARDSTICK]))];

let mapPixels = 0;
let lastYardstick: Costs | undefined;
/**
 * Costs of the games that were measured after the latest measurement of `zs2_aquarium`. When this game has been measured again, they are compared
 * with both of these measurements, and printed.
 */
const measured = new Map<string, Costs>();
const yardsticks: Costs[] = [];

test('the map with all games', async () => {
  mapPixels = await pixelsOfWholeMap();
  console.log(`The map with all games holds ${millions(mapPixels)} million pixels. They are included in those of each game.\n`);
  printRow('', ['script', 'time', 'script', 'million', 'longest', '', '']);
  printRow('', ['a frame', 'to open', 'to open', 'pixels', 'side', 'KB', 'requests']);
  printRow('aim, at most', ['1.30', '1.30', '', '18.0', '4096']);
});

test.for(turns)('%s', async (id) => {
  const costs = await costsOf(id);
  if (id !== YARDSTICK) return void measured.set(id, costs);
  if (!lastYardstick) printCosts(id, costs, [costs]);
  for (const [game, its] of measured) printCosts(game, its, [lastYardstick ?? costs, costs]);
  measured.clear();
  yardsticks.push((lastYardstick = costs));
});

afterAll(() => {
  const range = (time: Time, digits: number) => {
    const all = yardsticks.map((costs) => costs[time]);
    return `${Math.min(...all).toFixed(digits)} to ${Math.max(...all).toFixed(digits)} ms`;
  };
  console.log(`\n${YARDSTICK} in its ${yardsticks.length} turns: ${range('frameMs', 2)} of script a frame,`);
  console.log(`${range('openMs', 0)} to open on a slow phone, with ${range('openScriptMs', 0)} of script.`);
});

type Time = 'frameMs' | 'openMs' | 'openScriptMs';

function printCosts(id: string, costs: Costs, beside: readonly Costs[]): void {
  const ratio = (time: Time) => ((costs[time] * beside.length) / beside.reduce((sum, other) => sum + other[time], 0)).toFixed(2);
  const { pixels, longestSide, bytes, requests } = costs;
  const times = [ratio('frameMs'), ratio('openMs'), ratio('openScriptMs')];
  printRow(id, [...times, millions(mapPixels + pixels), longestSide, Math.round(bytes / 1000), requests]);
}

const millions = (count: number): string => (count / 1e6).toFixed(1);

function printRow(name: string, cells: readonly (string | number)[]): void {
  console.log(name.padEnd(24) + cells.map((cell) => String(cell).padStart(9)).join(''));
}
