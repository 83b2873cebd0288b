import { getPhone } from '../platform/phone.ts';

const UNKNOWN = '--';

/** The country in which the phone is used. It is taken from the phone's network, otherwise from the SIM card, otherwise from the language. */
export class Location {
  private codes: (string | undefined)[] = [];

  constructor() {
    void this.ask();
  }

  /** Country code of two lower-case letters, or "--" if the country is unknown. */
  get country(): string {
    return this.codes.find((code) => code)?.toLowerCase() ?? UNKNOWN;
  }

  private async ask(): Promise<void> {
    try {
      const { network, sim, locale } = (await getPhone().countries?.()) ?? {};
      this.codes = [network, sim, locale];
    } catch (error) {
      console.error('The phone does not report its country:', error);
    }
  }
}
