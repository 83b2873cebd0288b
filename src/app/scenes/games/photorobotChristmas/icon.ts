import { ellipse } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { ribbonBow } from '#workshop/scenery/emblems';
import { icon } from '#workshop/scenery/icon';
import { snowflake, snowyFir } from '#workshop/scenery/snow';
import { mixedUp } from '../photorobotBase/pictures/mixedUp.ts';
import { BALLS } from './pictures/christmas.ts';

export const christmasIcon = icon({
  sky: ['#2c4cb0', '#8fb0ee'],
  ground: [
    { d: ellipse(0, 150, 220, 70), fill: '#f4f9ff', line: 0 },
    ...snowyFir(-112, 100, 0.42),
    ...snowyFir(112, 100, 0.42),
    ...snowflake(-106, -44, 15),
    ...snowflake(108, -36, 12),
    { d: ellipse(0, 12, 88, 92), fill: '#eaf5ff', line: 20, lineColor: '#2fa35e', shade: 0 },
    ...[1, 2, 3, 4, 5, 6, 7].map((i) => ({
      d: ellipse(Math.sin((i * Math.PI) / 4) * 88, 12 - Math.cos((i * Math.PI) / 4) * 92, 8),
      fill: BALLS[i % BALLS.length],
      line: 2.5,
    })),
    ...placed(ribbonBow('#ee4048', 10, '#741a30'), { y: -80, scale: 0.36 }),
  ],
  ...mixedUp({ food: 'apple_red', stranger: 'apple_yellow', cut: 350, y: 78, scale: 0.21 }),
});
