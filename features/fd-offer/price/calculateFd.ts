import { recordValidator } from '../../../core/errors/basicValidators';
import { booleanAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { updateFDSelection } from '../../../shared/fd/depositFigures';
import type { PricedOffer } from './PricedOffer';

/** Credit limit and interest for a deposit. A value is undefined if the response contains no valid value. */
export interface FdPrice {
  creditLimit?: number;
  /** Credit limit per rupee of the deposit. */
  multiplier?: number;
  maxMultiplier?: number;
  /** Interest rate in percent per year. */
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

/**
 * Fetches the credit limit and interest for a deposit. Also stores the bank's minimum and maximum deposit for all
 * pages.
 */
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

/** Stores the credit limit and interest of a deposit in `FD_OFFER_DATA` for the next pages. */
export function recordPrice(amount: number, price: FdPrice): void {
  const { creditLimit, multiplier, interestRate, tenureYears } = price;
  const terms = { creditLimit, multiplier, interestRate, tenureYears };
  const known = Object.entries(terms).filter(([, value]) => value !== undefined);
  Object.assign(FD_OFFER_DATA, Object.fromEntries(known));
  FD_OFFER_DATA.pricedAmount = creditLimit && multiplier ? amount : null;
}
