/*
 * Renders the card under a fake clock and swaps its deal after the first one expires.
 */
import { act, render, screen } from '@testing-library/react-native';
import { TickingDealCard } from './TickingDealCard';

afterEach(() => jest.useRealTimers());

test('if a new deal replaces an expired deal in the carousel, the countdown of the new deal starts', () => {
  jest.useFakeTimers();
  const dealFor = (seconds: number) => ({ isActive: true, expiry: Date.now() + seconds * 1000 });
  // Created before the clock moves, so 97 of its 100 seconds are left after 3 seconds: 01m 37s.
  const next = dealFor(100);
  render(<TickingDealCard data={dealFor(2)} index={0} />);
  screen.getByText('02s');
  act(() => jest.advanceTimersByTime(3000));
  screen.rerender(<TickingDealCard data={next} index={0} />);
  screen.getByText('01m 37s');
});
