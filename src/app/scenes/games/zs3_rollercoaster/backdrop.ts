import { Container, Sprite } from 'pixi.js';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import { ColumnType, ferrisWheel, flag, flying, flyObjects, pillarScale } from './config.ts';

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
