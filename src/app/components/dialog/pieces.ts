/** Building blocks for the parents' screens. Positions are relative to the centre of the screen. */
import type { Container } from 'pixi.js';
import { DB, DraftBuilder, type DraftContainer, type DraftNode, type Pair } from '#engine/draftBuilder/draftBuilder';
import type { DraftNodes } from '#engine/draftBuilder/draftNode';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import { CommonStyles, type StyleRecord } from '#engine/utils/commonStyles';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { cover } from './backdrop.ts';

type More<T extends keyof DraftNodes> = Partial<DraftNodes[T]>;

export const WHITE = 0xffffff;

export function queueSheet(loader: Loader, key: string, file: string): void {
  loader.addSpriteSheet(key, `static/img/atlases/${file}.json`, `static/img/atlases/${file}.png`);
}

/** Queues the pictures that several of the parents' screens share, such as the large panel. */
export const queuePrivacySheet = (loader: Loader): void => queueSheet(loader, 'privacy_policy', 'privacyPolicy/privacy_policy');

export const bold = (fontSize: number, fill: number, more?: StyleRecord): StyleRecord =>
  CommonStyles.Style({ fontSize, fill, weight: CommonStyles.Weight.Bold, ...more });

/** Returns a text style that breaks lines at this width, even in languages without spaces. */
export const wrapped = (width: number): StyleRecord => ({ wordWrap: true, wordWrapWidth: width, breakWords: true, maxWidth: width });

export const text = (locKey: string, pos: Pair, style: StyleRecord, more?: More<DB.RICH_TEXT>): DraftNode => ({
  type: DB.RICH_TEXT,
  locKey,
  pos,
  anchor: 0.5,
  style,
  ...more,
});

export const link = (locKey: string, pos: Pair, style: StyleRecord, click: () => void, more?: More<DB.RICH_TEXT>): DraftNode =>
  text(locKey, pos, { ...style, underline: true }, { interactive: true, events: { click }, ...more });

export const picture = (key: string, pos: Pair, more?: More<DB.SPRITE>): DraftNode => ({ type: DB.SPRITE, key, pos, anchor: 0.5, ...more });

export const button = (name: string, frame: string, pos: Pair, click: (() => void) | undefined, more?: More<DB.BUTTON>): DraftNode => ({
  type: DB.BUTTON,
  name,
  frames: { out: frame },
  pos,
  anchor: 0.5,
  events: { click },
  ...more,
});

export const textButton = (name: string, frame: string, pos: Pair, click: () => void, label: More<DB.TEXT_BUTTON>): DraftNode => ({
  type: DB.TEXT_BUTTON,
  name,
  frames: { out: frame },
  pos,
  anchor: 0.5,
  textAnchor: 0.5,
  events: { click },
  ...label,
});

export const group = (name: string, children: DraftNode[], more?: More<DB.CONTAINER>): DraftNode => ({
  type: DB.CONTAINER,
  name,
  children,
  ...more,
});

/** A white page with a title on a coloured band. */
export function titledPage(band: string, title: string): DraftNode[] {
  const height = ScreenUtils.toY();
  return [
    cover(WHITE),
    picture(band, [0, -height / 2], { anchor: [0.5, 0], size: [ScreenUtils.toX() + 300, 171] }),
    text(title, [0, -0.42 * height], bold(60, WHITE, { maxWidth: 1100 })),
  ];
}

/** Builds a screen at the centre of a layer of the stage. `layer` is the name of the layer, and `name` is that of the new screen. */
export function buildInLayer<Nodes>(layer: string, name: string, children: DraftNode[]): DraftContainer<Nodes> {
  return DraftBuilder.build<Nodes>({ name, pos: [ScreenUtils.centerX, ScreenUtils.centerY], children }, Utils.getInStage(layer));
}

/** Destroys the screen when the scope ends. */
export function ownedBy<T extends Container>(scope: Scope, screen: T): T {
  scope.own(() => screen.destroy({ children: true }));
  return screen;
}
