import { catchAndThrow, catchAndThrowKyc } from './catchAndThrow';
import { createQuorvelError } from './errorFactory';
import { isSessionExpired } from './isSessionExpired';
import { QuorvelError } from './QuorvelError';

test('the app’s own errors keep their name, message and data through any number of layers', () => {
  const response = { status: 422 };
  const error = createQuorvelError('Invalid Resp 422', 'store', 'ValidatorFailed', response);
  const caught = catchAndThrow(catchAndThrowKyc(catchAndThrow(error, 'a'), 'b'), 'c', 'Bill', 'Misc');
  expect(caught).toMatchObject({ name: 'ValidatorFailed', message: 'Invalid Resp 422', data: response });
});

test.each([[new TypeError('Network request failed')], ['Network request failed']])(
  'anything else becomes one that names the function: %p',
  (thrown) => {
    const caught = catchAndThrow(thrown, 'getPlans', 'VynEngage');
    expect(caught).toBeInstanceOf(QuorvelError);
    expect(caught).toMatchObject({ name: 'Catch', service: 'VynEngage' });
    expect(caught.message).toMatch(/getPlans.*Network request failed/);
  },
);

test('an expired session is told from every other failure', () => {
  expect(isSessionExpired(catchAndThrow(createQuorvelError('', 'kyc', 'SessionExpired')))).toBe(true);
  for (const other of [createQuorvelError('x'), { name: 401 }, {}, null, 'SessionExpired'])
    expect(isSessionExpired(other)).toBe(false);
});
