import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, pointsOf, star, sym } from '#workshop/drawing/path';
import type { Moves } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { ribbonBow } from '#workshop/scenery/emblems';

/** Shapes of the bag behind and in front of its guests. The guests are the characters in the bag. */
type Sides = Record<'back' | 'front', Shape[]>;

export interface BagLook {
  open: Sides;
  tied: Sides;
  tag: string;
  /** Scale of the guests in the bag. */
  guestScale: number;
}

/** Colours of a clear bag: the foil in front of the guests, the foil behind them, the outline, and the bow. */
type Foil = Record<'foil' | 'lining' | 'edge' | 'ribbon', string>;

/** Outline of the open bag. The origin is the centre of the bag's bottom. */
const OPEN = sym('0 -226, 150 -232!, 172 -150, 164 -46, 112 -4, 0 0');
/** Outline of the tied bag, with the same origin. */
const TIED = sym('0 -236, 22 -236, 62 -228, 150 -196, 178 -124, 164 -42, 112 -4, 0 0');

/** The foil behind the guests hides the background. In front of them, only its reflections and its edge are visible. */
const back = (d: string, { lining }: Foil): Shape[] => [{ d, fill: lining, line: 0, alpha: 0.9 }];
const front = (d: string, { edge }: Foil): Shape[] => [
  { d: 'M-152 -196Q-160 -160 -156 -118', line: 12, lineColor: '#ffffff', alpha: 0.85 },
  { d: 'M152 -176Q158 -150 156 -126', line: 10, lineColor: '#ffffff', alpha: 0.7 },
  { d, line: 9, lineColor: edge },
];
const bow = ({ foil, edge, ribbon }: Foil): Shape[] => [
  { d: sym('0 -242, 40 -292, 66 -270, 50 -240, 0 -234'), fill: foil, line: 7, lineColor: edge, shade: 0.3 },
  ...placed(ribbonBow(ribbon, 11), { y: -232, scale: 0.7 }),
];

/** Positions of the guests' centres: three guests in the front row, then two behind them. */
export const GUESTS = pointsOf('-92 -76, 92 -76, 0 -72, -52 -162, 52 -162');

/** The free place of a guest. It shows how many are still missing. */
const seatFor = ([x, y]: Point, { edge }: Foil): Shape[] => [
  { d: ellipse(x, y, 42), fill: '#ffffff', line: 4, lineColor: edge, alpha: 0.4 },
  { d: star(x, y, 17), fill: edge, line: 9, lineColor: edge, alpha: 0.35, shade: 0 },
];

export const foilBag = (look: Foil & Omit<BagLook, 'open' | 'tied'>): BagLook => ({
  ...look,
  open: { back: [...back(OPEN, look), ...GUESTS.flatMap((place) => seatFor(place, look))], front: front(OPEN, look) },
  tied: { back: back(TIED, look), front: [...front(TIED, look), ...bow(look)] },
});

const BEHIND = [3, 4];
const BEFORE = [0, 1, 2];

/** Position of the bag's left corner. A string ties the paper tag to it. */
const CORNER = { x: -150, y: -230 };
const TAG = { x: -304, y: -126 };
const string: Shape = { d: 'M0 -108Q34 -152 172 -108', line: 8, lineColor: '#a8703c' };
const tag = (fill: string): Shape[] => [
  { d: sym('0 -138, 38 -134, 114 -78!, 119 104, 100 122, 0 126'), fill, line: 9, shade: 0.45 },
  { d: box(0, 18, 200, 184, 30), fill: '#fffaf0', line: 0, shade: 0.2 },
  { d: ellipse(0, -105, 13), fill: '#fffaf0', line: 7 },
];

/**
 * Returns a bag with its tag and the sockets for its guests. The bag stands on (x, y). The robot has an open bag. The cart has a tied one, which is
 * invisible until the robot hands over its bag. At that moment, both bags must be at the same point of the screen.
 */
export function bag(owner: 'robot' | 'wheelbarrow', x: number, y: number, on: string, look: BagLook): Part[] {
  const isOpen = owner === 'robot';
  const here = (shapes: Shape[]) => placed(shapes, { x, y });
  const cloth = (name: string, side: keyof Sides): Part => ({
    name,
    at: [x, y],
    on,
    shapes: isOpen ? here(look.open[side]) : [],
    more: { tied: here(look.tied[side]) },
  });
  const guest = (i: number): Part => ({
    name: `${owner}_pers_${i}`,
    at: [x + GUESTS[i]![0], y + GUESTS[i]![1]],
    on,
    scale: look.guestScale,
  });
  const tagAt = { x: x + TAG.x, y: y + TAG.y };
  const paper = placed(tag(look.tag), tagAt);
  return [
    cloth('bag_back', 'back'),
    ...BEHIND.map(guest),
    ...BEFORE.map(guest),
    cloth('PAKET_OTKR', 'front'),
    {
      name: 'BIRKA',
      at: [x + CORNER.x, y + CORNER.y],
      on,
      shapes: isOpen ? [...placed([string], tagAt), ...paper] : [],
      more: { hung: paper },
    },
    { name: `${owner}_label_pers`, at: [x + TAG.x, y + TAG.y + 28], on: 'BIRKA', scale: 0.185 },
  ];
}

/** Shows the tied bag. Every clip of a loaded cart includes this. */
export const loaded: Moves = { show: { bag_back: [[0, 'tied']], PAKET_OTKR: [[0, 'tied']], BIRKA: [[0, 'hung']] } };
