import type { Graphics } from 'pixi.js';

/** A minimal game for tests in which it does not matter which game runs. Three taps win it, and it needs no files. */
export const PLAIN_GAME = 'plain';

/** Runs in the page. Registers the plain game under this ID, as if it were one of the games that the app contains. */
export function carryPlainGame(id: string): void {
  const { shipped } = window.game.gamesRegistry;
  const { get, lend } = shipped;
  const typeName = 'PlainGame';
  const metadata = { sceneName: `game_${id}`, baseUrl: '', bannerColor: 0x7fcdf6, bannerSceneScale: false };

  const load = async () => {
    const lent = await lend();
    const { GameBase } = lent['#engine/gameBase'] as typeof import('#engine/gameBase');
    const { Graphics } = lent['pixi.js'] as typeof import('pixi.js');
    return class PlainGame extends GameBase {
      static override readonly typeName = typeName;
      static override readonly metadata = metadata;
      private dots: Graphics[] = [];

      override async create(): Promise<void> {
        await super.create();
        this.dots = [0.25, 0.5, 0.75].map((x) => {
          const { width, height } = window.game.config.scene;
          const dot = this.root.addChild(new Graphics({ eventMode: 'static', x: x * width, y: height / 2 }));
          dot.circle(0, 0, 100).fill(0xff5d5d);
          return dot.once('pointerdown', () => this.pop(dot));
        });
      }

      override show(): void {
        super.show();
        const { broadcast } = window.game;
        this.scope.on('helperHand.ready', () => {
          const [next] = this.dots;
          if (next) broadcast.publish('helperHand.tap', next.getGlobalPosition());
        });
        this.scope.own(() => broadcast.publish('helperHand.deactivate'));
        broadcast.publish('helperHand.activate', {});
      }

      private pop(dot: Graphics): void {
        this.dots = this.dots.filter((other) => other !== dot);
        dot.destroy();
        if (!this.dots.length) this.finish();
      }
    };
  };
  shipped.get = async (name) => (name === id ? { typeName, metadata, load: load as never } : get(name));
}
