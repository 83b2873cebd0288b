/*
 * Collects the pictures, synthesized sounds and title of the flying saucer game under the paths
 * that its config.ts loads. It starts from the shared space art and adds the game's own entries.
 */
import type { Art } from '#workshop/art';
import { cometSound, spaceArt } from '#workshop/scenery/space';
import { chime, knock, later, slide, softer } from '#workshop/sound/effects';
import { songs } from '#workshop/sound/songs';
import type { Voice } from '#workshop/sound/synth';
import { inFolder, spoken, writtenTexts } from '#workshop/speech/words';
import { findAndTapIcon } from './icon.ts';
import { dunes, landingPlace, sky, spaceBubble } from './pictures/planet.ts';
import { saucer } from './pictures/saucer.ts';

const texts = writtenTexts(`
  | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
  minigame_findAndTap | Flying saucers | Летающие тарелки | 飞碟 | Fliegende Untertassen | उड़न तश्तरियाँ | Piring terbang | 飛碟 | Летючі тарілки | そらとぶ えんばん | Platillos voladores | Soucoupes volantes | Discos voadores | Uçan daireler | Dischi volanti | 비행접시 | Piring terbang
`);

/**
 * Used twice, as the saucer's moving sound and as the start of the icon's sound. The icon's chime
 * is delayed by 0.7 to begin when this glide ends, so a change of `length` should be made there
 * too.
 */
const warble: Voice[] = [
  { wave: 'soft', glide: [320, 760, 520, 880], length: 0.7, attack: 0.05, fall: 1.5, vibrato: 0.06, gain: 0.6, room: 0.3 },
];
/**
 * Two steady tones with a single pitch each and no fall, because this sound is played as a loop.
 */
const hum: Voice[] = [220, 331].map((pitch) => ({ wave: 'soft', glide: [pitch], length: 2, fall: 0, vibrato: 0.05, gain: 0.25 }));

const IMAGES = 'img/crumbix/games/find_and_tap/';
const AUDIO = 'audio/crumbix/games/find_and_tap/';
const space = spaceArt(IMAGES);

/**
 * `space` is spread first, so a key below replaces its whole entry. That is why `space.skeletons`
 * is spread again inside `skeletons`: without it, the shared space skeletons would be lost.
 */
export default {
  ...space,
  skeletons: { 'img/minigame_icons/FIND_AND_TAP/icon_find_and_tap': findAndTapIcon, [`${IMAGES}ufo`]: saucer, ...space.skeletons },
  pictures: inFolder(IMAGES, { fat_bg_up: sky, fat_bg_down: dunes, landing_place: landingPlace, space_bubble: spaceBubble }),
  music: { [`${AUDIO}zs_mini_game_music_2`]: songs.stars },
  effects: inFolder(AUDIO, {
    find_and_tap_icon: [...warble, ...later(0.7, softer(0.7, chime('G5 C6')))],
    star_action_2: cometSound,
    rover_action_1: warble,
    rover_close: [...slide(1.5), ...later(0.5, softer(0.6, knock(1.3)))],
  }),
  loops: { [`${AUDIO}rover_action_loop`]: hum },
  packs: { [`${IMAGES}find_and_tap`]: [`${IMAGES}*`, `${AUDIO}rover_*`, `${AUDIO}star_action_2.mp3`] },
  texts,
  words: {
    [`${AUDIO}<lang>/find_and_tap`]: spoken(texts.minigame_findAndTap!),
  },
} satisfies Art;
