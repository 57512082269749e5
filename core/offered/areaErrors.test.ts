import { createInAppError } from './areaErrors';

test('a payment’s failure shows its own code and message', () => {
  expect(createInAppError({ errorCode: 'VelocityDeclined', errorMessage: 'Try tomorrow' })).toMatchObject({
    name: 'VelocityDeclined',
    message: 'Try tomorrow',
  });
});
