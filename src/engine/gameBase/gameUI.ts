import { EventEmitter } from 'eventemitter3';
import type { Container } from 'pixi.js';
import { type Built, DB, DraftBuilder, type DraftContent, type DraftNode } from '../draftBuilder/draftBuilder.ts';
import { Easing } from '../easing.ts';
import { Game } from '../game/index.ts';
import { type Scene, SceneState } from '../scene/scene.ts';
import { Scope } from '../scene/scope.ts';
import type { Button } from '../ui/button.ts';
import { AlignUtils } from '../utils/alignUtils.ts';
import { ScreenUtils } from '../utils/screenUtils.ts';

const FLIGHT_MS = 700;
const CHOICE_MS = 4000;
/** Distance from the edges of the screen to the centre of a button, in pixels. */
const EDGE = { x: 95, y: 35 };

interface Buttons {
  exitButton: Button;
  nextButton: Button;
  nextButtonRound: Button;
  replayButton: Button;
  replayButtonRound: Button;
}

type Action = 'close' | 'next' | 'restart';

const areParentsAsked = (): boolean =>
  [Game.stage.rateUs, Game.stage.parentalGate].some(({ children }) => children.some(({ visible }) => visible));

/** The buttons of every game: exit, next and replay. After the celebration, round versions of next and replay fly to the centre of the screen. */
export class GameUI extends EventEmitter<{ 'exit.click': []; 'next.click': []; 'replay.click': [] }> {
  private actionSelected = false;
  /** Whether the screen is being covered, because another scene will follow. */
  private isLeaving = false;
  /** Button that is pressed automatically if the child chooses none after the celebration. */
  private autoAction: Action | undefined = 'restart';
  private readonly content: DraftContent<Buttons>;
  private readonly ignoreBackButton: () => void;
  /** Owns the animation of the round buttons and the timer for the automatic choice. */
  private finale?: Scope;

  constructor(
    private readonly scene: Scene<unknown>,
    parent: Container,
  ) {
    super();
    this.content = DraftBuilder.build<Buttons>({ name: 'gameUIContainer', children: this.buttons() }, parent).content;
    void Game.remotes.getString('app_gp_endAction').then((action) => (this.autoAction = action as Action | undefined));
    // The phone's back button is ignored until the game is visible.
    this.ignoreBackButton = scene.scope.on('input.backbutton', () => scene.state === SceneState.RUNNING && this.onExitClick());
  }

  private buttons(): DraftNode[] {
    const scale = Game.renderer.config.ultraWide ? 0.5 : 0.4;
    const button = (name: string, frame: string, click: () => void, place: (button: Built<Button>) => void, visible = true): DraftNode => ({
      type: DB.BUTTON,
      name,
      frames: { out: frame },
      anchor: 0.5,
      scale,
      visible,
      events: { click, create: place },
    });
    const atRight = (next: Button) => AlignUtils.alignPx(next, -EDGE.x, EDGE.y);
    const besideNext = (replay: Built<Button>) => AlignUtils.alignPx(replay, -EDGE.x, 0, replay.content.nextButton);
    return [
      button('exitButton', 'zs2_back_button', this.onExitClick, (exit) => AlignUtils.alignPx(exit, EDGE.x, EDGE.y)),
      button('nextButton', 'zs2_btn_next', this.onNextClick, (next) => {
        atRight(next);
        next.scale.x *= -1;
      }),
      button('nextButtonRound', 'zs2_btn_next_round', this.onNextClick, atRight, false),
      button('replayButton', 'zs2_btn_replay', this.onReplayClick, besideNext),
      button('replayButtonRound', 'zs2_btn_replay_round', this.onReplayClick, besideNext, false),
    ];
  }

