import { dataValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { booleanAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { groupPushResults } from './TokenPushGroup';
import type { TokenRecord, TokenStatus } from './TokenRecord';

type TokenLists = Partial<Record<TokenStatus, TokenRecord[]>>;

/** Merchant that the customer can allow to save the card. */
export interface ListedMerchant {
  merchantId: string;
  merchantName: string;
  logoUrl?: string;
  /** True if the merchant has already saved the card. */
  isTokenized: boolean;
}

/**
 * Merchants that the customer allows to save the card. This is a copy of the selection, so that later changes of the
 * selection don't affect the request.
 */
export interface TokenPush {
  merchants: readonly string[];
  cardNetwork: CardNetwork;
  provisioningProvider: string;
}

/**
 * Sends a request about card tokens. `hasOwn401` keeps the session open after a response with status 401, because the
 * token pages handle this status like any other error.
 */
const send = <Valid>(url: string, options: RequestOptions<Valid>) =>
  new APIService(url, { service: services.Tokenization, hasOwn401: true, ...options }).sendRequest();

function displayTitleOf(token: Record<string, unknown>): string {
  const name = stringAt('merchantName', token);
  return (
    stringAt('merchantAlias', token) ??
    (name ? `${name.slice(0, 15)}...` : `TRID : ${stringAt('tokenMerchantId', token) ?? ''}`)
  );
}

/** Parses the card tokens. Tokens without an id are left out, because the customer couldn't delete them. */
const tokensIn = (list: Record<string, unknown>[] = []): TokenRecord[] =>
  list.flatMap((token) => {
    const tokenReferenceId = stringAt('tokenReferenceId', token);
    return tokenReferenceId ? [{ ...token, tokenReferenceId, displayTitle: displayTitleOf(token) }] : [];
  });

const merchantsIn = (answer: unknown): ListedMerchant[] =>
  (objectsAt('merchants', dataValidator(answer)) ?? []).flatMap((merchant) => {
    const merchantId = stringAt('merchantId', merchant);
    if (!merchantId) return [];
    return {
      merchantId,
      merchantName: stringAt('merchantName', merchant) ?? merchantId,
      logoUrl: stringAt('logoUrl', merchant),
      isTokenized: booleanAt('isTokenized', merchant) ?? false,
    };
  });

/** Requests about card tokens, which merchants store instead of the card number. */
export const TokenApiViewModel = {
  getAllToken: (): Promise<TokenLists> =>
    send(API_URLS.getAllTokens, {
      queryParams: { networks: new CardDetailsList().getAllCardsNetworkList().join(',') },
      validator(answer) {
        const lists = objectAt('data', dataValidator(answer));
        return {
          ACTIVE: tokensIn(objectsAt('ACTIVE', lists)),
          DEACTIVATED: tokensIn(objectsAt('DEACTIVATED', lists)),
        };
      },
    }),

  getNetworkTokens: (network: CardNetwork) =>
    send(API_URLS.getListedMerchants, {
      pathParams: network,
      validator: (answer) => ({
        merchants: merchantsIn(answer),
        provisioningProvider: stringAt('pushProvisioningProvider', answer) ?? '',
      }),
    }),

  postTokeniseCards: (push: TokenPush & { consentId: string }) =>
    send(API_URLS.postTokeniseCards, { method: 'POST', body: push, validator: groupPushResults }),

  updateToken: (cardTokenRefId: string, tokenStatus: TokenStatus) =>
    send(API_URLS.updateCardToken, { method: 'PUT', body: { tokenStatus, cardTokenRefId } }),
};
