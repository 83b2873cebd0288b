/** Checks that the skeletons of the food characters have what games need. */
import { createCanvas } from '@napi-rs/canvas';
import { describe, expect, test } from 'vitest';
import type { PersType } from '../../../src/app/components/pers/baseConfig.ts';
import * as crumbix from '../../../src/app/components/pers/crumbixPersConfig.ts';
import { foods } from '../../../src/app/components/pers/foods.ts';
import * as zs2 from '../../../src/app/components/pers/zs2PersConfig.ts';
import * as zs3 from '../../../src/app/components/pers/zs3PersConfig.ts';
import { foodRig } from './food.ts';
import { halfOutline } from './foodOutline.ts';
import type { Edition } from './foodRecord.ts';
import { Figure } from './madeFigure.ts';
import { buildSkeleton } from './rig.ts';

interface Table {
  PersTypes: Record<string, PersType>;
  PersHairSlots: readonly string[];
  PersFaceSlots: readonly string[];
}
const EDITIONS: [edition: Edition, table: Table][] = [
  ['zs2', zs2],
  ['zs3', { ...zs2, ...zs3 }],
  ['crumbix', crumbix],
];

/** Creates a character. Its low resolution makes drawing ten times as fast. */
const figureOf = (name: string, edition: Edition) => {
  const food = foods.find((it) => it.name === name)!;
  return new Figure(buildSkeleton(name, foodRig(food, edition, 0.15)));
};

describe.each(EDITIONS)('food characters of %s', (edition, { PersTypes, PersHairSlots, PersFaceSlots }) => {
  const figure = figureOf('tomato', edition);
  const { data } = figure;
  const { animations, orbitNames, pupilNames } = PersTypes.Tomato!;

  test('have a drawing for every row of the table', () => {
    expect(foods.map(({ name }) => name)).toEqual(expect.arrayContaining(Object.values(PersTypes).map(({ name }) => name)));
  });

  test('have the bones and slots that games move and hide', () => {
    expect([data.bones[0]!.x, data.bones[0]!.y, data.bones[1]!.name]).toEqual([0, 0, 'body']);
    expect(data.bones.map(({ name }) => name)).toEqual(expect.arrayContaining(['EYES_PIVOT', ...orbitNames, ...pupilNames]));
    // Games hide these slots to show only the face or only the body. A picture in any other slot would remain visible.
    const known = [...PersHairSlots, ...PersFaceSlots];
    expect(data.slots.map(({ name }) => name).filter((name) => !known.includes(name))).toEqual([]);
  });

  test('have all animations of the table, with a sound event if the table lists a sound', () => {
    for (const [name, { sounds }] of Object.entries(animations)) {
      const { duration } = data.animations.find((animation) => animation.name === name)!;
      expect(duration, name).toBeGreaterThan(0);
      figure.events.length = 0;
      figure.pose(name, duration + 0.01);
      expect(figure.events, name).toEqual(sounds.length ? ['PlaySound'] : []);
    }
  });
});

test('the bone "body" is at the centre of every figure', () => {
  for (const food of foods) {
    const [top = 0, step = 0, ...rows] = halfOutline(food);
    const middle = top + (step * (rows.length - 1)) / 2;
    expect(Math.abs(foodRig(food, 'zs2').bones[1]!.y - middle), food.name).toBeLessThan(25);
  }
}, 60_000);

test('every figure is visible where strip puzzles cut it, 90 pixels above and below its eyes', () => {
  for (const { name, faceAt } of foods) {
    const figure = figureOf(name, 'zs2');
    const scale = Math.min(360 / figure.data.width, 550 / figure.data.height);
    const g = createCanvas(400, 620).getContext('2d');
    g.translate(200, 590);
    g.scale(scale, scale);
    figure.pose(undefined, 0).draw(g);
    for (const distance of [-90, 90]) {
      const row = g.getImageData(0, Math.round(590 + faceAt[1] * scale + distance), 400, 1).data;
      expect(row.filter((value, i) => i % 4 === 3 && value > 200).length, `${name}, ${distance}`).toBeGreaterThan(10);
    }
  }
}, 60_000);
