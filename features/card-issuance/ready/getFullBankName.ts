import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Bank names for the consent texts. Other pages may use shorter names. */
const fullNames: Readonly<Record<string, string>> = {
  BOB: 'BOBCARD',
  FED: 'Federal Bank',
  IDIB: 'Indian Bank',
  SBM: 'ZOD Izid',
  SIB: 'South Indian Bank',
  CSB: 'CSB Bank',
  ZARA: 'ZARA Bank',
};

/** Returns the full name of the bank that issued the card, or "" if the bank is unknown. */
export const getFullBankName = (): string => fullNames[GLOBAL_DATA.bankCode ?? ''] ?? '';
