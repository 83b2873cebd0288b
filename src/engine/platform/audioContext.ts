/** Sample rate in hertz. Half the usual rate, so that decoded sounds need half the memory. */
const RATE = 22_050;
const WAKING = ['touchend', 'click'] as const;

/**
 * Replaces `AudioContext` by one that resumes by itself. iOS interrupts it during calls and in the background, and allows `resume`
 * only during a touch. So each touch tries to resume it until it runs.
 */
export function installAudioContext(): void {
  const { AudioContext } = window;
  window.AudioContext = class extends AudioContext {
    constructor(options?: AudioContextOptions) {
      super({ ...options, sampleRate: RATE });
      const wake = () => this.state === 'running' || this.resume();
      for (const event of WAKING) window.addEventListener(event, wake, true);
    }

    /**
     * Reports the state "interrupted", which exists only on iOS, as "suspended". Otherwise, Howler would hold back all sounds and
     * then start them together.
     */
    override get state() {
      return super.state === 'interrupted' ? 'suspended' : super.state;
    }

    /** Resumes the audio. If the browser refuses this, the next touch tries again. */
    override async resume() {
      await super.resume().catch(() => {});
    }
  };
}
