import { expect, test } from 'vitest';
import { needsOf } from './gameCode.ts';
import { furtherFiles } from './publish.ts';

test('a published game contains the code of the kit, and takes the engine and the characters from the app', async () => {
  const modules = Object.keys(await needsOf(['zs2_sizes']));
  expect(modules).toContain('#engine/game');
  expect(modules.filter((module) => !/^(#engine|#components|pixi\.js)/.test(module))).toEqual([]);
});

test('handmade files without a record are published with the game whose code names their folder', () => {
  const code = `filesIn('static/audio/farm/'); (set) => 'static/audio/\${set.name}/music/'; picture("static/img/hen.png")`;
  const paths = [
    'audio/farm/song.mp3',
    'audio/farm/en/moo.mp3',
    'audio/zs2/music/own.mp3',
    'img/hen.png',
    'audio/shop/song.mp3',
    'img/hen2.png',
  ];
  const handmade = new Map([...paths, 'audio/farm/made.mp3'].map((path) => [path, `assets/${path}`]));
  const jobs = new Map([['audio/farm/made.mp3', { kind: 'effects' as const, to: 'audio/farm/made', record: [] }]]);
  expect(furtherFiles(code, { handmade, jobs })).toEqual(paths.slice(0, 4));
});
