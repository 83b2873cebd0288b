import type { Container } from 'pixi.js';
import { Excited, PersColor } from '#components/pers/baseConfig';
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { cheerInTurn } from '#kit/cast/seats';
import { leapInto } from '#kit/motion/leap';
import { wordFolder } from '#kit/sound/voices';
import { onScreen } from '#kit/touch/near';
import { config, sounds } from './config.ts';
import type { WagonSettings } from './variant.ts';

const COLOR_TRACK = 2;

const colorKey = (color: PersColor): string => `colors_${color}`;

/** A wagon with three seats for characters of its own colour. When it is tapped, the voice names this colour. */
export class Wagon {
  private readonly seats: readonly Container[];
  private readonly guests: Pers[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    color: PersColor,
    private readonly settings: WagonSettings,
  ) {
    this.seats = config.seats.map((name) => figure.getSlot(name));
    figure.playTrack(COLOR_TRACK, PersColor[color]);
    figure.eventMode = 'static';
    figure.on('pointertap', () => scope.answer(colorKey(color)));
  }

  /** Adds the spoken name of the wagon's colour to the files to load. */
  static preload(loader: Loader, color: PersColor): void {
    loader.addSound(colorKey(color), `${wordFolder('colors')}alone_${PersColor[color].toLowerCase()}.mp3`);
  }

  /** Point near which the wagon takes a clean character aboard. */
  get target(): Point {
    const { x, y } = this.pointOf(1);
    return { x, y: y + this.settings.targetBelow };
  }
  get nextSeat(): Point {
    return this.pointOf(Math.min(this.guests.length, this.seats.length - 1));
  }

  /** Returns the position of a seat on the screen. It ignores the scale of the train, so on a smaller train the point is a little above the seat. */
  private pointOf(seat: number): Point {
    return onScreen(this.figure, this.seats[seat]!);
  }

  /** Lets a character jump into the next free seat and cheer. When the wagon is full, all its passengers cheer. */
  async take(guest: Pers & { scaleStart: number }): Promise<void> {
    const { scope, guests } = this;
    const { growth, raised, depths } = this.settings;
    const place = guests.push(guest) - 1;
    const seat = this.seats[place]!;
    const size = guest.scaleStart * growth;
    // Height of the character's centre above its feet. A figure's origin is between its feet.
    const legs = -guest.getCenter().y * size;
    await leapInto(scope, guest, seat, {
      at: { x: 0, y: Math.min(raised, legs - depths[place]!) },
      scale: { x: size, y: -size },
      ms: config.boardingMs,
      height: 200,
      over: 0,
    });
    guest.eventMode = 'none';
    const isFull = seat === this.seats.at(-1);
    scope.restart(isFull ? sounds.wagonFull : sounds.correct);
    if (!isFull) guest.playAnimation(Excited);
    else cheerInTurn(scope, guests);
  }
}
