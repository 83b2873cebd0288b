/** Things for baking, seen from above and centred on (0, 0), and particles for flour, smoke and light trails. */
import { darker, inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, smooth } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { placed } from '../figures/pose.ts';
import { strewn } from './plain.ts';

export const DOUGH = { fill: '#fbe3b4', ink: '#b98146' };

/** An uneven circle. `wobble` is its largest deviation from the radius, and each `seed` gives another shape. */
export const blob = (radius: number, wobble: number, { x = 0, y = 0, points = 14, seed = 1 } = {}): string =>
  smooth(
    Array.from({ length: points }, (_, i): Point => {
      const angle = (2 * Math.PI * i) / points;
      const far = radius + wobble * Math.sin(seed * 1.7 + i * 2.4) * Math.cos(seed + i * 0.9);
      return [x + Math.cos(angle) * far, y + Math.sin(angle) * far];
    }),
  );

/** Points that are spread evenly over a disc, in a spiral. `size` is a pseudo-random number from 0 to 1. */
export const sown = (count: number, radius: number, turn = 0): { x: number; y: number; size: number }[] =>
  Array.from({ length: count }, (_, i) => {
    const [angle, far] = [turn + i * 2.39996, radius * Math.sqrt((i + 0.5) / count)];
    return {
      x: Math.round(Math.cos(angle) * far),
      y: Math.round(Math.sin(angle) * far),
      size: +(Math.abs(Math.sin(i * 12.9 + turn) * 999) % 1).toFixed(2),
    };
  });

/** The shadow of a flat thing on the table. It is shifted down by `far`, and a bit less to the right. */
export const tableShadow = (d: string, far = 9): Shape[] =>
  placed([{ d, fill: '#3c2a4e', line: 0, alpha: 0.42, blur: far * 0.6 }], { x: far * 0.6, y: far });

const dusting = (count: number, radius: number): Shape[] =>
  sown(count, radius, 1).map(({ x, y, size }) => ({
    d: ellipse(x, y, 14 + size * 34, 10 + size * 18),
    fill: '#fffaf0',
    line: 0,
    alpha: 0.45,
    blur: 9,
  }));

/** A piece of dough. `thickness` is 1 for a ball and 0 for a flat sheet. */
export function dough(radius: number, thickness: number): Shape[] {
  const d = blob(radius, radius * 0.045, { seed: 2 + thickness });
  const fold = `M${-radius * 0.1} ${radius * 0.55}q${radius * 0.45} ${radius * 0.02} ${radius * 0.66} ${-radius * 0.4}`;
  const inside = [...dusting(Math.round(radius / 20), radius * 0.85), { d: fold, line: 7, lineColor: '#dcb074', alpha: thickness * 0.8 }];
  return [{ d, fill: DOUGH.fill, line: 7, lineColor: DOUGH.ink, shade: 0.12 + thickness * 0.45, shine: thickness * 0.6, inside }];
}

/** A horizontal cylinder. The light comes from straight above, so that it is still right when the shape is mirrored. */
const turned = (d: string, color: string, ink: string, line = 7): Shape => ({
  d,
  fade: [color, lighter(color, 0.5), color, darker(color, 0.1), darker(color, 0.24)],
  shade: 0,
  line,
  lineColor: ink,
});

/** Functions that draw the parts of a rolling pin. `handle` draws the left handle. */
export const pinParts = ({ wood = '#e9b06a', paint = '#f0574d', ink = '#6b3f2a' } = {}) => ({
  barrel: (w: number, h: number): Shape[] => [turned(box(0, 0, w, h, 16), wood, ink)],
  collar: (w: number, h: number): Shape[] => [turned(box(0, 0, w, h, w / 3), darker(wood, 0.08), ink)],
  handle: (w: number, h: number): Shape[] => {
    const half = (side: number): Point[] => [
      [w * 0.5, h * 0.24 * side],
      [w * 0.25, h * 0.26 * side],
      [-w * 0.2, h * 0.5 * side],
      [-w * 0.44, h * 0.34 * side],
    ];
    return [turned(smooth([...half(-1), [-w / 2, 0], ...half(1).reverse()]), paint, ink)];
  },
  /** Lines of the wood grain. */
  grain: (w: number, h: number): Shape[] =>
    strewn(9, w * 0.6, h - 16).map(({ x, y, size }) => ({
      d: `M${x - w * 0.46} ${y - h / 2 + 8}q${w * 0.08} ${size * 8 - 4} ${w * 0.16} 0t${w * (0.06 + size * 0.1)} 0`,
      line: 3.5,
      lineColor: darker(wood, 0.25),
      alpha: 0.55,
    })),
});

/** A rolling pin. `w` is its length with the handles. */
export function rollingPin(w: number, h: number, colors?: Parameters<typeof pinParts>[0]): Shape[] {
  const { barrel, collar, handle, grain } = pinParts(colors);
  const end = [...placed(handle(w * 0.17, h * 0.56), { x: -w * 0.415 }), ...placed(collar(w * 0.04, h * 0.66), { x: -w * 0.335 })];
  return [...end, ...placed(end, { mirrored: true }), ...barrel(w * 0.66, h), ...grain(w * 0.66, h * 0.9)];
}

