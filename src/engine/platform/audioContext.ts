/** Half the usual rate: decoded sounds take half the memory. */
const RATE = 22_050;
const WAKING = ['touchend', 'click'] as const;

/**
 * Gives the sound player an audio context that always finds its way back. An iPhone stops it when the app rests or somebody calls,
 * and lets it go on only within a touch: so every touch asks for it, until it runs.
 */
export function installAudioContext(): void {
  const { AudioContext } = window;
  window.AudioContext = class extends AudioContext {
    constructor(options?: AudioContextOptions) {
      super({ ...options, sampleRate: RATE });
      const wake = () => this.state === 'running' || this.resume();
      for (const event of WAKING) window.addEventListener(event, wake, true);
    }

    /** To an interruption the player would answer by holding back every sound, and then start them all together. */
    override get state() {
      return super.state === 'interrupted' ? 'suspended' : super.state;
    }

    /** A refusal is no fault: the next touch asks again. */
    override async resume() {
      await super.resume().catch(() => {});
    }
  };
}
