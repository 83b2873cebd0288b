import { type DestroyOptions, Sprite, type Texture } from 'pixi.js';

export interface VideoOptions {
  autoPlay?: boolean;
  loop?: boolean;
  muted?: boolean;
}

/** Plays a video. Emits both "play" and "resume" whenever the video starts or continues, and both "pause" and "stop" whenever it halts. */
export class VideoSprite extends Sprite {
  private readonly film: HTMLMediaElement;
  private readonly listening = new AbortController();

  constructor(texture: Texture | undefined, { autoPlay = false, loop = false, muted = true }: VideoOptions = {}) {
    const film: unknown = texture?.source.resource;
    if (!(film instanceof HTMLMediaElement)) throw new Error('Invalid video source type');
    super(texture);
    this.film = Object.assign(film, { autoplay: autoPlay, muted });
    const tell = (what: string, ...events: string[]) =>
      film.addEventListener(what, () => events.forEach((event) => this.emit(event)), { signal: this.listening.signal });
    tell('play', 'play', 'resume');
    tell('pause', 'pause', 'stop');
    if (autoPlay) this.play(loop);
  }

  get loop(): boolean {
    return this.film.loop;
  }
  set loop(loop: boolean) {
    this.film.loop = loop;
  }

  play(loop = false): void {
    this.film.currentTime = 0;
    this.loop = loop;
    this.resume();
  }

  stop(): void {
    this.film.currentTime = 0;
    this.pause();
  }

  pause(): void {
    this.film.pause();
  }

  resume(): void {
    // An AbortError is not logged, because it only means that the video was paused before it started.
    this.film
      .play()
      .catch((error: Error) => error.name === 'AbortError' || console.error(`The video "${this.label}" cannot be played:`, error));
  }

  override destroy(options?: DestroyOptions): void {
    this.listening.abort();
    super.destroy(options);
  }
}
