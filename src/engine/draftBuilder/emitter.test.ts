/*
 * Drives particle emitters by hand through the "update" event of `Game.time` and counts the
 * particles that appear as children. Each test gets a new clock, but the set of running emitters
 * is static and subscribes only when it goes from empty to one. So every test must destroy its
 * emitters, or those of the next test would never hear the new clock.
 */
import { Particle } from '@barvynkoa/particle-emitter';
import { Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../game/index.ts';
import { Time } from '../time.ts';
import { Utils } from '../utils/utils.ts';
import { DB, DraftBuilder } from './draftBuilder.ts';
import { type EmitterConfig, EmitterContainer } from './emitter.ts';

beforeEach(() => {
  Game.time = new Time();
});

const pass = (frames: number) => {
  // One frame is 20 ms, which the emitter receives as 0.02 s.
  for (let i = 0; i < frames; i++) Game.time.emit('update', 20, 20);
};

const sparks = { lifetime: { min: 0.2, max: 0.2 }, frequency: 0.01, emitterLifetime: 0.1, pos: { x: 0, y: 0 } };

test.each<{ form: string; config: EmitterConfig }>([
  { form: 'the old format', config: { ...sparks, alpha: { start: 1, end: 0 }, speed: { start: 100, end: 0 } } },
  { form: 'the current format', config: { ...sparks, behaviors: [{ type: 'alphaStatic', config: { alpha: 1 } }] } },
])("an emitter with a config in $form is off at first, follows the app's clock, and is destroyed with its container", ({ config }) => {
  const star = new Texture();
  const { fire } = DraftBuilder.build<{ fire: EmitterContainer }>({
    children: [{ type: DB.EMITTER, name: 'fire', particleImages: [star], config }],
  }).content;
  // The config does not switch the emitter off. The container does that when it converts the
  // config.
  pass(3);
  expect(fire.children).toHaveLength(0);

  fire.emitter.emit = true;
  pass(3);
  expect(fire.children.length).toBeGreaterThan(3);
  expect(fire.children[0]).toMatchObject({ texture: star });
  // These 0.4 s outlast both the rest of the emitter's 0.1 s and the 0.2 s that a particle lives.
  pass(20);
  expect(fire.children).toHaveLength(0);

  // Started again, so that the container is destroyed while particles are in flight.
  fire.emitter.emit = true;
  pass(3);
  fire.parent!.destroy({ children: true });
  expect(Game.time.listenerCount('update')).toBe(0);
  expect(star.destroyed).toBe(false);
});

test('an emitter that fails is reported once, and later ones still work', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const config = { ...sparks, speed: { start: 100, end: 0 } };
  // The broken emitter is created first and so is updated first. An error that escaped would keep
  // the other one from being updated.
  const [broken, sound] = [0, 1].map(() => new EmitterContainer([new Texture()], config)) as [EmitterContainer, EmitterContainer];
  broken.emitter.emit = true;
  pass(3);
  Utils.cleanup(broken);
  sound.emitter.emit = true;
  pass(3);
  expect(sound.children.length).toBeGreaterThan(3);
  // The failed emitter has already left the set, so destroying it does not touch the emitter again
  // or report a second error.
  broken.destroy();
  sound.destroy();
  expect([error.mock.calls.length, Game.time.listenerCount('update')]).toEqual([1, 0]);
});

test('the class of the particles can be chosen', () => {
  class Spark extends Particle {}
  const node = { type: DB.EMITTER, particleImages: [new Texture()], particleConstructor: Spark } as const;
  const fire = DraftBuilder.build({ children: [{ ...node, config: { ...sparks, behaviors: [] } }] }).children[0] as EmitterContainer;
  fire.emitter.emit = true;
  pass(3);
  // Comparing sets also fails when there are no particles at all.
  expect(new Set(fire.children.map((particle) => particle.constructor))).toEqual(new Set([Spark]));
  fire.destroy();
});
