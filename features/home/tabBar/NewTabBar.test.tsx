/*
 * Follows the highlighted tab through presses and changes of `state.index`, with fake timers that
 * make both 200 ms delays of the tab bar exact. `isInFront` reads a variable, so the test can
 * cover the tabs with another page between a press and the end of its delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NewTabBar } from './NewTabBar';

const routes = ['HomeScreen', 'PrimaryControls', 'Rewards'].map((name) => ({ key: `${name}-1`, name }));
const shown = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;
let isInFront = true;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the tab bar highlights a pressed tab before the tab’s page opens', () => {
  jest.useFakeTimers();
  const log = jest.spyOn(EventLogger, 'logTabPress');
  const onTabPress = jest.fn();
  const bar = (index: number) => (
    <NewTabBar state={{ index, routes }} onTabPress={onTabPress} isInFront={() => isInFront} />
  );
  render(bar(0));

  fireEvent.press(screen.getByRole('tab', { name: 'Service' }));
  expect([shown(), log.mock.calls, onTabPress.mock.calls]).toEqual(['Service', [[{ route: 'Service' }]], []]);
  wait(200);
  expect(onTabPress.mock.calls).toEqual([[{ route: routes[1] }]]);

  // The index moves on before 200 ms have passed, so the timer for index 1 is cancelled. The
  // highlight goes straight from "Service" to "Rewards".
  screen.rerender(bar(1));
  screen.rerender(bar(2));
  expect(shown()).toBe('Service');
  wait(200);
  expect(shown()).toBe('Rewards');

  // Another page has opened since the press, so the selected tab doesn't change.
  fireEvent.press(screen.getByRole('tab', { name: 'Home' }));
  isInFront = false;
  wait(200);
  expect([shown(), onTabPress.mock.calls.length]).toEqual(['Rewards', 1]);
  jest.useRealTimers();
});
