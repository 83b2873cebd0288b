/*
 * Draws the game's animated icon from the shared portraits of a baby and a strawberry. The numeral
 * joins the baby's body before `bust` splits the figure into body and face; the body goes into the
 * ground, the face among the moving parts.
 */
import { babyPortrait } from '#components/mascot/portrait';
import { foodPortrait } from '#components/pers/portrait';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { actor, bust, cheer, icon, laugh } from '#workshop/scenery/icon';
import { plate } from '#workshop/scenery/kitchenware';
import { twinkle } from '#workshop/scenery/sky';

const baby = babyPortrait();
const seat = { x: 44, y: 172, scale: 0.4 };
const five = placed(numeral(5, 124, { fill: '#ff4a4a', line: 7 }), { y: -264 });
const { body, face } = bust('baby', seat, { ...baby, body: [...baby.body, ...five] });
/**
 * The order sets each berry's name and its turn to hop: the last starts at 4 * 0.22 = 0.88 and
 * ends at 1.38, when the laugh has already begun. The count must match the numeral on the bib.
 */
const BERRIES = [
  [-98, 48],
  [-56, 48],
  [-112, 88],
  [-77, 92],
  [-42, 88],
] as const;

/** Icon on the games map: a baby with a five on its bib, and a plate with five berries for it. */
export const countToFiveIcon = icon({
  sky: ['#5d45b8', '#a58af0'],
  ground: [
    ...twinkle(-96, -62, 13),
    ...twinkle(-46, -28, 8),
    ...body,
    ...placed(plate({ rim: '#7fd8f2', ink: '#3a86b5' }), { x: -74, y: 88, scale: 0.25 }),
  ],
  parts: [...face, ...BERRIES.flatMap(([x, y], i) => actor(`berry${i}`, { x, y, scale: 0.078 }, foodPortrait('strawberry')))],
  play: clip(2.2, ...BERRIES.map((_, i) => cheer(`berry${i}`, i * 0.22, i * 0.22 + 0.5, 14)), laugh('baby', 1.2, 2.1)),
});
