import { DB } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Scene, type SceneData } from '#engine/scene';
import { CLICK_SOUND } from '#engine/ui/click';
import { setUp } from '../app/latecomers.ts';
import { load, readSettings } from '../app/lobbyFiles.ts';
import { Overlay } from '../app/overlay.ts';

const id = new URLSearchParams(location.search).get('game')!;

/** Opens a single game without the map. When the child leaves the game, it is opened again. */
export class OneGameScene extends Scene {
  static override readonly typeName = 'OneGameScene';

  override async create(): Promise<void> {
    const { input, helperHand, fanfares, levelProgress, gamesRegistry, renderer } = Game;
    await Promise.all([
      readSettings(),
      Localization.ready(),
      load((loader) => {
        loader.addSound(CLICK_SOUND, 'static/audio/ui/1_tap.mp3');
        loader.addFont('Quib Round Bold', 'static/fonts/quib_round_bold.woff2');
      }),
      gamesRegistry.addGame({ name: id, type: 'game', available: true, baseUrl: '' }),
    ]);
    new Overlay();
    for (const service of [input, helperHand, fanfares]) service.subscribe();
    for (const service of [helperHand, fanfares, levelProgress]) void setUp(service);
    const text = `Opening "${id}". If nothing happens, see the browser's console.`;
    this.build({ children: [{ type: DB.TEXT, text, style: { fontSize: 44 }, pos: [100, 100] }] });
    renderer.enable();
  }

  /** Opens the game, unless this scene is shown because the game could not be opened. */
  override show(data?: SceneData): void {
    super.show();
    if (!data || data.previous) Game.sceneManager.switch(`game_${id}`);
  }
}
