import { type GameMetadata, packsOf } from '#engine/game/gameMetadata';
import { Files } from '#engine/network/files';
import { insist } from '#engine/network/insist';
import { clearRoad, turn } from '#engine/network/turn';
import { listed } from './listedGames.ts';

/**
 * Loads what several games need, before the first game is opened. This is the code of the games' base class, and the packs that at least two games
 * use, such as the characters' voices.
 */
export class CommonGround {
  private code?: Promise<void>;
  private packs: readonly string[] = [];

  async load(): Promise<void> {
    await turn();
    await (this.code ??= insist(() => import('#engine/gameBase')));
    const wanted = namedTwice(listed().flatMap(([, { metadata }]) => packsOf(metadata as GameMetadata)));
    const known = this.packs;
    this.packs = wanted;
    // Releases packs that are not needed any more. After a change of the language, these are the voices of the previous language.
    for (const pack of known) if (!wanted.includes(pack)) Files.letPackGo(pack);
    for (const pack of wanted) if (!known.includes(pack)) await insist(() => this.keep(pack));
  }

  private async keep(pack: string): Promise<void> {
    await clearRoad();
    if (this.packs.includes(pack)) await Files.keepPack(pack);
  }
}

const namedTwice = (all: readonly string[]): string[] => [...new Set(all.filter((it, i) => all.indexOf(it) !== i))];