  /** Moves the round buttons to the centre of the screen. If the child presses neither, one of them is pressed automatically after a while. */
  showFinishButtonsAnimation(whenThere?: () => void): void {
    if (this.isLeaving) return;
    // An earlier press of a button counts only while the dialog that it opened for parents is still visible. Otherwise, the dialog was cancelled and
    // the game has continued.
    this.actionSelected &&= areParentsAsked();
    const { nextButton, replayButton, nextButtonRound, replayButtonRound } = this.content;
    const scope = (this.finale ??= new Scope());
    this.scene.scope.own(() => scope.end());
    const y = ScreenUtils.centerY;
    nextButton.visible = replayButton.visible = false;
    nextButtonRound.visible = replayButtonRound.visible = true;
    const grow = (button: Button, x: number) => {
      void scope.move(button.scale, { x: 1, y: 1 }, FLIGHT_MS, Easing.outExpo);
      return scope.tween(button).to({ x, y }, FLIGHT_MS).easing(Easing.outExpo).start();
    };
    grow(replayButtonRound, ScreenUtils.centerX - 150);
    grow(nextButtonRound, ScreenUtils.centerX + 150).once('complete', () => {
      if (this.actionSelected) return;
      scope.after(CHOICE_MS, () => void this.chooseByItself(scope));
      whenThere?.();
    });
  }

  private async chooseByItself(scope: Scope): Promise<void> {
    const { nextButtonRound, replayButtonRound } = this.content;
    const isNext = this.autoAction === 'next';
    if (this.actionSelected || !(isNext || this.autoAction === 'restart')) return;
    await (isNext ? nextButtonRound : replayButtonRound).animate();
    if (scope.ended || this.actionSelected) return;
    if (isNext) this.onNextClick();
    else this.onReplayClick();
  }

  readonly onExitClick = (): void => {
    this.emit('exit.click');
    this.leave('close', () => Game.sceneManager.switchBack({}, true));
  };

  private get game(): string {
    return this.scene.name.replace(/^game_/, '');
  }

  /** Name of the next game's scene, or "" if there is none. */
  private get nextScene(): string {
    const { gamesRegistry } = Game;
    const next = gamesRegistry.getMeta(gamesRegistry.getNextGameName(this.game));
    return next && 'sceneName' in next ? next.sceneName : '';
  }

  /** Starts to load the next game, because the child may choose it. */
  expectNext(): void {
    if (Game.gamesRegistry.isListed(this.game)) Game.sceneManager.expect(this.nextScene);
  }

  readonly onNextClick = (): void => {
    this.emit('next.click');
    Game.memory.setString('minigame.source', 'next');
    const { sceneManager } = Game;
    const name = this.nextScene;
    sceneManager.expect(name);
    // If the list has only one game, "next" starts it again.
    this.leave('next', name === this.scene.name ? this.replay : () => sceneManager.switch(name, {}, false, true));
  };

  readonly onReplayClick = (): void => {
    this.emit('replay.click');
    this.leave('restart', this.replay);
  };

  private readonly replay = (): void => this.scene.reset(() => Game.broadcast.publish('overlay.hide'));

  /**
   * Leaves the game: may ask parents for a rating, covers the screen, may show an advertisement, and then changes the scene. Each
   * step waits for the reply to the previous one, and is skipped if the game has ended meanwhile.
   */
  private leave(action: Action, changeScene: () => void): void {
    const { scope, typeName } = this.scene;
    const { broadcast, memory } = Game;
    const onceThere = (step: () => void) => () => {
      if (!scope.ended) step();
    };
    this.actionSelected = true;
    memory.setString('gameUI.lastAction', action);
    const source = action === 'restart' ? 'gameRestart' : 'gameFinish';
    const advertise = () => broadcast.ask('ads.interstitial.show', (shown) => [typeName, source, shown], onceThere(changeScene));
    const cover = () => {
      this.isLeaving = true;
      broadcast.ask('overlay.show', (covered) => [covered], onceThere(advertise));
    };
    broadcast.ask('rateus.show', (callback) => [{ type: 'menu', callback }], onceThere(cover));
  }

  destroy(): void {
    this.finale?.end();
    this.finale = undefined;
    this.ignoreBackButton();
    this.removeAllListeners();
  }
}
