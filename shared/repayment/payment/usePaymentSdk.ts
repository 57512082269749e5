import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { readSdkEvent, type SdkRequest } from '../../paymentSdk/sdkMessages';

/** Payment or AutoPay mandate. The backend creates it, and the customer confirms it on the pages of the SDK. */
export interface Visit<End> {
  /** Starts the SDK. Resolves to true if the SDK runs. */
  start: () => Promise<boolean>;
  /**
   * Resolves to true if the payment should continue. Runs while the SDK starts. If it resolves to false, the customer
   * has already seen the reason.
   */
  goesOn?: () => Promise<boolean>;
  /**
   * Creates the request for the SDK. If the payment is no longer needed, the function shows the reason and resolves to
   * undefined.
   */
  prepare: () => Promise<SdkRequest | undefined>;
  /** Fetches the result after the SDK has closed. `status` is null if the SDK returned none. */
  follow: (status: string | null) => Promise<End>;
  /** Toast if the payment can't start. */
  refusal?: string;
  /** Analytics event if the SDK doesn't start. `event` is "Data_JusPayNotInitialized" unless it is given. */
  startFailure?: { event?: string; pageName: string };
}

interface PaymentSdk {
  /**
   * Progress of the current payment. Pages that pay are locked until the stage is null again, even if the customer has
   * left and returned.
   */
  stage: 'preparing' | 'withSdk' | 'confirming' | null;
  /**
   * Runs a payment. If nothing was started, the promise resolves to undefined after the customer has seen the reason.
   */
  run: <End>(visit: Visit<End>) => Promise<End | undefined>;
  /**
   * Cancels a payment when the customer leaves the page, because the SDK must not open over another page. A payment
   * that has reached the SDK continues.
   */
  leave: () => void;
}

const nothing = { stage: null, visit: undefined, request: undefined };

/**
 * Runs the payment SDK for one payment at a time. The state belongs to the session, so a payment continues if its page
 * closes.
 */
export const usePaymentSdk = createSessionStore<PaymentSdk & { visit?: object; request?: SdkRequest }>(
  (set, get) => {
    async function goThrough<End>(visit: Visit<End>): Promise<End | undefined> {
      const isWanted = () => get().visit === visit;
      const refuse = (error?: unknown): undefined => {
        if (isWanted()) showErrorToast(error, {}, visit.refusal ?? 'Please try after sometime', 'long');
      };
      const [isStarted, goesOn] = await Promise.all([
        dropAfterSignOut(visit.start()),
        visit.goesOn?.().catch(refuse) ?? true,
      ]);
      if (!goesOn || !isWanted()) return undefined;
      if (!isStarted) {
        const { event = 'Data_JusPayNotInitialized', ...fields } = visit.startFailure ?? {};
        analytics.event(event, fields);
        return refuse();
      }
      const request = await visit.prepare().catch(refuse);
      if (!request || !isWanted()) return undefined;

      set({ stage: 'withSdk', request });
      const status = await askSdk(request);
      if (status === NEVER_SENT) return refuse();
      set({ stage: 'confirming' });
      return visit.follow(status);
    }

    return {
      ...nothing,
      async run(visit) {
        // Ignores a second press, also while an earlier payment is being confirmed.
        if (get().stage) return undefined;
        set({ stage: 'preparing', visit });
        try {
          return await goThrough(visit);
        } finally {
          if (get().visit === visit) set(nothing);
        }
      },
      leave() {
        const { stage, request } = get();
        if (stage === 'preparing' || (request && new QuorvelUPISDK().takeBack(request))) set(nothing);
      },
    };
  },
);

const NEVER_SENT = Symbol('never sent');

async function askSdk(request: SdkRequest): Promise<string | null | typeof NEVER_SENT> {
  let status: string | null = null;
  const listener = (text: string) => {
    status = readSdkEvent(text)?.payload?.status ?? null;
  };
  try {
    await dropAfterSignOut(new QuorvelUPISDK().processWithListener(request, listener, { isPayment: true }));
  } catch (error) {
    if (error instanceof QuorvelError && error.name === errorNames.LogicFailed) return NEVER_SENT;
  }
  EventLogger.statusEvent({ statusKey: 'AutoPayStatus_process_result', statusValue: status });
  return status;
}
