import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import { duringSession } from '../../../core/session/duringSession';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { createStore } from '../../../core/stores/createStore';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { QuorvelUPISDK } from '../../upi/sdk/QuorvelUPISDK';
import { readSdkEvent, type SdkRequest } from '../../upi/sdk/sdkMessages';
import { confirmPayment } from './confirmPayment';
import { JusPayHelper, type Repayment } from './JusPayHelper';
import { markBillPaid } from './markBillPaid';

export interface PaymentOrder {
  /** What somebody typed stays a text. */
  amount: number | string;
  /** What the payment is for; an ordinary one where nothing is said. */
  repaymentType?: string | null;
  /** What the customer reads who gives up on the SDK's pages. */
  cancelledText?: string;
  /** The SDK's results after which a payment that is still pending is asked for again. */
  awaited?: readonly string[];
}

export type PaymentEnd =
  /** Nothing was paid, and the customer knows. */
  | { is: 'dropped' }
  /** Nobody can say yet. The customer has read that. */
  | { is: 'open' }
  /** The company has said what became of it; `isLate` when it had to be asked again. */
  | { is: 'settled'; payment: Repayment; isLate: boolean };

interface Payments {
  /** Of the payment under way. Whoever comes back to a page that pays finds it locked until the end. */
  stage: 'preparing' | 'withSdk' | 'confirming' | null;
  pay: (order: PaymentOrder) => Promise<PaymentEnd>;
  /** The page is left. What the SDK hasn't got yet must not open over another page; the rest runs on. */
  leave: () => void;
}

/**
 * One payment at a time, from the press to the company's word: prepared by the company, made on the SDK's pages,
 * confirmed by the company. It belongs to the session, not to a page.
 */
export const usePayment = createStore<Payments & { order?: PaymentOrder; request?: SdkRequest }>(
  (set, get) => {
    const end = () => set({ stage: null, order: undefined, request: undefined });

    async function run(order: PaymentOrder): Promise<PaymentEnd> {
      const refuse = (error?: unknown): PaymentEnd => {
        if (get().order === order) tellFailure(error, {}, 'Please try after sometime', 'long');
        return { is: 'dropped' };
      };
      if (!(await duringSession(JusPayHelper.initiate()))) {
        analytics.event('Data_JusPayNotInitialized');
        return refuse();
      }
      if (get().order !== order) return { is: 'dropped' };
      const prepared = await JusPayHelper.process(order.amount, order.repaymentType).catch(refuse);
      if ('is' in prepared || get().order !== order) return { is: 'dropped' };

      const { txnId, sdkPayload } = prepared;
      set({ stage: 'withSdk', request: sdkPayload });
      const status = await payOnSdk(sdkPayload);
      if (status === NEVER_SENT) return refuse();

      set({ stage: 'confirming' });
      if (status === 'user_aborted') toast.show(order.cancelledText ?? 'Repayment Cancelled', 'long');
      const { payment, isLate } = await confirmPayment(txnId, status, order.awaited);
      const hasFailed = payment?.state === 'failed' || payment?.state === 'failure';
      if (!hasFailed) markBillPaid();
      if (!isLate && payment?.state === 'aborted') return { is: 'dropped' };
      if (payment && !(isLate && payment.state === 'pending')) return { is: 'settled', payment, isLate };

      if (!payment && (status === 'user_aborted' || status === 'backpressed')) return { is: 'dropped' };
      const what = payment ? 'notify about your payment' : 'update your payment status';
      if (!useSessionExpiry.getState().isExpired) toast.show(`We will ${what} soon`, 'long');
      return { is: 'open' };
    }

    return {
      stage: null,
      async pay(order) {
        // A second press, a payment that is still being confirmed, or an amount that is none.
        if (get().stage || !(Number(order.amount) > 0)) return { is: 'dropped' };
        set({ stage: 'preparing', order });
        try {
          return await run(order);
        } finally {
          if (get().order === order) end();
        }
      },
      leave() {
        const { stage, request } = get();
        if (stage === 'preparing' || (request && new QuorvelUPISDK().takeBack(request))) end();
      },
    };
  },
);

const NEVER_SENT = Symbol('never sent');

/** How the attempt ended, as the SDK says it; null where it says nothing. */
async function payOnSdk(request: SdkRequest): Promise<string | null | typeof NEVER_SENT> {
  let status: string | null = null;
  const listener = (text: string) => {
    status = readSdkEvent(text)?.payload?.status ?? null;
  };
  try {
    await duringSession(new QuorvelUPISDK().processWithListener(request, listener, { isPayment: true }));
  } catch (error) {
    if (error instanceof QuorvelError && error.name === errorNames.LogicFailed) return NEVER_SENT;
  }
  EventLogger.statusEvent({ statusKey: 'AutoPayStatus_process_result', statusValue: status });
  return status;
}
