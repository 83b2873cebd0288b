/*
 * Describes the frames of the sprite sheet that the parents' screens share, each with its size and
 * the shapes to draw. The path of the sheet must match the one in `queuePrivacySheet`, and the
 * frame names are the keys by which screens ask for their pictures.
 */
import type { Art } from '#workshop/art';
import { button, cushion, tick } from '#workshop/scenery/button';
import { panel, titleBand } from '#workshop/scenery/panel';
import { flat } from '#workshop/scenery/plain';

export default {
  sheets: {
    'img/atlases/privacyPolicy/privacy_policy': {
      privacy_policy_background: { size: [1480, 860], scale: 0.7, shapes: panel(1480, 860, '#ffb93f', '#fff6df') },
      zs2_privacy_policymenu_body: { size: [1500, 1000], scale: 0.6, shapes: panel(1500, 1000, '#ffb93f', '#fff6df') },
      zs2_privacy_policy_button: { size: [480, 240], scale: 0.7, shapes: button(480, 240, '#5cc84c', tick) },
      privacy_policy_mask: { size: [9, 180], shapes: [flat(0, 0, 20, 200, '#ffffff')] },
      tile_image_blue: titleBand('#3fa9f0'),
      allow_tracking_button_no: { size: [600, 170], shapes: cushion(600, 170, '#9a7bea') },
      allow_tracking_button_yes: { size: [600, 170], shapes: cushion(600, 170, '#5cc84c') },
    },
  },
} satisfies Art;
