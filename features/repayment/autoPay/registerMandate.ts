import { renew } from '../../../core/requests/renew';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import type { MandateChoice } from '../../../shared/repayment/autoPay/Mandate';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';

/** What came of it: the customer went back, the bank has refused, it is set up, or nobody knows yet. */
export type Registration = 'cancelled' | 'refused' | 'registered' | 'open';

const registrations: Readonly<Record<string, Registration>> = {
  charged: 'registered',
  success: 'registered',
  user_aborted: 'cancelled',
  backpressed: 'cancelled',
  authorization_failed: 'refused',
  authentication_failed: 'refused',
  juspay_declined: 'refused',
};

/** Has the bank or UPI pay each bill from now on. Undefined: nothing was begun, and the customer knows. */
export const registerMandate = (choice: MandateChoice): Promise<Registration | undefined> =>
  usePaymentSdk.getState().run({
    start: JusPayHelper.initiateAutoPay,
    prepare: () => JusPayHelper.processAutoPay(choice),
    async follow(status) {
      renew([autoPayStatus]);
      return registrations[status ?? ''] ?? 'open';
    },
  });
