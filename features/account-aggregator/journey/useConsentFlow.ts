import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { onSessionEnd } from '../../../core/session/endSession';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getConsent } from '../aggregatorRequests';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

interface ConsentFlow {
  /** Connection to the aggregator. Undefined before and after a journey. */
  client?: FinvuWebSocket;
  /** Identifies the current journey, so that an earlier one can't change its state. */
  begun?: object;
  /** True if the journey has failed. Its pages then open the error page. */
  hasFailed: boolean;
  /** Keys (`keyOf`) of the accounts that the customer has deselected. They stay deselected when accounts are added. */
  unshared: readonly string[];
  /**
   * Accounts that the customer has agreed to share. Their consents are recorded even if the pages are closed, then the
   * connection ends.
   */
  accepted?: readonly LinkedAccount[];
  /** Starts a new journey and ends the previous one. Returns true if the connection is open. */
  start: () => Promise<boolean>;
  fail: () => void;
  end: () => void;
  /** Ends a journey whose pages were closed, for example by a link. */
  abandon: (journey?: object) => void;
}

const none = { client: undefined, begun: undefined, hasFailed: false, unshared: [], accepted: undefined };

// Closes the connection before the store is reset, because the reset removes the client.
onSessionEnd(() => useConsentFlow.getState().client?.close());

/** State of the current consent journey. Only one journey runs at a time. */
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
    // Another journey may have started in the meantime.
    if (begun !== journey) return;
    if (!accepted) client?.close();
    set(none);
  },
}));
