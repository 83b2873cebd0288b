/** Tests with skeletons and atlases in the formats that the animation editor can export. */
import { beforeAll, expect, test } from 'vitest';
import { makePack } from '#test/files';
import { atlasText, pageFile, skeletonFile } from '#test/skeleton';
import { openStage, pixelOf } from '#test/stage';
import { SkeletonView } from '../animations/skeletonView.ts';
import { Cache } from './cache.ts';
import { Files } from './files.ts';
import { Loader } from './loader.ts';

/** Returns a PNG file for an atlas. In every pixel of the file, red and alpha are 128, and green and blue are 0. */
async function veil(): Promise<Uint8Array> {
  const canvas = new OffscreenCanvas(80, 20);
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#80000080';
  context.fillRect(0, 0, 80, 20);
  return new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer());
}

/** Returns the page as a PNG file of half the size that the atlas gives. */
async function halfPage(): Promise<Uint8Array> {
  const canvas = new OffscreenCanvas(40, 10);
  const page = await createImageBitmap(new Blob([new Uint8Array(await pageFile())]));
  canvas.getContext('2d')!.drawImage(page, 0, 0, 40, 10);
  return new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer());
}

/** Returns a skeleton with a single bone, in the editor's binary format. A text is stored as its length plus one, followed by its letters. */
function binaryFile(): Uint8Array {
  const text = (letters: string) => [letters.length + 1, ...new TextEncoder().encode(letters)];
  const zeros = (count: number) => new Array<number>(count).fill(0);
  const head = [...zeros(8), ...text('4.0.64'), ...zeros(16 + 2)];
  return new Uint8Array([...head, 1, ...text('hip'), ...zeros(32 + 2), ...zeros(8)]);
}

const withSecondPage = (name: string) => atlasText.replace('square2', `\n${name}\nsize: 80, 20\nsquare2`);

beforeAll(async () => {
  await openStage();
  const pack = await makePack({
    'art/page.png': pageFile(),
    'art/veil.png': veil(),
    'art/half.png': halfPage(),
    'art/figure.json': skeletonFile,
    'art/figure.skel': binaryFile(),
    'art/plain.atlas': atlasText,
    'art/premultiplied.atlas': atlasText.replace('size:', 'pma: true\nsize:'),
    'art/two.atlas': withSecondPage('veil.png'),
    'art/astray.atlas': withSecondPage('../art/veil.png'),
  });
  await Files.openPack(pack);
});

async function load(page: string, atlas: string, file = 'figure.json') {
  const cache = new Cache(true);
  await Loader.run(cache, (loader) => loader.addSpine('figure', [`art/${page}.png`], `art/${file}`, `art/${atlas}.atlas`));
  return cache.getSpine('figure');
}

test.for([
  { atlas: 'plain', red: 64 },
  { atlas: 'premultiplied', red: 128 },
])('colours of a $atlas atlas are multiplied by alpha once', async ({ atlas, red }) => {
  expect(pixelOf(new SkeletonView((await load('veil', atlas))!), 0, 0)).toEqual([expect.closeTo(red, -0.5), 0, 0, 128]);
});

test('a page that only the atlas names is loaded from the folder of the atlas, and from nowhere else', async () => {
  const view = new SkeletonView((await load('page', 'two'))!);
  expect([pixelOf(view, 0, 0)[3], pixelOf(view, 17, -40)[3]]).toEqual([255, 128]);
  await expect(load('page', 'astray')).rejects.toThrow('is not a valid page name');
});

test('a page that was saved in a smaller size looks the same', async () => {
  const view = new SkeletonView((await load('half', 'plain'))!);
  expect([pixelOf(view, 0, 0), pixelOf(view, 16, -40)]).toEqual([
    [255, 0, 0, 255],
    [0, 0, 255, 255],
  ]);
});

test('a file named .skel is read as binary', async () => {
  expect((await load('page', 'plain', 'figure.skel'))!.bones.map(({ name }) => name)).toEqual(['hip']);
});

test('skeletons that share a page share its picture', async () => {
  const cache = new Cache(true);
  await Loader.run(cache, (loader) => {
    for (const key of ['a', 'b']) loader.addSpine(key, ['art/page.png'], 'art/figure.json', 'art/plain.atlas');
  });
  expect(cache.getTexture('a0')!.source).toBe(cache.getTexture('b0')!.source);
});
