import { recordValidator } from '../../../core/errors/basicValidators';
import { booleanAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { updateFDSelection } from '../../../shared/fd/depositFigures';
import type { PricedOffer } from './PricedOffer';

/** What a deposit of one amount buys and earns. What makes no sense in an answer is absent. */
export interface FdPrice {
  creditLimit?: number;
  /** The credit limit for each rupee. */
  multiplier?: number;
  maxMultiplier?: number;
  /** Percent a year. */
  interestRate?: number;
  tenureYears?: number;
  autoRenewal?: boolean;
  minFdAmount?: number;
  maxFdAmount?: number;
}

function priceIn(answer: unknown): FdPrice {
  const record = recordValidator(answer);
  const figure = (key: string) => amountAt(key, record) || undefined;
  return {
    creditLimit: figure('creditLimit'),
    multiplier: figure('multiplier'),
    maxMultiplier: figure('maxMultiplier'),
    interestRate: figure('interestRate'),
    tenureYears: figure('tenureYears'),
    autoRenewal: booleanAt('autoRenewal', record),
    minFdAmount: figure('minFdAmount'),
    maxFdAmount: figure('maxFdAmount'),
  };
}

/** Asks the backend for the price of a deposit. The bounds that come with it hold for every page from now on. */
export async function calculateFd({ offerId, headers }: PricedOffer, amount: number): Promise<FdPrice> {
  const price = await new APIService(API_URLS.calculateFd, {
    method: 'POST',
    body: { amount, offerId },
    customHeaders: headers,
    validator: priceIn,
  }).sendRequest();
  if (price.minFdAmount && price.maxFdAmount) updateFDSelection(price.minFdAmount, price.maxFdAmount);
  return price;
}

/** Takes the price over into the record of the approved offer, for the pages that follow. */
export function recordPrice(amount: number, price: FdPrice): void {
  const { creditLimit, multiplier, interestRate, tenureYears } = price;
  const terms = { creditLimit, multiplier, interestRate, tenureYears };
  const known = Object.entries(terms).filter(([, value]) => value !== undefined);
  Object.assign(FD_OFFER_DATA, Object.fromEntries(known));
  FD_OFFER_DATA.pricedAmount = creditLimit && multiplier ? amount : null;
}
