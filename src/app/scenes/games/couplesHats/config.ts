/*
 * Chooses the characters, animation names and files with which the shared pairs game becomes the
 * hats game. The track names have to equal the clip names in `pictures/hats.ts`, and
 * `curtainTrack` the clip in `pictures/stage.ts`.
 */
import { PersColor } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import { crumbixAudio, sound } from '../couplesBase/crumbixConfig.ts';
import type { Variant } from '../couplesBase/variant.ts';

const { picture, skeleton } = filesIn('static/img/crumbix/games/couples/hats/');
/**
 * Kept in a constant because the sound list below is extended with two more entries, while the
 * music is passed on unchanged.
 */
const audio = crumbixAudio('hats/couples_cover_close');

/**
 * `Hide` uses the same clip as `IdleOpen`, so a found pair keeps its hats on.
 */
export const variant: Variant = {
  // Black and purple characters would be hard to see against the night-blue background. The rim of the yogurt's cup is wider than the hats.
  kinds: PersHelper.get(Object.values(PersTypes), { except: { color: [PersColor.BLACK, PersColor.PURPLE], type: [PersTypes.Yogurt] } }),
  coverItemTracks: {
    In: { left: 'cover_in_left', right: 'cover_in_right' },
    Out: { left: 'cover_out_left', right: 'cover_out_right' },
    Hide: { left: 'cover_idle_open', right: 'cover_idle_open' },
    IdleOpen: 'cover_idle_open',
    Idle: ['cover_idle_0', 'cover_idle_1', 'cover_idle_2', 'cover_idle_3'],
  },
  curtainTrack: 'appear',
  resources: {
    sprites: [picture('couples_bg', 'couples_crumbix_bg.jpg')],
    spine: [skeleton('couples_crumbix_hats'), skeleton('couples_crumbix_fg')],
    music: audio.music,
    sound: [...audio.sound, sound('cover_idle_2', 'hats/idle_look_around'), sound('couples_curtains')],
  },
};
