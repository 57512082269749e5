import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sleep } from '../../../core/helpers/sleep';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { displayInfo } from '../../../platform/displayInfo';
import { os } from '../../../platform/os';
import { vibration } from '../../../platform/vibration';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { redeemTransaction, redemptionRefusals } from '../../../shared/rewards/points/redeemTransaction';
import { pointsFor, type Spent, spendPoints } from '../../../shared/rewards/points/spendPoints';
import { type Entry, type RedeemableTransaction, tokensOf, transactionsOf } from './entries';
import { timesUsed } from './timesUsed';

type Spendable = Exclude<Entry, { kind: 'locked' }>;

interface RedeemPoints {
  /** Id of the family member whose points are used. Undefined for the customer's own points. */
  realId?: string;
  tokens: number[];
  transactions: RedeemableTransaction[];
  isLoading: boolean;
  hasFailed: boolean;
  picked?: Spendable;
  /**
   * Part of the bill or purchase that the customer is paying with points. While the payment is pending, the customer
   * can't start another payment or switch to another family member.
   */
  dropped?: Spendable;
  /** Amount in rupees that the customer has just paid with points. The success message is hidden while this is null. */
  amountRedeemed: number | null;
  open: () => void;
  load: () => Promise<void>;
  choose: (realId: string | undefined) => void;
  pick: (entry: Entry) => void;
  cancelPick: () => void;
  drop: () => Promise<void>;
  closeSuccess: () => void;
}

/**
 * Duration of the animation that drops the selected amount or purchase onto the picture of the credit card, in
 * milliseconds. The request is sent after the animation.
 */
export const DROP_MS = 900;

const fetchParsed = <Valid>(url: string, validator: (answer: unknown) => Valid) =>
  new APIService(url, { validator }).sendRequest();

/** Store of the page where the customer pays with reward points. */
export const useRedeemPoints = createSessionStore<RedeemPoints>((set, get) => ({
  tokens: [],
  transactions: [],
  isLoading: true,
  amountRedeemed: null,
  hasFailed: false,

  open() {
    // Doesn't reload the page while a payment is pending, because the page is reloaded when the payment ends.
    if (get().dropped) return;
    set({ realId: undefined, amountRedeemed: null });
    get().load();
  },

  async load() {
    set({ isLoading: true, hasFailed: false, picked: undefined });
    try {
      const [tokens, transactions] = await Promise.all([
        fetchParsed(API_URLS.getRewardRedemptionToken, tokensOf),
        fetchParsed(API_URLS.getAllRedeemableTransactions, transactionsOf),
        pointsBalance.ensureData(),
      ]);
      set({ tokens, transactions, isLoading: false });
    } catch (error) {
      set({ isLoading: false, hasFailed: true });
      const otherwise = httpStatusOf(error) ? 'Please try after some time' : 'Error Occurred';
      showErrorToast(error, { 500: 'Service Unavailable' }, otherwise, 'long');
      if (!isSessionExpired(error))
        sendErrorToFirebase(`Error in getAllRedeemableTransactions in RedeemableTransactions ${error}`);
    }
  },

  choose(realId) {
    if (!get().dropped) set({ realId, picked: undefined });
  },

  pick(entry) {
    const { dropped, isLoading } = get();
    if (dropped || isLoading || entry.kind === 'locked') return;
    vibration.vibrate(200);
    set({ picked: entry });
  },

  cancelPick: () => set({ picked: undefined }),

  async drop() {
    const { picked: entry, dropped, realId } = get();
    if (!entry || dropped) return;
    vibration.vibrate(800);
    set({ picked: undefined, dropped: entry });
    // If the session ends during the animation, this promise never settles and no points are spent.
    const fall = dropAfterSignOut(sleep(displayInfo.reducesMotion() ? 0 : DROP_MS));
    const spent = await redeem(entry, realId, fall).catch((error): Spent => ({ is: 'refused', error }));
    if (spent.is === 'spent') {
      count(entry, realId);
      set({ amountRedeemed: spent.amount });
    } else if (spent.is === 'refused')
      showErrorToast(spent.error, redemptionRefusals, 'Please try after some time', 'long');
    // Reloads the page even if the backend has refused the payment, because the refusal means that the displayed data
    // is outdated.
    await get().load();
    set({ dropped: undefined });
  },

  closeSuccess: () => set({ amountRedeemed: null }),
}));

/**
 * Pays a purchase or a part of the bill with reward points. First waits for the animation `fall`, which drops the entry
 * onto the picture of the credit card.
 */
async function redeem(entry: Spendable, realId: string | undefined, fall: Promise<void>): Promise<Spent> {
  const { amount } = entry;
  const operation = `${realId === undefined ? 'redeemPoints' : 'redeemAddonPoints'} in RedeemableTransactions`;
  if (entry.kind === 'transaction') {
    await fall;
    return redeemTransaction(entry.transactionId, amount, operation);
  }
  const points = pointsFor(amount);
  // Counts the earlier payments with this number of points. If the response is lost, the app counts them again: one
  // more payment means that this payment was successful.
  const [before] = await Promise.all([timesUsed(points), fall]);
  const post = (url: string, body: object) => new APIService(url, { method: 'POST', body });
  return spendPoints({
    id: 'the bill',
    request:
      realId === undefined
        ? post(API_URLS.redeemCustomPointsV3, { points })
        : post(API_URLS.familyRedeemAddOnPoints, {
            originatorRealId: GLOBAL_DATA.cardHolderToken,
            points,
            redeemAll: false,
            pointsBearerRealId: realId,
          }),
    operation,
    amount,
    realId,
    isSpent: async () => (await timesUsed(points)) > before,
    isRepeatable: true,
  });
}

function count(entry: Spendable, realId: string | undefined): void {
  const { amount, kind } = entry;
  if (realId === undefined)
    amplitudeLogEvent(amplitudeEvents.REWARD_REDEEMED, {
      Redemption_Type: kind === 'points' ? 'Points' : 'Transaction',
      Redemtion_Unit: amount,
    });
  analytics.event('Conversion_RewardRedeem', {
    txnAmt: amount,
    outstandingBalance: GLOBAL_DATA.outstandingBalance[0],
    type: 'draggable',
  });
  if (realId === undefined || os.name === 'ios') EventLogger.handleRating(false, 'RedeemableTransactions');
}
