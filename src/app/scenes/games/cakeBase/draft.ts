import type { Container } from 'pixi.js';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { pictureOf } from '#engine/utils/pictureOf';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { boxes, compartments, plate, rowsOnPlate, sizeOnPlate, table, tubes } from './config.ts';
import { candleSpots, HINTS, pieceSpots, type Spot } from './digits.ts';
import type { Level } from './level.ts';
import type { Variant } from './variant.ts';

/** Nodes that the games use. */
export interface Nodes {
  tableContainer: Container;
  cakeContainer: Container;
  numberOutline: Container;
  numberHint: Container;
  creamesContainer: Container;
  pieceHolders: Container;
  cakePiecesContainer: Container;
  cakeCandlesContainer: Container;
  cakeCandleFallersContainer: Container;
  tubesContainer: Container;
  plateContainer: Container;
  platePiecesContainer: Container;
  boxesContainer: Container;
  dragContainer: Container;
}

/** Things around the cake, which differ between the games. Positions are relative to the centre of the screen. */
interface Setting {
  scale: number;
  /** Key of the picture of the table. */
  cloth: string;
  underCake?: DraftNode[];
  tubesAt: readonly [number, number];
}

const picture = (key: string, scale: number, x = 0, y = 0) => ({ type: DB.SPRITE, key, scale, anchor: 0.5, pos: [x, y] }) as const;
const group = (name: keyof Nodes, children: readonly DraftNode[] = []) => ({ type: DB.CONTAINER, name, children }) as const;
const hiddenOn = (spots: readonly Spot[], key: string, size: number) =>
  spots.map(({ x, y, scale, angle }) => ({ ...picture(key, size * scale, x, y), angle, visible: false }));

/** A table seen from above: the cake, three tubes next to it, and a plate and three boxes that appear later. */
export function cakeDraft(variant: Variant, level: Level, { scale, cloth, underCake = [], tubesAt }: Setting): DraftRoot {
  const { cake, candle, tube, box } = variant;
  const { number } = level;
  const hint = HINTS[number]!;
  const cakeAt = [ScreenUtils.toX(table.cakeAt) - ScreenUtils.centerX, 0];
  // They lie where neither the plate nor the boxes need the table.
  const besideCake = [picture('nc_biscuits', 1, -440, 398), picture('nc_sugar', 1, -432, -378)];
  const onCake = [
    ...underCake,
    picture(cake.key, cake.scale),
    group('numberOutline'),
    { ...picture(`nc_${number}`, hint.scale, ...hint.pos), name: 'numberHint' },
    group('creamesContainer'),
    group('pieceHolders', hiddenOn(pieceSpots(number), level.piece, variant.pieces.holderScale)),
    group('cakePiecesContainer'),
    group('cakeCandlesContainer', hiddenOn(candleSpots(number), candle.holder, candle.scale)),
    group(
      'cakeCandleFallersContainer',
      hiddenOn(candleSpots(number), candle.key, candle.scale).map((node) => ({ ...node, anchor: [0.5, 0.9] })),
    ),
  ];
  const threeTubes = level.creams.map((cream, i) => ({
    ...picture(tube.key, tube.scale, 0, tubes.apart * (i - 1)),
    type: DB.CLICKABLE_SPRITE as const,
    name: `tube_${i}`,
    children: [picture(cream, tubes.labelScale, ...tube.label)],
  }));
  const threeBoxes = level.boxCounts.map((count, i) => ({
    ...picture(box.key, box.scale, box.x, boxes.apart * (i - 1)),
    type: DB.CLICKABLE_SPRITE as const,
    name: `box_${i}`,
    children: [candlesInBox(count, box)],
  }));
  const onPlate = [plateFor(level, variant), group('platePiecesContainer', piecesOnPlate(level, variant))];
  const onTable = [
    // The picture is larger than the screen, because the table moves.
    picture(cloth, 4 / 3 / scale, -165),
    { type: DB.CONTAINER as const, pos: cakeAt, children: besideCake },
    { ...group('cakeContainer', onCake), pos: cakeAt },
    { ...group('tubesContainer', threeTubes), pos: tubesAt },
    { ...group('plateContainer', onPlate), visible: false },
    { ...group('boxesContainer', threeBoxes), visible: false },
    group('dragContainer'),
  ];
  return {
    name: 'numberCakeContainer',
    children: [{ ...group('tableContainer', onTable), scale, pos: [ScreenUtils.centerX, ScreenUtils.centerY] }],
  };
}

/** Returns the plate. It is as high as its decorations need it. */
function plateFor({ number }: Level, { plate: { key, scale }, pieces: { row } }: Variant): DraftNode {
  const { mostRows, corner } = plate;
  const { width, height } = pictureOf(key);
  const unused = row * (mostRows - rowsOnPlate(number) * sizeOnPlate(number));
  const edge = corner / scale;
  const rect = { l: edge, t: edge, r: edge, b: edge };
  return {
    type: DB.CONTAINER,
    scale,
    children: [{ type: DB.NINE_SLICE_PLANE, key, rect, size: [width, height - unused / scale], anchor: 0.5 }],
  };
}

/** Returns the decorations on the plate. A second column may be shorter, and is then in the middle. */
function piecesOnPlate({ number, piece }: Level, { pieces: { scale, row } }: Variant): DraftNode[] {
  const size = sizeOnPlate(number);
  const rows = rowsOnPlate(number);
  const columns = Math.ceil(number / rows);
  return Array.from({ length: number }, (_, i) => {
    const column = Math.floor(i / rows);
    const inColumn = Math.min(rows, number - column * rows);
    const [x, y] = [plate.column * (column - (columns - 1) / 2), size * row * ((i % rows) - (inColumn - 1) / 2)];
    return { ...picture(piece, size * scale, x, y), angle: Math.random() * 90 - 45 };
  });
}

function candlesInBox(count: number, { candle, scale }: Variant['box']): DraftNode {
  const children = compartments.slice(0, count).map(({ x, y }) => picture(candle, 1, x, y));
  return { type: DB.CONTAINER, scale: 1 / scale, children };
}
