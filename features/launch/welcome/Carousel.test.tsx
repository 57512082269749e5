/*
 * Runs the carousel on fake timers. The mocked `scrollTo` records each target as a slide number
 * and sends it back as a scroll event, because the carousel only learns its current slide from
 * scrolling.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { Carousel } from './Carousel';
import { dataObject } from './dataObject';

test('the welcome slides advance automatically up to the last one, except while the customer touches them', () => {
  jest.useFakeTimers();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  render(<Carousel slides={dataObject} />);
  const list = screen.UNSAFE_getByType(ScrollView);
  const turns: number[] = [];
  scrollTo.mockImplementation((to) => {
    const x = typeof to === 'object' ? (to.x ?? 0) : 0;
    turns.push(x / SCREEN_WIDTH);
    fireEvent.scroll(list, { nativeEvent: { contentOffset: { x } } });
  });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  fireEvent(list, 'scrollBeginDrag');
  // Longer than two turns of 3750 ms, so a timer that kept running would be noticed.
  wait(10_000);
  expect(turns).toEqual([]);
  fireEvent(list, 'scrollEndDrag');
  // Five waits give only three turns, because the last slide starts no timer.
  for (let turn = 0; turn < 5; turn++) wait(3750);
  expect(turns).toEqual([1, 2, 3]);
  jest.useRealTimers();
});
