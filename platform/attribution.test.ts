import type { Attribution } from './attribution';

jest.mock('./optionalNativeModule', () => ({
  ...jest.requireActual('./optionalNativeModule'),
  optionalNativeModule: () => ({
    event() {
      throw new Error('The service has not started');
    },
  }),
}));

test('if the attribution service throws an error, the event is dropped and the app continues', () => {
  let own: Attribution | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./attribution').attribution;
  });
  expect(() => own?.event('af_FED_OfferLock_qvu')).not.toThrow();
});
