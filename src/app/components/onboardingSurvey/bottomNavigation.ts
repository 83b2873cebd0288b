/*
 * Builds two arrows and a row of page dots, then slides each in or out as the survey changes page.
 * `moveTo` decides which of them the new page needs and hands each to `slide`, which compares that
 * with the set `shown` and starts a tween only if something changes. The same set decides at the
 * end of a tween whether the element stays visible. Whether the forward arrow can be used is set
 * separately through `enableRightButton`.
 */
import type { Container } from 'pixi.js';
import { DraftBuilder } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import type { Button } from '#engine/ui/button';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { button } from '../dialog/pieces.ts';
import { OnboardingSurveyConfig } from './config.ts';
import { TabsPanel } from './tabsPanel.ts';

const { screenMoveAnimationTime: MOVE_MS, leastPages } = OnboardingSurveyConfig;
const FROM_EDGE = 100;
const TINT = { usable: 0x96dafb, greyed: 0xe1e3e8 };

/** The arrows and page dots below the questions. They slide in and out with the pages. */
export class BottomNavigation {
  private readonly back: Button;
  private readonly forward: Button;
  private readonly tabs: TabsPanel;
  private readonly reach = ScreenUtils.centerX - FROM_EDGE;
  /** Elements that are visible or sliding in. */
  private readonly shown = new Set<Container>();

  constructor(
    private readonly scope: Scope,
    holder: Container,
    private readonly pageCount: number,
    handlers: { back(): void; forward(): void },
  ) {
    const y = ScreenUtils.centerY - FROM_EDGE;
    const arrow = (name: string, mirror: number, pointerdown: () => void) =>
      button(name, 'onboarding_arrow', [0, y], undefined, {
        scale: [mirror, 1],
        tint: TINT.usable,
        visible: false,
        events: { pointerdown },
      });
    // The picture points left, so the forward arrow is the same one with its x scale negated.
    const children = [arrow('navPanelLeftButton', 1, handlers.back), arrow('navPaneRightButton', -1, handlers.forward)];
    const { content } = DraftBuilder.build<Record<'navPanelLeftButton' | 'navPaneRightButton', Button>>({ children }, holder);
    this.back = content.navPanelLeftButton;
    this.forward = content.navPaneRightButton;
    // The first and last pages have no dot, so page 1 belongs to tab 0. With 6 pages there are 4
    // dots.
    this.tabs = holder.addChild(new TabsPanel(scope, pageCount - 2));
    this.tabs.y = y;
    this.enableRightButton(false);
  }

  /** Shows the arrows and dots of this page while the survey moves to it. `way` is 1 for a move forwards and -1 for a move backwards. */
  moveTo(page: number, way: 1 | -1, needsArrow: boolean): void {
    const isBetween = page > 0 && page < this.pageCount - 1;
    // Has to run before the dots slide in below: dots that aren't shown yet skip the change of
    // tab.
    if (isBetween && this.shown.has(this.tabs)) void this.tabs.changeTab(page - 1, MOVE_MS);
    this.slide(this.back, -this.reach, isBetween, way);
    this.slide(this.tabs, 0, isBetween && this.pageCount > leastPages, way);
    this.slide(this.forward, this.reach, needsArrow, way);
  }

  enableRightButton(enabled: boolean): void {
    if (enabled) this.forward.enable();
    else this.forward.disable();
    this.forward.tint = enabled ? TINT.usable : TINT.greyed;
  }

  private slide(thing: Container, home: number, isWanted: boolean, way: number): void {
    // Between two middle pages the arrows and dots are already in place and stay still.
    if (isWanted === this.shown.has(thing)) return;
    if (isWanted) this.shown.add(thing);
    else this.shown.delete(thing);
    // The signed distance of the slide. An arriving element goes from home + page to home, and a
    // leaving one from home to home - page, so both travel the same way.
    const page = ScreenUtils.toX(way);
    thing.visible = true;
    thing.x = isWanted ? home + page : home;
    // On completion the set is read again instead of `isWanted`, so an element that was called
    // back in the meantime isn't hidden by the older tween.
    this.scope
      .tween(thing)
      .to({ x: thing.x - page }, MOVE_MS)
      .once('complete', () => (thing.visible = this.shown.has(thing)))
      .start();
  }
}
