import { refetchQueries } from '../../../core/requests/refetchQueries';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import type { MandateChoice } from '../../../shared/repayment/autoPay/Mandate';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';

/**
 * Result of the AutoPay setup. "cancelled": the customer went back. "refused": the bank has refused. "registered":
 * AutoPay is active. "submitted": the bank still has to confirm. "open": the result is unknown.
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

/** Sets up AutoPay for all future bills. If the setup can't start, shows a message and returns undefined. */
export const registerMandate = (choice: MandateChoice): Promise<Registration | undefined> =>
  usePaymentSdk.getState().run({
    start: JusPayHelper.initiateAutoPay,
    prepare: () => JusPayHelper.processAutoPay(choice),
    async follow(status) {
      refetchQueries([autoPayStatus]);
      const registration = registrations[status ?? ''] ?? 'open';
      if (registration !== 'submitted') return registration;
      const [entry] = await autoPayStatus.ensureData().catch(() => []);
      // Returns "registered" only if the backend confirms an active mandate, because the customer will then rely on
      // AutoPay.
      const isActive = entry?.cardholderRepaymentMandate?.status.toLowerCase() === 'active';
      return isActive ? 'registered' : 'submitted';
    },
  });
