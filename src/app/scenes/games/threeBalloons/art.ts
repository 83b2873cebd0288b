import type { Art } from '#workshop/art';
import { ellipse } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { toyBalloon } from '#workshop/scenery/fair';
import { meadow } from '#workshop/scenery/land';
import { pop } from '#workshop/sound/effects';
import { writtenTexts } from '#workshop/speech/words';

const INK = '#5a2430';

const balloon = (fill: string): Frame => ({
  size: [260, 400],
  shapes: [
    { d: 'M0 80q18 26 0 52t0 52', line: 6, lineColor: '#8a6a7a' },
    ...placed(toyBalloon(fill, 13), { y: -56, scale: 0.8 }),
    { d: ellipse(-34, -66, 11, 16), fill: INK, line: 0 },
    { d: ellipse(34, -66, 11, 16), fill: INK, line: 0 },
    { d: 'M-26 -30q26 30 52 0', line: 9, lineColor: INK },
  ],
});

const texts = writtenTexts(`
  minigame_threeBalloons | Balloons | Шарики | 气球 | Ballons | गुब्बारे | Belon | 氣球 | Кульки | ふうせん | Globos | Ballons | Balões | Balonlar | Palloncini | 풍선 | Balon
`);

export default {
  texts,
  pictures: { 'img/threeBalloons/meadow': meadow },
  sheets: { 'img/threeBalloons/balloons': { red: balloon('#ff5d5d'), yellow: balloon('#ffd53d'), blue: balloon('#45b6f5') } },
  effects: { 'audio/threeBalloons/pop': pop() },
} satisfies Art;
