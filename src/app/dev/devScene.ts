/*
 * Builds a playable demo in a fixed order: files are queued in preload, and create waits for the
 * language data before it builds the nodes, because the button's text and the sound's key are read
 * from the current language. After that timers and events keep the scene going. The hero's clips
 * chain themselves, raindrops fall at a steady pace, and a change of language loads another
 * recording of the name. Timers, physics, dragging and the language listener are tied to the
 * scene's scope.
 */
import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import type { TextButton } from '#engine/draftBuilder/widgets/textButton';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Loader } from '#engine/network/loader';
import { queueManifest } from '#engine/network/manifest';
import { startPhysics } from '#engine/physics/physics';
import { PhysicsCircle } from '#engine/physics/physicsShapes';
import { Scene } from '#engine/scene';
import { Carry } from '#engine/touch/carry';
import { devDraft } from './draft.ts';

const HERO = 'static/img/zs2/perses/strawberry/zs2_strawberry';
const MENU = 'static/img/zs2/ui/zs2_ui_menu';
const IDLES = ['PERS_OGLYADIVANIE', 'PERS_PLYUSHCHIT', 'PERS_RADOST', 'PERS_UDIVLENIE'];
const REST_MS = 900;
const DROP_EVERY_MS = 350;
/**
 * A new drop comes every 350 ms and the 41st pushes out the first, so a drop lives for 40 * 350 ms
 * = 14 s.
 */
const MOST_DROPS = 40;

/**
 * These names must equal the `name` values in devDraft. The draft is typed as a plain DraftRoot,
 * so a renamed node is not noticed by the compiler.
 */
interface Nodes {
  hero: Spine;
  language: TextButton;
  drops: Container;
}

/** A demo of the engine: a strawberry that is animated, can be dragged and says its name, a text in all languages, and rain on planks. */
export class DevScene extends Scene<Nodes> {
  static override readonly typeName = 'DevScene';

  override preload(): void {
    queueManifest(this.loader, {
      atlases: [{ key: 'menu', json: `${MENU}.json`, texture: `${MENU}.png` }],
      spine: [{ key: 'hero', sprites: [`${HERO}.png`], json: `${HERO}.json`, atlas: `${HERO}.atlas` }],
      sound: [{ key: 'main_click', path: 'static/audio/ui/1_tap.mp3' }],
      fonts: [{ key: 'Quib Round Bold', path: 'static/fonts/quib_round_bold.woff2' }],
    });
  }

  override async create(): Promise<void> {
    await Localization.ready();
    Game.input.subscribe();
    startPhysics(this.scope);
    const { hero, language, drops } = this.build(devDraft()).content;
    Game.physics.show();
    this.act(hero);
    // With `back: false` the strawberry stays where it is let go. The test in play.test.ts relies
    // on this.
    new Carry(this.scope, hero, { back: false });
    // The key is worked out at the moment of the tap, so the sound follows the current language.
    hero.on('pointertap', () => Game.audio.play(nameKey(), false, { tags: this.soundTags }));
    this.scope.every(DROP_EVERY_MS, () => this.rain(drops));

    const speakLanguage = () => {
      // The language serves both as the locale and as the code to be named, so each one is written
      // in its own words: 'de' gives "Deutsch".
      language.text = new Intl.DisplayNames(Localization.lang, { type: 'language' }).of(Localization.lang)!;
      const loader = new Loader(this.cache);
      loader.addSound(nameKey(), `static/audio/shared/pers_name/${Localization.getAudioPrefix()}/strawberry.mp3`);
      loader.start();
    };
    // The event reports later changes, so the first language needs this direct call.
    speakLanguage();
    this.scope.on('localization.changed', speakLanguage);
    language.on('click', nextLanguage);
    Game.renderer.enable();
  }

  private act(hero: Spine): void {
    // The pick is random, so the same clip can come twice in a row.
    const next = () => hero.play(IDLES[Math.floor(Math.random() * IDLES.length)]!);
    hero.on('complete', () => this.scope.after(REST_MS, next));
    // Starts the chain. From here on the end of one clip schedules the next.
    next();
  }

  /** Adds a raindrop. If there are too many, the oldest one is removed. */
  private rain(drops: Container): void {
    const drop = drops.addChild(new PhysicsCircle(22, { color: 0x4db4f5 }, { restitution: 0.5, friction: 0.01 }));
    // x lies between width - 620 and width - 420, a band centred on the x of the top plank (width
    // - 520). At y = -60 a drop of radius 22 starts above the screen.
    drop.position.set(Game.config.scene.width - 620 + 200 * Math.random(), -60);
    if (drops.children.length > MOST_DROPS) drops.children[0]!.destroy();
  }
}

const nameKey = (): string => `strawberry_${Localization.getAudioPrefix()}`;

function nextLanguage(): void {
  const languages = Localization.getLanguages();
  // The remainder leads from the last language back to the first: with three languages, index 2
  // gives 3 % 3 = 0. An unknown language has index -1 and also gives 0.
  Localization.setLanguage(languages[(languages.indexOf(Localization.lang) + 1) % languages.length]!);
}
