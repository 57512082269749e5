import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { recordAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { renew } from '../../../core/requests/renew';
import { createStore } from '../../../core/stores/createStore';
import { analytics } from '../../../platform/analytics';
import { balances } from '../../../shared/repayment/balances';
import { festivals } from '../../../shared/rewards/exclusives/festivals';
import { movePoints, pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { pointsReadings } from '../../../shared/rewards/points/summaries';
import { type CampaignWinnings, campaignWinnings, isUnopened, type StampWin } from './campaignWinnings';
import { type Prize, prizeOf, rewardTypesEnum } from './Prize';
import { markHistoryOld } from './stampHistory';

/** What is opened: something that was won, or something new for points. */
export type Attempt =
  /** `tokenId`: what analytics call it, where that isn't its own id. */
  { win: StampWin; tokenId?: string } | { win?: undefined; cost: number };

type Opened =
  | { is: 'opened'; prize: Prize }
  /** The company has said no, or has no answer and nothing was opened. */
  | { is: 'unopened' }
  /** Nobody knows yet. */
  | { is: 'unknown' };

interface Opening {
  attempt: Attempt;
  /** By their tokens. */
  openBefore: readonly string[];
  /** Until winnings and balance are read anew. */
  isRunning: boolean;
  /** Until the customer has closed it. */
  result?: Opened;
}

/** What was opened last in each campaign, also for whoever has left its page meanwhile. */
export const useOpenings = createStore((): Readonly<Record<string, Opening | undefined>> => ({}));

/** While an opening runs, or nobody knows what became of it, the next one could pay twice. */
export const mayOpen = (opening: Opening | undefined): boolean =>
  !opening?.isRunning && opening?.result?.is !== 'unknown';

const unlockValidator = (answer: unknown): Prize => {
  const prize = prizeOf(needed(recordAt('response', answer), 'response'));
  needed(prize.prizeType, 'prizeType');
  return prize;
};

const send = (uid: string, { win }: Attempt): Promise<Prize> =>
  new APIService(API_URLS.stampUnlock, {
    method: 'POST',
    body: win ? { token: win.token } : { campaignUid: uid },
    validator: unlockValidator,
  }).sendRequest();

const isWon = (win: StampWin) => !isUnopened(win) && !['EXPIRED', 'REVERSED'].includes(win.status);

/** What the opening has opened, by what the company says now. */
function judge({ attempt, openBefore }: Opening, { winnings }: CampaignWinnings): Opened {
  const prize = winnings.find(
    (each) =>
      isWon(each) && (attempt.win ? each.token === attempt.win.token : !openBefore.includes(each.token)),
  );
  return prize ? { is: 'opened', prize } : { is: 'unopened' };
}

/** Opens one prize of a campaign, once: `useOpenings` tells what came of it. */
export async function openPrize(uid: string, attempt: Attempt): Promise<void> {
  if (!mayOpen(useOpenings.getState()[uid])) return;
  const known = campaignWinnings(uid).known()?.winnings ?? [];
  const openBefore = known.filter(isWon).map(({ token }) => token);
  const opening: Opening = { attempt, openBefore, isRunning: true };
  useOpenings.setState({ [uid]: opening });
  const result = await attemptIt(uid, opening);
  useOpenings.setState({ [uid]: { ...opening, result } });
  renew([...pointsReadings(), balances, festivals]);
  markHistoryOld();
  await refreshPrizes(uid);
  change(uid, { isRunning: false });
}

/** Nothing where the session has expired, of which the app's own dialog tells. */
async function attemptIt(uid: string, opening: Opening): Promise<Opened | undefined> {
  const { attempt } = opening;
  const winnings = campaignWinnings(uid);
  // Without its campaign nobody can be asked. Such a stamp costs nothing and opens once: the history tells.
  const askWhatHolds = async (): Promise<Opened> =>
    uid ? judge(opening, await winnings.readAgain()) : { is: 'unopened' };
  const outcome = await makeChange(() => send(uid, attempt), askWhatHolds);
  if (outcome.is === 'made') {
    const { prizeType, rewards = 0 } = outcome.answer;
    if (!attempt.win) movePoints((prizeType === rewardTypesEnum.REWARDS ? rewards : 0) - attempt.cost);
    analytics.event('Conversion_StampUnlocked', { ...eventOf(uid, attempt), prizeType });
    winnings.markOld();
    return { is: 'opened', prize: outcome.answer };
  }
  if (outcome.is === 'unknown') return outcome.holds ?? { is: 'unknown' };
  if (isSessionExpired(outcome.error)) return undefined;
  sendErrorToFirebase(`Error in unlockStamp ${outcome.error}`);
  // What was opened before, without an answer, can't be opened again.
  return askWhatHolds().catch((): Opened => ({ is: 'unopened' }));
}

const eventOf = (uid: string, attempt: Attempt) =>
  attempt.win
    ? { tokenId: attempt.tokenId ?? attempt.win.tokenId, status: attempt.win.status }
    : { campaignUid: uid };

/** Asks what was won and how many points there are, which also tells what became of an opening without an answer. */
export async function refreshPrizes(uid: string): Promise<void> {
  const winnings = campaignWinnings(uid);
  await Promise.all([uid && winnings.refresh(), pointsBalance.refresh()]);
  const opening = useOpenings.getState()[uid];
  const known = winnings.isOld() ? undefined : winnings.known();
  if (opening?.result?.is === 'unknown' && known) change(uid, { result: judge(opening, known) });
}

/** Asks what became of all openings without an answer: until that is known they hold up others. */
export function settleOpenings(): void {
  for (const [uid, opening] of Object.entries(useOpenings.getState()))
    if (opening?.result?.is === 'unknown') refreshPrizes(uid);
}

/** The customer has seen what was opened, or that nothing was. What isn't known yet stays so. */
export function closePrize(uid: string): void {
  if (useOpenings.getState()[uid]?.result?.is !== 'unknown') change(uid, { result: undefined });
}

/** Nobody needs to hear any more that nothing was opened. */
export function forgetFailure(uid: string): void {
  if (useOpenings.getState()[uid]?.result?.is === 'unopened') closePrize(uid);
}

function change(uid: string, changes: Partial<Opening>): void {
  const opening = useOpenings.getState()[uid];
  if (opening) useOpenings.setState({ [uid]: { ...opening, ...changes } });
}
