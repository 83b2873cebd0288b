import type { Spine } from '#engine/animations/spine';

/** Gives these slots a colour such as "#ffa500". Their pictures are drawn in white. */
export function tintSlots(figure: Spine, slots: readonly string[], color: string): void {
  for (const name of slots) figure.getSlot(name).slot.color.setFromString(color);
  figure.refresh();
}
