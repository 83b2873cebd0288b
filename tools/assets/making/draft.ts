import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

/** Begins the error of a full disk, or of a folder that is write-protected. */
export const UNWRITABLE = 'The folder .cache/ cannot be written';

/** Writes files into a new folder of .cache/, which gets its final name when it is complete. */
export async function writeDraft(folder: string, files: Readonly<Record<string, Uint8Array | string>>): Promise<void> {
  try {
    await mkdir(folder, { recursive: true });
    // Without `flush`, a power failure could leave an empty file under a name that says that it is complete.
    for (const [name, data] of Object.entries(files)) await writeFile(join(folder, name), data, { flush: true });
  } catch (error) {
    const [reason] = (error as Error).message.split(',');
    throw new Error(`${UNWRITABLE}: ${reason}`);
  }
}
