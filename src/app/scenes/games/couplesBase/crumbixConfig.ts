/** Settings that the pairs games of Crumbix share. */
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { filesIn } from '#kit/files';
import type { CoverItemTracks } from './variant.ts';

export const { sound } = filesIn('static/audio/crumbix/games/couples/');

/** Returns the music and the sounds. `closing` is the sound file for a cover that closes. */
export const crumbixAudio = (closing = 'couples_cover_close') => ({
  music: [sound('game_music', 'couples_hats_mini_game_music')],
  sound: [
    sound('cover_appear', closing),
    sound('cover_disappear', 'couples_cover_open'),
    sound('cover_idle', 'couples_cover_idle'),
    sound('tap'),
    sound('match_sound'),
  ],
});

const { Broccoli, MushroomBrown, MushroomWhite } = PersTypes;
/** Characters that can look out of a cover with a lid. The faces of the others are so low that the rim would hide their mouths. */
export const vesselKinds = PersHelper.get(Object.values(PersTypes), { except: { type: [Broccoli, MushroomBrown, MushroomWhite] } });

/** Animations of a cover with a lid. The cover disappears when its character has found the partner. */
export const vesselTracks: CoverItemTracks = {
  In: { left: 'cover_close', right: 'cover_close' },
  Out: { left: 'cover_open', right: 'cover_open' },
  Hide: { left: 'cover_hide_left', right: 'cover_hide_right' },
  IdleOpen: 'cover_idle_open',
  Idle: ['cover_idle_0'],
};
