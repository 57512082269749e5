/**
 * Builds a list of countries with their currencies when the module loads, and offers lookups by
 * country code and by currency code. The compact string `byCurrency` is split into entries,
 * `countryOf` makes a record from each country code, and `Intl.DisplayNames` supplies the English
 * names. The exchange rates are a separate table, which covers only some of the currencies.
 */
export interface Country {
  /**
   * Computed from the country code by `idOf`, except for India, so it stays the same if entries
   * are added or reordered.
   */
  id: number;
  name: string;
  code: string;
  /**
   * Contains one currency, or none for Antarctica. Code that reads the first element must handle
   * the empty array.
   */
  currencies: { code: string; name: string }[];
}

/** Currencies and the countries that use them. Each entry contains the currency code, followed by country codes. */
const byCurrency = `
AED AE;AFN AF;ALL AL;AMD AM;ANG CW SX;AOA AO;ARS AR;AUD AU CC CX HM KI NF NR TV;AWG AW;AZN AZ;BAM BA;BBD BB;BDT BD;
BGN BG;BHD BH;BIF BI;BMD BM;BND BN;BOB BO;BRL BR;BSD BS;BTN BT;BWP BW;BYN BY;BZD BZ;CAD CA;CDF CD;CHF CH LI;CLP CL;
CNY CN;COP CO;CRC CR;CUP CU;CVE CV;CZK CZ;DJF DJ;DKK DK FO GL;DOP DO;DZD DZ;EGP EG;ERN ER;ETB ET;
EUR AD AT AX BE BL CY DE EE ES FI FR GF GP GR HR IE IT LT LU LV MC ME MF MQ MT NL PM PT RE SI SK SM TF VA YT;
FJD FJ;FKP FK;GBP GB GG GS IM JE;GEL GE;GHS GH;GIP GI;GMD GM;GNF GN;GTQ GT;GYD GY;HKD HK;HNL HN;HTG HT;HUF HU;IDR ID;
ILS IL PS;INR IN;IQD IQ;IRR IR;ISK IS;JMD JM;JOD JO;JPY JP;KES KE;KGS KG;KHR KH;KMF KM;KPW KP;KRW KR;KWD KW;KYD KY;
KZT KZ;LAK LA;LBP LB;LKR LK;LRD LR;LSL LS;LYD LY;MAD MA EH;MDL MD;MGA MG;MKD MK;MMK MM;MNT MN;MOP MO;MRU MR;MUR MU;
MVR MV;MWK MW;MXN MX;MYR MY;MZN MZ;NAD NA;NGN NG;NIO NI;NOK NO BV SJ;NPR NP;NZD NZ CK NU PN TK;OMR OM;PAB PA;PEN PE;
PGK PG;PHP PH;PKR PK;PLN PL;PYG PY;QAR QA;RON RO;RSD RS;RUB RU;RWF RW;SAR SA;SBD SB;SCR SC;SDG SD;SEK SE;SGD SG;SHP SH;
SLL SL;SOS SO;SRD SR;SSP SS;STN ST;SYP SY;SZL SZ;THB TH;TJS TJ;TMT TM;TND TN;TOP TO;TRY TR;TTD TT;TWD TW;TZS TZ;UAH UA;
UGX UG;USD US AS BQ EC FM GU IO MH MP PR PW SV TC TL UM VG VI;UYU UY;UZS UZ;VES VE;VND VN;VUV VU;WST WS;
XAF CF CG CM GA GQ TD;XCD AG AI DM GD KN LC MS VC;XOF BF BJ CI GW ML NE SN TG;XPF NC PF WF;YER YE;ZAR ZA;ZMW ZM;ZWL ZW`;

const regions = new Intl.DisplayNames('en', { type: 'region' });
const currencies = new Intl.DisplayNames('en', { type: 'currency' });

const INDIA = { id: 96, code: 'IN' };
/**
 * Two capital letters always give a distinct number, because the second letter has 26 possible
 * values and the first is multiplied by 26. For example, AE gives 1000 + 65 × 26 + 69 = 2759. The
 * results are far above 96, so they can't collide with India's id.
 */
const idOf = (code: string) =>
  code === INDIA.code ? INDIA.id : 1000 + code.charCodeAt(0) * 26 + code.charCodeAt(1);

/**
 * `of` can return undefined according to its type, so the code itself is the fallback for the
 * name.
 */
const countryOf = (code: string, currency?: string): Country => ({
  id: idOf(code),
  name: regions.of(code) ?? code,
  code,
  currencies: currency ? [{ code: currency, name: currencies.of(currency) ?? currency }] : [],
});

export const countries: readonly Country[] = [
  // Antarctica has no currency, so it isn't in `byCurrency`.
  countryOf('AQ'),
  ...byCurrency.split(';').flatMap((entry) => {
    // `trim` is necessary because some entries start with a line break, which would otherwise
    // yield an empty currency code. "CHF CH LI" becomes the currency CHF and the codes CH and LI.
    const [currency, ...codes] = entry.trim().split(/\s+/);
    return codes.map((code) => countryOf(code, currency));
  }),
].sort((a, b) => a.name.localeCompare(b.name));

/**
 * Expects a code such as "IN", not a name, and is case-sensitive. An unknown code throws, so a
 * typing error in test data shows up at once.
 */
export function countryNamed(code: string): Country {
  const found = countries.find((each) => each.code === code);
  if (!found) throw new Error(`There is no country ${code}`);
  return found;
}

/** Exchange rates: the value of one unit of each currency in rupees. */
const rates: Readonly<Record<string, number>> = {
  INR: 1,
  AED: 22.71,
  AUD: 54.9,
  BHD: 221.3,
  BTN: 1,
  CAD: 61.2,
  CHF: 94.5,
  CNY: 11.52,
  EGP: 1.72,
  EUR: 90.2,
  GBP: 105.8,
  HKD: 10.68,
  IDR: 0.0053,
  JOD: 117.6,
  JPY: 0.55,
  KRW: 0.061,
  KWD: 271.5,
  LKR: 0.27,
  MVR: 5.4,
  MYR: 18.9,
  NPR: 0.625,
  NZD: 50.6,
  OMR: 216.6,
  SGD: 62.1,
  THB: 2.41,
  TRY: 2.6,
  USD: 83.4,
  VND: 0.0034,
  ZAR: 4.5,
};
/**
 * Currencies without an entry in `rates` count as 12.5 rupees per unit. An unknown or misspelt
 * code gives the same value instead of an error.
 */
export const rateOf = (currency: string): number => rates[currency] ?? 12.5;
