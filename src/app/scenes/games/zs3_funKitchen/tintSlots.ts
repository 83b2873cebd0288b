import type { Spine } from '#engine/animations/spine';

/** What these slots show is drawn white and takes the colour, a text like "#ffa500". */
export function tintSlots(figure: Spine, slots: readonly string[], color: string): void {
  for (const name of slots) figure.getSlot(name).slot.color.setFromString(color);
  figure.refresh();
}
