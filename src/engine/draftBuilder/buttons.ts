import { Button } from '../ui/button.ts';
import { DB, type NodeKeys, type Shown } from './draftNode.ts';
import { applyKeys, pair, setUp } from './keys.ts';
import { type Build, register, registerNodes } from './nodes.ts';
import type { Button9 } from './widgets/button9.ts';
import { ClickableSprite } from './widgets/clickableSprite.ts';
import { RadioGroup } from './widgets/radioGroup.ts';
import { TextButton } from './widgets/textButton.ts';
import { TextButton9 } from './widgets/textButton9.ts';

/** Registers the node types of buttons and other clickable objects. */
registerNodes({
  [DB.BUTTON]: (node, build) => enable(setUp(new Button(node.frames, node.clickSound), node, build), node),

  [DB.TEXT_BUTTON](node, build) {
    const label = { textAnchor: pair(node.textAnchor, 0), textOffset: pair(node.textOffset, 0) };
    return enable(setUp(new TextButton({ ...node, ...label }), node, build), node);
  },

  [DB.TEXT_BUTTON_9](node, build) {
    const { x: width, y: height } = pair(node.size, 1);
    const label = { textAnchor: pair(node.textAnchor, 0.5), textOffset: pair(node.textOffset, 0) };
    return enable(setUpParts(new TextButton9({ ...node, width, height, ...label }), node, build), node);
  },

  [DB.CLICKABLE_SPRITE]: (node, build) => setUp(new ClickableSprite(node.key, node.clickSound), node, build),

  [DB.RADIO_GROUP](node, build) {
    const group = new RadioGroup();
    register(group, node.name, build.content);
    setUp(group, node, build);
    group.setItems(group.children);
    return group;
  },
});

/** Enables the button unless its draft says `enabled: false`. This overrides the draft's key `interactive`. */
export function enable<T extends Button | Button9>(button: T, { enabled = true }: { enabled?: boolean }): T {
  if (enabled) button.enable();
  else button.disable();
  return button;
}

/** Applies events and appearance of a nine-slice button to its background, so that the text is not stretched. */
export function setUpParts<T extends Button9>(button: T, node: NodeKeys<any, Exclude<Shown, 'size'> | 'children'>, build: Build): T {
  const { events, scale, alpha, angle, skew, name, pos, visible, zIndex, children } = node;
  applyKeys(button.bg, { events, scale, alpha, angle, skew });
  return setUp(button, { name, events, pos, visible, zIndex, children }, build);
}
