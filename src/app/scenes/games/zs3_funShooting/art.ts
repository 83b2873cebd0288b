/*
 * Supplies the game's drawn pictures, synthesised sounds and translated title as one object of
 * type `Art`. Sounds are put together from small building blocks, some of them delayed or
 * softened, and are grouped into single effects and loops. The default export then places
 * everything under the image or audio folder, and lists the sounds in the pack. The keys are a
 * contract: config.ts names the same pictures and sounds, and game.ts names the icon, the title
 * and the pack.
 */
import type { Art } from '#workshop/art';
import {
  bang,
  boing,
  chime,
  engine,
  later,
  pop,
  rustle,
  slide,
  softer,
  sparkle,
  syllable,
  thud,
  whistle,
  whoosh,
} from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { repeated } from '#workshop/sound/rhythm';
import { rotorBeat } from '#workshop/sound/traffic';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { funShootingIcon } from './icon.ts';
import { airplane, helicopter, kite } from './pictures/aircraft.ts';
import { birds } from './pictures/birds.ts';
import { beach, shore, sky } from './pictures/shore.ts';
import { balloon, cannon, cannonball, gutterBack, gutterFront, numbers } from './pictures/toys.ts';

const IMG = 'img/zs3/games/funShooting/';
const AUDIO = 'audio/zs3/games/funShooting/';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_zs3_funShooting | Pop the balloons | Лопаем шарики | 快乐打气球 | Lustige Kanone | गुब्बारे फोड़ो | Tembak belon | 快樂打氣球 | Лускай кульки! | ふうせん わり | Cañón divertido | Le canon rigolo | Canhão divertido | Balon patlatma | Cannone allegro | 풍선 터뜨리기 | Tembak balon
`);

/**
 * Used twice, as the effect `shoot1` and at the start of the icon's sound, so a change here is
 * heard in both. The bang is softened twice, by 0.4 and then by 0.6.
 */
const shot = softer(0.6, [...thud(1.2), ...pop(0.5), ...softer(0.4, bang(0.7))]);

/**
 * These keys are the second arguments of `sound` in config.ts, where `shoot1` gets the name
 * `shot`. The icon's sound is not in this table, which keeps it out of the `soundFiles` list of
 * the pack.
 */
const effects = {
  shoot1: shot,
  yadro_in: [...boing(1.3), ...later(0.1, softer(0.5, chime('G5 C6')))],
  balloon_down: [...bang(1.8), ...later(0.15, softer(0.5, whistle(1300, 450)))],
  balloon_go_up: [...boing(0.9), ...later(0.35, softer(0.6, whistle(400, 1400)))],
  bird1: repeated(4, 0.13, () => [{ glide: [2300, 3300, 2600], length: 0.09, fall: 1, gain: 0.7 }]),
  bird3: [syllable('ia', [900, 1250, 1150, 800], 0.65, { size: 0.7, growl: 0.3 }, { room: 0.4 })],
  bird4: repeated(2, 0.34, () => [syllable('oa', [170, 230, 160], 0.27, { size: 1.3, growl: 0.6 })]),
  bird6: repeated(3, 0.22, () => [syllable('uae', [330, 370, 280], 0.16, { size: 0.8, growl: 0.7 })]),
  airplane2_down: [...engine(1.3, 2, 4.5), ...later(1.4, sparkle())],
  helicopter_down: [...bang(1.2), ...later(0.2, softer(0.7, engine(1.4, 1.2, 3)))],
  kite_down: [...rustle(), ...later(0.5, whoosh(1.3))],
  food_out: [...slide(0.8), ...later(0.5, whistle(1300, 500)), ...later(0.9, whistle(1100, 350))],
} satisfies Art['effects'];

/**
 * These belong to the flyers that have an `idleSound` in flyers.ts. Birds and balloons have none.
 */
const loops = {
  airplane2: softer(0.25, [{ wave: 'soft', glide: [150], length: 2, fall: 0, vibrato: 0.03 }]),
  helicopter: repeated(24, 0.1, () => rotorBeat(0.25, 1.5)),
  kite: softer(0.18, [{ wave: 'noise', glide: [500, 900, 600, 1000, 500], length: 3, fall: 0 }]),
} satisfies Art['loops'];

export default {
  skeletons: {
    'img/zs3/minigame_icons/funShooting/zs3_icon_funShooting': funShootingIcon,
    ...inFolder(IMG, { cannon, cannonball, gutterFront, gutterBack, balloon, airplane, helicopter, kite, ...birds }),
  },
  sheets: inFolder(IMG, { fun_shooting_atlas: shore, numbers }),
  pictures: inFolder(IMG, { sky_tile: sky, beach_tile: beach }),
  effects: inFolder(AUDIO, { ...effects, fun_shooting_icon: [...later(0.1, shot), ...later(0.4, boing())] }),
  loops: inFolder(AUDIO, loops),
  packs: { [`${IMG}funShooting`]: [`${IMG}*`, ...soundFiles(AUDIO, effects, loops)] },
  texts,
  words: { [`${AUDIO}<lang>/fun_shooting`]: spoken(texts.minigame_zs3_funShooting!) },
} satisfies Art;
