/*
 * Taps through the introduction with pauses of different lengths and checks the page after them.
 */
import { act, render, screen } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { timeScale } from '../../../core/requests/timing';
import { tap } from '../../../ui/testing/tap';
import { Introduction } from './Introduction';

test('a double tap skips no page of the introduction to reward points, but taps half a second apart all count', async () => {
  timeScale.speed = 1;
  const onEnd = jest.fn();
  render(<Introduction step="howItWorks" onEnd={onEnd} />);
  const tapAfter = async (pause: number) => {
    await act(() => sleep(pause));
    tap();
  };
  await tapAfter(500);
  // Follows the first tap after 100 ms and must be ignored, so the page is still 'Watch'.
  await tapAfter(100);
  screen.getByRole('header', { name: 'Watch' });
  await tapAfter(500);
  screen.getByRole('header', { name: 'Use' });
  await tapAfter(500);
  // Of the four taps, three count: to 'Watch', to 'Use' and to the end.
  expect(onEnd).toHaveBeenCalledTimes(1);
});
