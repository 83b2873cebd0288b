import { deployment } from '../deployment.ts';
import type { OldPrefs } from './oldFiles.ts';

const oldFiles = () => import('./oldFiles.ts');
const mappers = () => import('./mappers.ts');

/**
 * Takes over the preferences of the three earlier apps. By default, nothing is migrated: an app that replaces one of them must
 * call its reader, its mapper and `clearFiles` in `migrate`. Their code is loaded only then.
 */
export class Migration {
  packageName = deployment.oldPackageName;

  /** The app waits for this before it counts a launch. */
  async migrate(): Promise<void> {}

  async parseLocalPrefs(): Promise<OldPrefs | undefined> {
    return (await oldFiles()).readLocalPrefs();
  }
  async parseAndroidPrefs(): Promise<OldPrefs | undefined> {
    return (await oldFiles()).readAndroidPrefs(this.packageName);
  }
  async parseiOSPrefs(): Promise<OldPrefs | undefined> {
    return (await oldFiles()).readIOSPrefs(this.packageName);
  }

  parsePrefs(prefs: OldPrefs): Promise<void> {
    return this.moveZS2Prefs(prefs);
  }
  async moveZS2Prefs(prefs: OldPrefs): Promise<void> {
    (await mappers()).moveZS2Prefs(prefs);
  }
  async moveCrumbixPrefs(prefs: OldPrefs): Promise<void> {
    (await mappers()).moveCrumbixPrefs(prefs);
  }
  async moveZS3Prefs(prefs: OldPrefs): Promise<void> {
    (await mappers()).moveZS3Prefs(prefs);
  }

  async clearFiles(): Promise<void> {
    await (await oldFiles()).clearFiles(this.packageName);
  }
}
