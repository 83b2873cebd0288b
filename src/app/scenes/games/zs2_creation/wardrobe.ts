import { Container, type FederatedPointerEvent, Graphics, Sprite } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { followFinger } from '#engine/touch/finger';
import { shuffled } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { clamp } from '#kit/geometry';
import { act, actIn } from '#kit/motion/act';
import { progress } from '#kit/motion/glide';
import { swell } from '#kit/sound/effects';
import { Clothes, type FittingRoom } from './clothes.ts';
import { clothing, type Kind, type Size, shelves, wardrobes } from './config.ts';
import type { Nodes } from './draft.ts';

/** Overlap of two adjacent shelves, and thickness of a shelf's board, in pixels. */
const [OVERLAP, BOARD] = [25, 16];
/** Minimum distance below the roof at which an item can be seen well. */
const HEADROOM = 50;

/** A box from which a ring of shelves rises up to a roof, with one item on each shelf. The child can scroll the ring endlessly. */
export class Wardrobe {
  private readonly scope: Scope;
  private readonly box: Spine;
  private readonly ring: Container;
  private readonly front: Sprite;
  private readonly roof: Sprite;
  /** Mask of the ring of shelves. It hides all shelves above the roof. */
  private readonly opening: Graphics;
  private readonly shelves: { board: Sprite; holder: Container; item: Clothes }[];
  private readonly step: number;
  private readonly origin: { x: number; y: number };
  /** `turned` is the distance by which the ring has been scrolled down. `out` tells how far the ring has come out of the box, from 0 to 1. */
  private readonly pose = { turned: 0, out: 0 };
  /** Speed of the finger that scrolls the ring, in pixels per millisecond. */
  private speed = 0.06;
  private isPressed = false;
  private stopNudging = () => {};

  constructor(size: Size, nodes: Nodes, room: FittingRoom) {
    const { box, ring, frames, front, raised } = wardrobes[size];
    const { scale } = shelves;
    this.scope = room.scope;
    this.box = nodes[box];
    this.ring = nodes[ring];
    this.box.update();
    this.origin = this.ring.toLocal(Utils.getWorldPosition(this.box.getSlot('SHELFS')));
    const { x, y } = this.origin;
    const sprite = (frame: string) =>
      new Sprite({ texture: Game.cache.getTexture(`${frames}_${frame}`), scale, anchor: { x: 0.5, y: 0 }, x });
    this.front = nodes.frontContainer.addChild(
      Object.assign(sprite('front'), { y: y - front, eventMode: 'static', visible: false } as const),
    );
    this.roof = nodes.frontContainer.addChild(Object.assign(sprite('roof'), { eventMode: 'static' } as const));
    this.opening = nodes.frontContainer.addChild(new Graphics().rect(x - 500, 0, 1000, 2000).fill(0));
    this.ring.mask = this.opening;

    const [boards, things] = [this.ring.addChild(new Container()), this.ring.addChild(new Container())];
    this.shelves = shuffled(catalogue(size)).map(([kind, frame]) => {
      const holder = things.addChild(new Container({ x }));
      return { board: boards.addChild(sprite('shelf')), holder, item: new Clothes(kind, frame, holder, room) };
    });
    this.step = Math.floor(this.shelves[0]!.board.height - OVERLAP);
    this.ring.visible = false;
    this.turn(-raised);
  }

  /** Lets the wardrobe jump in and open. Resolves when the shelves are out. */
  async enter(): Promise<void> {
    const { scope, box, ring } = this;
    swell(scope, 'System_correct_long');
    await actIn(scope, box, 'Box_Jump');
    void act(scope, box, 'Box_In').then(() => ring.on('pointerdown', (press) => this.scroll(press)));
    await scope.next(box, 'shelf_out');
    ring.eventMode = 'static';
    ring.visible = this.front.visible = true;
    for (const { item } of this.shelves) item.appear();
    this.nudgeLater();
    await this.raise(1);
  }

