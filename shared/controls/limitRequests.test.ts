/*
 * Checks that invalid input or a missing token stops a change of limits before a request goes out.
 * `getLimits` has to run first, because it stores the token that `setLimits` looks up.
 */
import { requests, signInAs } from '../../sandbox/testing';
import { ControlsApiService } from './ControlsApiService';
import { getLimits, setLimits } from './limitRequests';
import { limitChangesOf } from './limits';

test('if the customer enters one invalid card limit, no card limits are changed', () => {
  const pos = 'transactionLimits.domesticTransactionLimits.posLimit';
  const both = (amount: string) => [
    { updatePath: 'amountLimit', amount: '2,500.5' },
    { updatePath: pos, amount },
  ];
  expect(limitChangesOf(both(''))).toEqual({ amountLimit: 2500.5 });
  expect(limitChangesOf(both('800'))).toEqual({
    amountLimit: 2500.5,
    transactionLimits: { domesticTransactionLimits: { posLimit: 800 } },
  });
  // The letters in "8oo" make the amount invalid, so even the valid 2500.5 is dropped. An empty
  // amount is only skipped.
  expect(limitChangesOf(both('8oo'))).toEqual({});
});

test('changing a card limit fails if the request token for this limit is missing', async () => {
  await signInAs('asha');
  const { limitsValidator: validator, velocityFormatter: formatter } = ControlsApiService;
  await getLimits({
    validator,
    formatter,
    queryParams: { velocityWindow: 'DAY' },
    tokenKeyName: 'velocityDailyToken',
  });
  // Uses the default key `velocityToken`, but only `velocityDailyToken` was filled above.
  await expect(setLimits({ amountLimit: 5 })).rejects.toThrow('Token not found');
  // Here the token exists, so the empty changes cause the error.
  await expect(setLimits({}, 'velocityDailyToken')).rejects.toThrow('There are no changed limits to save');
  expect(requests('velocityPutListV2')).toEqual([]);
});
