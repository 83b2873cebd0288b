/** Shows all generated files: skeletons with their animations, sheets, pictures and sounds. Open /preview.html while `npm start` runs. */
import { showPicture, showSheet } from './pictures.ts';
import { showSkeleton } from './skeletons.ts';

const search = document.querySelector<HTMLInputElement>('#search')!;
const list = document.querySelector('#files')!;
const stage = document.querySelector<HTMLElement>('#show')!;

const catalogue = await fetch('/catalogue.json');
if (!catalogue.ok) stage.textContent = await catalogue.text();
const paths = new Set((await catalogue.json()) as string[]);

/** Returns a function that shows the file. The other files with the same name tell whether a .png file is a picture, a sheet or a skeleton. */
function viewOf(path: string): (() => unknown) | undefined {
  const [, name = '', extension] = /^(.*)\.(\w+)$/.exec(path) ?? [];
  const has = (other: string) => paths.has(`${name}.${other}`);
  if (extension === 'mp3') return () => new Audio(`/static/${path}`).play();
  if (extension !== 'png' && extension !== 'jpg') return undefined;
  if (extension === 'jpg' || !has('json')) return () => showPicture(stage, `/static/${path}`);
  return () => (has('atlas') ? showSkeleton : showSheet)(stage, `/static/${name}`);
}

const buttons = [...paths].flatMap((path) => {
  const show = viewOf(path);
  if (!show) return [];
  const button = document.createElement('button');
  button.textContent = path;
  button.onclick = () => {
    list.querySelector('[aria-current]')?.removeAttribute('aria-current');
    button.setAttribute('aria-current', 'true');
    location.hash = path;
    show();
  };
  return [button];
});

function filter(): void {
  list.replaceChildren(...buttons.filter((button) => button.textContent!.includes(search.value)));
}
search.oninput = filter;
filter();
buttons.find((button) => `#${button.textContent}` === location.hash)?.click();
