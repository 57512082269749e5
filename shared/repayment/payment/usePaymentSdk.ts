import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import { readSdkEvent, type SdkRequest } from '../../paymentSdk/sdkMessages';

/** A payment, or an order to pay each bill: the backend prepares it, the customer decides on the SDK's pages. */
export interface Visit<End> {
  /** Whether the SDK runs for it. */
  start: () => Promise<boolean>;
  /** Whether the customer goes on, which is found out while the SDK starts. Otherwise they know why not. */
  goesOn?: () => Promise<boolean>;
  /** Undefined: it isn't needed any more, and the customer knows. */
  prepare: () => Promise<SdkRequest | undefined>;
  /** Finds out what came of it, from the word of the SDK: null where it said none. */
  follow: (status: string | null) => Promise<End>;
  /** What the customer reads where it couldn't begin. */
  refusal?: string;
  /** Analytics event if the SDK doesn't start. `event` is "Data_JusPayNotInitialized" unless it is given. */
  startFailure?: { event?: string; pageName: string };
}

interface PaymentSdk {
  /** Of the visit under way. A customer who comes back to a page that pays finds it locked until the end. */
  stage: 'preparing' | 'withSdk' | 'confirming' | null;
  /** Undefined: nothing was begun, and the customer knows. */
  run: <End>(visit: Visit<End>) => Promise<End | undefined>;
  /** The page is left. What the SDK hasn't got yet must not open over another page; the rest runs on. */
  leave: () => void;
}

const nothing = { stage: null, visit: undefined, request: undefined };

/** The payment SDK's pages, for one visit at a time. It belongs to the session, not to a page. */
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
        // A second press, or a payment that is still being confirmed.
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
