import type { Scope } from '#engine/scene';
import { act } from '#kit/motion/act';
import { mouseTickerInterval, type PropName, props, spiderTickerInterval } from './config.ts';
import type { Nodes } from './draft.ts';

/** The things on the shelves and on the floor, which react to taps. A mouse and a spider also move by themselves. */
export class Pantry {
  private readonly wriggling;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    for (const name of Object.keys(props) as PropName[]) nodes[`${name}TapZone`].on('pointertap', () => void this.playBgAnimation(name));
    nodes.kranSpine.play('Bochka_Idle_0');
    nodes.mouseCheeze.visible = false;
    nodes.catSpine.on('cat_eating', () => void this.loseSausages());
    scope.every(mouseTickerInterval, () => void this.showMouse());
    this.wriggling = scope.every(spiderTickerInterval, () => nodes.spiderSpine.play('Pauk_Shevelenie'));
  }

  allowTaps(names: readonly PropName[], allowed: boolean): void {
    for (const name of names) this.nodes[`${name}TapZone`].visible = allowed;
  }

  private async playBgAnimation(name: PropName): Promise<void> {
    const { figure, animation, sound } = props[name];
    this.allowTaps([name], false);
    if (name === 'Spider') this.wriggling.stop();
    this.scope.restart(sound);
    await act(this.scope, this.nodes[figure], animation);
    // The spider does not come back. The cat reacts to taps again after `loseSausages`.
    if (name !== 'Spider' && name !== 'Cat') this.allowTaps([name], true);
  }

  private async loseSausages(): Promise<void> {
    await act(this.scope, this.nodes.sausageSpine, 'Sosiski');
    this.allowTaps(['Cat'], true);
  }

  private async showMouse(): Promise<void> {
    const { mouseCheeze } = this.nodes;
    this.scope.restart('mouse-tap');
    mouseCheeze.visible = true;
    await act(this.scope, mouseCheeze, 'Mish');
    mouseCheeze.visible = false;
  }
}
