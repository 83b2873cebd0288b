import { Container, Matrix, Sprite, type WebGLRenderer } from 'pixi.js';
import { regionTexture, type SkeletonData, SkeletonView } from '../../src/engine/animations/skeletonView.ts';

/** A skeleton that is drawn with the libraries alone: one sprite for each slot, placed at its bone. */
class BareFigure extends Container {
  private readonly runtime: SkeletonView;
  private readonly matrix = new Matrix();

  constructor(data: SkeletonData, animation: string) {
    super();
    this.runtime = new SkeletonView(data);
    this.runtime.state.setAnimation(0, animation, true);
    for (const _slot of data.slots) this.addChild(new Container()).addChild(new Sprite({ anchor: 0.5 }));
  }

  advance(seconds: number): void {
    const { skeleton, state } = this.runtime;
    state.update(seconds);
    state.apply(skeleton);
    skeleton.updateWorldTransform();
    for (const [i, { bone, attachment, color }] of skeleton.drawOrder.entries()) {
      const holder = this.children[i]!;
      const sprite = holder.children[0] as Sprite;
      const picture = attachment as any;
      holder.visible = !!picture?.region;
      if (!holder.visible) continue;
      holder.setFromMatrix(this.matrix.set(bone.a, bone.c, bone.b, bone.d, bone.worldX, bone.worldY));
      holder.alpha = color.a;
      sprite.texture = regionTexture(picture.region);
      sprite.position.set(picture.x, picture.y);
      sprite.angle = picture.rotation;
      sprite.scale.set(
        (picture.scaleX * picture.width) / picture.region.originalWidth,
        (-picture.scaleY * picture.height) / picture.region.originalHeight,
      );
    }
  }
}

/** The scene that is drawn with the libraries alone, for comparison with the engine. */
export class BareScene {
  readonly stage = new Container();
  private readonly figures: BareFigure[];

  constructor(
    private readonly renderer: WebGLRenderer,
    data: SkeletonData,
    animation: string,
    count: number,
  ) {
    this.figures = Array.from({ length: count }, () => this.stage.addChild(new BareFigure(data, animation)));
  }

  frame(ms: number): void {
    for (const figure of this.figures) figure.advance(ms / 1000);
    this.renderer.render(this.stage);
  }
}
