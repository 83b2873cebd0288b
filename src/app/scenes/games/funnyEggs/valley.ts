import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { act } from '#kit/motion/act';
import { soundOnEvents } from '#kit/sound/effects';
import { Loop } from '#kit/sound/loop';
import { valley, type Zone, zones } from './config.ts';
import type { Nodes } from './draft.ts';

/**
 * Eight things in the valley react to a tap with a short animation, and ignore further taps until it ends. Two of the animations also start by
 * themselves now and then.
 */
export class Valley {
  /** Whether animations can start. The game sets this to false when the last egg is on its way into a bucket. */
  isOpen = true;
  private birdTaps = 0;

  /** The animation of each thing. If it resolves to "over", the thing does not react to further taps. */
  private readonly scenes: Record<Zone, () => Promise<unknown>> = {
    vulcano: () => this.erupt(),
    lake: () => this.perform(this.nodes.lakeSpine, 'OZERO'),
    tree2: () => this.perform(this.nodes.tree2Spine, 'DEREVO_2', 'egg-tree'),
    tree3: () => this.perform(this.nodes.tree3Spine, 'DEREVO_1', 'tree-hollow'),
    egg_right: () => this.crackBirdEgg(),
    egg_left: () => this.hatchRabbit(),
    dino2_tiranor: () => this.walkAndRoar(),
    dino3_letun: () => this.changePerch(),
  };

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    const { lakeSpine, tree2Spine, vulcanoSpine, dinoLetunContainer } = nodes;
    soundOnEvents(scope, lakeSpine, { underwater: 'dino-lake-underwater', appearance: 'dino-lake-appearance' });
    soundOnEvents(scope, tree2Spine, { egg_water: 'egg-water' });
    vulcanoSpine.on('vulkano_shake_end', () => {
      Game.audio.stop('vulcano-shake');
      scope.restart('vulcano-absorb');
    });
    for (const name of Object.keys(zones) as Zone[])
      nodes[`${name}TapZone`].on('pointertap', () => {
        console.log(`Click to ${name} area`);
        void this.playBgAnimation(name, true);
      });
    scope.every(valley.dinoLakeInterval, () => void this.playBgAnimation('lake'));
    scope.every(valley.dinoLetunInterval, () => void this.playBgAnimation('dino3_letun'));
    scope.on('ads.scale', () => (dinoLetunContainer.y = ScreenUtils.toY(valley.letun.belowAds)));
  }

  /** Keeps the flying dinosaur near the top of the screen when the scene is shifted down. */
  makeUpFor(shift: number): void {
    if (shift !== 0) this.nodes.dinoLetunContainer.y -= shift + valley.letun.aboveShift;
  }

  private async playBgAnimation(name: Zone, byTap = false): Promise<void> {
    const zone = this.nodes[`${name}TapZone`];
    if (!this.isOpen || !zone.visible) return;
    if (byTap) this.scope.play('system-cling-single');
    zone.visible = false;
    zone.visible = (await this.scenes[name]()) !== 'over';
  }

  private perform(figure: Spine, animation: string, sound?: string): Promise<void> {
    if (sound) this.scope.restart(sound);
    return act(this.scope, figure, animation);
  }

  private async erupt(): Promise<void> {
    const { vulcanoSpine } = this.nodes;
    await this.perform(vulcanoSpine, 'VULKAN_1', 'vulcano-shake');
    vulcanoSpine.play('VULKAN', true);
  }

  private async walkAndRoar(): Promise<void> {
    const dino = this.nodes.dino2TiranorSpine;
    const { home, far, margin, ms } = valley.tiranor;
    const way = home - Math.max(far, margin - ScreenUtils.centerX);
    const walk = async (direction: number) => {
      dino.play('TIRANOR_1', true);
      dino.getBone('Dino_2').scaleX = -direction;
      this.scope.restart('dino-step-all');
      await this.scope.move(dino, { x: dino.x + direction * way }, ms);
      Game.audio.stop('dino-step-all');
    };
    await walk(-1);
    await this.perform(dino, 'TIRANOR_2', 'dino-t-rex-voice');
    Game.audio.stop('dino-t-rex-voice');
    await walk(1);
    dino.stop();
    dino.getBone('Dino_2').scaleX = -1;
  }

  private async changePerch(): Promise<void> {
    const { dino3LetunSpine: dino, dinoLetunContainer: carrier } = this.nodes;
    const { far, near, leastWidth, ms } = valley.letun;
    const wings = new Loop(this.scope, 'dino-flying').start(1500);
    await this.perform(dino, 'LETUN-VZLET');
    dino.play('LETUN-POLET', true);
    dino.getBone('D3_Head').scaleX *= -1;
    const perch = ScreenUtils.toX() < leastWidth ? near : far;
    await this.scope.move(carrier, { x: carrier.x > 0 ? 0 : perch }, ms, Easing.easeInOutBack);
    wings.stop();
    dino.play('LETUN-POSADKA');
  }

  private async hatchRabbit(): Promise<'over'> {
    const egg = this.nodes.eggChickenLeft;
    await this.perform(egg, 'EGG-CIPA-1', 'rabbit-egg-crack');
    const hops = new Loop(this.scope, 'rabbit-jump-all').start(0);
    egg.once('stop_sound', () => hops.stop(100));
    egg.play('EGG-CIPA-3', true);
    egg.playTrack(1, 'EGG-MOVE-RIGHT');
    return 'over';
  }

  /** Cracks the acorn with the bird a little more at each tap. The bird comes out at the third tap. */
  private async crackBirdEgg(): Promise<'over' | undefined> {
    const egg = this.nodes.eggChickenRight;
    const stage = ++this.birdTaps;
    this.scope.restart('bird-cracks-egg-1');
    if (stage < 3) return void egg.play(`EGG-CIPA-1-${stage}`, true);
    this.scope.play('bird-singing', true);
    await this.perform(egg, 'EGG-CIPA-1-3', 'bird-cracks-egg-reverse');
    egg.play('EGG-CIPA-1-4', true);
    egg.playTrack(1, 'EGG-MOVE-RANDOM', true);
    return 'over';
  }
}