  /** Pulls the shelves into the box, with everything on them. Then the wardrobe leaves the screen. */
  async leave(): Promise<void> {
    this.stopNudging();
    for (const { item } of this.shelves) item.vanish();
    await this.raise(0);
    this.ring.visible = this.front.visible = false;
    await act(this.scope, this.box, 'Box_Out');
    this.box.visible = false;
  }

  /** Items on the lower shelves that can be seen well. When the helper hand shows how to dress the character, it takes one of these. */
  get handy(): Clothes[] {
    const [lowest, highest] = shelves.hinted;
    const frontY = Utils.getWorldPosition(this.front).y;
    const items = [...this.shelves].sort((a, b) => b.board.y - a.board.y).map(({ item }) => item);
    const roofY = this.roof.getBounds().bottom;
    return items.slice(lowest, highest + 1).filter((item) => {
      const { y } = Utils.getWorldPosition(item);
      return y > roofY + HEADROOM && y < frontY - BOARD;
    });
  }

  private raise(out: number): Promise<void> {
    swell(this.scope, 'System_slide2');
    const way = this.scope.tween(this.pose).to({ out }, shelves.shelfUpTime);
    way.onUpdate(() => this.layOut());
    return new Promise((done) => way.once('complete', done).start());
  }

  private turn(delta: number): void {
    this.pose.turned += delta;
    this.layOut();
  }

  /** Moves the shelves and the roof to their current positions. A shelf that sinks into the box comes back at the top, where the roof hides it. */
  private layOut(): void {
    const { step, origin, pose, roof } = this;
    const { y } = roof.parent!.toLocal({ x: 0, y: shelves.roofY * pose.out });
    roof.y = y - roof.height * (1 - pose.out);
    this.opening.y = roof.y + roof.height / 2;
    const round = step * this.shelves.length;
    this.shelves.forEach(({ board, holder }, i) => {
      const height = ((((i * step - pose.turned) % round) + round) % round) * pose.out;
      board.y = origin.y - height;
      holder.y = board.y + board.height - BOARD;
    });
  }

  private scroll(press: FederatedPointerEvent): void {
    if (this.isPressed || (press.target instanceof Clothes && press.target.isCarried)) return;
    let lastY = press.global.y;
    this.isPressed = true;
    swell(this.scope, 'System_slide');
    this.stopNudging();
    followFinger(this.scope, press, {
      move: ({ y }) => {
        // A browser reports a moving finger once per frame.
        this.speed = (y - lastY) / Math.max(1, Game.time.frameTime);
        this.turn(y - lastY);
        lastY = y;
      },
      leave: () => this.rollOn(),
    });
  }

  private rollOn(): void {
    const { reachMs, most, ms } = shelves.inertia;
    const way = clamp(this.speed * reachMs, -most, most);
    let rolled = 0;
    this.isPressed = false;
    const roll = (share: number) => {
      this.turn(way * share - rolled);
      rolled = way * share;
    };
    void progress(this.scope, ms, roll, Easing.outQuad);
  }

  /** Moves the shelves a little now and then, until the child touches them. This shows that they can be scrolled. */
  private nudgeLater(): void {
    const { every, by, ms } = shelves.nudge;
    const nudge = this.scope.tween(this.ring).to({ y: by }, ms).delay(every).repeatDelay(0).repeat(1).yoyo();
    nudge.once('complete', () => this.nudgeLater()).start();
    this.stopNudging = () => {
      nudge.stop();
      this.ring.y = 0;
    };
  }
}

/** Returns the kind of each item in a wardrobe, and the key of its picture. */
const catalogue = (size: Size): [Kind, string][] =>
  (Object.keys(clothing) as Kind[])
    .filter((kind) => clothing[kind].size === size)
    .flatMap((kind) => Array.from({ length: clothing[kind].count }, (_, i): [Kind, string] => [kind, `${kind}_${i + 1}`]));
