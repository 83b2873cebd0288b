import type { Shape } from '#workshop/drawing/paint';
import { box, star } from '#workshop/drawing/path';
import { clip, event, keys, show, together } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ASIDE } from './cupboard.ts';

/** The x of the centre of each section of the shutter. All sections look the same, and together they cover the widest screen. */
const LENGTHS = [-1250, -750, -250, 250, 750, 1250];
const LENGTH = 500;
const SLAT = 72;
const TOP = -576;
const SLATS = 16;
const BOTTOM = TOP + SLATS * SLAT;

/** Returns a stripe across one section. The sections overlap a little, so that no seam is visible. */
const stripe = (x: number, y: number, high: number, ...fade: string[]): Shape => ({
  d: box(x, y + high / 2, LENGTH + 8, high, 0),
  fade,
  line: 0,
});

const slats = (x: number): Shape[] => [
  ...Array.from({ length: SLATS }, (_, i) => TOP + i * SLAT).flatMap((y) => [
    stripe(x, y, SLAT, '#d9f0a2', '#bfe276', '#add662'),
    stripe(x, y + SLAT - 5, 5, '#8db54c'),
    stripe(x, y, 5, '#ecf9ca'),
  ]),
  stripe(x, BOTTOM, 40, '#fff3da', '#e6c898'),
];

const parts: Part[] = [
  { name: 'shutter', at: [0, 0] },
  ...LENGTHS.map((x, i): Part => ({ name: `slats_${i + 1}`, at: [x, 0], on: 'shutter', shapes: slats(x) })),
  {
    name: 'sign',
    at: [0, 0],
    on: 'shutter',
    shapes: [{ d: star(ASIDE, -20, 190), fill: '#eefad0', line: 0, alpha: 0.9 }],
  },
];

/** The roller shutter in front of the cupboard. It is down at first, and its only animation rolls it up. */
export const shutter: Prop = {
  name: 'ZHALYUZI_CONTROL',
  scale: 0.5,
  parts,
  clips: {
    ZHALYUZI2: clip(
      1,
      { move: { 'shutter.y': keys('0 0, 0.12 22, 0.2 10, 0.9 -1230') } },
      together(...parts.map(({ name }) => show(name, 0, 0.92, name, null))),
      event(0.1, 'audio_curtains'),
    ),
  },
};
