/*
 * Builds the animated icon from the game's own truck and two portraits. The cab is drawn first,
 * then the riders, then the frame and wheels, so the apples sit inside the truck. The cab hangs on
 * `truck` and shakes with it.
 */
import { friendPortrait } from '#components/friend/portrait';
import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, cheer, icon, miniature, partsOf } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { rattle } from '#workshop/scenery/vehicle';
import { truck } from './pictures/truck.ts';

/**
 * Shared by the cab and the frame, which would come apart if their values differed.
 */
const TRUCK = { x: -33, y: 106, scale: 0.39 };
const apple = foodPortrait('apple_red');
const { body, face } = friendPortrait('panda');
/**
 * A window in the truck's coordinates. Its fill is fully transparent and it has no line, so just
 * the panda placed inside it shows.
 */
const driver = {
  d: box(-104, -230, 170, 150),
  fill: '#ffffff00',
  line: 0,
  inside: placed([...body, ...face], { x: -104, y: -166, scale: 0.27 }),
};

/** The game's icon: a panda drives a truck with an apple on its board, and with apples as passengers. */
export const sortingIcon = icon({
  sky: ['#ffe58f', '#ffc470'],
  ground: [flat(0, 130, 300, 100, '#c98f5c')],
  parts: [
    { name: 'cab', at: [0, 86], on: 'truck', shapes: miniature([...partsOf(truck, ['inside'], 'Blue'), driver], TRUCK) },
    ...[6, 78].flatMap((x, i) => actor(`rider_${i}`, { x, y: 40, scale: 0.14 }, apple)),
    {
      name: 'truck',
      at: [0, 86],
      shapes: [
        ...miniature(partsOf(truck, ['frame', 'wheel_front', 'wheel_back'], 'Blue'), TRUCK),
        ...placed(apple.body, { x: 17, y: 92, scale: 0.08 }),
      ],
    },
  ],
  play: clip(2.2, rattle('truck', 0, 2.2, 3), cheer('rider_0', 0.1, 1, 24), cheer('rider_1', 0.9, 1.9, 24)),
});
