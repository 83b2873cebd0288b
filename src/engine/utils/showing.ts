import type { Container } from 'pixi.js';

/**
 * Shows or hides a thing that stands directly in a render group. With each frame the renderer looks after all groups that it knows,
 * hidden ones too; those in a thing that is hidden like this cost nothing until it is shown again.
 */
export function setShown(thing: Container, isShown: boolean): void {
  if (thing.visible === isShown) return;
  const group = thing.parent!.renderGroup!;
  // Once it has left the group, that never hears whether it is visible.
  thing.visible = thing.includeInBuild = isShown;
  if (isShown) group.addChild(thing);
  else group.removeChild(thing);
}
