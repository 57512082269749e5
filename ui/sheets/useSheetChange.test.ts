/*
 * Tests `useSheetChange` with requests that reject or never end, since a failed request must
 * neither block the next change nor end the loading state of a newer one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSheetChange } from './useSheetChange';

const error = new Error('Request failed');
const fail = () => Promise.reject(error);
/**
 * Never settles, so that only the earlier request could reset `isBusy` in the test below.
 */
const neverEnd = () => new Promise(() => {});

test('if the request of a sheet rejects, the caller gets the error and the customer can try again', async () => {
  const { result } = renderHook(useSheetChange);
  await act(() => expect(result.current.run(fail)).rejects.toBe(error));
  expect(result.current.isBusy).toBe(false);
  expect(await act(() => result.current.run(async () => {}))).toBe(true);
});

test('if the customer closes a sheet and sends a new change, the sheet keeps loading when the earlier request rejects', async () => {
  const { result } = renderHook(useSheetChange);
  await act(async () => {
    // The rejection is handled only after `forget` and the second `run`, when the hook already
    // waits for another request.
    const earlier = result.current.run(fail);
    result.current.forget();
    result.current.run(neverEnd);
    await expect(earlier).rejects.toBe(error);
  });
  expect(result.current.isBusy).toBe(true);
});
