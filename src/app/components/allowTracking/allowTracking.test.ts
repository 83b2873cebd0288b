/*
 * Publishes the request for the question with different countries and stored ages. Either the
 * question opens and the callback stays silent, or the callback gets false at once.
 */
import { expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { activate, setUpServices } from '#test/services';
import { LobbyQuestion } from '../dialog/lobbyQuestion.ts';
import { AllowTracking } from './allowTracking.ts';

// The age must be above the limit, not equal to it: 16 fails in "de", and 17 passes.
test.each([
  ['de', 16, false],
  ['de', 17, true],
  ['si', 16, false],
  ['--', 13, false],
  ['--', 14, true],
  ['us', 'old', false],
])('in the country "%s" with the stored age %s, the question is asked: %s', async (country, age, isAsked) => {
  setUpServices({ platformId: 'android', country }, { 'ageSurvey.age': age });
  const ask = vi.spyOn(LobbyQuestion.prototype, 'ask').mockResolvedValue();
  new AllowTracking();
  await activate({ app_pu_AllowTrackingEnabled: true });
  const done = vi.fn();
  Game.broadcast.publish('allowTracking.show', done);
  expect([ask.mock.calls.length, done.mock.calls]).toEqual(isAsked ? [1, []] : [0, [[false]]]);
});
