import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import type { Mandate } from '../../../shared/repayment/autoPay/Mandate';

/** What is debited: a UPI ID, or a bank account by its last digits. */
export const mandateTitle = ({ vpa, bankName = '', accountnumber }: Mandate): string =>
  vpa ?? `${bankName} ${getMaskedNumber(accountnumber, { mask: 'XX' })}`.trim();
