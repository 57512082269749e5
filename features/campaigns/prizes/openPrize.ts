import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { sendOnce } from '../../../core/requests/sendOnce';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { balances } from '../../../shared/cardBill/balances';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { pointsBalance, toHundredths } from '../../../shared/rewards/points/pointsBalance';
import { pointsQueries } from '../../../shared/rewards/points/summaries';
import { getMoney } from '../../../ui/money/getMoney';
import { campaignWinnings, isUnopened, type StampWin } from './campaignWinnings';
import { kindOf, type Prize, prizeOf } from './Prize';
import { invalidateHistory } from './stampHistory';

/**
 * Attempt to open a prize. With `win`, the customer has already won the prize. With `cost`, the customer buys a new
 * prize for this number of points.
 */
export type Attempt =
  /** `tokenId` is the id of the prize in analytics events. If it is undefined, the events contain the id from `win`. */
  { win: StampWin; tokenId?: string } | { win?: undefined; cost: number };

/** Result of an attempt to open a prize. "unopened" means that no prize was opened and no points were spent. */
type Opened = { is: 'opened'; prize: Prize } | { is: 'unopened' };

interface Opening {
  attempt: Attempt;
  /** True while the prize is being opened, and until the app has refetched the customer's prizes and points. */
  isRunning: boolean;
  /**
   * Result of the attempt to open the prize. Undefined while the result is unknown, and after the customer has closed
   * the prize.
   */
  result?: Opened;
}

/**
 * Latest attempt to open a prize in each campaign, by campaign id. The store keeps the result when the customer leaves
 * the campaign's page.
 */
export const useOpenings = createSessionStore((): Readonly<Record<string, Opening | undefined>> => ({}));

/**
 * Returns the `sendOnce` id for opening a prize. The id only contains the campaign, so that customers can't open two
 * prizes at a time and spend their points twice.
 */
export const openingIn = (uid: string) => `prize in ${uid}`;

const unlockValidator = (answer: unknown): Prize => {
  const prize = prizeOf(required(objectAt('response', answer), 'response'));
  required(prize.prizeType, 'prizeType');
  return prize;
};

async function unlock(uid: string, attempt: Attempt): Promise<Prize> {
  const { win } = attempt;
  const prize = await new APIService(API_URLS.stampUnlock, {
    method: 'POST',
    body: win ? { token: win.token } : { campaignUid: uid },
    validator: unlockValidator,
  }).sendRequest();
  const { prizeType, rewards = 0 } = prize;
  const won = kindOf(prize).shows === 'points' ? rewards : 0;
  if (!win)
    pointsBalance.updateData((known) => ({
      ...known,
      rewardPointsBalance: toHundredths(known.rewardPointsBalance + won - attempt.cost),
    }));
  const opened = win ? { tokenId: attempt.tokenId ?? win.tokenId, status: win.status } : { campaignUid: uid };
  analytics.event('Conversion_StampUnlocked', { ...opened, prizeType });
  return prize;
}

const isOpen = (win: StampWin) => !isUnopened(win) && !['EXPIRED', 'REVERSED'].includes(win.status);

/**
 * Returns a function that finds the opened prize if the response was lost. If the customer has bought the prize, its
 * token is unknown, so the function looks for a prize that wasn't in the list before.
 */
function findIn(uid: string, { win }: Attempt) {
  const winnings = campaignWinnings(uid);
  const before = winnings.getData()?.winnings.map(({ token }) => token) ?? [];
  return async (): Promise<Prize | undefined> =>
    (await winnings.refetch()).winnings.find(
      (each) => isOpen(each) && (win ? each.token === win.token : !before.includes(each.token)),
    );
}

interface Campaign {
  uid: string;
  name?: string;
  /** Fetches the current price of a new prize, in reward points. */
  readCost?: () => Promise<number>;
}

/**
 * Returns true if the prize still costs the number of points that the customer has seen. Otherwise shows the new price,
 * so that the customer can decide again.
 */
async function isAsShown({ uid, readCost }: Campaign, attempt: Attempt): Promise<boolean> {
  if (attempt.win || !readCost) return true;
  try {
    const cost = await readCost();
    if (cost === attempt.cost) return true;
    toast.show(
      `This prize now costs ${getMoney(cost, true, true)} points. Your points were not used.`,
      'long',
    );
  } catch (error) {
    if (!isSessionExpired(error)) change(uid, { result: { is: 'unopened' } });
  }
  return false;
}

/**
 * Opens a prize and stores the result in `useOpenings`, even if the response arrives late. Repeated presses can't open
 * a second prize.
 */
export async function openPrize(campaign: Campaign, attempt: Attempt): Promise<void> {
  const { uid, name = '' } = campaign;
  if (useOpenings.getState()[uid]?.isRunning) return;
  useOpenings.setState({ [uid]: { attempt, isRunning: true } });
  if (await isAsShown(campaign, attempt)) await send(uid, name || 'this offer', attempt);
  change(uid, { isRunning: false });
}

async function send(uid: string, name: string, attempt: Attempt): Promise<void> {
  const sent = await sendOnce({
    id: openingIn(uid || `${attempt.win?.token}`),
    send: () => unlock(uid, attempt),
    // If the response is lost and there is no campaign id, the app can't find out whether the stamp was opened. This
    // does no harm, because these stamps are free, can be opened only once, and appear in the prize history.
    find: uid ? findIn(uid, attempt) : undefined,
    isRepeatable: true,
    onEnd(prize) {
      if (prize) change(uid, { result: { is: 'opened', prize } });
      // The result can arrive after `sendOnce` has returned, so a late failure is shown here. The code below `sendOnce`
      // shows all other failures.
      else if (!useOpenings.getState()[uid]?.isRunning) change(uid, { result: { is: 'unopened' } });
      refetchQueries([...(uid ? [campaignWinnings(uid)] : []), ...pointsQueries(), balances, prizeCampaigns]);
      invalidateHistory();
    },
    texts: {
      made: `You have opened your prize from ${name}`,
      notMade: `We couldn’t open your prize from ${name}.${attempt.win ? '' : ' No points were used.'}`,
    },
  });
  if (sent.is === 'refused' && !isSessionExpired(sent.error)) {
    change(uid, { result: { is: 'unopened' } });
    sendErrorToFirebase(`Error in unlockStamp ${sent.error}`);
  }
  await refreshPrizes(uid);
}

export async function refreshPrizes(uid: string): Promise<void> {
  await Promise.all([uid && campaignWinnings(uid).fetchIfNeeded(), pointsBalance.fetchIfNeeded()]);
}

/** Clears the result after the customer has closed the opened prize. */
export const closePrize = (uid: string): void => change(uid, { result: undefined });

/** Clears the result if a prize couldn't be opened, so that the error message disappears. */
export function clearFailure(uid: string): void {
  if (useOpenings.getState()[uid]?.result?.is === 'unopened') closePrize(uid);
}

function change(uid: string, changes: Partial<Opening>): void {
  const opening = useOpenings.getState()[uid];
  if (opening) useOpenings.setState({ [uid]: { ...opening, ...changes } });
}
