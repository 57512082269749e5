import { basicNestedValidator } from './basicValidators';
import { catchAndThrow, catchAndThrowStore } from './catchAndThrow';
import { catchSessionExpiredOrError } from './catchSessionExpiredOrError';
import { createInAppError, createQuorvelError } from './errorFactory';
import { QuorvelError } from './QuorvelError';

test('the app’s own errors keep their name, message and data through any number of layers', () => {
  const response = { status: 422 };
  const error = createQuorvelError('Invalid Resp 422', 'store', 'ValidatorFailed', response);
  const caught = catchAndThrow(catchAndThrowStore(catchAndThrow(error, 'a'), 'b'), 'c', 'Bill', 'Misc');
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

test('a screen tells an expired session from every other failure', () => {
  const route = (error: unknown) => {
    const taken: string[] = [];
    catchSessionExpiredOrError(error, {
      sessionExpiredCallback: () => taken.push('session'),
      errorCallback: () => taken.push('error'),
    });
    return taken;
  };
  expect(route(catchAndThrow(createQuorvelError('', 'kyc', 'SessionExpired')))).toEqual(['session']);
  for (const other of [createQuorvelError('x'), { name: 401 }, {}, null, 'SessionExpired'])
    expect(route(other)).toEqual(['error']);
});

test('a payment’s failure shows its own code and message', () => {
  expect(createInAppError({ errorCode: 'VelocityDeclined', errorMessage: 'Try tomorrow' })).toMatchObject({
    name: 'VelocityDeclined',
    message: 'Try tomorrow',
  });
});

test('a validator names the path that is missing', () => {
  expect(basicNestedValidator('a.b', { a: { b: null } })).toBeNull();
  expect(() => basicNestedValidator('a.b', { a: {} })).toThrow('No a.b found');
});
