import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey } from '../../../core/helpers/lookups';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { onSessionEnd } from '../../../core/session/endSession';
import { readNewest } from '../../controls/cardChanges';
import { CardDetails, type CardEntry } from './CardDetails';
import { CardDetailsAPIService } from './CardDetailsAPIService';
import type { CardLevelType } from './cardEnums';

/** In the backend's order, one for each network. */
const cards = new Map<CardNetwork, CardDetails>();
onSessionEnd(() => cards.clear());

function found(card: CardDetails | undefined, what: string): CardDetails {
  if (card) return card;
  throw createQuorvelError(`There is no ${what} card`, services.CardDetails, errorNames.MissingValues);
}

/** The customer's cards. Every construction answers for the same ones. */
export class CardDetailsList {
  /** A card of a network that is listed already takes the other's place. */
  addCards(cardDetailsList: readonly CardEntry[]): void {
    for (const entry of cardDetailsList) cards.set(entry.network, new CardDetails(entry, true));
  }

  async refreshCardDetailList(): Promise<void> {
    // A lock that was set meanwhile isn't taken back.
    const entries = await readNewest(() =>
      new CardDetailsAPIService(API_URLS.cardStatus, {
        validator: (data) => checkForKey<CardEntry[]>('cardDetailsList', data, true) ?? [],
      }).sendRequest(),
    );
    this.addCards(entries);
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

  async getCardByType(type: CardLevelType): Promise<CardDetails> {
    return found(
      this.getAllCardsList().find((card) => card.cardLevelType === type),
      type,
    );
  }

  isEmpty(): boolean {
    return cards.size === 0;
  }
}
