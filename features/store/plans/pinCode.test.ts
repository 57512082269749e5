/*
 * Runs the postal code hook without its drawer, with sandbox responses in place of the backend.
 * `setUp` signs in, opens the sheet and returns a `check` helper that types a code and validates
 * it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { usePinCode } from './usePinCode';

const setUp = async () => {
  await signInAs('asha');
  const answers = { onServiceable: jest.fn(), onFailure: jest.fn() };
  const { result } = renderHook(() => usePinCode(answers));
  act(result.current.open);
  // Typing and validating need separate `act` calls: `startPinCodeValidation` reads the `pinCode`
  // of its own render, so `result.current` must be read again after the new code has rendered.
  const check = async (pinCode: string) => {
    act(() => result.current.setPinCode(pinCode));
    await act(() => result.current.startPinCodeValidation('301'));
  };
  return { ...answers, result, check };
};

test('if a home service isn’t available at a postal code, the customer can try another postal code', async () => {
  const { result, check, onServiceable, onFailure } = await setUp();
  await check('4110');
  expect(result.current.errMsg).toBe('Please enter valid pincode');
  expect(requests('storeIsServiceable')).toHaveLength(0);
  await check('110001');
  expect(result.current.texts.btnText).toBe('Retry');
  await check('411001');
  expect(onServiceable).toHaveBeenCalledWith('411001');
  // The body lacks the `success` flag, so this check counts as a failure and not as a refusal. The
  // one `onServiceable` call is from the check before.
  mockNextResponse({ key: 'storeIsServiceable', status: 200, body: {} });
  await check('411001');
  expect([onServiceable.mock.calls.length, onFailure.mock.calls.length]).toEqual([1, 1]);
});

test('a home service isn’t bought if the customer closes the sheet that asks for the postal code', async () => {
  const { result, onServiceable, onFailure } = await setUp();
  act(() => result.current.setPinCode('411001'));
  // Closes the sheet while the request is still running, then waits for the answer, so a late
  // callback would be noticed.
  await act(async () => {
    const answer = result.current.startPinCodeValidation('301');
    result.current.close();
    await answer;
  });
  expect(onServiceable).not.toHaveBeenCalled();
  expect(onFailure).not.toHaveBeenCalled();
});
