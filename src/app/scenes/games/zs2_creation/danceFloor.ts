/*
 * Builds the lights, stars, beams, lamps and loudspeakers in the constructor, inside containers
 * that the draft has already made. Opening the floor fades the old room out and then starts
 * listening to the game clock. Each tick adds to one running time, from which every angle,
 * brightness and size is computed afresh. No object keeps a state of its own between ticks, so the
 * picture for time 0 can be set before the clock runs.
 */
import { Container, type Sprite, type SpriteOptions } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { unloadPictures } from '#engine/utils/unloadPictures';
import { spriteOf } from '#kit/nodes';
import { disco } from './config.ts';
import type { Nodes } from './draft.ts';

const anywhere = () => ({ x: ScreenUtils.toX(Math.random()), y: ScreenUtils.toY(Math.random()) });
const disc = (key: string, size: number, options: SpriteOptions) => spriteOf(key, { width: size, height: size, ...options });

/** Returns a value that swings between -1 and 1. */
const swinging = (time: number, periodMs: number): number => Math.sin((2 * Math.PI * time) / periodMs);

/**
 * The dance floor behind the room. Stars twinkle in the night sky, beams of light swing from the mirror ball, coloured lights move in a circle, and
 * lamps shine through the floor.
 */
export class DanceFloor {
  private readonly stars: { star: Sprite; pause: number }[];
  private readonly beams: readonly Sprite[];
  private readonly lamps: readonly Container[];
  private readonly membranes: readonly Sprite[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    const { lightCircles, starsContainer, beams, floorLamps, loudspeakers } = nodes;
    const { lights, stars, colors } = disco;
    for (const layer of [lightCircles, beams, floorLamps]) layer.blendMode = 'add';
    for (let i = 0; i < lights.count; i++)
      lightCircles.addChild(
        disc('Light', randomInt(...lights.size), { position: anywhere(), alpha: lights.alpha, tint: randomOf(colors) }),
      );
    // The container stands in the middle of the screen. With the pivot at the same point, its
    // children can use plain screen positions, and the whole layer still turns around the middle.
    lightCircles.pivot.copyFrom(lightCircles.position);
    // This layer is drawn above the room's background, so it has to stay hidden until the room has
    // faded.
    lightCircles.visible = false;
    // Each star gets its own pause of up to 3000 ms, so that the stars do not twinkle in step.
    this.stars = Array.from({ length: stars.count }, () => ({
      star: starsContainer.addChild(disc('circle', stars.size, { position: anywhere(), alpha: 0 })),
      pause: Math.random() * stars.longestPause,
    }));
    this.beams = disco.beams.angles.map((_, i) =>
      beams.addChild(spriteOf('Beam', { anchor: { x: 0.5, y: 0 }, tint: colors[i % colors.length], alpha: disco.beams.alpha })),
    );
    // The picture shows one half of the floor. Its lower right corner sits in the middle, and the
    // copy with the scale -1 mirrors it to the other side.
    this.lamps = [0, 1].map((set) => {
      const halves = [1, -1].map((side) => spriteOf(`Lamps_${set}`, { anchor: 1, scale: { x: side, y: 1 } }));
      return floorLamps.addChild(new Container({ children: halves }));
    });
    // With a centre at 800, the loudspeakers stand 678 px from the middle. From 857 on, they stay
    // at 735.
    const aside = Math.min(disco.loudspeakers.x, ScreenUtils.centerX - disco.loudspeakers.margin);
    this.membranes = [-aside, aside].map((x) => {
      loudspeakers.addChild(spriteOf('Speaker', { x, y: 20, anchor: { x: 0.5, y: 1 } }));
      return loudspeakers.addChild(spriteOf('Membrane', { x, y: -140 }));
    });
  }

  /** Fades the room out, and starts the lights and the stars. Resolves when the room has faded. */
  async open(): Promise<void> {
    const { danceBackground, background, lamp, lightCircles } = this.nodes;
    danceBackground.visible = true;
    lamp.getSlot('SVECHENIE2').renderable = false;
    // Puts the beams at their angles before the fading room lets them show through.
    this.shine(0);
    await this.scope.move(background, { alpha: 0 }, disco.fadeMs);
    background.visible = false;
    unloadPictures(background);
    lightCircles.visible = true;
    lamp.play('Lampa', true);
    let time = 0;
    this.scope.listen(Game.time, 'update', (dt: number) => {
      time += dt;
      this.shine(time);
    });
  }

  /** Moves the lights, and sets the brightness of the stars. A star waits, fades in, waits, and fades out. */
  private shine(time: number): void {
    const { beams, lights, lampsMs, loudspeakers } = disco;
    const { fadeMs } = disco.stars;
    this.nodes.lightCircles.rotation = time * lights.turnPerMs;
    for (const { star, pause } of this.stars) {
      // With a pause of 1000, a leg takes 3000 ms. At 2000, the star is half lit. At 4000, in the
      // second leg, the share is 0 and the star waits at full brightness.
      const leg = pause + fadeMs;
      const share = Math.max(0, (time % leg) - pause) / fadeMs;
      star.alpha = Math.floor(time / leg) % 2 ? 1 - share : share;
    }
    for (const [i, beam] of this.beams.entries()) beam.angle = beams.angles[i]! + beams.swing * swinging(time + i * 900, beams.swingMs);
    // The two sets swing in opposite directions, so their alphas add up to 1.
    for (const [i, lamp] of this.lamps.entries()) lamp.alpha = 0.5 + (i - 0.5) * swinging(time, lampsMs);
    // At each thump the membrane jumps to 0.92 of its size, and it is back at about 0.97 after 120
    // ms.
    for (const membrane of this.membranes) membrane.scale.set(1 - 0.08 * Math.exp(-(time % loudspeakers.thumpMs) / 120));
  }
}
