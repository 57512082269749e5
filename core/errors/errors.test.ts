/*
 * Checks the path of an error through nested catch blocks: a `QuorvelError` passes through
 * unchanged, and other thrown values are wrapped once. Screens choose their reaction by the
 * error's name, so a lost name would change what the customer sees.
 */
import { catchAndThrow, catchAndThrowKyc } from './catchAndThrow';
import { createQuorvelError } from './errorFactory';
import { isSessionExpired } from './isSessionExpired';
import { QuorvelError } from './QuorvelError';

test('a QuorvelError keeps its name, message and data if it is caught and thrown several times', () => {
  const response = { status: 422 };
  const error = createQuorvelError('Invalid Resp 422', 'store', 'ValidatorFailed', response);
  // The outermost call passes a different service and name on purpose. Neither may replace the
  // values from the first error.
  const caught = catchAndThrow(catchAndThrowKyc(catchAndThrow(error, 'a'), 'b'), 'c', 'Bill', 'Misc');
  expect(caught).toMatchObject({ name: 'ValidatorFailed', message: 'Invalid Resp 422', data: response });
});

test.each([[new TypeError('Network request failed')], ['Network request failed']])(
  '`catchAndThrow` converts the error %p to a `QuorvelError` whose message contains the function name',
  (thrown) => {
    const caught = catchAndThrow(thrown, 'getPlans', 'VynEngage');
    expect(caught).toBeInstanceOf(QuorvelError);
    expect(caught).toMatchObject({ name: 'Catch', service: 'VynEngage' });
    expect(caught.message).toMatch(/getPlans.*Network request failed/);
  },
);

test('`isSessionExpired` returns true only for `SessionExpired` errors', () => {
  // The error goes through `catchAndThrow` first, because an expired session must still be
  // recognised after a catch block.
  expect(isSessionExpired(catchAndThrow(createQuorvelError('', 'kyc', 'SessionExpired')))).toBe(true);
  for (const other of [createQuorvelError('x'), { name: 401 }, {}, null, 'SessionExpired'])
    expect(isSessionExpired(other)).toBe(false);
});
