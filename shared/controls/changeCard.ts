import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { checkForKey } from '../../core/helpers/lookups';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { makeChange } from '../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { CardControls, type ControlRecord } from '../card/controls/CardControls';
import type { LimitChanges } from '../card/controls/limits';
import type { CardDetails } from '../card/details/CardDetails';
import { CardDetailsList, listedCards } from '../card/details/CardDetailsList';
import { cardControls, dailyLimits, limits, overLimit } from './cardReadings';
import { setLimits } from './limitRequests';

/**
 * What became of a change: whether it is in force. Undefined where nobody can say: the customer has read that, and
 * the pages say that they may be out of date.
 */
export interface Outcome {
  isInForce?: boolean;
  /** Why the company has refused it. */
  error?: unknown;
}

/** Makes a change, or says why not. `isInForce` asks the company. */
export async function change(
  send: () => Promise<unknown>,
  isInForce: () => Promise<boolean>,
): Promise<Outcome> {
  const outcome = await makeChange(send, isInForce);
  if (outcome.is === 'made') return { isInForce: true };
  if (outcome.is === 'unknown') return { isInForce: outcome.holds };
  const { error } = outcome;
  return { isInForce: isSessionExpired(error) ? undefined : false, error };
}

/** Whether all that was changed stands so in what the company says now. */
const holds = (changes: object, now: unknown): boolean =>
  Object.entries(changes).every(([name, wanted]) => {
    const value = checkForKey(name, now, true);
    return typeof wanted === 'object' && wanted !== null ? holds(wanted, value) : wanted === value;
  });

/** Switches channels of a card on and off. `send` where it isn't the usual request. */
export const changeControls = (
  { network, controls }: CardDetails,
  flags: ControlRecord,
  send: () => Promise<unknown> = () => controls.setCardControls({ controls: flags }),
): Promise<Outcome> => change(send, async () => holds(flags, await cardControls[network].readAgain()));

export const changeOverLimit = (allowOverLimit: boolean): Promise<Outcome> =>
  change(
    () => CardControls.setOverLimitControls({ allowOverLimit }),
    async () => (await overLimit.readAgain()).allowOverLimit === allowOverLimit,
  );

const windows = {
  each: { reading: limits, tokenKeyName: 'velocityToken' },
  day: { reading: dailyLimits, tokenKeyName: 'velocityDailyToken' },
} as const;

/** Sets limits of each payment, or of a whole day. */
export function changeLimits(changes: LimitChanges, window: keyof typeof windows = 'each'): Promise<Outcome> {
  const { reading, tokenKeyName } = windows[window];
  const { transactionLimits, ...whole } = changes;
  return change(
    () => setLimits(changes, tokenKeyName),
    async () => holds({ ...whole, ...transactionLimits }, await reading.readAgain()),
  );
}

/** Locks or unlocks a card. `send` where it isn't the usual request. */
export function changeLock(
  network: CardNetwork,
  cardActions: 'LOCK' | 'UNLOCK',
  send?: () => Promise<unknown>,
): Promise<Outcome> {
  const cards = new CardDetailsList();
  const lock = async () => {
    const card = await cards.getCard(network);
    const { cardHolderToken } = GLOBAL_DATA;
    await (send ? send() : card.updateCardStatus({ cardHolderToken, cardActions }));
    // The list may have been read again meanwhile.
    (await cards.getCard(network)).handleCardStatusChange(cardActions);
  };
  return change(lock, async () => {
    await listedCards.readAgain();
    const { cardStatus } = await cards.getCard(network);
    return cardStatus === (cardActions === 'LOCK' ? 'SUSPENDED' : 'ACTIVE');
  });
}
