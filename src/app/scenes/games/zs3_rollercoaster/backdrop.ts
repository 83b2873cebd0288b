import { Container, MeshRope, Point, Sprite } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { pictureOf } from '#engine/utils/pictureOf';
import { spriteOf } from '#kit/nodes';
import { ColumnType, ferrisWheel, flag, flying, flyObjects, pillarScale } from './config.ts';
import type { Nodes } from './draft.ts';
import { rail } from './layout.ts';
import { linesBelow, STOREY, tunnels } from './track.ts';

/** Clouds and balloons that drift over the park, and a Ferris wheel that turns. */
export class DynamicBackground extends Container {
  private readonly flyers = flyObjects.map(([x, y, speed, key]) => ({
    speed,
    sprite: this.addChild(new Sprite({ texture: Game.cache.getTexture(key), x, y, scale: flying.scale })),
  }));
  private readonly wheel: Sprite;

  constructor(parent: Container) {
    super({ parent });
    const { x, y, dy } = ferrisWheel;
    this.addChild(new Sprite({ texture: Game.cache.getTexture('base'), anchor: 0.5, x, y }));
    this.wheel = this.addChild(new Sprite({ texture: Game.cache.getTexture('wheel'), anchor: 0.5, x, y: y + dy }));
  }

  update(dt: number): void {
    for (const { sprite, speed } of this.flyers) sprite.x = (sprite.x > flying.endX ? flying.startX : sprite.x) + speed * dt;
    this.wheel.rotation += ferrisWheel.rotationSpeed * dt;
  }
}

/** Lays the rails between the tunnels at the ends of the track. The train passes between the mouths of a tunnel and the rest of it. */
export function layTrack({ railsContainer, turnsContainer }: Nodes): void {
  const texture = pictureOf('rails');
  for (const { x, y, side } of tunnels) {
    for (const up of [-1, 1]) railsContainer.addChild(spriteOf('Mouth', { x, y: y + (up * STOREY) / 2 }));
    // The picture shows a left tunnel. Its centre is 100 pixels behind the mouths.
    turnsContainer.addChild(spriteOf('Turn', { x: x + 100 * side, y, scale: { x: -side, y: 1 } }));
  }
  for (const line of linesBelow(rail.size / rail.scale / 2 - rail.above)) {
    const points = line.map(({ x, y }) => new Point(x, y));
    const rope = railsContainer.addChild(new MeshRope({ texture, points, textureScale: 1 / rail.scale }));
    rope.autoUpdate = false;
    // Ropes with many points have a shader of their own, which would hold the texture longer than the game.
    rope.geometry.batchMode = 'batch';
  }
  // The ropes have changed the texture's style so that it repeats. The graphics card has to be told.
  texture.source.style.update();
}

/** A pillar of the track or a flagpole. Its origin is at its top. */
export class Column extends Container {
  constructor(type: ColumnType, height: number, color = 0xffffff) {
    super();
    const isFlag = type === ColumnType.Flag;
    const piece = (end: string, scale: number) =>
      this.addChild(new Sprite({ texture: Game.cache.getTexture(`Pillar_${type}_${end}`), anchor: { x: 0.5, y: 0 }, scale }));
    piece('Down', isFlag ? pillarScale.flagDown : pillarScale.down).height = height;
    piece('Up', pillarScale.up);
    if (!isFlag) return;
    const cloth = this.addChild(new Spine(Game.cache.getSpine('pink_flag')!));
    cloth.position.copyFrom(flag);
    cloth.scale.set(flag.scale);
    cloth.getSlot('PINK_FLAG').tint = color;
    cloth.play('flag2', true);
  }
}
