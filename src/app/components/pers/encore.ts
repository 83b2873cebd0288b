/**
 * Lets the characters in the limelight dance during the celebration. If there are none, or only small ones, some that have taken part come back. They
 * dance at the lower edge of the screen, in front of everything else.
 */
import { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene/scope';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Character } from './character.ts';

interface Performer {
  /** Key of the skeleton. */
  key: string;
  isAnimal: boolean;
  /** Animations of the skeleton that make up its dance. */
  dance: readonly string[];
  /** Animations for a figure that sits in something, for example in a vehicle, and cannot dance there. Default: `dance`. */
  laugh?: readonly string[];
  create(): Character;
}

/** Where they stand, in fractions of the screen's width. The middle of the scene stays free, unless there are three. */
const PLACES = [0.13, 0.87, 0.3, 0.7];
const PLACES_OF_THREE = [0.13, 0.87, 0.5];
/** Height of the dancers' faces, as a fraction of the screen's height. */
const FACES = 0.85;
const MOST_ANIMALS = 2;
/** Scale of the skeletons. Foods are then 300 to 450 high, and animals almost 600. */
const SIZE = 0.55;
/** Fraction of an animal that is below the edge of the screen. Foods are fully visible, because their mouths are further down. */
const HIDDEN = 0.25;
/** Distance from a food's feet to the edge of the screen, in pixels. While it dances, its feet sink by almost as much. */
const FLOOR = 32;
/** Figures that are lower than this fraction of the screen's height do not count as somebody. */
const LOWEST = 0.16;
const RISE_MS = 600;
/** Time between two characters. They are created one by one, because creating them all at once would delay a frame. */
const PAUSE_MS = 250;

/** Characters that have taken part in each play, the latest last. */
const casts = new WeakMap<Scope, Map<string, Performer>>();

/** Registers a character that takes part in the running play. */
export function joinCast(performer: Performer): void {
  const play = Game.sceneManager.active?.scope;
  if (!play) return;
  const cast = casts.get(play) ?? startCast(play);
  cast.delete(performer.key);
  cast.set(performer.key, performer);
}

function startCast(play: Scope): Map<string, Performer> {
  const cast = new Map<string, Performer>();
  casts.set(play, cast);
  play.on('fanfares.show', ({ parent }) => {
    if (!parent) return;
    const stars = parent.getChildByLabel('limelight')!;
    cheer(stars, cast);
    if (!showsSomebody(stars)) void comeBack(play, parent, stars);
  });
  return cast;
}

/** Sends everybody away who has joined the cast of the running play. */
export function emptyCast(): void {
  const play = Game.sceneManager.active?.scope;
  if (play) casts.get(play)?.clear();
}

/** Returns whether a character that is not too small is on the screen. Does not notice if something covers it. */
function showsSomebody(node: Container): boolean {
  if (!node.visible || !node.renderable || !node.alpha) return false;
  if (!(node instanceof Character)) return node.children.some(showsSomebody);
  const { x, y, width, height } = node.getBounds();
  const middle = { x: x + width / 2, y: y + height / 2 };
  return height > ScreenUtils.toY(LOWEST) && middle.x > 0 && middle.x < ScreenUtils.toX() && middle.y > 0 && middle.y < ScreenUtils.toY();
}

/** Lets everybody cheer who is in the limelight. They begin with different movements. */
function cheer(stars: Container, cast: ReadonlyMap<string, Performer>): void {
  for (const [i, star] of charactersIn(stars).entries()) {
    const performer = cast.get(keyOf(star));
    if (!performer) continue;
    const { dance, laugh = dance } = performer;
    const moves = star.parent === stars ? dance : laugh;
    const first = i % moves.length;
    repeat(star.getAnimation(), [...moves.slice(first), ...moves.slice(0, first)]);
  }
}

const keyOf = (star: Character): string => star.getAnimation().spine.spineData.name!;

const charactersIn = (node: Container): Character[] => (node instanceof Character ? [node] : node.children.flatMap(charactersIn));

async function comeBack(play: Scope, parent: Container, stars: Container): Promise<void> {
  const latest = [...casts.get(play)!.values()].reverse();
  const present = charactersIn(stars).map(keyOf);
  // There are many foods of a kind, but only one of each animal.
  const animals = latest.filter(({ isAnimal, key }) => isAnimal && !present.includes(key)).slice(0, MOST_ANIMALS);
  const foods = latest.filter(({ isAnimal }) => !isAnimal);
  const stage = parent.addChild(new Container({ label: 'encore', eventMode: 'none', zIndex: 3 }));
  const performers = [...animals, ...foods];
  const places = placesFor(performers.length, stars);
  for (const [i, { create, dance, isAnimal }] of performers.slice(0, places.length).entries()) {
    await play.wait(PAUSE_MS);
    const performer = stage.addChild(create());
    const figure = performer.getAnimation();
    const { y, height } = figure.spine.spineData;
    performer.scale.set(SIZE);
    // In the skeleton's data, y points up. So the figure's top is at the edge of the screen.
    performer.position.set(ScreenUtils.toX(places[i]), ScreenUtils.toY() + SIZE * (y + height));
    const rise = isAnimal ? SIZE * height * (1 - HIDDEN) : SIZE * height + FLOOR;
    void play.move(performer, { y: performer.y - rise }, RISE_MS, Easing.outBack);
    repeat(figure, dance);
  }
}

/** Returns the places for this number of dancers. If something in the limelight fills the middle, there are only two instead of three. */
function placesFor(count: number, stars: Container): readonly number[] {
  if (count !== 3) return PLACES;
  const isMiddleTaken = stars.children.some((star) => star.getBounds().containsPoint(ScreenUtils.toX(0.5), ScreenUtils.toY(FACES)));
  return isMiddleTaken ? PLACES.slice(0, 2) : PLACES_OF_THREE;
}

function repeat(figure: Spine, [first, ...others]: readonly string[]): void {
  figure.play(first!);
  figure.once('afterComplete', () => repeat(figure, [...others, first!]));
}
