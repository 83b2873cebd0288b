import type { Container } from 'pixi.js';
import { DraftBuilder, type DraftContainer, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { bold, group, picture, text } from '../../dialog/pieces.ts';

/** Functions of the survey that its pages use. */
export interface Survey {
  readonly scope: Scope;
  readonly canSkipFirstScreen: boolean;
  onRightButtonClicked(): void;
  /** Leaves the page with this index after its answer has been visible for a moment. */
  goToNextScreen(from: number): void;
  enableBottomNavPaneButtons(enabled: boolean): void;
  hide(): void;
}

export const INK = { title: 0xd95317, note: 0xac79df, answer: 0x9a78f5 };

/** Base class of the survey's pages. Positions are relative to the centre of the screen. */
export abstract class SurveyScreen {
  /** Whether the survey moves on after an answer. If false, the page has a forward arrow. */
  readonly autoTransition: boolean = true;
  declare mainContainer: DraftContainer;

  constructor(
    protected readonly survey: Survey,
    readonly index: number,
  ) {}

  /** Called when the page has moved into view. */
  onShow(): void {}

  protected build(children: DraftNode[]): void {
    this.mainContainer = DraftBuilder.build({ name: 'screenContainer', children });
  }

  protected buildQuestion(title: string, answers: DraftNode[]): void {
    this.build([decoration(QUESTION_DECORATION), ...answers, line(title, -ScreenUtils.toY(1 / 3), 70, INK.title)]);
  }

  protected report(event: string, answer: Record<string, string>): void {
    Game.analytics.logEvent(event, { number: this.index, ...answer });
  }
}

/** A line of text. It shrinks if it is too wide for the screen. */
export const line = (key: string, y: number, fontSize: number, fill: number): DraftNode =>
  text(key, [0, y], bold(fontSize, fill, { maxWidth: ScreenUtils.toX(0.9) }));

/** Returns a function that shrinks an object if it is wider than this fraction of the screen. */
export const fitTo =
  (share: number) =>
  (thing: Container): void => {
    thing.scale.set(Math.min(1, ScreenUtils.toX(share) / thing.width));
  };

export const tickMark = (pos: [x: number, y: number], scale = 1): DraftNode => picture('onboarding_tick', pos, { scale });

/** `x` and `y` are fractions of the screen's size, `dx` and `dy` are additional offsets in pixels. */
export type Ornament = [
  shape: 'star_1' | 'heart',
  tint: number,
  scale: number,
  angle: number,
  x: number,
  y: number,
  dx?: number,
  dy?: number,
];
export const PINK = 0xf5e0f7;
export const SAND = 0xf5efd4;

const QUESTION_DECORATION: Ornament[] = [
  ['star_1', PINK, 1.5, -45, 3 / 8, 0],
  ['star_1', PINK, 1.2, 45, 3 / 10, 1 / 4],
  ['heart', PINK, 1.1, 45, 7 / 16, 1 / 5],
  ['star_1', SAND, 1.5, 45, -3 / 8, -1 / 4],
  ['star_1', PINK, 1.25, 45, -3 / 8, 0],
  ['heart', PINK, 1.2, 45, -1 / 3, 1 / 4],
  ['heart', PINK, 1.1, 45, -7 / 16, 1 / 5],
];

export const decoration = (ornaments: Ornament[]): DraftNode =>
  group(
    'decorContainer',
    ornaments.map(([shape, tint, scale, angle, x, y, dx = 0, dy = 0]) =>
      picture(`onboarding_${shape}`, [ScreenUtils.toX(x) + dx, ScreenUtils.toY(y) + dy], { tint, scale, angle }),
    ),
  );
