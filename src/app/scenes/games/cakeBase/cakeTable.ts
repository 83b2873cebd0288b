import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { plate, table } from './config.ts';
import type { Nodes } from './draft.ts';

/** The table with the cake. It moves aside to make room for the plate with the decorations, and later back to the middle. */
export class CakeTable {
  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {}

  /** Brings the plate from above the screen. It stops at the distance `fromCake` to the left of the cake. */
  async bringPlate(fromCake: number): Promise<void> {
    const { scope } = this;
    const { tableContainer, cakeContainer, plateContainer } = this.nodes;
    plateContainer.position.set(cakeContainer.x - fromCake, -plate.above);
    plateContainer.visible = true;
    await scope.move(tableContainer, { x: tableContainer.x + table.shift }, table.shiftMs);
    await scope.move(plateContainer, { y: 0 }, plate.dropMs);
  }

  takePlate(): Promise<void> {
    return this.scope.move(this.nodes.plateContainer, { y: -plate.above }, plate.leaveMs);
  }

  centreCake(): Promise<void> {
    const { tableContainer, cakeContainer } = this.nodes;
    const shift = ScreenUtils.centerX - cakeContainer.getGlobalPosition().x;
    return this.scope.move(tableContainer, { x: tableContainer.x + shift }, table.endMs);
  }
}
