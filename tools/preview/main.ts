/** Shows all pictures, sheets, skeletons and sounds as the app gets them. Open /preview.html while `npm start` runs. */
import type { Shown } from '../assets/own/shown.ts';
import { showPicture, showSheet } from './pictures.ts';
import { showSkeleton } from './skeletons.ts';

const search = document.querySelector<HTMLInputElement>('#search')!;
const list = document.querySelector('#files')!;
const origin = document.querySelector('#origin')!;
const stage = document.querySelector<HTMLElement>('#show')!;

/** `findings` has a sentence for each file that cannot be made, and for each own file that cannot be used or is not used. */
interface Catalogue {
  shown: Shown[];
  findings: string[];
}

const answer = await fetch('/catalogue.json');
if (!answer.ok) stage.textContent = await answer.text();
const { shown, findings } = (await answer.json()) as Catalogue;

/** Says where the files come from, and under which names an artist has to save others. */
function originOf({ path, json, atlas, own, fault }: Shown): string {
  if (fault) return `Generated, because yours cannot be used. ${fault}`;
  if (own.length) return `Yours: ${own.join(', ')}`;
  const names = [atlas, json].flatMap((file) => (file ? `assets/${file}` : []));
  const sharing = atlas ? shown.filter((it) => it.atlas === atlas && it.path !== path) : [];
  const shared = sharing.length
    ? ` The atlas also needs the pictures of ${sharing.map((it) => it.path.replace(/.*\//, '')).join(', ')}.`
    : '';
  if (names.length) return `Generated. To replace it, export ${names.join(' and ')}, with the picture in the same folder.${shared}`;
  return `Generated. To replace it, save yours as assets/${path}`;
}

async function show(it: Shown): Promise<void> {
  origin.textContent = originOf(it);
  try {
    if (!it.png) {
      stage.replaceChildren();
      await new Audio(`/static/${it.path}`).play();
    } else if (it.atlas) await showSkeleton(stage, it);
    else if (it.json) await showSheet(stage, it.png, it.json);
    else await showPicture(stage, it.png);
  } catch (error) {
    stage.textContent = (error as Error).message;
  }
}

const buttons = shown.map((it) => {
  const button = document.createElement('button');
  button.textContent = it.path;
  button.classList.toggle('own', it.own.length > 0);
  button.onclick = () => {
    list.querySelector('[aria-current]')?.removeAttribute('aria-current');
    button.setAttribute('aria-current', 'true');
    location.hash = it.path;
    void show(it);
  };
  return button;
});

function filter(): void {
  list.replaceChildren(...buttons.filter((button) => button.textContent!.includes(search.value)));
}
search.oninput = filter;
filter();
stage.replaceChildren(...findings.map((finding) => Object.assign(document.createElement('p'), { textContent: finding })));
buttons.find((button) => `#${button.textContent}` === location.hash)?.click();
