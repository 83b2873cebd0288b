/** Returns a picture with a caption. */
function figure(picture: HTMLElement, caption: string): HTMLElement {
  const element = document.createElement('figure');
  const text = document.createElement('figcaption');
  text.textContent = caption;
  element.append(picture, text);
  return element;
}

export function showPicture(stage: HTMLElement, file: string): void {
  const image = new Image();
  image.onload = () => stage.replaceChildren(figure(image, `${image.naturalWidth} × ${image.naturalHeight}`));
  image.src = file;
}

interface Frame {
  frame: { x: number; y: number; w: number; h: number };
}

export async function showSheet(stage: HTMLElement, file: string): Promise<void> {
  const { frames } = (await (await fetch(`${file}.json`)).json()) as { frames: Record<string, Frame> };
  const all = document.createElement('div');
  for (const [name, { frame }] of Object.entries(frames)) {
    const picture = document.createElement('div');
    const { x, y, w, h } = frame;
    picture.style.cssText = `width: ${w}px; height: ${h}px; background: url("${file}.png") -${x}px -${y}px`;
    all.append(figure(picture, `${name}, ${w} × ${h}`));
  }
  stage.replaceChildren(all);
}