/** The outline of a tube that lies on its side. Its nozzle is at x = -320, and its wide end at x = `end`. */
export const tubeBody = (end: number): string => `M-262 -40Q-250 -84 -200 -86L${end} -98L${end} 98L-200 86Q-250 84 -262 40Z`;
const NOZZLE = 'M-320 -13L-276 -26L-276 26L-320 13Z';
/** Default x coordinate of a tube's wide end. The whole tube is then about 640 long. */
const LONG = 270;

interface TubeOptions {
  ink?: string;
  end?: number;
}

/**
 * Returns a tube in two layers. `body` has the parts in the colour of the tube, and `trim` the parts on top of them. `badge` must be about 150
 * wide. It is scaled down and shown near the nozzle.
 */
export function tubeParts(color: string, badge: Shape[] = [], { ink = inkOf(color), end = LONG }: TubeOptions = {}) {
  const white = (d: string) => turned(d, '#f4f1fa', ink, 8);
  const crimp = end + 22;
  return {
    body: [turned(tubeBody(end), color, ink, 8), turned(box(crimp, 0, 52, 204, 10), color, ink, 8)],
    trim: [
      white(NOZZLE),
      white(box(-268, 0, 30, 92, 9)),
      { d: `M${Math.min(-30, end - 74)} -60L${end - 34} -68`, line: 13, lineColor: '#ffffff', alpha: 0.6 },
      { d: `M${crimp - 8} -84V84M${crimp + 10} -84V84`, line: 4, lineColor: ink, alpha: 0.4 },
      ...(end < LONG ? [] : [{ d: 'M-20 14q30 -26 60 0t60 0t60 0t60 0', line: 14, lineColor: '#fffaf0', alpha: 0.85 }]),
      { d: ellipse(-135, 0, 84, 70), fill: '#fffaf0', line: 0 },
      ...placed(badge, { x: -135, scale: 0.76 }),
    ],
  };
}

export function tube(color: string, badge?: Shape[]): Frame {
  const { body, trim } = tubeParts(color, badge);
  return { size: [660, 240], scale: 0.9, shapes: [...tableShadow(tubeBody(LONG)), ...body, ...trim] };
}

/** A metal baking tray with a handle on each side. Its halves are mirror images. */
export function bakingTray(w: number, h: number, metal = '#8f9bb8'): Shape[] {
  const ink = inkOf(metal);
  const ribs = Array.from(
    { length: Math.floor((h - 160) / 70) + 1 },
    (_, i) => `M${-w / 2 + 110} ${-h / 2 + 95 + i * 70}H${w / 2 - 110}`,
  ).join('');
  return [
    { d: box(0, 8, w, h, 70), fill: '#3c2a4e', line: 0, alpha: 0.42, blur: 6 },
    { d: box(0, 0, w, h, 70), fade: [lighter(metal, 0.45), metal], shade: 0, line: 8, lineColor: ink },
    {
      d: box(0, 0, w - 130, h - 70, 46),
      fade: [darker(metal, 0.26), darker(metal, 0.1)],
      shade: 0,
      line: 5,
      lineColor: darker(metal, 0.36),
    },
    { d: ribs, line: 7, lineColor: lighter(metal, 0.2), alpha: 0.35 },
    ...[-1, 1].map((side): Shape => ({ d: box(side * (w / 2 - 33), 0, 24, 260, 12), fill: darker(metal, 0.45), line: 0 })),
  ];
}

/** The left half of a baking tray. The game mirrors it for the right half. */
export const halfTray = (w: number, h: number, metal?: string): Frame => ({
  size: [w / 2 + 20, h + 50],
  scale: 0.6,
  shapes: placed(bakingTray(w, h, metal), { x: w / 4 + 10 }),
});

/** A sheet of baking paper with wavy edges and soft creases. */
export function bakingPaper(w: number, h: number): Shape[] {
  const wavy = (length: number): Point[] =>
    Array.from({ length: 9 }, (_, i) => [((i + 0.5) / 9 - 0.5) * length, 3 * Math.sin(i * 2.3 + length)]);
  const [rows, columns] = [wavy(w - 40), wavy(h - 40)];
  const d = smooth([
    ...rows.map(([x, y]): Point => [x, y - h / 2]),
    ...columns.map(([x, y]): Point => [w / 2 + y, x]),
    ...rows.map(([x, y]): Point => [-x, h / 2 + y]),
    ...columns.map(([x, y]): Point => [y - w / 2, -x]),
  ]);
  const crease = (line: string, away: number): Shape[] => [
    { d: line, line: 16, lineColor: '#e3c596', alpha: 0.35, blur: 6 },
    ...placed([{ d: line, line: 5, lineColor: '#ffffff', alpha: 0.8, blur: 2 }], { x: away, y: away }),
  ];
  const inside = [-w / 6, w / 6].flatMap((x) => crease(`M${x} ${-h}V${h}`, -7)).concat(crease(`M${-w} 0H${w}`, -7));
  return [...tableShadow(d, 5), { d, fill: '#fff3dc', line: 4, lineColor: '#d9b98a', shade: 0.15, inside }];
}

