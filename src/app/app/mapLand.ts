import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { LAND, SIGHTS, STRETCH } from './mapLayout.ts';

/** Positions and sizes of the clouds. Each drifts to and fro at its own speed. */
const CLOUDS = [
  { x: -740, y: -472, scale: 0.76, drift: 70, ms: 21_000 },
  { x: -170, y: -494, scale: 0.81, drift: -50, ms: 17_000 },
  { x: 440, y: -479, scale: 1, drift: 60, ms: 25_000 },
  { x: 1060, y: -476, scale: 0.89, drift: -70, ms: 19_000 },
] as const;
const SAILS = { x: 960, y: -254, turnMs: 16_000 };
/** The y of the ground on which the landmarks stand. */
const SIGHT_Y = -300;
/** Position and movement of the balloons and clouds on a long map. Each inserted piece of landscape has one of them, in turn. */
const BALLOON = { x: 300, y: -478, rise: 16, ms: 3000 };

const picture = (key: string, x: number, y = 0): Sprite => new Sprite({ texture: Game.cache.own.getTexture(key), anchor: 0.5, x, y });

/**
 * The landscape behind the plates. It is a single picture if all games fit on the screen. For a longer list, stretches are inserted in its middle.
 */
export class MapLand extends Container {
  /** Part of the landscape to the right of the inserted stretches. */
  private readonly end = new Container();
  private readonly stretches = new Container();
  private readonly sights = new Container();
  private readonly clouds = CLOUDS.map(({ x, y, scale }) => Object.assign(picture('zestrel_map_cloud', x, y), { scale }));
  private readonly sails = picture('zestrel_map_sails', SAILS.x, SAILS.y);
  private readonly balloons = new Container();

  /** Queues the pictures of the landmarks. They are loaded after the map, and only if the map is long. */
  static preloadSights(loader: Loader): void {
    loader.addSpriteSheet('map_sights', 'static/img/zs2/map_sights.json', 'static/img/zs2/map_sights.png');
  }

  constructor() {
    super({ label: 'land', interactiveChildren: false });
    const back = Object.assign(picture('zestrel_map_background', 0), { label: 'mainBack' });
    this.end.addChild(this.sails);
    this.addChild(back, this.stretches, this.end, ...this.clouds, this.balloons, this.sights);
    this.end.addChild(this.clouds.at(-1)!);
  }

  /** Makes the landscape longer. `count` is the total number of inserted stretches. */
  lengthen(count: number): void {
    const { stretches, sights, balloons, end } = this;
    end.x = count * STRETCH.width;
    if (count && !end.getChildByLabel('rest')) end.addChildAt(restOfPicture(), 0);
    for (let i = stretches.children.length; i < count; i++) stretches.addChild(picture('zestrel_map_stretch', startOf(i + 0.5)));
    for (let i = sights.children.length; i < count && Game.cache.own.hasSpriteSheet('map_sights'); i++) {
      sights.addChild(picture(`map_sight_${SIGHTS[i % SIGHTS.length]}`, startOf(i + 1), SIGHT_Y)).anchor.y = 0.9;
      balloons.addChild(picture(i % 2 ? 'zestrel_map_cloud' : 'map_balloon', startOf(i) + BALLOON.x));
    }
    for (const row of [stretches, sights, balloons]) row.children.forEach((thing, i) => (thing.visible = i < count));
  }

  /** Moves the clouds, the sails of the windmill and the balloons until the scope ends. */
  liven(scope: Scope): void {
    const forever = Number.POSITIVE_INFINITY;
    const sway = (thing: Container, to: Record<string, number>, ms: number) =>
      scope.tween(thing).to(to, ms).easing(Easing.inOutSine).yoyo().repeat(forever).start();
    scope.tween(this.sails).to({ angle: '+360' }, SAILS.turnMs).repeat(forever).start();
    for (const [i, { x, drift, ms }] of CLOUDS.entries()) sway(Object.assign(this.clouds[i]!, { x }), { x: x + drift }, ms);
    sway(Object.assign(this.balloons, { y: BALLOON.y }), { y: BALLOON.y + BALLOON.rise }, BALLOON.ms);
  }
}

const startOf = (stretch: number): number => STRETCH.x + stretch * STRETCH.width;

/** Returns the part of the background picture to the right of the place where stretches are inserted. */
function restOfPicture(): Sprite {
  const { source, frame } = Game.cache.own.getTexture('zestrel_map_background')!;
  const cut = frame.width * (0.5 + STRETCH.x / LAND.width);
  const texture = new Texture({ source, frame: new Rectangle(frame.x + cut, frame.y, frame.width - cut, frame.height) });
  const size = { width: LAND.width / 2 - STRETCH.x, height: LAND.height };
  return new Sprite({ label: 'rest', texture, x: STRETCH.x, y: -LAND.height / 2, ...size });
}
