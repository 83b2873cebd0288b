import { backdrop } from '#components/dialog/backdrop';
import { DB, type DraftNode, type DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { CommonStyles } from '#engine/utils/commonStyles';

/** Callbacks of the switches and buttons of the panel. */
interface Reactions {
  closeSettingsClicked(): void;
  toggleSoundClicked(): void;
  toggleHelperHandClicked(): void;
  toggleLangMenu(): void;
  onLangSelected(language: string): void;
}

export const MUSIC_KEY = 'music.enabled';
export const HAND_KEY = 'helperHand.enabled';
/** The x of the list of languages: hidden behind the panel, and next to it. */
export const LIST_X = { closed: -225, open: 219 };
const FIRST_COLUMN = 11;
const LINE = 58;

export const sliderPicture = (on: boolean): string => (on ? 'zs2_slider_on' : 'zs2_slider_off');
export const handPicture = (on: boolean): string => (on ? 'zs2_settings_helper_hand_on' : 'zs2_settings_helper_hand_off');

const label = (fontSize: number, maxWidth = 0) =>
  CommonStyles.Style({ weight: true, fill: 0xffffff, fontSize, stroke: { color: 0x000000, width: 2 }, align: 'center', maxWidth });

/** Returns the entry of one language: a touch area with the language's own name and flag. */
function languageEntry(code: string, n: number, settings: Reactions): DraftNode {
  const second = n >= FIRST_COLUMN;
  return {
    type: DB.RECT,
    pos: second ? [250, LINE * (n - FIRST_COLUMN)] : [-20, LINE * n],
    rect: { x: -100, y: -30, w: 200, h: 60 },
    beginFill: { color: 0x00ff00, alpha: 0.0001 },
    interactive: true,
    events: { click: () => settings.onLangSelected(code) },
    children: [
      {
        type: DB.TEXT,
        name: `${code}Text`,
        text: Localization.getLoc(`language_${code}`),
        anchor: 0.5,
        style: CommonStyles.Style({ weight: true, fontSize: 25, align: 'center' }),
      },
      { type: DB.SPRITE, name: `lang${code}`, key: `lang_${code}`, pos: [second ? 120 : 115, 0], anchor: 0.5, scale: 0.9 },
    ],
  };
}

/** Returns the panel. The list of languages is behind it and slides out to the side. */
export function settingsDraft(settings: Reactions): DraftRoot {
  const isOn = (key: string) => Game.prefs.getBoolean(key, true);
  const toggleHand = { click: settings.toggleHelperHandClicked };
  return {
    children: [
      backdrop(settings.closeSettingsClicked),
      {
        type: DB.CONTAINER,
        name: 'menu',
        children: [
          {
            type: DB.CONTAINER,
            pos: [0, -50],
            scale: 1.15,
            children: [
              {
                type: DB.CLICKABLE_SPRITE,
                name: 'langMenu',
                key: 'zs2_settings_lang_list_bg',
                pos: [LIST_X.closed, 0],
                anchor: [0, 0.5],
                scale: 0.8,
                children: [
                  {
                    type: DB.CONTAINER,
                    pos: [140, -290],
                    children: Localization.getLanguages().map((code, n) => languageEntry(code, n, settings)),
                  },
                ],
              },
              { type: DB.CLICKABLE_SPRITE, key: 'zs2_settings_background', clickSound: '', anchor: 0.5, scale: 0.8 },
              {
                type: DB.CONTAINER,
                name: 'musicSettingsContainer',
                pos: [0, -94],
                scale: 0.8,
                children: [
                  {
                    type: DB.RICH_TEXT,
                    name: 'musicText',
                    locKey: 'zs2_settings_music',
                    pos: [-100, 0],
                    anchor: [0.5, 0.65],
                    style: label(50, 145),
                  },
                  {
                    type: DB.CLICKABLE_SPRITE,
                    name: 'soundToggleButton',
                    key: sliderPicture(isOn(MUSIC_KEY)),
                    pos: [65, 0],
                    anchor: 0.5,
                    events: { click: settings.toggleSoundClicked },
                  },
                ],
              },
              {
                type: DB.CONTAINER,
                name: 'helperHandSettingsContainer',
                pos: [0, 120],
                scale: 0.8,
                children: [
                  {
                    type: DB.CLICKABLE_SPRITE,
                    name: 'helperHandToggleIcon',
                    key: handPicture(isOn(HAND_KEY)),
                    pos: [-98, 0],
                    anchor: 0.5,
                    events: toggleHand,
                  },
                  {
                    type: DB.CLICKABLE_SPRITE,
                    name: 'helperHandToggleButton',
                    key: sliderPicture(isOn(HAND_KEY)),
                    pos: [65, 0],
                    anchor: 0.5,
                    events: toggleHand,
                  },
                ],
              },
              {
                type: DB.CONTAINER,
                children: [
                  { type: DB.RICH_TEXT, locKey: 'settings_lang', pos: [-15, 0], anchor: [1, 0.5], style: label(40) },
                  {
                    type: DB.TEXT_BUTTON,
                    name: 'langMenuButton',
                    frames: { out: 'zs2_settings_button_lang' },
                    pos: [120, 3],
                    anchor: 0.5,
                    scale: 0.7,
                    textAnchor: 0.5,
                    style: CommonStyles.Style({ weight: true, fill: 0xffff00, fontSize: 25, align: 'center' }),
                    events: { click: settings.toggleLangMenu },
                    children: [
                      {
                        type: DB.SPRITE,
                        name: 'langSelectSlider',
                        key: 'zs2_settings_languge_slider',
                        pos: [125, 0],
                        anchor: 0.5,
                        scale: 0.9,
                      },
                    ],
                  },
                ],
              },
            ],
          },
          {
            type: DB.BUTTON,
            frames: { out: 'zs2_close_button' },
            pos: [-275, -375],
            anchor: 0.5,
            scale: 0.8,
            events: { click: settings.closeSettingsClicked },
          },
        ],
      },
    ],
  };
}
