/*
 * Asks the backend whether the customer may raise the credit limit, and keeps the answer in
 * `CreditLimitIncreaseState` and the deposit range in `FdDetailsState.config.topUp`.
 */
import { booleanAt, checkForKey, numberAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { CreditLimitIncreaseState } from './CreditLimitIncreaseState';
import { FdDetailsState } from './FdDetailsState';

/**
 * Fetches and stores the offer to increase the credit limit with a larger deposit. Returns true if the customer can use
 * the offer.
 */
export async function readCreditLimitIncrease(): Promise<boolean> {
  const answer = await new APIService(API_URLS.creditLimitIncEligibility).sendRequest();
  // Without an `eligible` key, both states stay as they were.
  if (!checkForKey('eligible', answer)[0]) return false;
  Object.assign(CreditLimitIncreaseState, {
    multiplier: numberAt('multiplier', answer) ?? null,
    token: stringAt('token', answer) ?? null,
    bankDetails: { accountNumber: stringAt('accountNumber', answer), ifsc: stringAt('ifsc', answer) },
  });
  const { topUp } = FdDetailsState.config;
  const least = numberAt('minAmount', answer);
  // Only the first suggestion changes: with a minimum of 20000, [15000, 25000] becomes [20000,
  // 25000]. A missing or zero minimum changes nothing.
  if (least)
    Object.assign(topUp, { FD_MINIMUM: least, FD_SELECTION: [least, ...topUp.FD_SELECTION.slice(1)] });
  const most = numberAt('maxAmount', answer);
  topUp.FD_MAXIMUM = most || topUp.FD_MAXIMUM;
  // Needs both limits, and once true it stays true.
  topUp.isKnown ||= Boolean(least && most);
  return booleanAt('eligible', answer) === true;
}
