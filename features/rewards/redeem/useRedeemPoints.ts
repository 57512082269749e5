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
  /** The member whose points are spent; undefined for the customer's own. */
  realId?: string;
  tokens: number[];
  transactions: RedeemableTransaction[];
  isLoading: boolean;
  hasFailed: boolean;
  picked?: Spendable;
  /** Dropped, and not answered for yet: until then nothing can be picked, dropped or switched. */
  dropped?: Spendable;
  /** Rupees of the redemption that just went well. */
  amountRedeemed: number | null;
  open: () => void;
  load: () => Promise<void>;
  choose: (realId: string | undefined) => void;
  pick: (entry: Entry) => void;
  letGo: () => void;
  drop: () => Promise<void>;
  closeSuccess: () => void;
}

/** How long the dropped entry falls; the points are spent when it has landed. */
export const DROP_MS = 900;

const ask = <Valid>(url: string, validator: (answer: unknown) => Valid) =>
  new APIService(url, { validator }).sendRequest();

/** The page on which points are spent. Whose points and on what is settled at the drop. */
export const useRedeemPoints = createSessionStore<RedeemPoints>((set, get) => ({
  tokens: [],
  transactions: [],
  isLoading: true,
  amountRedeemed: null,
  hasFailed: false,

  open() {
    // What was dropped before the page was left loads everything when it is answered for.
    if (get().dropped) return;
    set({ realId: undefined, amountRedeemed: null });
    get().load();
  },

  async load() {
    set({ isLoading: true, hasFailed: false, picked: undefined });
    try {
      const [tokens, transactions] = await Promise.all([
        ask(API_URLS.getRewardRedemptionToken, tokensOf),
        ask(API_URLS.getAllRedeemableTransactions, transactionsOf),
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

  letGo: () => set({ picked: undefined }),

  async drop() {
    const { picked: entry, dropped, realId } = get();
    if (!entry || dropped) return;
    vibration.vibrate(800);
    set({ picked: undefined, dropped: entry });
    // A customer who signs in meanwhile spends nothing.
    const fall = dropAfterSignOut(sleep(displayInfo.reducesMotion() ? 0 : DROP_MS));
    const spent = await redeem(entry, realId, fall).catch((error): Spent => ({ is: 'refused', error }));
    if (spent.is === 'spent') {
      count(entry, realId);
      set({ amountRedeemed: spent.amount });
    } else if (spent.is === 'refused')
      showErrorToast(spent.error, redemptionRefusals, 'Please try after some time', 'long');
    // Also after a refusal: what stands there is what the backend refused.
    await get().load();
    set({ dropped: undefined });
  },

  closeSuccess: () => set({ amountRedeemed: null }),
}));

/** The points are spent when the entry has landed. */
async function redeem(entry: Spendable, realId: string | undefined, fall: Promise<void>): Promise<Spent> {
  const { amount } = entry;
  const operation = `${realId === undefined ? 'redeemPoints' : 'redeemAddonPoints'} in RedeemableTransactions`;
  if (entry.kind === 'transaction') {
    await fall;
    return redeemTransaction(entry.transactionId, amount, operation);
  }
  const points = pointsFor(amount);
  // Should the answer be lost, only this tells whether these points have gone.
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
