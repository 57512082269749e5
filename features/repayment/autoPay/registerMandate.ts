import { needed } from '../../../core/errors/basicValidators';
import { AutoPayState } from '../../../shared/repayment/AutoPayState';
import type { AutoPayMethod } from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import type { DebitType } from './autoPayOptions';

interface MandateChoice {
  method: AutoPayMethod;
  debitType: DebitType;
  /** Days after the bill's due date. */
  debitDay: number;
}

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
export const registerMandate = ({
  method,
  debitType,
  debitDay,
}: MandateChoice): Promise<Registration | undefined> =>
  usePaymentSdk.getState().run({
    start: JusPayHelper.initiateAutoPay,
    async prepare() {
      AutoPayState.defaultMadTad = debitType;
      AutoPayState.defaultDebitDay = debitDay;
      await JusPayHelper.processAutoPay(method);
      return needed(AutoPayState.sdkPayload ?? undefined, 'sdkPayload');
    },
    async follow(status) {
      autoPayStatus.markOld();
      return registrations[status ?? ''] ?? 'open';
    },
  });
