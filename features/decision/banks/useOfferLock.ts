import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { attribution } from '../../../platform/attribution';
import { toast } from '../../../platform/toast';
import { requestDecision } from '../../../shared/decision/requestDecision';
import { offerApi } from '../offerApi';

interface Lock {
  offer: Readonly<Record<string, unknown>>;
  /** Index of the offer in the list on the page. */
  offerIndex: number;
  pageName: string;
  /** Details of the offer for the analytics event. */
  fields: Record<string, unknown>;
  navigation: ScreenNavigation;
}

interface OfferLock {
  isLocking: boolean;
  lockOffer: (lock: Lock) => Promise<void>;
}

/**
 * Returns true if the bank has already received the applicant's choice. If the connection breaks, the phone may send
 * the choice twice. The backend then refuses the second request, although the first request was successful.
 */
const hasChosen = () =>
  requestDecision().then(
    ({ status }) => status < 500 && status !== 201,
    () => false,
  );

async function lock({ offer, offerIndex, pageName, fields, navigation }: Lock): Promise<void> {
  const bankCode = stringAt('bankCode', offer) ?? null;
  EventLogger.actionEvent({ action: 'offerConfirm', pageName, ...fields });
  attribution.event(`af_${bankCode}_OfferLock_qvu`);
  GLOBAL_DATA.preLockedBank = bankCode;

  const sent = await sendOnce({
    id: 'choice of a bank',
    send: () => offerApi.offerConfirm({ offerSlected: offer, offerIndex }),
  });
  if (sent.is === 'refused' && isSessionExpired(sent.error)) return;
  if (sent.is === 'refused' && !(await hasChosen())) {
    const error = `Error in confirmOffer in ${pageName}`;
    EventLogger.errorEvent({ error, methodName: 'confirmOffer', pageName });
    toast.show('Something Went Wrong!', 'long');
    return;
  }
  const isTakenBack = sent.is === 'made' && sent.made.navigateTo === 'EmptyScreen';
  // If the bank has withdrawn the offer, `EmptyScreen` already tells the applicant. `hasLockedOffer` is false then, so
  // that `LockFailureModal` doesn't repeat the message.
  GLOBAL_DATA.hasLockedOffer = !isTakenBack;
  navigation.whenFocused(() => {
    if (isTakenBack) navigation.navigate('EmptyScreen', sent.made.params);
    else navigation.navigate('ApplicationStatus');
  });
}

/**
 * Asks the applicant to choose an offer again. Call this function if the backend hasn't saved the choice, for example
 * because the request was lost.
 */
export const showChoiceNotSaved = () =>
  toast.show('We couldn’t save the offer you chose. Please choose an offer again.', 'long');

/**
 * Accepts a bank's offer and opens the application status, which shows whether the bank has kept its offer. Only one
 * request can run at a time. The backend would refuse a second request, and that refusal would look like the result of
 * the first.
 */
export const useOfferLock = createSessionStore<OfferLock>((set, get) => ({
  isLocking: false,
  async lockOffer(wanted) {
    if (get().isLocking) return;
    set({ isLocking: true });
    await lock(wanted);
    set({ isLocking: false });
  },
}));
