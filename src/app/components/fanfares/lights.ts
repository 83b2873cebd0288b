import { Container } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene/scope';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { GARLAND_WIDTH } from './fanfaresConfig.ts';

const GARLANDS = 3;
/** Distance from the top of the screen to the ends of the strings, in pixels. */
const TOP = 12;
/** Distance above the screen from which they come down, in pixels. */
const HIDDEN = 240;
const DROP_MS = 900;

/** Lets strings of coloured lights down from the top of the screen. */
export function hangLights(scope: Scope, parent: Container): void {
  const lights = parent.addChild(new Container({ label: 'lights', y: -HIDDEN }));
  const width = ScreenUtils.toX(1 / GARLANDS);
  for (let i = 0; i < GARLANDS; i++) {
    const garland = lights.addChild(new Spine(Game.cache.own.getSpine('garland')!));
    garland.scale.set(width / GARLAND_WIDTH);
    garland.x = i * width;
    garland.play('twinkle', true);
  }
  void scope.move(lights, { y: TOP }, DROP_MS, Easing.outBack);
}
