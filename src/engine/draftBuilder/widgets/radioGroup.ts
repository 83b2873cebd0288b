import { Container } from 'pixi.js';

/** Not quite nothing, so that it can still be touched. */
const UNSELECTED_ALPHA = 0.01;

/** Of its items one is selected and shows. */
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
