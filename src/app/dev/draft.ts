/*
 * Describes the demo's picture as a tree of nodes, which DevScene builds and then looks up by
 * name. Later children lie over earlier ones: sky, grass, text and button, planks, rain, and the
 * strawberry in front.
 */
import { DB, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { CommonStyles } from '#engine/utils/commonStyles';

const text = (fontSize: number, fill: number) => CommonStyles.Style({ weight: CommonStyles.Weight.Bold, fontSize, fill });

/**
 * A static block takes part in collisions but is not moved by them, so the planks stay in place
 * under the rain.
 */
const plank = (x: number, y: number, angle: number) =>
  ({ type: DB.PHYSICS_BLOCK, pos: [x, y], angle, size: [320, 34], fill: { color: 0xa8764e }, physicsOptions: { isStatic: true } }) as const;

/**
 * The button's text is a blank until DevScene writes the language's name into it.
 */
export function devDraft(): DraftRoot {
  const { width, height } = Game.config.scene;
  return {
    children: [
      { type: DB.RECT, rect: { x: 0, y: 0, w: width, h: height }, beginFill: { color: 0xbfe8fb } },
      { type: DB.RECT, rect: { x: 0, y: 860, w: width, h: height }, beginFill: { color: 0x86cf62 } },
      { type: DB.RICH_TEXT, name: 'hello', locKey: 'dev_hello', pos: [width / 2, 130], anchor: 0.5, style: text(96, 0x611d79) },
      {
        type: DB.TEXT_BUTTON,
        name: 'language',
        frames: { out: 'zs2_blue_btn' },
        pos: [width / 2, 960],
        scale: 0.55,
        text: ' ',
        textAnchor: 0.5,
        style: { ...text(84, 0xffffff), maxWidth: 340 },
      },
      plank(width - 520, 420, 18),
      plank(width - 260, 610, -16),
      plank(width - 520, 800, 14),
      { type: DB.CONTAINER, name: 'drops' },
      { type: DB.SPINE, name: 'hero', key: 'hero', pos: [width * 0.24, 900], interactive: true },
    ],
  };
}
