import type { ResourceManifest } from '#engine/network/manifest';
import { filesIn } from '#kit/files';
import { tune } from '#kit/sound/tunes';
import { skyObjects } from './flyers.ts';

const { picture, sheet, skeleton } = filesIn('static/img/zs3/games/funShooting/');
const { sound } = filesIn('static/audio/zs3/games/funShooting/');

export const resources: ResourceManifest = {
  sprites: [picture('sky_tile'), picture('beach_tile')],
  atlases: [sheet('fun_shooting_atlas'), sheet('numbers')],
  spine: ['cannon', 'cannonball', 'gutterFront', 'gutterBack', 'balloon', ...Object.keys(skyObjects)].map((key) => skeleton(key)),
  music: [tune('zs3', 2)],
  sound: [
    sound('airplane_fly', 'airplane2'),
    sound('airplane_hit', 'airplane2_down'),
    sound('balloon_hit', 'balloon_down'),
    sound('balloon_up', 'balloon_go_up'),
    ...[1, 3, 4, 6].map((i) => sound(`bird${i}_hit`, `bird${i}`)),
    sound('glutter_up', 'food_out'),
    sound('helicopter_fly', 'helicopter'),
    sound('helicopter_hit', 'helicopter_down'),
    sound('kite_fly', 'kite'),
    sound('kite_hit', 'kite_down'),
    sound('shot', 'shoot1'),
    sound('cannonball_in', 'yadro_in'),
  ],
};

export const turnsCount = 3;
/** Number of correct balloons that the child has to hit in each turn. */
export const maxCollectedPerses = 3;
export const persesTypesCount = 15;
export const persIdleAnim = { interval: 4000, delay: 2000 };

export const balloonsCount = 5;
/** Indices of the balloons that always start with the requested number. The others get random numbers. */
export const rightBalloons = [0, 2];
/** Balloons come one by one. The pause between two balloons is `least` milliseconds, plus a random time of up to `more` milliseconds. */
export const SPAWN_MS = { least: 2000, more: 2000 };

/** Speeds are in pixels per millisecond. */
export const skyObject = { speed: [0.1, 0.15, 0.2], scale: 0.62, volume: 0.6 };
export const balloonScale = 0.64;
export const skyObjColors = [0x7fe3a6, 0x7dabff, 0xffa6d2, 0xff8f7e, 0x74dcee, 0xc0a0fa, 0xffbe6b, 0xaee066];
/** Things enter the sky `left` or `right` pixels outside the screen. They are removed `beyond` pixels further out. */
export const skyObjBorder = { left: 200, right: 400, beyond: 200 };
/** Height of the area at the bottom of the screen that is not sky. The child cannot shoot at it. */
export const GROUND = 250;

/** Durations of frames, in milliseconds. After a frame longer than `longest`, things move only as far as after a frame of the duration `usual`. */
export const frame = { longest: 100, usual: 17 };
export const clouds = { texture: 'CLOUD1', cloudsNum: 10, scaleMin: 0.3, scaleMax: 0.7, yMax: 0.4, dtLimit: frame.longest };

/** A ball with a new number jumps up in the centre of the screen, and flies into the cannon. `from` and `top` are relative to this centre. */
export const presentation = { delay: 1000, from: 175, top: -271, leapMs: 300, scale: 3, restMs: 600, loadMs: 400 };
export const shot = { ms: 300, scale: 0.4, reloadMs: 150 };
/**
 * Control point of the arc on which the ball flies. The point is above the straight line to the goal: `ratio` is the fraction of this line at which
 * it lies, and `height` is its distance from the line.
 */
export const vertex = { ratio: 0.625, height: 400 };

export const GRAVITY = { y: 1.3 };
export const physicsData = { isStatic: false, restitution: 0.4, friction: 0.3, frictionAir: 0.001, density: 0.1 };
/**
 * The inner end of a gutter is `gap` pixels from the centre of the screen. `reach` is the distance from this end to the gutter's origin, before the
 * gutter is scaled.
 */
export const gutter = { gap: 156, reach: 430, scale: 0.8, track: 'Zholob', angle: 18, rise: 120, rotationTime: 500 };
