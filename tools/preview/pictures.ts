/** Returns a picture with a caption. */
function figure(picture: HTMLElement, caption: string): HTMLElement {
  const element = document.createElement('figure');
  const text = document.createElement('figcaption');
  text.textContent = caption;
  element.append(picture, text);
  return element;
}

async function load(path: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = `/static/${path}`;
  await image.decode();
  return image;
}

export async function showPicture(stage: HTMLElement, path: string): Promise<void> {
  const image = await load(path);
  stage.replaceChildren(figure(image, `${image.naturalWidth} × ${image.naturalHeight}`));
}

interface Size {
  w: number;
  h: number;
}
type Place = Size & { x: number; y: number };

interface Frame {
  /** Place in the sheet. `w` and `h` are those of the picture before it was turned. */
  frame: Place;
  rotated?: boolean;
  /** Size in which the picture was drawn. */
  sourceSize?: Size;
  /** Place of the stored part in the whole picture, whose empty margins are left out. */
  spriteSourceSize?: Place;
}

/** Draws a picture of a sheet in the size that it has in the app. */
function drawn(sheet: HTMLImageElement, { frame, rotated, sourceSize = frame, spriteSourceSize }: Frame, scale: number): HTMLCanvasElement {
  const { x, y, w, h } = spriteSourceSize ?? { x: 0, y: 0, ...sourceSize };
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [Math.round(sourceSize.w / scale), Math.round(sourceSize.h / scale)];
  const g = canvas.getContext('2d')!;
  g.scale(1 / scale, 1 / scale);
  g.translate(x, y);
  if (rotated) {
    g.translate(0, h);
    g.rotate(-Math.PI / 2);
    g.drawImage(sheet, frame.x, frame.y, frame.h, frame.w, 0, 0, h, w);
  } else g.drawImage(sheet, frame.x, frame.y, frame.w, frame.h, 0, 0, w, h);
  return canvas;
}

export async function showSheet(stage: HTMLElement, png: string, json: string): Promise<void> {
  const [sheet, { frames, meta }] = await Promise.all([
    load(png),
    fetch(`/static/${json}`).then((answer) => answer.json() as Promise<{ frames: Record<string, Frame>; meta: { scale?: string } }>),
  ]);
  const figures = Object.entries(frames).map(([name, frame]) => {
    const picture = drawn(sheet, frame, Number(meta.scale) || 1);
    return figure(picture, `${name}, ${picture.width} × ${picture.height}`);
  });
  const all = document.createElement('div');
  all.append(...figures);
  stage.replaceChildren(all);
}
