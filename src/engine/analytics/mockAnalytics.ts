import { Game } from '../game/index.ts';

/** Writes analytics events to the console instead of sending them. The other methods of the analytics interface do nothing. */
export class MockAnalytics {
  constructor() {
    Game.broadcast.subscribe('analytics.logEvent', ({ name, params }) => this.logEvent(name, params));
  }

  logEvent(name: string, params: Record<string, unknown>): void {
    console.log(`${name}: ${JSON.stringify(params)}`);
  }

  setUserId(_id: string): void {}
  setUserProperty(_name: string, _value: string): void {}
  setCurrentScreen(_name: string): void {}
  setEnabled(_enabled: boolean): void {}
  resetAnalyticsData(): void {}
  setDefaultEventParameters(_params: Record<string, unknown>): void {}
}
