import type { Art } from '#workshop/art';
import { smooth, sym } from '#workshop/drawing/path';
import { button, cushion, tick } from '#workshop/scenery/button';
import { shinyStar } from '#workshop/scenery/emblems';
import { panel, titleBand } from '#workshop/scenery/panel';
import { flat } from '#workshop/scenery/plain';

const SHIELD = sym('0 -150!, 60 -124, 124 -114!, 122 10, 80 100, 0 152!');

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
      allow_tracking_shield: {
        size: [270, 330],
        shapes: [
          {
            d: SHIELD,
            fill: '#3fa9f0',
            shine: 1,
            inside: [{ d: smooth('0 -160!, 140 -160!, 140 160!, 0 160!'), fill: '#3497e0', line: 0 }],
          },
          ...shinyStar(0, -4, 78, { line: 9 }),
        ],
      },
    },
  },
} satisfies Art;
