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
  /** Its place among the offers on the page. */
  offerIndex: number;
  pageName: string;
  /** What analytics learn of the offer. */
  fields: Record<string, unknown>;
  navigation: ScreenNavigation;
}

interface OfferLock {
  isLocking: boolean;
  lockOffer: (lock: Lock) => Promise<void>;
}

/**
 * Phones send a request again by themselves when the line breaks. The second one is refused, because the first has
 * taken the offer: then there is nothing left to choose.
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
  // That page tells it already.
  GLOBAL_DATA.hasLockedOffer = !isTakenBack;
  navigation.whenFocused(() => {
    if (isTakenBack) navigation.navigate('EmptyScreen', sent.made.params);
    else navigation.navigate('ApplicationStatus');
  });
}

/** For who has chosen and comes back to the same offers: a lost choice, for instance, looks like none. */
export const tellChoiceIsOpen = () =>
  toast.show('We couldn’t save your choice. Please choose again.', 'long');

/**
 * Takes one bank's offer and leaves the page. Whether the bank keeps it shows with the next decision, which also tells
 * what became of a request without an answer. One at a time: the bank refuses a second, and that would read as the end
 * of the first.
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
