import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { createQuery } from '../../../core/requests/createQuery';
import { onSessionEnd } from '../../../core/session/endSession';
import { askAccount } from './askAccount';
import { CardDetails, type CardEntry } from './CardDetails';
import { cardChanges } from './cardChanges';
import type { CardLevelType } from './cardEnums';

/** In the backend's order, one for each network. */
const cards = new Map<CardNetwork, CardDetails>();
onSessionEnd(() => cards.clear());

function found(card: CardDetails | undefined, what: string): CardDetails {
  if (card) return card;
  throw createQuorvelError(`There is no ${what} card`, services.CardDetails, errorNames.MissingValues);
}

/** A closed card can't be used or changed: it is listed only for a customer who has no other. */
function withoutClosed(entries: readonly CardEntry[]): readonly CardEntry[] {
  const open = entries.filter(({ cardState }) => cardState !== 'CLOSED');
  return open.length > 0 ? open : entries;
}

/** The customer's cards. Every construction answers for the same ones. */
export class CardDetailsList {
  /** A card of a network that is listed already takes the other's place. */
  addCards(cardDetailsList: readonly CardEntry[]): void {
    const shown = withoutClosed(cardDetailsList);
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

  async getCard(network: CardNetwork): Promise<CardDetails> {
    return found(cards.get(network), network);
  }

  /** There at once. A customer without a card has none. */
  getPrimaryCardDetails(): CardDetails | undefined {
    const all = this.getAllCardsList();
    return all.find((card) => card.cardLevelType === CardDetails.cardLevelType.PRIMARY) ?? all[0];
  }

  isEmpty(): boolean {
    return cards.size === 0;
  }

  // Offered, and used by no page.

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

/** Converts the network and the status of a card to capital letters, as in `Networks` and `cardStatus`. */
export const normalizeCard = (entry: Record<string, unknown>): Record<string, unknown> => ({
  ...entry,
  network: inCapitals(entry.network),
  cardStatus: inCapitals(entry.cardStatus),
});

/** What is no card of a known network is left out. */
const cardsOf = (entries: Record<string, unknown>[]): CardEntry[] =>
  entries.map(normalizeCard).flatMap((entry) => {
    const { network } = entry;
    const cardToken = stringAt('cardToken', entry);
    return CardDetails.isValidNetwork(network) && cardToken ? [{ ...entry, network, cardToken }] : [];
  });

/** What the backend lists; `CardDetailsList` answers for it. */
export const listedCards = createQuery({
  request: () =>
    askAccount({
      service: services.CardDetails,
      validator: (answer) => cardsOf(required(objectsAt('cardDetailsList', answer), 'cardDetailsList')),
    }),
  onData(entries) {
    new CardDetailsList().addCards(entries);
    cardChanges.emitEvent('listed');
  },
});
// A lock that is set while they are read isn't taken back.
cardChanges.addListener('status', listedCards.invalidate);
cardChanges.addListener('activated', listedCards.invalidate);
