import { type GameMetadata, packsOf } from '#engine/game/gameMetadata';
import { Files } from '#engine/network/files';
import { clearRoad, turn } from '#engine/network/turn';
import { onMap } from './listedGames.ts';

/**
 * Loads what several games need, before the first game is opened. This is the code of the games' base class, and the packs that at least two games
 * use, such as the characters' voices.
 */
export class CommonGround {
  private packs: readonly string[] = [];

  async load(): Promise<void> {
    await turn();
    await import('#engine/gameBase').catch(() => {});
    const wanted = namedTwice(onMap().flatMap(([, { metadata }]) => packsOf(metadata as GameMetadata)));
    // Releases packs that are not needed any more. After a change of the language, these are the voices of the previous language.
    for (const pack of this.packs) if (!wanted.includes(pack)) Files.letPackGo(pack);
    this.packs = wanted;
    for (const pack of wanted) {
      await clearRoad();
      await Files.keepPack(pack);
    }
  }
}

const namedTwice = (all: readonly string[]): string[] => [...new Set(all.filter((it, i) => all.indexOf(it) !== i))];
