import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { Localization } from '#engine/localization';
import type { Scope } from '#engine/scene';
import { sayAlone } from '#kit/sound/voices';

/** The one voice of characters and wagons: a new line cuts off the last, with all that was still to come of it. */
export class Speaker {
  private line: readonly string[] = [];

  constructor(private readonly scope: Scope) {}

  sayColor(kind: PersType): void {
    void this.say([PersHelper.colorKey(kind)]);
  }

  sayColorName(kind: PersType): void {
    const words = [PersHelper.colorKey(kind), PersHelper.nameKey(kind)];
    void this.say(Localization.isReverseWordOrder() ? words.reverse() : words);
  }

  private async say(line: readonly string[]): Promise<void> {
    this.line = line;
    for (const key of line) if (this.line === line) await sayAlone(this.scope, key);
  }
}
