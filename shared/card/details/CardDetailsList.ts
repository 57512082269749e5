import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { createQuery } from '../../../core/requests/createQuery';
import { onSessionEnd } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { askAccount } from './askAccount';
import { CardDetails, type CardEntry } from './CardDetails';
import { cardChanges } from './cardChanges';
import type { CardLevelType } from './cardEnums';

/** The customer's cards, in the order in which the backend sends them. */
const cards = new Map<CardNetwork, CardDetails>();
onSessionEnd(() => cards.clear());

function found(card: CardDetails | undefined, what: string): CardDetails {
  if (card) return card;
  throw createQuorvelError(`There is no ${what} card`, services.CardDetails, errorNames.MissingValues);
}

/** Removes closed cards, because the customer can't use them. If all cards are closed, the list keeps them. */
function withoutClosed(entries: readonly CardEntry[]): readonly CardEntry[] {
  const open = entries.filter(({ cardState }) => cardState !== 'CLOSED');
  return open.length > 0 ? open : entries;
}

/** Returns true if a card was lost or stolen. The status must be in upper case, as in the result of `normalizeCard`. */
export const isBlocked = ({ cardStatus }: { cardStatus?: unknown }): boolean =>
  cardStatus === 'LOST' || cardStatus === 'STOLEN';

/** Removes lost and stolen cards if the customer has another card of the same network. */
function withoutReplaced(entries: readonly CardEntry[]): readonly CardEntry[] {
  const usable = entries.filter((card) => !isBlocked(card)).map(({ network }) => network);
  return entries.filter((card) => !isBlocked(card) || !usable.includes(card.network));
}

/**
 * Keeps the information that a card's PIN is set and that its physical card is activated, because the backend's list of
 * cards can be a few seconds old. The card status isn't kept, because another phone may have locked the card.
 */
function withKnownSetup(entry: CardEntry): CardEntry {
  const known = cards.get(entry.network);
  // If the bank has replaced the card, the customer must activate the new card and set its PIN.
  if (!known || known.cardToken !== entry.cardToken) return entry;
  const hasPin = known.cardState === 'PINSET' && entry.cardState !== 'CLOSED';
  return {
    ...entry,
    cardState: hasPin ? 'PINSET' : entry.cardState,
    virtual: known.virtual === false ? false : entry.virtual,
  };
}

/** List of the customer's cards. All instances of this class share the same data. */
export class CardDetailsList {
  /** Adds cards to the list. The list contains only one card per network, so a new card replaces the previous one. */
  addCards(cardDetailsList: readonly CardEntry[]): void {
    const shown = withoutReplaced(withoutClosed(cardDetailsList)).map(withKnownSetup);
    for (const entry of shown) cards.set(entry.network, new CardDetails(entry, true));
    for (const { network } of cardDetailsList)
      if (!shown.some((entry) => entry.network === network)) cards.delete(network);
  }

  getAllCardsList(): CardDetails[] {
    return [...cards.values()];
  }

  getAllCardsNetworkList(): CardNetwork[] {
    return [...cards.keys()];
  }

  /** Returns the card of a network, or undefined if the customer has none. */
  findCard(network?: CardNetwork | null): CardDetails | undefined {
    return network ? cards.get(network) : undefined;
  }

  /** Like `findCard`, but rejects if the customer has no card of the network. */
  async getCard(network: CardNetwork): Promise<CardDetails> {
    return found(this.findCard(network), network);
  }

  /**
   * Returns the primary card, or the first card if the list contains no primary card. Undefined if the list is empty.
   */
  getPrimaryCardDetails(): CardDetails | undefined {
    const all = this.getAllCardsList();
    return all.find((card) => card.cardLevelType === CardDetails.cardLevelType.PRIMARY) ?? all[0];
  }

  isEmpty(): boolean {
    return cards.size === 0;
  }

  // No page uses the members below yet.

  async refreshCardDetailList(): Promise<void> {
    await listedCards.fetch();
  }

  async getCardByType(type: CardLevelType): Promise<CardDetails> {
    return found(
      this.getAllCardsList().find((card) => card.cardLevelType === type),
      type,
    );
  }
}

const inCapitals = (value: unknown) => (typeof value === 'string' ? value.toUpperCase() : value);

/** Converts the network and the status of a card to upper case, because the backend isn't consistent. */
export const normalizeCard = (entry: Record<string, unknown>): Record<string, unknown> => ({
  ...entry,
  network: inCapitals(entry.network),
  cardStatus: inCapitals(entry.cardStatus),
});

/** Parses the cards of a response. Cards without a token or with an unknown network are left out. */
const cardsOf = (entries: Record<string, unknown>[]): CardEntry[] =>
  entries.map(normalizeCard).flatMap((entry) => {
    const { network } = entry;
    const cardToken = stringAt('cardToken', entry);
    return CardDetails.isValidNetwork(network) && cardToken ? [{ ...entry, network, cardToken }] : [];
  });

/** Copies the status of the primary card into the session. */
export function copyStatusToSession({ cardStatus, cardState, virtual }: CardDetails): void {
  GLOBAL_DATA.cardStatus[0] = cardStatus ?? null;
  GLOBAL_DATA.cardState[0] = cardState ?? null;
  GLOBAL_DATA.virtual[0] = virtual ?? null;
}

/** Customer's cards. Import this query only to load or refetch the cards. To read them, use `CardDetailsList`. */
export const listedCards = createQuery({
  request: () =>
    askAccount({
      service: services.CardDetails,
      validator: (answer) => cardsOf(required(objectsAt('cardDetailsList', answer), 'cardDetailsList')),
    }),
  onData(entries) {
    const list = new CardDetailsList();
    list.addCards(entries);
    const card = list.getPrimaryCardDetails();
    // Updates the session, because the bank may have replaced the card since the login. A closed card isn't copied,
    // because the home page would then ask the customer to set a PIN.
    if (card && card.cardState !== 'CLOSED') {
      GLOBAL_DATA.cardToken = card.cardToken;
      copyStatusToSession(card);
    }
    cardChanges.emitEvent('listed');
  },
});
// Invalidates the list of cards after a card was locked, unlocked or activated. Otherwise, the late response to an
// earlier request could show a locked card as unlocked.
cardChanges.addListener('status', listedCards.invalidate);
cardChanges.addListener('activated', listedCards.invalidate);
