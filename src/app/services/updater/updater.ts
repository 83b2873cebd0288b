import { isSafeName } from '#engine/fs';
import { Game } from '#engine/game';
import { getPhone } from '#engine/platform/phone';
import { Logger } from '#engine/utils/logger';
import { OWN_VERSION } from '#engine/version';

/** Downloads the version of the app that the settings specify. The new version starts when the child next returns to the app. */
export class Updater {
  private pendingUpdate = false;
  private tidied?: Promise<void>;

  constructor() {
    // Browsers need no updater, because the website always has the latest version.
    if (!getPhone().findFile) return;
    Game.broadcast.once('remotes.activate', () => void this.check());
    Game.broadcast.subscribe('application.resume', () => this.pendingUpdate && location.reload());
    this.tidied = this.cleanup().catch((error) => Logger.error(`Updater: cleanup failed: ${error}`));
  }

  /** Removes archives, and all versions except the one whose page is open. */
  private async cleanup(): Promise<void> {
    const { fs } = Game;
    if (!(await fs.existsDir('/app'))) return;
    for (const path of await fs.fs.list('/app')) {
      Logger.log(`Updater: entry:${path}`);
      if (path.endsWith('.zip')) {
        Logger.warn(`delete ${path}`);
        await fs.remove(path);
      } else if (path.endsWith('/') && !location.pathname.includes(`/files${fs.fs.dirname(path)}`)) {
        Logger.log(`delete ${path}`);
        await fs.removeDir(path);
      }
    }
  }

  private async check(): Promise<void> {
    const { remotes } = Game;
    const version = String((await remotes.getString('app_core_version')) || '');
    const base = await remotes.getString('app_base_url');
    if (!version || version === '0' || !base || version === OWN_VERSION) return;
    try {
      if (!isSafeName(version)) throw new Error(`Updater: ${JSON.stringify(version)} is not a valid version`);
      await this.tidied;
      const { install } = await import('./install.ts');
      if (!(await install(version, base))) return;
      this.pendingUpdate = true;
      Logger.log('Updater: waiting for restart...');
    } catch (error) {
      const { message, cause } = error as Error;
      Logger.error(message, ...(cause ? [String(cause)] : []));
    }
  }
}
