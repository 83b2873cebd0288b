import { Howler } from 'howler';
import { Game } from './game/index.ts';
import { Cache } from './network/cache.ts';
import type { Sound } from './network/sound.ts';
import { Tween } from './utils/tween.ts';

/** What to do if the sound is already playing: play it again in parallel, restart it, or do nothing. */
export enum SoundState {
  MultiInstance,
  ForceRestart,
  SingleInstance,
}

/** A number from 0 to 1, or the default volume of the sound. */
export type Volume = number | 'default';
/** A group of playing sounds. It maps the id of each sound to the sound's key. */
export type SoundTags = Record<string, string>;

export interface PlayOptions {
  soundState?: SoundState;
  volume?: Volume;
  /** The sound's id is added here, so that `clearTags` can stop it. */
  tags?: SoundTags;
}

type Fade = Tween<{ volume: number }>;

/** Plays and fades sounds by key. One setting of the app mutes the music, and another one all other sounds. Muted sounds still play to their end. */
export class AudioManager {
  private music = true;
  private sound = true;
  private volumeBeforePause?: number;
  private readonly fades = new Map<string, Fade>();
  private groupFades: Fade[] = [];
  private readonly groupSoundLevel = new Map<string, Volume>();

  constructor(private readonly cache: Cache) {
    Howler.autoSuspend = false;
    this.toggleMusic(Game.prefs.getBoolean('music.enabled', true));
    this.toggleSound(Game.prefs.getBoolean('sound.enabled', true));
    Game.broadcast.subscribe('application.pause', () => this.rest());
    Game.broadcast.subscribe('application.resume', () => this.goOn());
  }

  get(key: string): Sound | undefined {
    return this.cache.getSound(key);
  }

  /** Plays a sound. Returns its id, or -1 if there is no sound with this key. */
  play(key: string, loop = false, { soundState, volume = 1, tags }: PlayOptions = {}): number {
    const sound = this.get(key);
    if (!sound) {
      console.warn(`No sound in pool with name ${key}`);
      return -1;
    }
    if (sound.playing() && soundState === SoundState.SingleInstance) return sound.id;
    sound.mute(!this.isOn(sound.group));
    if (sound.playing() && soundState === SoundState.ForceRestart) sound.stop();
    const id = sound.play();
    sound.id = id;
    sound.volume(numberOf(this.groupSoundLevel.get(sound.group) ?? volume, sound), id);
    if (loop) sound.loop(true, id);
    if (tags) tags[id] = key;
    return id;
  }

  /** Resolves when the sound with this id has ended or was stopped, or at once if it is not playing. */
  played(key: string, id: number): Promise<void> {
    const sound = this.get(key);
    if (!sound?.playing(id)) return Promise.resolve();
    return new Promise((done) => {
      const over = () => {
        sound.off('end', over, id);
        sound.off('stop', over, id);
        done();
      };
      sound.on('end', over, id);
      sound.on('stop', over, id);
    });
  }

  /** Stops the sound with this id. Without an id, stops all sounds that play under this key. */
  stop(key: string, id?: number): void {
    this.get(key)?.stop(id);
  }

  pause(key: string, id: number): Sound | undefined {
    return this.get(key)?.pause(id) as Sound | undefined;
  }
  resume(key: string, id: number): Sound | undefined {
    const sound = this.get(key);
    if (sound) sound.id = sound.play(id);
    return sound;
  }

  /** Stops all sounds of the global cache. */
  stopAll(): void {
    for (const sound of this.cache.sounds.values()) sound.stop();
  }

  /** Stops the sounds in `tags` and removes them from it. */
  clearTags(tags: SoundTags): void {
    for (const [id, key] of Object.entries(tags)) {
      this.stop(key, Number(id));
      delete tags[id];
    }
    this.stopGroupFades();
  }

  /** Fades the sound with this id. Without an id, fades all sounds that play under this key. Replaces an earlier fade of the same sound. */
  fade(key: string, id?: number, to = 1, ms = 1000, onDone?: () => void): void {
    const sound = this.get(key);
    if (!sound) return;
    const fadeKey = `${key}_${id}`;
    Tween.destroy(this.fades.get(fadeKey));
    const tween = fadeSound(sound, id, to, ms).once('complete', () => {
      this.fades.delete(fadeKey);
      onDone?.();
    });
    this.fades.set(fadeKey, tween);
  }

  /** Fades all sounds of the groups. Sounds of these groups that start later also have this volume. */
  fadeGroups(groups: readonly string[], to: Volume = 1, ms = 1000, onDone?: () => void): void {
    for (const group of groups) this.groupSoundLevel.set(group, to);
    const caches = [Cache.local, this.cache];
    const sounds = caches.flatMap((cache) => [...(cache?.sounds.values() ?? [])]).filter(({ group }) => groups.includes(group));
    this.stopGroupFades();
    this.groupFades = sounds.map((sound) => {
      const target = numberOf(to, sound);
      sound.defaultVolume ??= sound.volume();
      return fadeSound(sound, undefined, target, ms);
    });
    this.groupFades.at(-1)?.once('complete', () => {
      this.stopGroupFades();
      onDone?.();
    });
  }

  setDeafultVolume(sound: Sound, volume = 1): void {
    sound.defaultVolume = volume;
  }

  toggleMusic(on: boolean): void {
    this.music = on;
    for (const sound of this.cache.sounds.values()) if (sound.group === 'music') sound.mute(!on);
  }
  toggleSound(on: boolean): void {
    this.sound = on;
    for (const sound of this.cache.sounds.values()) if (sound.group !== 'music') sound.mute(!on);
  }

  private isOn(group: string): boolean {
    return group === 'music' ? this.music : this.sound;
  }

  private stopGroupFades(): void {
    Tween.destroyMany(this.groupFades);
    this.groupFades = [];
  }

  private rest(): void {
    this.volumeBeforePause ??= Howler.volume();
    Howler.volume(0);
    void Howler.ctx?.suspend();
  }

  private goOn(): void {
    if (this.volumeBeforePause === undefined) return;
    Howler.volume(this.volumeBeforePause);
    this.volumeBeforePause = undefined;
    void Howler.ctx?.resume();
  }
}

const numberOf = (volume: Volume, { defaultVolume = 1 }: Sound): number => (volume === 'default' ? defaultVolume : volume);

function fadeSound(sound: Sound, id: number | undefined, to: number, ms: number): Fade {
  const set = (volume: number): unknown => (id === undefined ? sound.volume(volume) : sound.volume(volume, id));
  const from = (id === undefined ? sound.volume() : sound.volume(id)) as number;
  return new Tween({ volume: from })
    .to({ volume: to }, ms)
    .onUpdate(({ volume }) => set(volume))
    .start();
}
