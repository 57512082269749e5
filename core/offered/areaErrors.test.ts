import { createInAppError } from './areaErrors';

test('a payment error has the code and message of the failed payment', () => {
  expect(createInAppError({ errorCode: 'VelocityDeclined', errorMessage: 'Try tomorrow' })).toMatchObject({
    name: 'VelocityDeclined',
    message: 'Try tomorrow',
  });
});
