import { Game } from '#engine/game';
import type { AdAnswer, InterstitialSource } from '#engine/gameBase/events';
import type { BusEvents } from '#engine/utils/busEvents';
import { onSettings } from './settings.ts';

/**
 * An advertising network. Its module must publish "ads.register" before the remote settings are activated, because `AdsMediator` sets these fields at
 * that moment. Each field tells whether the network is used for one kind of advertising.
 */
export interface AdNetwork {
  bannerMediatorAllowed?: boolean;
  interstitialMediatorAllowed?: boolean;
  rewardedMediatorAllowed?: boolean;
}

type SceneRecord = BusEvents['scene.show'][0];
type Kind = 'banner' | 'interstitial' | 'rewarded';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'ads.register': [name: string, network: AdNetwork];
    'ads.disable': [];
    'ads.banner.show': [scene: SceneRecord];
    'ads.rewarded.show': [scene: string, answer?: AdAnswer];
    'ads.banner.hide': [];
    'ads.interstitial.hide': [];
    'ads.rewarded.hide': [];
    /** Requests to the network with this name. If a request has an `answer`, the network must call it exactly once. */
    [event: `ads.${string}.banner.show`]: [scene: SceneRecord];
    [event: `ads.${string}.interstitial.show`]: [scene: string, source: InterstitialSource, answer: AdAnswer];
    [event: `ads.${string}.rewarded.show`]: [scene: string, answer: AdAnswer];
    [event: `ads.${string}.${Kind}.hide`]: [];
  }
}

const LOBBY = 'LobbyScene';
const unheard: AdAnswer = () => {};

/** Forwards each request for advertising to the network that is used for this kind of advertising. If there is none, answers "disabled" at once. */
export class AdsMediator {
  private enabled = true;
  private targets: Record<Kind, string> = { banner: 'admob', interstitial: 'is', rewarded: 'is' };
  private readonly networks = new Map<string, AdNetwork>();

  constructor() {
    const { banner, interstitial, rewarded } = this.targets;
    onSettings('app_ad_mediationSettings', { Banner: banner, Interstitial: interstitial, Reward: rewarded }, (settings) =>
      this.aim({ banner: settings.Banner, interstitial: settings.Interstitial, rewarded: settings.Reward }),
    );
    Game.broadcast.subscribe('ads.register', (name, network) => this.networks.set(name, network));
    Game.broadcast.subscribe('ads.disable', () => (this.enabled = false));
    this.askForGames();
    this.route();
  }

  private aim(targets: Record<Kind, string>): void {
    this.targets = targets;
    for (const [name, network] of this.networks) {
      network.bannerMediatorAllowed = name === targets.banner;
      network.interstitialMediatorAllowed = name === targets.interstitial;
      network.rewardedMediatorAllowed = name === targets.rewarded;
    }
  }

  private askForGames(): void {
    const { broadcast } = Game;
    broadcast.subscribe('scene.show', ({ name }) => name !== LOBBY && broadcast.publish('ads.interstitial.show', name, 'gameStart'));
    for (const event of ['scene.show.complete', 'scene.reset.complete'] as const)
      broadcast.subscribe(event, (scene) => scene.name !== LOBBY && broadcast.publish('ads.banner.show', scene));
  }

  private route(): void {
    const { broadcast } = Game;
    const isServed = (kind: Kind) => this.enabled && this.networks.has(this.targets[kind]);
    broadcast.subscribe('ads.banner.show', (scene) => this.enabled && broadcast.publish(`ads.${this.targets.banner}.banner.show`, scene));
    broadcast.subscribe('ads.interstitial.show', (scene, source, answer = unheard) => {
      const refuse = () => answer('disabled', null);
      if (isServed('interstitial'))
        broadcast.ask(`ads.${this.targets.interstitial}.interstitial.show`, () => [scene, source, answer], refuse);
      else refuse();
    });
    broadcast.subscribe('ads.rewarded.show', (scene, answer = unheard) => {
      const refuse = () => answer('disabled', null);
      if (isServed('rewarded')) broadcast.ask(`ads.${this.targets.rewarded}.rewarded.show`, () => [scene, answer], refuse);
      else refuse();
    });
    for (const kind of ['banner', 'interstitial', 'rewarded'] as const)
      broadcast.subscribe(`ads.${kind}.hide`, () => this.enabled && broadcast.publish(`ads.${this.targets[kind]}.${kind}.hide`));
  }
}
