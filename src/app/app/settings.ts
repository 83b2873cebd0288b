import type { Container, Sprite, Text } from 'pixi.js';
import { popUp } from '#components/dialog/backdrop';
import { DraftBuilder, type DraftContent } from '#engine/draftBuilder/draftBuilder';
import type { ClickableSprite } from '#engine/draftBuilder/widgets/clickableSprite';
import type { TextButton } from '#engine/draftBuilder/widgets/textButton';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Tween, type TweenValues } from '#engine/utils/tween';
import { HAND_KEY, handPicture, LIST_X, MUSIC_KEY, settingsDraft, sliderPicture } from './settingsDraft.ts';

const NAME_COLOUR = 0xffffff;
const CHOSEN_COLOUR = 0xffff00;

interface Nodes {
  soundToggleButton: ClickableSprite;
  helperHandToggleButton: ClickableSprite;
  helperHandToggleIcon: ClickableSprite;
  menu: Container;
  langMenu: ClickableSprite;
  langMenuButton: TextButton;
  langSelectSlider: Sprite;
}

/** The settings panel, with switches for the music and the helper hand, and the list of languages. */
export class Settings {
  private readonly content: DraftContent<Nodes>;
  private tweens: Tween[] = [];
  private isListOpen = false;

  constructor(private readonly container: Container) {
    this.content = DraftBuilder.build<Nodes>(settingsDraft(this), container).content;
  }

  get isOpen(): boolean {
    return this.container.visible;
  }

  open(): void {
    popUp(this.container, this.content.menu);
  }

  /** Marks the current language in the list. Called when the lobby is shown. */
  show(): void {
    this.onLangSelected(Localization.lang);
  }

  /** Stops the panel's animations. Called when the child leaves the lobby. */
  hide(): void {
    Tween.destroyMany(this.tweens);
  }

  /** Hides the panel. If the list of languages is open, it will still be open when the panel is shown again. */
  conceal(): void {
    this.container.visible = false;
  }

  readonly closeSettingsClicked = (): void => {
    this.slideList(false);
    this.conceal();
  };

  readonly toggleSoundClicked = (): void => {
    const on = toggle(MUSIC_KEY);
    this.content.soundToggleButton.setTexture(sliderPicture(on));
    Game.audio.toggleMusic(on);
  };

  readonly toggleHelperHandClicked = (): void => {
    const on = toggle(HAND_KEY);
    this.content.helperHandToggleButton.setTexture(sliderPicture(on));
    this.content.helperHandToggleIcon.setTexture(handPicture(on));
  };

  readonly toggleLangMenu = (): void => this.slideList(!this.isListOpen);

  /** Opens or closes the list of languages. The panel moves aside, so that both together are centred on the screen. */
  private slideList(open: boolean): void {
    const { langMenu, menu, langSelectSlider } = this.content;
    this.isListOpen = open;
    Tween.destroyMany(this.tweens);
    const move = (target: Container, values: TweenValues, ms: number) => new Tween(target).to(values, ms).start();
    this.tweens = [
      move(langMenu, { x: open ? LIST_X.open : LIST_X.closed }, 100),
      move(menu, { x: open ? (LIST_X.closed - LIST_X.open) / 2 : 0 }, 100),
      move(langSelectSlider, { angle: open ? 180 : 0 }, 300),
    ];
  }

  onLangSelected(language: string): void {
    for (const code of Localization.getLanguages()) {
      const name = this.content.get<Text>(`${code}Text`)!;
      name.style.fill = code === language ? CHOSEN_COLOUR : NAME_COLOUR;
    }
    this.content.langMenuButton.text = Localization.getLoc(`language_${language}`);
    Localization.setLanguage(language);
  }
}

function toggle(key: string): boolean {
  const on = !Game.prefs.getBoolean(key, true);
  Game.prefs.setBoolean(key, on);
  return on;
}
