/** Decides which apps are promoted, and in which order. */
import { isSafeName } from '#engine/fs';
import { shuffled } from '#engine/utils/random';
import type { ServerFiles } from './serverFiles.ts';

export interface CrossApp {
  _tag: string;
  _currentTag?: string;
  storeId: string;
  countries: string[];
  disabled?: boolean;
  /** Index in the server's list of priorities. The app with the highest priority has index 0. */
  z: number;
  weight: number;
  /** `icon` and `banner` are codes of picture bundles. `languages` contains the codes of the languages for which there are special pictures. */
  icon: string;
  banner: string;
  languages: number[];
}

export enum Order {
  AS_LISTED,
  BY_WEIGHT,
  BY_CHANCE,
}

const ENGLISH = 1;
const crossLanguageCodes: Record<string, number> = {
  en: ENGLISH,
  ru: 2,
  ja: 3,
  fr: 4,
  es: 5,
  it: 6,
  pt: 7,
  de: 8,
  zh: 9,
  kr: 10,
  tr: 11,
  uk: 12,
  hi: 13,
  id: 14,
  ms: 15,
};

const languageOf = (locale: string): string => locale.split('-')[0]!;
const codeOf = (locale: string): number => crossLanguageCodes[languageOf(locale)] ?? 0;

export const tagOf = (app: Pick<CrossApp, '_tag' | '_currentTag'>): string => app._currentTag || app._tag;

/** Returns the name of the folder with the app's pictures for this locale. The folder "uni" is for all languages without special pictures. */
export const pictureLanguage = ({ languages }: CrossApp, locale: string): string =>
  codeOf(locale) > ENGLISH && languages.includes(codeOf(locale)) ? languageOf(locale) : 'uni';

export function buildList(files: ServerFiles, user: { locale: string; store: 'apple' | 'google'; isPaying: boolean }): CrossApp[] {
  const lists = files.priorities.find(({ userType }) => userType === Number(user.isPaying))?.languages ?? [];
  const listFor = (code: number) => lists.find(({ language }) => language === code);
  const { tags = [] } = listFor(codeOf(user.locale)) ?? listFor(0) ?? {};
  return tags.flatMap(({ tag, weight = 0 }, z): CrossApp[] => {
    const record = files.identifiers.findLast((app) => tagOf(app) === tag);
    if (!record) return leaveOut(console.warn, `No application with tag ${tag}`);
    const { _tag, _currentTag } = record;
    const bundleOf = (name?: string) => files.bundles.find(({ appTag }) => appTag === name);
    const bundle = (_currentTag && bundleOf(_currentTag)) || bundleOf(_tag);
    if (!bundle) return leaveOut(console.error, `no bundle for app: ${_tag}`);
    const [icon, banner] = [String(bundle.icoBundleCode), String(bundle.bannerBundleCode)];
    // Unsafe names are rejected, because these names become folders on the device.
    if (![tag, icon, banner].every(isSafeName)) return leaveOut(console.error, `no usable names for app: ${JSON.stringify(tag)}`);
    const named = files.countries.find((app) => app._tag === _tag)?.[`_${user.store}`];
    const countries = named?.length ? named : ['ALL'];
    const storeId = String((user.store === 'apple' ? record._appleId : record._googlePackageName) ?? '');
    return [
      {
        _tag,
        _currentTag,
        storeId,
        countries,
        disabled: countries[0] === 'UN',
        z,
        weight,
        icon,
        banner,
        languages: bundle.languages ?? [],
      },
    ];
  });
}

function leaveOut(log: (line: string) => void, why: string): [] {
  log(why);
  return [];
}

const weightOf = (apps: readonly CrossApp[]): number => apps.reduce((sum, { weight }) => sum + weight, 0);

/**
 * Returns the apps in the order in which they are offered this time. With `BY_WEIGHT`, the order is random, but a higher weight makes an earlier
 * position more likely.
 */
export function inOrder(apps: readonly CrossApp[], order: Order): CrossApp[] {
  if (order === Order.BY_CHANCE) return shuffled(apps);
  if (order !== Order.BY_WEIGHT) return [...apps];
  const left = [...apps];
  return apps.map(() => {
    let lot = Math.random() * weightOf(left);
    const drawn = left.findIndex(({ weight }) => (lot -= weight) < 0);
    return left.splice(Math.max(drawn, 0), 1)[0]!;
  });
}

/**
 * Returns the new list after a visit to the app's store page. In a list with a fixed order, the app moves `shifting` positions towards
 * the end. With `BY_WEIGHT`, half of its weight is divided among the other apps.
 */
export function afterVisit(list: readonly CrossApp[], tag: string, order: Order, shifting: number): CrossApp[] {
  const at = list.findIndex((app) => tagOf(app) === tag);
  const visited = list[at];
  const others = list.filter((app) => app !== visited);
  if (visited && order === Order.AS_LISTED) {
    others.splice(Math.max(0, at + shifting), 0, visited);
    return others;
  }
  if (!visited || order !== Order.BY_WEIGHT || !weightOf(others)) return [...list];
  const half = visited.weight / 2;
  return list.map((app) => ({ ...app, weight: app === visited ? half : app.weight * (1 + half / weightOf(others)) }));
}
