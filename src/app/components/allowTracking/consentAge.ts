/** Ages of consent to data processing. */
export interface ConsentAgeTable {
  defaultAge: number;
  /** Age of consent by two-letter country code in lower case. */
  countryAge: Record<string, number>;
}

const COUNTRIES = {
  13: 'be dk ee fi lv mt no pt se gb us',
  14: 'at bg cy it lt es',
  15: 'cz fr gr',
  16: 'hr de hu ie lu pl ro sk sl si ch nl',
};

export const CONSENT_AGES: ConsentAgeTable = {
  defaultAge: 13,
  countryAge: Object.fromEntries(Object.entries(COUNTRIES).flatMap(([age, codes]) => codes.split(' ').map((code) => [code, Number(age)]))),
};
