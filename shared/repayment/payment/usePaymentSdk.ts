import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { readSdkEvent, type SdkRequest } from '../../paymentSdk/sdkMessages';

/**
 * Callbacks for one visit to the payment SDK. The customer makes a payment there, or confirms a new AutoPay mandate.
 */
export interface Visit<End> {
  /** Starts the SDK. Resolves to true if the SDK is running. */
  start: () => Promise<boolean>;
  /**
   * Returns false if the payment shouldn't start, for example because the customer has cancelled. This function then
   * also shows the reason. Called while the SDK starts.
   */
  goesOn?: () => Promise<boolean>;
  /**
   * Creates the request for the SDK. If the payment is no longer needed, shows the reason and resolves to undefined.
   */
  prepare: () => Promise<SdkRequest | undefined>;
  /** Fetches the result after the SDK has closed. `status` is null if the SDK has returned no status. */
  follow: (status: string | null) => Promise<End>;
  /** Text of the toast that appears if the payment can't start. */
  refusal?: string;
  /** Analytics event that is sent if the SDK doesn't start. The default for `event` is "Data_JusPayNotInitialized". */
  startFailure?: { event?: string; pageName: string };
}

interface PaymentSdk {
  /**
   * Progress of the current payment: "preparing" before the SDK opens, "withSdk" while it is open, "confirming" while
   * the app fetches the result. Pay buttons are disabled until the stage is null again, even if the customer has left
   * the page and returned.
   */
  stage: 'preparing' | 'withSdk' | 'confirming' | null;
  /** Runs a payment. If the payment doesn't reach the SDK, shows the reason and resolves to undefined. */
  run: <End>(visit: Visit<End>) => Promise<End | undefined>;
  /**
   * Call this function when the customer leaves the page. It cancels a payment that is still being prepared, because
   * the SDK must not open over another page. A payment that has reached the SDK continues.
   */
  leave: () => void;
}

const nothing = { stage: null, visit: undefined, request: undefined };

/**
 * Runs one payment at a time in the payment SDK. The state is kept in a session store, so that a payment continues
 * after its page has closed.
 */
export const usePaymentSdk = createSessionStore<PaymentSdk & { visit?: object; request?: SdkRequest }>(
  (set, get) => {
    async function goThrough<End>(visit: Visit<End>): Promise<End | undefined> {
      const isWanted = () => get().visit === visit;
      const refuse = (error?: unknown): undefined => {
        if (isWanted()) showErrorToast(error, {}, visit.refusal ?? 'Please try after some time', 'long');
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
        // Ignores further presses of the pay button while a payment is running or its result is being fetched.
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
