import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { RequestOptions } from '../../../core/requests/APIService';
import { CardDetailsAPIService } from './CardDetailsAPIService';
import { cardActions } from './cardEnums';

// Creating a card takes three requests: the first one fetches the token of the card product, the second one fetches a
// token for the new card, and the third one creates the card.

type Network = CardNetwork | string | null;
const headersFor = (network?: Network) => (network ? { 'network-mode': network } : {});

export const readCardProductToken = (network?: Network): Promise<string> =>
  new CardDetailsAPIService(API_URLS.cardProductDetails, {
    customHeaders: headersFor(network),
    validator: CardDetailsAPIService.productValidator,
  }).sendRequest();

export const readCreateCardToken = (cardProductToken: string, network: Network): Promise<string> =>
  new CardDetailsAPIService(API_URLS.retrieveCreateCardToken, {
    pathParams: `${cardProductToken}/token`,
    customHeaders: headersFor(network),
    validator: CardDetailsAPIService.createCardTokenValidator,
  }).sendRequest();

interface NewCard {
  token: string;
  cardProductToken: string;
  cardHolderToken?: string | null;
  network: Network;
  /** True for an additional card that shares the account of the primary card. */
  isFloaterCard?: boolean;
}

export function sendCardCreation<Valid = unknown>(
  { token, cardProductToken, cardHolderToken, network, isFloaterCard = false }: NewCard,
  options: RequestOptions<Valid> = {},
): Promise<Valid> {
  const [url, path] = isFloaterCard ? [API_URLS.retrieveCard, '/floater-card'] : [API_URLS.createCard, ''];
  return new CardDetailsAPIService(url, {
    method: 'PUT',
    pathParams: `${token}${path}/create`,
    customHeaders: headersFor(network),
    body: { cardParams: { cardHolderToken, cardProductToken, token, cardActions: cardActions.ACTIVATE } },
    successResp: [201],
    ...options,
  }).sendRequest();
}
