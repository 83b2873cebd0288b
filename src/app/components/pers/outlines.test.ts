/*
 * Checks the chain from a food's drawing to its physics body. The first test regenerates the
 * stored outlines and compares them with the file, the second checks the geometry of the
 * colliders, and the third builds real bodies from them at several scales.
 */
import { expect, test } from 'vitest';
import { Physics } from '#engine/physics/world';
import { halfOutline } from '#workshop/figures/foodOutline';
import { colliderOf } from './colliders.ts';
import { foods } from './foods.ts';

test('outlines.ts matches the drawings (run this test with -u after changing them)', async () => {
  const lines = foods.map((food) => `  ${food.name}: '${halfOutline(food).join(' ')}',\n`);
  // The template is the whole text of the generated file, so its comment, spacing and final line
  // break all count in the comparison.
  await expect(`/** Outlines of food characters for physics: top, distance between rows, and half the width in each row. Made by outlines.test.ts. */
export const outlines: Readonly<Record<string, string>> = {
${lines.join('')}};
`).toMatchFileSnapshot('outlines.ts');
}, 60_000);

test('every collider is convex, symmetric and centred', () => {
  for (const { name } of foods) {
    const { vertices, offset } = colliderOf(name);
    // Sums the cross products of neighbouring corners, which gives twice the signed area.
    let area = 0;
    let height = 0;
    vertices.forEach(({ x, y }, i) => {
      // The remainder closes the outline: after the last corner come the first and the second.
      const b = vertices[(i + 1) % vertices.length]!;
      const c = vertices[(i + 2) % vertices.length]!;
      // The cross product of two successive edges keeps its sign when all bends go the same way;
      // zero allows corners on a straight line.
      expect((b.x - x) * (c.y - b.y) - (b.y - y) * (c.x - b.x), `${name}, bend at ${i + 1}`).toBeGreaterThanOrEqual(0);
      expect(vertices, name).toContainEqual({ x: -x, y });
      area += x * b.y - b.x * y;
      // With `area` being doubled, dividing by 3 here makes `height / area` the y of the centroid.
      height += ((y + b.y) * (x * b.y - b.x * y)) / 3;
    });
    expect(vertices.length, name).toBeGreaterThanOrEqual(24);
    // The offset is the negated centroid, so a centroid at y -250 needs an offset of 250. Its x is
    // 0 because the outline is symmetric.
    expect(offset, name).toEqual({ x: 0, y: -Math.round(height / area) });
  }
});

test.each([0.05, 0.31, 0.77])('at scale %s, every character becomes a single body with the area of its outline', (scale) => {
  const physics = new Physics();
  // The negative index wraps around: for the last corner it becomes 0, the first corner.
  const areaOf = (points: { x: number; y: number }[]) =>
    points.reduce((sum, { x, y }, i) => sum + x * points.at(i - points.length + 1)!.y - points.at(i - points.length + 1)!.x * y, 0) / 2;
  for (const { name } of foods) {
    const outline = colliderOf(name).vertices.map(({ x, y }) => ({ x: x * scale, y: y * scale }));
    const body = physics.polygon({ x: 0, y: 0 }, outline);
    // An outline that had to be split into convex pieces would have more parts than one.
    expect(body.parts, name).toHaveLength(1);
    // One decimal digit means that the ratio may differ from 1 by less than 0.05.
    expect(body.area / areaOf(outline), name).toBeCloseTo(1, 1);
  }
});
