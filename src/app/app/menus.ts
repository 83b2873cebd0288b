import type { Container } from 'pixi.js';
import { Game } from '#engine/game';
import { queueMenuSheet } from '#engine/ui/menuSheet';
import { ExitMenu } from './exitMenu.ts';
import { loadForMap } from './lobbyFiles.ts';
import { Settings } from './settings.ts';

export interface MenuNodes {
  exitMenuContainer: Container;
  settingsContainer: Container;
  privacyPolicyContainer: Container;
}

/** Time for which a menu may wait for its pictures, in milliseconds. Later, it would open in front of a child who is doing something else. */
const PATIENCE_MS = 5000;

/** The settings and the exit menu. Their pictures are loaded after the map. */
export class Menus {
  private settings?: Settings;
  private exitMenu?: ExitMenu;
  private arrive = () => {};
  /** Resolves when the pictures of the menus have been loaded. */
  private readonly ready = new Promise<void>((done) => (this.arrive = done));

  /** `isOnMap` returns whether the map is visible. */
  constructor(
    private readonly nodes: MenuNodes,
    private readonly isOnMap: () => boolean,
  ) {}

  /** Loads the pictures of the menus. */
  load(): Promise<void> {
    return loadForMap(queueMenuSheet, this.arrive);
  }

  openSettings(): Promise<void> {
    return this.open(() => {
      if (!this.settings) {
        this.settings = new Settings(this.nodes.settingsContainer);
        this.settings.show();
      }
      this.settings.open();
    });
  }

  askToExit(): Promise<void> {
    return this.open(() => {
      this.exitMenu ??= new ExitMenu(this.nodes.exitMenuContainer);
      this.exitMenu.show();
    });
  }

  /** Opens a menu when its pictures have been loaded, unless this takes too long, or something else has covered the map in the meantime. */
  private async open(show: () => void): Promise<void> {
    const askedAt = performance.now();
    await this.ready;
    if (this.isMapFree && performance.now() - askedAt < PATIENCE_MS) show();
  }

  /** Whether no menu, dialog or game covers the map. If several buttons are tapped at the same time, this is true only for the first. */
  get isMapFree(): boolean {
    const { stage } = Game;
    const { exitMenuContainer, settingsContainer, privacyPolicyContainer } = this.nodes;
    const above = stage.children.slice(stage.getChildIndex(stage.ageSurvey)).flatMap(({ children }) => children);
    return this.isOnMap() && ![exitMenuContainer, settingsContainer, privacyPolicyContainer, ...above].some(({ visible }) => visible);
  }

  /** Closes the open menu. Returns false if there is none. */
  close(): boolean {
    if (this.settings?.isOpen) this.settings.conceal();
    else if (this.exitMenu?.isOpen) this.exitMenu.hide();
    else return false;
    return true;
  }

  /** Marks the current language in the settings. Called when the map is shown. */
  show(): void {
    this.settings?.show();
  }

  /** Stops the animations of the settings. Called when the child leaves the map. */
  hide(): void {
    this.settings?.hide();
  }
}
