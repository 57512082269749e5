import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { onSessionEnd } from '../../../core/session/endSession';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getConsent } from '../aggregatorRequests';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

interface ConsentFlow {
  /** The line to the aggregator and what it has said; none before the journey has begun and after it. */
  client?: FinvuWebSocket;
  /** Which one it is. */
  begun?: object;
  /** The journey can't go on: its pages lead to the one that says so. */
  hasFailed: boolean;
  /** Accounts whose tick was taken away, by `keyOf`. It stays away while others are added. */
  unshared: readonly string[];
  /** What the customer shares: that is recorded to its end, whatever becomes of the pages, and ends the line. */
  accepted?: readonly LinkedAccount[];
  /** Begins anew, whatever was before. Returns whether the line is open. */
  start: () => Promise<boolean>;
  fail: () => void;
  end: () => void;
  /** Its pages are gone, perhaps by a link in the middle. */
  abandon: (journey?: object) => void;
}

const none = { client: undefined, begun: undefined, hasFailed: false, unshared: [], accepted: undefined };

// Before the store forgets which one it was.
onSessionEnd(() => useConsentFlow.getState().client?.close());

/** The one journey to the account aggregator that runs at a time. */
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
    // The next one may have begun by now.
    if (begun !== journey) return;
    if (!accepted) client?.close();
    set(none);
  },
}));
