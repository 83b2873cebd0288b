/*
 * Builds the phone's screen from its layers and runs the steps of a call across them. The layers
 * share one scope and hang on the phone's node, so they drop and wobble with it. A call goes
 * through `connect`, then `hangUp`, then `clear`; the last two are separate steps, and the caller
 * has to await each promise before the next.
 */
import { Container, Graphics } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { CallScreen } from './callScreen.ts';
import { DIALLING_COLOR, entry, SHAKE } from './config.ts';
import { Contacts } from './contacts.ts';
import type { Nodes } from './draft.ts';
import { Keypad } from './keypad.ts';
import { H, W } from './measures.ts';
import { Panel } from './panel.ts';
import { empty, picture } from './parts.ts';

/**
 * Centred on the origin, like the screen in the picture of the case.
 */
const wholeScreen = (color: number) => new Graphics().rect(-W / 2, -H / 2, W, H).fill(color);

/** The toy phone with the layers of its screen. */
export class Telephone {
  readonly contacts: Contacts;
  readonly keypad: Keypad;
  readonly panel: Panel;
  readonly callScreen: CallScreen;
  private readonly backlight = wholeScreen(DIALLING_COLOR);

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {
    this.contacts = new Contacts(scope);
    this.keypad = new Keypad(scope);
    this.panel = new Panel(scope);
    this.callScreen = new CallScreen(scope);
    const glare = picture('BLIK', { eventMode: 'none' });
    // Later children cover earlier ones: the backlight lies behind everything, and the glare lies
    // on top without catching taps.
    const screen = new Container({ children: [this.backlight, this.contacts, this.keypad, this.panel, this.callScreen, glare] });
    // The mask is a child of the phone too, so it moves and tilts with the screen. Its shape
    // matters, not its colour.
    screen.mask = nodes.phone.addChild(wholeScreen(0xffffff));
    nodes.phone.addChild(screen);
    this.clear();
  }

  /** Lets the phone drop from the sky and wobble. */
  async fall(): Promise<void> {
    const { scope, nodes } = this;
    await scope.wait(entry.initDelay);
    scope.play('tube_jump');
    // Not awaited, so that the shadow appears while the phone is falling.
    void scope.move(nodes.phoneShadow, { alpha: 1 }, entry.initMovementTime);
    await scope.move(nodes.phone, { y: 0 }, entry.initMovementTime, Easing.outBack);
    await this.shake();
  }

  async shake(): Promise<void> {
    // Each angle starts when the one before is reached, so the phone comes to rest at the last
    // entry of SHAKE.
    for (const angle of SHAKE) await this.scope.move(this.nodes.phone, { angle }, 100, Easing.outBack);
  }

  light(): void {
    this.backlight.visible = true;
  }

  /** Moves the keys away, lets the phone ring, and shows the character that answers. */
  async connect(pers: Pers): Promise<void> {
    // Keys and panel leave while the phone already rings; only the ringing holds up the
    // character's appearance.
    void this.keypad.slide(false);
    void this.panel.close();
    await this.callScreen.ring(this.panel.callButton.place);
    await this.callScreen.showCallPers(pers);
  }

  hangUp(pers: Pers): Promise<void> {
    // The character goes back to the contacts before the call screen starts to close.
    this.contacts.takeBack(pers);
    return this.callScreen.hangUp();
  }

  /** Clears the phone's screen after a call. */
  clear(): void {
    this.backlight.visible = false;
    empty(this.callScreen);
  }
}
