import { Game } from '#engine/game';
import { LazyScreen } from '../dialog/lazyScreen.ts';
import type { GateRequest } from './events.ts';
import type GateDialog from './gateDialog.ts';

declare module '#engine/utils/busEvents' {
  interface BusEvents {
    'parentalgate.showed': [];
    'parentalgate.hided': [];
  }
}

/** Protects everything that is meant for adults. Only the right answer to a sum opens it. */
export class ParentalGate {
  private readonly screen = new LazyScreen(() => import('./gateDialog.ts'));
  private dialog?: GateDialog;
  /** The latest request. The functions of earlier ones are not called. */
  private request?: GateRequest;

  constructor() {
    Game.broadcast.subscribe('parentalgate.show', (request = {}) => this.show(request));
  }

  private show(request: GateRequest): void {
    this.request = request;
    this.screen.use((Dialog) => {
      if (this.request !== request) return;
      if (!Dialog) return request.nocb?.();
      Game.broadcast.publish('parentalgate.showed');
      this.dialog ??= new Dialog({ answered: (isRight) => this.end(isRight ? 'cb' : undefined), closed: () => this.end('nocb') });
      this.dialog.ask();
    });
  }

  hide(): void {
    this.request = undefined;
    this.dialog?.hide();
    Game.broadcast.publish('parentalgate.hided');
  }

  private end(callback?: keyof GateRequest): void {
    const { request } = this;
    this.hide();
    if (callback) request?.[callback]?.();
  }
}
