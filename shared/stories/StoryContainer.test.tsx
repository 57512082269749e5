/*
 * Tests the story player through its visible texts and buttons, with fake timers in place of real
 * waiting. `tell` renders a story with a duration of 25, which the player multiplies by 100, so
 * each slide lasts 2,500 ms. The waits stop just before or just after that limit.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { displayInfo } from '../../platform/displayInfo';
import { StoryContainer } from './StoryContainer';

beforeEach(() => {
  // Uses JavaScript animations, because native animations finish immediately in tests.
  jest.replaceProperty(displayInfo, 'nativeDriver', false);
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const half = (name: 'Previous' | 'Next') => screen.getByRole('button', { name });
const title = () => screen.getByRole('header').props.children;

function tell(calledFrom: string, slides: number) {
  const onFinish = jest.fn();
  render(
    <StoryContainer
      visible
      images={Array.from({ length: slides })}
      duration={25}
      barStyle={{ barInActiveColor: '#ccc', barActiveColor: '#000', barHeight: 5 }}
      calledFrom={calledFrom}
      onFinish={onFinish}
    />,
  );
  return onFinish;
}

test('a story opens the next slide automatically, and the last slide stays open until the customer taps its button', () => {
  const onFinish = tell('vorEdov', 2);
  const first = title();
  wait(2400);
  expect(title()).toBe(first);
  expect(screen.queryByText('Got It')).toBeNull();
  // 2,600 ms in total, so the first slide's bar is full.
  wait(200);
  expect(title()).not.toBe(first);
  // Far longer than the last slide's 2,500 ms, to show that a full bar doesn't close the story.
  wait(60_000);
  expect(onFinish).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Got It'));
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('holding a finger on a story pauses the story, which then continues from the same position', () => {
  tell('emi', 4);
  const first = title();
  wait(1500);
  // Calls the handler directly, without the 300 ms delay of a real long press.
  fireEvent(half('Next'), 'longPress');
  wait(10_000);
  fireEvent(half('Next'), 'pressOut');
  expect(title()).toBe(first);
  // 1,500 + 900 = 2,400 ms of running time, because the pause doesn't count.
  wait(900);
  expect(title()).toBe(first);
  wait(200);
  expect(title()).not.toBe(first);
});

test('tapping a story moves between its slides, and stops at the first and the last slide', () => {
  tell('subscription', 4);
  const first = title();
  fireEvent.press(half('Previous'));
  expect(title()).toBe(first);
  screen.getByText('Skip');
  // Three presses reach the last of four slides, and the other two must have no effect.
  for (let i = 0; i < 5; i++) fireEvent.press(half('Next'));
  screen.getByText('Got it');
});
