import { Container } from 'pixi.js';

/** Opacity of unselected items. It is greater than 0, because invisible items would not receive touches. */
const UNSELECTED_ALPHA = 0.01;

/** A group of items of which only the selected one can be seen. A click on another item selects it. */
export class RadioGroup extends Container {
  private items: readonly Container[] = [];
  private selection = -1;

  setItems(items: readonly Container[]): void {
    this.items = [...items];
    for (const [index, item] of this.items.entries()) item.on('click', () => this.select(index));
    this.select(0);
  }

  select(index: number): void {
    if (index === this.selection || !this.items[index]) return;
    this.selection = index;
    for (const [i, item] of this.items.entries()) item.alpha = i === index ? 1 : UNSELECTED_ALPHA;
    this.emit('selection', index);
  }
}
