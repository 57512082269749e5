import { idAt, stringAt } from '../../../core/helpers/lookups';
import type { Routes } from '../../../core/navigation/Routes';
import { askPsp, pspDevice } from './askPsp';

/**
 * Reason why a payee can't be paid. QR_DISABLED: the payee's QR code or UPI ID is disabled. UNVERIFIED: the payee isn't
 * verified. SERVER_DOWN: the payee couldn't be checked. TIME_OUT: the customer must activate their own UPI ID again.
 */
export type Hindrance = 'QR_DISABLED' | 'TIME_OUT' | 'UNVERIFIED' | 'SERVER_DOWN';
type Validation = { hindrance: Hindrance } | { payee: NonNullable<Routes['PayScreen']> };

const hindrances: Readonly<Record<string, Hindrance>> = {
  403: 'TIME_OUT',
  406: 'UNVERIFIED',
  417: 'UNVERIFIED',
};

/** Fetches the payee of a scanned QR code or a typed UPI ID. */
export async function validateUpiId(asked: { qrData: string } | { payeeVpa: string }): Promise<Validation> {
  const { status, data } = await askPsp('validateVpa', { ...pspDevice, ...asked });
  const pa = stringAt('payeeVpa', data);
  const word = stringAt('status', data);
  if (status === 200 && word === 'success' && pa)
    return {
      payee: {
        pa,
        pn: stringAt('payeeName', data) ?? pa,
        mc: stringAt('payeeMcc', data),
        // Only a QR code can contain an amount, a typed UPI ID can't.
        ...('qrData' in asked && { am: idAt('amount', data) }),
      },
    };
  if (status === 200 && word === 'disabled') return { hindrance: 'QR_DISABLED' };
  return { hindrance: hindrances[status] ?? 'SERVER_DOWN' };
}