/** A round plate with a dotted rim. */
export function roundPlate(radius: number, rim: string, middle = '#fffdf8'): Shape[] {
  const count = Math.round(radius / 14) + 6;
  const width = 18 + radius * 0.075;
  const dots = Array.from({ length: count }, (_, i) => {
    const [angle, far] = [(2 * Math.PI * i) / count, radius - width / 2];
    return ellipse(Math.cos(angle) * far, Math.sin(angle) * far, Math.round(width * 0.17));
  });
  return [
    ...tableShadow(ellipse(0, 0, radius), 7),
    { d: ellipse(0, 0, radius), fill: rim, line: 7, shade: 0.3 },
    { d: dots.join(''), fill: '#ffffff', line: 0, alpha: 0.85 },
    { d: ellipse(0, 0, radius - width), fill: middle, line: 0 },
    { d: ellipse(0, 0, radius * 0.68), line: 5, lineColor: rim, alpha: 0.3 },
  ];
}

/** A wooden board with the outline `d`. `size` must not be smaller than the board's width or height. */
export function woodenBoard(d: string, size: number, wood = '#dfa566'): Shape[] {
  const grain = strewn(Math.round(size / 24), size, size).map(
    ({ x, y, size: long }): Shape => ({
      d: `M${x - size / 2} ${y - size / 2 - 80}q${long * 24 - 12} ${40 + long * 50} 0 ${80 + long * 100}t0 ${60 + long * 60}`,
      line: 5,
      lineColor: darker(wood, 0.14),
      alpha: 0.5,
    }),
  );
  return [...tableShadow(d), { d, fill: wood, line: 8, lineColor: '#7a4a2c', shade: 0.2, gloss: 0.4, inside: grain }];
}

/** A particle of flour. It is nearly transparent, because thousands of these particles overlap. */
export const flourParticle: Frame = {
  size: [360, 360],
  scale: 0.4,
  shapes: [
    { d: ellipse(0, 0, 110), fill: '#ffffff', line: 0, alpha: 0.1, blur: 28 },
    { d: ellipse(160, 40, 6) + ellipse(-60, -150, 4), fill: '#ffffff', line: 0, alpha: 0.8 },
  ],
};

export const smokeParticle: Frame = {
  size: [1000, 1000],
  scale: 0.12,
  shapes: [{ d: blob(300, 90, { points: 9 }), fill: '#ffffff', line: 0, alpha: 0.07, blur: 50 }],
};

export const trailParticle: Frame = { size: [40, 40], shapes: [{ d: ellipse(0, 0, 11), fill: '#ffffff', line: 0, blur: 4 }] };

const plain = {
  color: { start: '#ffffff', end: '#ffffff' },
  acceleration: { x: 0, y: 0 },
  noRotation: false,
  rotationSpeed: { min: 0, max: 0 },
  blendMode: 'normal',
  maxParticles: 1000,
  pos: { x: 0, y: 0 },
  addAtBack: true,
  spawnType: 'point',
};

/** Emitter configurations for the particles above. */
export const bakingEmitters = {
  flour: {
    ...plain,
    alpha: { start: 1, end: 1 },
    scale: { start: 0.3, end: 0.3, minimumScaleMultiplier: 1 },
    speed: { start: 1000, end: 0, minimumSpeedMultiplier: 1.1 },
    maxSpeed: 101,
    startRotation: { min: 0, max: 360 },
    lifetime: { min: 1, max: 1 },
    frequency: 0.0001,
    emitterLifetime: 100,
  },
  trail: {
    ...plain,
    alpha: { start: 1, end: 0.3 },
    scale: { start: 0.6, end: 0.1, minimumScaleMultiplier: 1 },
    color: { start: '#e3f9ff', end: '#e3f9ff' },
    speed: { start: 0, end: 0, minimumSpeedMultiplier: 1 },
    maxSpeed: 0,
    startRotation: { min: 0, max: 0 },
    lifetime: { min: 2, max: 2 },
    frequency: 0.001,
    emitterLifetime: 0.5,
    maxParticles: 10_000,
    addAtBack: false,
  },
  smoke: {
    ...plain,
    alpha: { start: 0.1, end: 0.01 },
    scale: { start: 0.1, end: 0.3, minimumScaleMultiplier: 2 },
    speed: { start: 100, end: 200, minimumSpeedMultiplier: 2 },
    acceleration: { x: -10, y: -50 },
    maxSpeed: 200,
    startRotation: { min: 265, max: 265 },
    rotationSpeed: { min: 0, max: 200 },
    lifetime: { min: 0.5, max: 1.5 },
    blendMode: 'add',
    frequency: 0.01,
    emitterLifetime: -1,
  },
};
