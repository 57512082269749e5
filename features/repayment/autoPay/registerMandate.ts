import { refetchQueries } from '../../../core/requests/refetchQueries';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import type { MandateChoice } from '../../../shared/repayment/autoPay/Mandate';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';

/**
 * What came of it: the customer went back, the bank has refused, it is set up, the bank still has to agree, or nobody
 * knows yet.
 */
export type Registration = 'cancelled' | 'refused' | 'registered' | 'submitted' | 'open';

const registrations: Readonly<Record<string, Registration>> = {
  charged: 'submitted',
  success: 'submitted',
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
      refetchQueries([autoPayStatus]);
      const registration = registrations[status ?? ''] ?? 'open';
      if (registration !== 'submitted') return registration;
      const [entry] = await autoPayStatus.ensureData().catch(() => []);
      // Nobody shall leave a bill to it before the backend has said that it is active.
      const isActive = entry?.cardholderRepaymentMandate?.status.toLowerCase() === 'active';
      return isActive ? 'registered' : 'submitted';
    },
  });
