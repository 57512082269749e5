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
import { balances } from '../../../shared/repayment/balances';
import { festivals } from '../../../shared/rewards/exclusives/festivals';
import { pointsBalance, toHundredths } from '../../../shared/rewards/points/pointsBalance';
import { pointsQueries } from '../../../shared/rewards/points/summaries';
import { getMoney } from '../../../ui/money/getMoney';
import { campaignWinnings, isUnopened, type StampWin } from './campaignWinnings';
import { kindOf, type Prize, prizeOf } from './Prize';
import { invalidateHistory } from './stampHistory';

/** What is opened: something that was won, or something new for points. */
export type Attempt =
  /** `tokenId`: what analytics call it, where that isn't its own id. */
  { win: StampWin; tokenId?: string } | { win?: undefined; cost: number };

/** `unopened`: nothing was, and no points are gone. */
type Opened = { is: 'opened'; prize: Prize } | { is: 'unopened' };

interface Opening {
  attempt: Attempt;
  /** Until winnings and balance are read anew. */
  isRunning: boolean;
  /** Until the customer has closed it. Nothing while nobody knows. */
  result?: Opened;
}

/** What was opened last in each campaign, also for a customer who has left its page meanwhile. */
export const useOpenings = createSessionStore((): Readonly<Record<string, Opening | undefined>> => ({}));

/** By which an opening is known: each campaign has one at a time, for the next one could pay twice. */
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

/** Looks for what this attempt has opened: the prize that was won, or one that nobody had before. */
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
  /** What a new one costs now. */
  readCost?: () => Promise<number>;
}

/** Whether it still costs what the customer was shown. Where it doesn't, they read the new price and decide again. */
async function isAsShown({ uid, readCost }: Campaign, attempt: Attempt): Promise<boolean> {
  if (attempt.win || !readCost) return true;
  try {
    const cost = await readCost();
    if (cost === attempt.cost) return true;
    toast.show(`This costs ${getMoney(cost, true, true)} points now. Nothing was opened.`, 'long');
  } catch (error) {
    if (!isSessionExpired(error)) change(uid, { result: { is: 'unopened' } });
  }
  return false;
}

/** Opens one prize of a campaign, once: `useOpenings` tells what came of it, also when the backend says it late. */
export async function openPrize(campaign: Campaign, attempt: Attempt): Promise<void> {
  const { uid, name = '' } = campaign;
  if (useOpenings.getState()[uid]?.isRunning) return;
  useOpenings.setState({ [uid]: { attempt, isRunning: true } });
  if (await isAsShown(campaign, attempt)) await send(uid, name || 'Your campaign', attempt);
  change(uid, { isRunning: false });
}

async function send(uid: string, name: string, attempt: Attempt): Promise<void> {
  const sent = await sendOnce({
    id: openingIn(uid || `${attempt.win?.token}`),
    send: () => unlock(uid, attempt),
    // A stamp that names no campaign costs nothing and opens once: the history tells.
    find: uid ? findIn(uid, attempt) : undefined,
    isRepeatable: true,
    onEnd(prize) {
      if (prize) change(uid, { result: { is: 'opened', prize } });
      // While it is awaited, the refusal below says so.
      else if (!useOpenings.getState()[uid]?.isRunning) change(uid, { result: { is: 'unopened' } });
      refetchQueries([...(uid ? [campaignWinnings(uid)] : []), ...pointsQueries(), balances, festivals]);
      invalidateHistory();
    },
    texts: {
      made: `${name}: your prize is open`,
      notMade: `${name}: nothing was opened${attempt.win ? '' : ', and no points were spent'}`,
    },
  });
  if (sent.is === 'refused' && !isSessionExpired(sent.error)) {
    change(uid, { result: { is: 'unopened' } });
    sendErrorToFirebase(`Error in unlockStamp ${sent.error}`);
  }
  await refreshPrizes(uid);
}

/** Asks what was won and how many points there are. */
export async function refreshPrizes(uid: string): Promise<void> {
  await Promise.all([uid && campaignWinnings(uid).fetchIfNeeded(), pointsBalance.fetchIfNeeded()]);
}

/** The customer has seen what was opened, or that nothing was. */
export const closePrize = (uid: string): void => change(uid, { result: undefined });

/** Nobody needs to hear any more that nothing was opened. */
export function forgetFailure(uid: string): void {
  if (useOpenings.getState()[uid]?.result?.is === 'unopened') closePrize(uid);
}

function change(uid: string, changes: Partial<Opening>): void {
  const opening = useOpenings.getState()[uid];
  if (opening) useOpenings.setState({ [uid]: { ...opening, ...changes } });
}
