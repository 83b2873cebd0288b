/*
 * Runs the three levels one after the other, each in three stages: write the number, water the
 * plants, harvest the characters. `start()` chooses the levels, `preload()` queues the files for
 * just these, and `create()` builds the scene with the first garden, so this order must stay.
 * `play()` then awaits stage after stage and replaces the garden between levels. One `Hints`
 * object serves all stages through `showHint`, which a stage points at its own hint before hints
 * are activated.
 */
import { PersTypes } from '#components/pers/zs3PersConfig';
import { Easing } from '#engine/easing';
import { GameBase } from '#engine/gameBase';
import type { Scope } from '#engine/scene';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { CloudsController, skies } from '#kit/backdrop/clouds';
import { preloadCast } from '#kit/counting/numberGame';
import { sayNumber } from '#kit/counting/numbers';
import { act } from '#kit/motion/act';
import { blink } from '#kit/motion/blink';
import { glide } from '#kit/motion/glide';
import { Music } from '#kit/sound/loop';
import { praise } from '#kit/sound/voices';
import { Hints } from '#kit/touch/hints';
import { Beds } from './beds.ts';
import { clouds, type Level, levels, plantRows, resources, writing, zoom } from './config.ts';
import { Conveyor } from './conveyor.ts';
import { Digit } from './digit.ts';
import { draft, type Nodes, restingZoom } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Harvest } from './harvest.ts';
import { Pipes } from './pipes.ts';

/** Everything that belongs to one level. `scope` ends with the level. */
interface Garden {
  number: number;
  scope: Scope;
  pipes: Pipes;
  digit: Digit;
  beds: Beds;
  conveyor: Conveyor;
}

/**
 * Water runs through pipes to a big number. The child writes the number, and the water follows the strokes and flows on to watering cans. Then this
 * number of characters grows on plants. The child carries them into baskets and counts them. There are three levels with growing numbers.
 */
export default class WriteAndCount extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private levels!: readonly Level[];
  /**
   * Parts of the current level. `setUp()` replaces them, so `clear()` must run before it to end
   * the old scope.
   */
  private garden!: Garden;
  private hints!: Hints;
  private showHint!: () => void;

  override start(): void {
    const plants = shuffled(plantRows);
    // Level i takes row i of the shuffled plants, so no row is used twice. There must be at least
    // as many rows as levels.
    this.levels = levels.map((numbers, i) => ({ number: randomOf(numbers)!, plant: plants[i]! }));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources(this.levels));
    preloadCast(this.loader, { kinds: this.levels.map(({ plant }) => PersTypes[plant.persType]) });
    praise.preload(this.loader);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
    new CloudsController(this.scope, this.content.clouds, { ...clouds, sky: skies.underCamera(restingZoom()) });
    // The arrow function reads `showHint` at the time of the hint. Passing the function itself
    // would keep the one from this moment.
    this.hints = new Hints(this.scope, () => this.showHint());
    this.showHint = () => {};
    this.setUp(this.levels[0]!);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'bg_music').start();
    this.scope.play('pipe_game_fon', true);
    void this.play();
  }

  private setUp(level: Level): void {
    const nodes = this.content;
    const { number } = level;
    const scope = this.scope.inner();
    const beds = new Beds(scope, nodes, level);
    // The conveyor needs the characters that `Beds` has made, so the beds come first.
    const conveyor = new Conveyor(scope, nodes, beds.perses);
    this.garden = { number, scope, beds, conveyor, pipes: new Pipes(scope, nodes, number), digit: new Digit(scope, nodes, number) };
  }

  private clear(): void {
    const { garden, cans, generatedTubes, numPlace, cakeContainer, basketsContainer } = this.content;
    // The scope ends before the layers are emptied, so that nothing in it still works on nodes
    // that are gone.
    this.garden.scope.end();
    for (const layer of [garden, cans, generatedTubes, numPlace, cakeContainer, basketsContainer]) Utils.cleanup(layer);
  }

  private async play(): Promise<void> {
    for (const [i, level] of this.levels.entries()) {
      // `create()` has already set up the first garden. The blink runs on the game's scope, which
      // outlasts `clear()`.
      if (i > 0) {
        await blink(this.scope, this.root);
        this.clear();
        this.setUp(level);
      }
      await this.write(this.garden);
      await this.water(this.garden);
      await this.harvest(this.garden);
    }
    void praise.say(this.garden.scope);
    this.finish();
  }

  private async write({ scope, pipes, digit }: Garden): Promise<void> {
    await scope.wait(writing.valveAfterMs);
    scope.restart('crane_open');
    await act(scope, this.content.ventil, 'VODKran');
    // Not awaited: the camera moves in while the water is already running to the first stroke.
    this.moveCamera(zoom);
    this.showHint = () => digit.showStroke();
    // Water and child take turns. For a 4, the water runs to stroke 0, the child traces it, and
    // the same follows for stroke 1. The last pipe is left for `runOut()` in `water()`.
    for (const stroke of digit.drawers.keys()) {
      await pipes.runInto(stroke);
      this.hints.activate();
      await digit.trace(stroke);
    }
    this.hints.deactivate();
    this.moveCamera({ x: 0, y: 0, scale: restingZoom() });
  }

  private async water({ number, scope, pipes, beds, conveyor }: Garden): Promise<void> {
    void sayNumber(scope, number);
    // `numPlace` outlives the level, so the listener belongs to the level's scope. Otherwise, a
    // tap in a later level would also say the earlier numbers.
    scope.listen(this.content.numPlace, 'pointerdown', () => void sayNumber(scope, number));
    await pipes.runOut(() => beds.grow());
    await conveyor.bringBaskets();
  }

  private async harvest({ scope, beds, conveyor }: Garden): Promise<void> {
    // `Harvest` copies the list of baskets in its constructor, so it is created only after
    // `bringBaskets()` has finished.
    const harvest = new Harvest(scope, this.content, this.hints, conveyor.baskets);
    this.showHint = () => harvest.showWay();
    await harvest.gather(beds.perses);
    await harvest.cheer();
    await conveyor.takeBaskets();
  }

  private moveCamera({ x, y, scale }: { x: number; y: number; scale: number }): void {
    // x and y are offsets from the centre of the screen, so 0, 0 with the resting zoom restores
    // the pose from the draft.
    const pose = { x: ScreenUtils.centerX + x, y: ScreenUtils.centerY + y, scale };
    void glide(this.scope, this.content.camera, pose, zoom.ms, Easing.inOutCirc);
  }
}
