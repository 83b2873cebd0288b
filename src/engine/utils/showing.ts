import type { Container } from 'pixi.js';

/**
 * Shows or hides a direct child of a render group. In each frame, the renderer updates all render groups, even invisible ones. To save this
 * time, a child that is hidden by this function also leaves its group.
 */
export function setShown(thing: Container, isShown: boolean): void {
  if (thing.visible === isShown) return;
  const group = thing.parent!.renderGroup!;
  // `visible` is set before the object leaves the group, because the group ignores the visibility of objects that have left it.
  thing.visible = thing.includeInBuild = isShown;
  if (isShown) group.addChild(thing);
  else group.removeChild(thing);
}
