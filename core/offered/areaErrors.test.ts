/*
 * Checks that `errorCode` becomes the error's `name` and `errorMessage` its `message`;
 * `toMatchObject` ignores the other fields.
 */
import { createInAppError } from './areaErrors';

test('`createInAppError` returns an error with the code and the message of a failed payment', () => {
  expect(createInAppError({ errorCode: 'VelocityDeclined', errorMessage: 'Try tomorrow' })).toMatchObject({
    name: 'VelocityDeclined',
    message: 'Try tomorrow',
  });
});
