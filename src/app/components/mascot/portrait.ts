/** Drawings of the mascot's baby for icons and other pictures. */
import { type Portrait, posed } from '#workshop/figures/pose';
import { propRig } from '#workshop/figures/prop';
import { BabyAnimation } from './crumbix/config.ts';
import { clips } from './pictures/acting.ts';
import { INK, parts } from './pictures/figure.ts';

/**
 * Goes by the start of the name. Lids and cheeks don't match and are drawn with the body.
 */
const inFace = (slot: string) => /^(eye|pupil|mouth)/.test(slot);

export function babyPortrait(): Portrait {
  const still = clips[BabyAnimation.Static]!;
  // `joy` borrows only `show` from the laugh and keeps the still pose, so that either face fits on
  // the same body.
  const rig = propRig({ name: 'baby', ink: INK, parts, clips: { still, joy: { ...still, show: clips[BabyAnimation.Laugh]!.show } } });
  return {
    body: posed(rig, 'still', 0, (slot) => !inFace(slot)),
    face: posed(rig, 'still', 0, inFace),
    joy: posed(rig, 'joy', 0.5, inFace),
  };
}
