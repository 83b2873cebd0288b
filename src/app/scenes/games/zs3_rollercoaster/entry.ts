/*
 * Runs one round, from the choice of the passengers to the end of the game. `start` fixes the list
 * of passengers, on which the loaded files, the length of the train and the photos depend.
 * `create` builds the park and connects the train, the passengers and the camera. `show` then
 * opens the tunnel after a delay and starts `play`, which goes through the stages one after the
 * other.
 */
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomInt, someOf } from '#engine/utils/random';
import { preloadCast } from '#kit/counting/numberGame';
import { CameraController } from '#kit/motion/camera';
import { Music } from '#kit/sound/loop';
import { wordFolder } from '#kit/sound/voices';
import { Column, DynamicBackground, layTrack } from './backdrop.ts';
import { cameraSettings, columns, endGameDelay, openTunnelTime, ordinalKey, passengers, persesMinCount, resources } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { CAR_PLACES } from './layout.ts';
import { PersController } from './persController.ts';
import { takePhotos } from './photo.ts';
import { Train } from './train.ts';

/**
 * Passengers with numbers hop up to a roller coaster. Its cars open one after the other, and the child puts the passenger with the same number into
 * each. Then the train rides, and two photos are taken.
 */
export default class Rollercoaster extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /** The passengers in the order of their numbers. */
  private persTypes!: readonly PersType[];
  private cameraController!: CameraController;
  private train!: Train;

  override start(): void {
    // Chosen before `super.start()`, because `preload` and `create` read this list. There are 3 to
    // 10 passengers, as the train has ten places.
    this.persTypes = someOf(passengers, randomInt(persesMinCount, CAR_PLACES));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadCast(this.loader, { kinds: this.persTypes, numbers: [] });
    // Counts from 1, like the plates: five passengers need `ordinal_1` to `ordinal_5`.
    // `PersController` says them by the same keys.
    for (let number = 1; number <= this.persTypes.length; number++)
      this.loader.addSound(ordinalKey(number), `${wordFolder('ordinal')}${number}.mp3`);
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope, persTypes } = this;
    const nodes = this.build(draft()).content;
    this.cameraController = new CameraController(scope, nodes.rollercoasterContainer, cameraSettings());
    this.train = nodes.trainContainer.addChild(new Train(scope, nodes, persTypes.length));
    // The train has to exist by now, because each passenger looks up its car by number. The
    // constructor already starts the spawning: the first of three passengers comes after 1800 ms,
    // the first of ten after 600 ms.
    new PersController(scope, nodes, this.train, persTypes).ring.once('tunnel.empty', () => this.closeTunnel());
    const backdrop = new DynamicBackground(nodes.dynamicBackground);
    scope.listen(Game.time, 'update', (dt: number) => backdrop.update(dt));
    layTrack(nodes);
    // The first two entries are the position. The rest, which is the type, the height and the
    // optional flag value, goes to the column as it is.
    for (const [x, y, ...look] of columns) nodes.columnsContainer.addChild(new Column(...look)).position.set(x, y);
  }

  override show(): void {
    super.show();
    this.cameraController.defaultPos(0);
    new Music(this.scope, 'bg_music').start();
    this.scope.after(openTunnelTime, () => this.openTunnel());
    void this.play();
  }

  private async play(): Promise<void> {
    const { scope, train } = this;
    await train.show();
    await scope.next(train, 'full');
    await train.ride(this.cameraController);
    await takePhotos(scope, this.content, this.persTypes);
    // `takePhotos` resolves at the flash of the second photo, which then takes 100 + 1000 ms to
    // appear. That leaves about 900 of these 2000 ms to look at it.
    await scope.wait(endGameDelay);
    this.finish();
  }

  private openTunnel(): void {
    this.content.tunnel.play('Tunnel');
    this.scope.play('tunnel');
  }

  private closeTunnel(): void {
    // The opening animation, played backwards on the same track.
    this.content.tunnel.addTrack(0, 'Tunnel').reverse = true;
    this.scope.play('tunnel');
  }
}
