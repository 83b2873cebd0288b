import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openScene, pass } from '#test/characters';
import { type Deed, Guest } from './guest.ts';

/** A guest without a picture. Each of its actions takes a second, or ends when the next one starts. */
class Puppet extends Guest {
  readonly mouth = { x: 0, y: 0 };
  readonly deeds: Deed[] = [];
  private readonly acting = this.scope.ticker();

  wear(): void {}

  protected async perform(deed: Deed): Promise<void> {
    this.deeds.push(deed);
    this.acting.stop();
    await this.scope.next(this.acting.start(1000), 'stop');
  }
}

/** Creates a guest who is always tempted, so that it always idles in the same way. */
const seatGuest = () => new Puppet(openScene().scope, new Container(), { pauseMs: [60_000, 60_000], isTempted: () => true });

async function live(ms: number, meanwhile = () => {}): Promise<void> {
  for (let lived = 0; lived < ms; lived += 100) {
    meanwhile();
    pass(100);
    await new Promise((done) => setImmediate(done));
  }
}

test('two quick bites count as two, even while the guest is rising and is offered the wrong food; then it idles once', async () => {
  const guest = seatGuest();
  const eaten = vi.fn();
  void guest.rise(0, 0);
  void guest.eat().then(eaten);
  void guest.eat().then(eaten);
  await live(15_000, () => eaten.mock.calls.length < 2 && void guest.refuse());
  expect(eaten).toHaveBeenCalledTimes(2);
  expect(guest.deeds).toEqual(['eat', 'eat', 'lick']);
});

test('wrong food that stays near is refused once, and again only after a pause, even with a bite in between', async () => {
  const guest = seatGuest();
  await live(500, () => void guest.refuse());
  guest.isFull = true;
  void guest.eat();
  await live(8000);
  void guest.refuse();
  expect(guest.deeds).toEqual(['refuse', 'eat', 'refuse']);
});
