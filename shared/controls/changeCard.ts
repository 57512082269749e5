import { checkForKey } from '../../core/helpers/lookups';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { changeSetting, type SettingOutcome } from '../../core/requests/changeSetting';
import { onSessionEnd } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { CardDetails } from '../card/details/CardDetails';
import { CardDetailsList, listedCards } from '../card/details/CardDetailsList';
import type { LimitChanges } from '../card/details/cardChanges';
import { cardChanges } from '../card/details/cardChanges';
import { CardControls, type ControlRecord, controlsOfCard } from './CardControls';
import { cardControls, dailyLimits, limits, overLimit } from './cardQueries';
import { setLimits } from './limitRequests';
import { capital, nameOf } from './questionTexts';

/**
 * Returns the names of the changed settings as JSON, for example {"domestic":{"allowEcom":""}}. The values are left
 * out.
 */
const namesIn = (changes: object): string =>
  JSON.stringify(changes, (_, value) => (typeof value === 'object' ? value : ''));

/** Returns true if the backend's current data contains all changes. */
const holds = (changes: object, now: unknown): boolean =>
  Object.entries(changes).every(([name, wanted]) => {
    const value = checkForKey(name, now, true);
    return typeof wanted === 'object' && wanted !== null ? holds(wanted, value) : wanted === value;
  });

/** `flags` of the latest call of `changeControls` that switched on a control, for each control. */
const latestSwitchOn = new Map<string, ControlRecord>();
onSessionEnd(() => latestSwitchOn.clear());

const switchedOnBy = (network: CardNetwork, flags: ControlRecord): string[] =>
  Object.entries(flags).flatMap(([domain, names]) =>
    Object.keys(names).flatMap((name) => (names[name] ? [`${network} ${domain} ${name}`] : [])),
  );

/**
 * Returns true if no later call of `changeControls` has switched on the controls in `flags` again. Pass the same object
 * as to `changeControls`. Also returns false after the session has ended.
 */
export const isLatestSwitchOn = (network: CardNetwork, flags: ControlRecord): boolean =>
  switchedOnBy(network, flags).every((control) => latestSwitchOn.get(control) === flags);

/**
 * Switches payment channels of a card on or off. Pass `send` to use another request. If `isRetried` is true, a lost
 * request is sent again.
 */
export function changeControls(
  card: CardDetails,
  flags: ControlRecord,
  send: () => Promise<unknown> = () => controlsOfCard(card).setCardControls({ controls: flags }),
  isRetried = false,
): Promise<SettingOutcome> {
  for (const control of switchedOnBy(card.network, flags)) latestSwitchOn.set(control, flags);
  return changeSetting({
    id: `controls ${card.network} ${namesIn(flags)}`,
    send,
    query: cardControls[card.network],
    isInForce: (now) => holds(flags, now),
    note: () => cardChanges.emitEvent('controls', { network: card.network, controls: flags }),
    isRetried,
    texts: {
      made: `Card controls updated for ${nameOf(card.network)}`,
      notMade: `We couldn’t update the card controls for ${nameOf(card.network)}. Please try again.`,
    },
  });
}

/** Switches spending above the credit limit on or off. `send` replaces the default request. */
export const changeOverLimit = (
  allowOverLimit: boolean,
  send: () => Promise<unknown> = () => CardControls.setOverLimitControls({ allowOverLimit }),
): Promise<SettingOutcome> =>
  changeSetting({
    id: 'over-limit',
    send,
    query: overLimit,
    isInForce: (now) => now.allowOverLimit === allowOverLimit,
    note: () => cardChanges.emitEvent('overLimit', allowOverLimit),
    texts: {
      made: `Spending above your credit limit is now turned ${allowOverLimit ? 'on' : 'off'}`,
      notMade: `We couldn’t turn ${allowOverLimit ? 'on' : 'off'} spending above your credit limit. Please try again.`,
    },
  });

const windows = {
  each: { query: limits, tokenKeyName: 'velocityToken' },
  day: { query: dailyLimits, tokenKeyName: 'velocityDailyToken' },
} as const;

/**
 * Changes the limits for a single payment or for a whole day. Pass `send` to replace the default request, for example
 * while the customer approves a purchase.
 */
export function changeLimits(
  changes: LimitChanges,
  window: keyof typeof windows = 'each',
  send: () => Promise<unknown> = () => setLimits(changes, windows[window].tokenKeyName),
): Promise<SettingOutcome> {
  const { query } = windows[window];
  const { transactionLimits, ...whole } = changes;
  return changeSetting({
    id: `limits ${window} ${namesIn(changes)}`,
    send,
    query,
    isInForce: (now) => holds({ ...whole, ...transactionLimits }, now),
    note: window === 'each' ? () => cardChanges.emitEvent('limits', changes) : undefined,
    texts: {
      made: 'Your payment limits have been updated',
      notMade: 'We couldn’t update your payment limits. Please try again.',
    },
  });
}

/**
 * Latest request of the approval sheet that unlocked a card, for each card. The entry is deleted when the card is locked,
 * or when the customer unlocks it in the card controls. The approval sheet doesn't lock the card again then.
 */
export const latestUnlocks = new Map<CardNetwork, Promise<SettingOutcome>>();
onSessionEnd(() => latestUnlocks.clear());

/**
 * Locks or unlocks a card. If a request to lock the card gets lost, it is sent again. `send` replaces the default
 * request.
 */
export async function changeLock(
  network: CardNetwork,
  cardActions: 'LOCK' | 'UNLOCK',
  send?: () => Promise<unknown>,
): Promise<SettingOutcome> {
  const ownCard = () => new CardDetailsList().findCard(network);
  const isLocking = cardActions === 'LOCK';
  // If the approval sheet unlocks the card, it adds a new entry right after this call.
  if (!isLocking) latestUnlocks.delete(network);
  return changeSetting({
    id: `lock ${network}`,
    send:
      send ??
      (async () => {
        const card = await new CardDetailsList().getCard(network);
        return card.updateCardStatus({ cardHolderToken: GLOBAL_DATA.cardHolderToken, cardActions });
      }),
    query: listedCards,
    isInForce: () => ownCard()?.cardStatus === (isLocking ? 'SUSPENDED' : 'ACTIVE'),
    note: () => ownCard()?.handleCardStatusChange(cardActions),
    isRetried: isLocking,
    texts: {
      made: `${capital(nameOf(network))} is ${isLocking ? 'locked' : 'unlocked'}`,
      notMade: `We couldn’t ${isLocking ? 'lock' : 'unlock'} ${nameOf(network)}. Please try again.`,
    },
  });
}
