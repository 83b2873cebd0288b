/*
 * Checks how advertising requests are routed, using fake networks that write what reaches them
 * into a shared list. `askEverything` sends the same series of events each time, so the lists
 * before and after a change of state can be compared.
 */
import { expect, test } from 'vitest';
import { Game } from '#engine/game';
import { activate, setUpServices } from '#test/services';
import { type AdNetwork, AdsMediator } from './adsMediator.ts';

/** Registers a network that logs its requests and always reports success. */
function register(name: string, heard: string[]): AdNetwork {
  const { broadcast } = Game;
  const network = {};
  broadcast.publish('ads.register', name, network);
  broadcast.subscribe(`ads.${name}.banner.show`, (scene) => heard.push(`${name} banner ${scene.name}`));
  broadcast.subscribe(`ads.${name}.interstitial.show`, (_scene, source, answer) => {
    heard.push(`${name} ${source}`);
    answer('shown', 1);
  });
  // Answers with the network's own name, so that the list shows which network served the request.
  broadcast.subscribe(`ads.${name}.rewarded.show`, (_scene, answer) => answer(`${name} rewards`, 2));
  for (const kind of ['banner', 'interstitial', 'rewarded'] as const)
    broadcast.subscribe(`ads.${name}.${kind}.hide`, () => heard.push(`${name} hides ${kind}`));
  return network;
}

/**
 * Sends the scene events for the lobby too, which must leave no trace. `splice` returns the list
 * and empties it for the next call.
 */
function askEverything(heard: string[]): string[] {
  const { broadcast } = Game;
  for (const name of ['LobbyScene', 'Pizza'])
    for (const event of ['scene.show', 'scene.show.complete', 'scene.reset.complete'] as const) broadcast.publish(event, { name });
  broadcast.publish('ads.interstitial.show', 'Pizza', 'gameFinish', (result) => heard.push(result));
  broadcast.publish('ads.rewarded.show', 'Pizza', (result) => heard.push(result));
  for (const kind of ['banner', 'interstitial', 'rewarded'] as const) broadcast.publish(`ads.${kind}.hide`);
  return heard.splice(0);
}

test('requests go to the network of their kind until advertising is disabled', async () => {
  setUpServices();
  new AdsMediator();
  const heard: string[] = [];
  const [own] = ['own', 'is'].map((name) => register(name, heard));
  // The mediator must exist before the networks register, and they must register before this
  // activation sets their fields. `Reward` is null, so rewarded advertising stays with the
  // default, `is`.
  await activate({ app_ad_mediationSettings: { Banner: 'own', Interstitial: 'own', Reward: null } });
  expect(own).toEqual({ bannerMediatorAllowed: true, interstitialMediatorAllowed: true, rewardedMediatorAllowed: false });
  expect(askEverything(heard)).toEqual([
    ...['own gameStart', 'own banner Pizza', 'own banner Pizza', 'own gameFinish', 'shown', 'is rewards'],
    ...['own hides banner', 'own hides interstitial', 'is hides rewarded'],
  ]);
  // Only the two requests that carry an answer leave a trace now. Banners and hides are dropped
  // silently.
  Game.broadcast.publish('ads.disable');
  expect(askEverything(heard)).toEqual(['disabled', 'disabled']);
});

test.each([7, [], { Banner: 'own', Reward: 3 }])(
  'an invalid setting (%j) is logged once, and requests to a missing network are answered',
  async (nonsense) => {
    const errors = setUpServices();
    new AdsMediator();
    const heard: string[] = [];
    register('own', heard);
    await activate({ app_ad_mediationSettings: nonsense });
    expect(errors).toEqual([expect.stringContaining('app_ad_mediationSettings')]);
    // One bad field discards the whole setting: in the third case `Banner` names a registered
    // network, yet no banner reaches it. The default networks are not registered, so both answers
    // are "disabled".
    expect(askEverything(heard)).toEqual(['disabled', 'disabled']);
  },
);
