/*
 * Sends requests about cards and checks their responses before other code uses them. The subclass
 * marks each request with the card service, and its static validators either return the needed
 * part of a response or throw a validation error. Callers pass one of these validators in the
 * request options and usually wrap the call in `named`, so that a failure also carries the name of
 * the operation.
 */
import { catchAndThrowCardDetails } from '../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, findMissingArgsInNested } from '../../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';

interface CardNumberAnswer {
  cardNumber: string;
  expirationMonth: string;
  expirationYear: string;
}

export interface FamilyCard {
  cardToken: string;
  [detail: string]: unknown;
}

/** Runs a request about a card. If it fails, `name` is added to the error. */
export async function named<T>(name: string, operation: () => Promise<T>): Promise<T> {
  try {
    // The `await` is needed, because a rejected promise that is returned directly would skip the
    // `catch` block.
    return await operation();
  } catch (error) {
    throw catchAndThrowCardDetails(error, name);
  }
}

const invalid = (message: string) =>
  createQuorvelError(message, services.CardDetails, errorNames.ValidatorFailed);

/** Creates a validator that returns the field `key` of the response and throws if the field is missing. */
const tokenValidator = (key: string) => (data: unknown) => {
  const [exists, value] = checkForKey<string>(key, data);
  // An empty token also counts as missing.
  if (!exists || !value) throw invalid(`${key} not present in the response`);
  return value;
};

export class CardDetailsAPIService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    // `service` comes after the spread, so a value in `options` can't replace it.
    super(url, { ...options, service: services.CardDetails });
  }

  static readonly productValidator = tokenValidator('cardProductToken');
  static readonly createCardTokenValidator = tokenValidator('createCardToken');

  static readonly cvvValidator = (cardToken: string) => (data: unknown) => {
    const [exists, cvv] = checkForKey('cvv', data);
    if (!exists) throw invalid(`CVV not present in the response for ${cardToken}`);
    // A CVV sent as a number is rejected even if it has three digits.
    if (typeof cvv !== 'string' || cvv.length !== 3)
      throw invalid(`Invalid CVV type or length for ${cardToken}`);
    return cvv;
  };

  static cardNumberValidator(this: void, answer: unknown): CardNumberAnswer {
    // Only the first card is read. An empty list fails with the same error as a missing one.
    const card = checkForKey<unknown[]>('cardDetailsList', answer, true)?.[0];
    if (!card) throw invalid('cardDetailsList missing in the cardData');
    const keys = ['cardNumber', 'expirationMonth', 'expirationYear'];
    const { missingArgs, isMissing, data } = findMissingArgsInNested(keys, card);
    if (isMissing) throw invalid(`${missingArgs.join(', ')} missing in the cardData`);
    return data as unknown as CardNumberAnswer; // This cast is safe, because none of the fields in `keys` is missing.
  }

  static familyCardStatusValidator(this: void, data: unknown): FamilyCard[] {
    const cards = checkForKey<Record<string, object>>('cards', data, true);
    if (!cards) throw invalid('cards not present in the response');
    // The response maps tokens to cards, so `{ 'ct-1': { name: 'A' } }` becomes `[{ name: 'A',
    // cardToken: 'ct-1' }]`. The key is written last and therefore overrides a `cardToken` inside
    // the card.
    return Object.entries(cards).map(([cardToken, card]) => ({ ...card, cardToken }));
  }
}
