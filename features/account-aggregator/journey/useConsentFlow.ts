import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { onSessionEnd } from '../../../core/session/endSession';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getConsent } from '../aggregatorRequests';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

interface ConsentFlow {
  /** Connection to the account aggregator. Undefined if the customer isn't sharing bank accounts now. */
  client?: FinvuWebSocket;
  /**
   * Identifies the current attempt to share bank accounts, so that callbacks of an earlier attempt can't change its
   * state.
   */
  begun?: object;
  /** True if the current attempt has failed. The pages for sharing bank accounts then open the error page. */
  hasFailed: boolean;
  /**
   * Keys (`keyOf`) of the accounts that the customer has deselected. They stay deselected when the customer adds more
   * accounts.
   */
  unshared: readonly string[];
  /**
   * Accounts that the customer has agreed to share. Undefined until the customer agrees. If the customer then closes
   * the pages, the app still sends the consents for these accounts before it closes the connection.
   */
  accepted?: readonly LinkedAccount[];
  /**
   * Starts a new attempt to share bank accounts and ends the previous one. Returns true if the app could connect to the
   * account aggregator.
   */
  start: () => Promise<boolean>;
  fail: () => void;
  end: () => void;
  /**
   * Ends an attempt to share bank accounts after its pages were closed, for example by a deep link. Does nothing if the
   * customer has started another attempt.
   */
  abandon: (journey?: object) => void;
}

const none = { client: undefined, begun: undefined, hasFailed: false, unshared: [], accepted: undefined };

// Closes the connection before the logout resets this store, because `client` is undefined afterwards.
onSessionEnd(() => useConsentFlow.getState().client?.close());

/** State of the current attempt to share bank accounts. There is only one at a time. */
export const useConsentFlow = createSessionStore<ConsentFlow>((set, get) => ({
  ...none,

  async start() {
    get().end();
    const begun = {};
    set({ begun });
    const isCurrent = () => get().begun === begun;
    const fail = () => isCurrent() && get().fail();
    try {
      const { url, ...record } = await getConsent();
      if (!isCurrent()) return false;
      const session = { ...record, registeredMobileNumber: record.mobileNumber };
      const client = new FinvuWebSocket(session, fail);
      set({ client });
      await client.connect(url);
      return isCurrent();
    } catch (error) {
      if (!isSessionExpired(error)) {
        sendErrorToFirebase(error);
        fail();
      }
      return false;
    }
  },

  fail: () => set({ hasFailed: true }),

  end() {
    get().client?.close();
    set(none);
  },

  abandon(journey) {
    const { begun, accepted, client } = get();
    // Does nothing if the customer has started another attempt meanwhile, because the state belongs to that attempt.
    if (begun !== journey) return;
    if (!accepted) client?.close();
    set(none);
  },
}));
