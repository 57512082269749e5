import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import type { Mandate } from '../../../shared/repayment/autoPay/Mandate';

/**
 * Returns a name for the account that the mandate debits: the UPI ID, or the bank and the last digits of the account
 * number.
 */
export const mandateTitle = ({ vpa, bankName = '', accountnumber }: Mandate): string =>
  vpa ?? `${bankName} ${getMaskedNumber(accountnumber, { mask: 'XX' })}`.trim();
