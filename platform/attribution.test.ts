/*
 * Checks that errors thrown by the native attribution module don't reach the callers of `event`
 * and `setUserId`.
 */
import type { Attribution } from './attribution';

jest.mock('./optionalNativeModule', () => {
  const fail = () => {
    throw new Error('The service has not started');
  };
  return {
    ...jest.requireActual('./optionalNativeModule'),
    // Both methods throw synchronously, because `ignoreErrors` catches only such errors and not a
    // rejected promise.
    optionalNativeModule: () => ({ event: fail, setUserId: fail }),
  };
});

test('if the attribution service throws an error, the app continues', () => {
  let own: Attribution | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./attribution').attribution;
  });
  expect(() => own?.event('af_FED_OfferLock_qvu')).not.toThrow();
  expect(() => own?.setUserId('c-100')).not.toThrow();
});
