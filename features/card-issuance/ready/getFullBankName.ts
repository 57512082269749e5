import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** As it stands in the bank's own consents, which isn't always what the app calls it elsewhere. */
const fullNames: Readonly<Record<string, string>> = {
  BOB: 'BOBCARD',
  FED: 'Federal Bank',
  IDIB: 'Indian Bank',
  SBM: 'ZOD Izid',
  SIB: 'South Indian Bank',
  CSB: 'CSB Bank',
  ZARA: 'ZARA Bank',
};

/** Empty for a bank that this app doesn't know. */
export const getFullBankName = (): string => fullNames[GLOBAL_DATA.bankCode ?? ''] ?? '';
