import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import { showParts } from '#kit/cast/figures';

/** Height at which the animations of the hat put it on a head, if the game does not scale "stature". */
const HEAD = 184;
/** How far a hat is pulled down over the top of a figure, and how far it stays above the eyebrows. In units of the figure's skeleton. */
const [DEPTH, CLEARANCE] = [90, 40];
/** Height of the narrow tips that some characters have. Their hat hides the tip, instead of balancing on it. */
const TIPS: Readonly<Record<string, number>> = { banana: 115, eggplant_white: 60, garlic: 180, onion: 125, pear: 60, peas: 60, walnut: 60 };

/**
 * Makes the hat sit on the character's head, and stay there while the character hops and leans. The leaves or stalk on the head are hidden, because
 * they would stick out behind the hat.
 */
export function fitHat(hat: Spine, pers: Pers): void {
  const figure = pers.getAnimation();
  // Skeletons made by hand may not have these bones.
  if (!hat.hasBone('stature') || !figure.hasBone('brow_l')) return;
  const heightOf = (bone: string) => figure.getBoneDataPos(bone).y;
  // A lollipop's stick is in the same slot, but below its face.
  if (heightOf('top') > heightOf('brow_l')) showParts(pers, ['HAIR'], false);
  const head = heightOf('top') - (TIPS[pers.getType().name] ?? 0);
  const worn = Math.max(head - DEPTH, heightOf('brow_l') + CLEARANCE);
  const aboveBase = worn - heightOf('base');
  const [base, stature, felt] = [figure.getBone('base'), hat.getBone('stature'), hat.getBone('felt')];
  // Characters in slots are mirrored vertically.
  const scale = () => Math.abs(pers.scale.y);
  stature.scaleY = (worn * scale()) / HEAD;
  hat.getBone('upright').scaleY = 1 / stature.scaleY;
  // At this time, the figure already has the pose in which it will be drawn. In this pose, y points down.
  hat.onRender = () => {
    stature.x = (base.worldX + base.b * aboveBase) * scale();
    stature.y = (-base.worldY - base.d * aboveBase - worn) * scale();
    felt.rotation = -base.getWorldRotationX();
    hat.update();
  };
}
