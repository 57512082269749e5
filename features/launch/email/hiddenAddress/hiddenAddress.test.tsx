/*
 * Renders the two screens for a hidden email address and drives them with fake timers. Both tests
 * read `GLOBAL_DATA.appleIdHiddenCount` to see that the customer has moved on: it becomes 1 after
 * the retry or the redirect. The second test expects null at first although the first one ends
 * with 1, so the count has to be reset between tests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { phone } from '../../../../sandbox/testing';
import { renderScreen } from '../../../../ui/testing/renderScreen';
import AppleIDHiddenErrorScreen from './AppleIDHiddenErrorScreen';
import AppleIdUnhideSteps from './AppleIdUnhideSteps';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['16.4', 'Password & Security'],
  ['17.0', 'Sign-In & Security'],
])('on iOS %s, the instructions for sharing the email ID name the menu "%s"', (release, menu) => {
  phone.release = release;
  renderScreen(AppleIdUnhideSteps);
  screen.getByText(new RegExp(`-> ${menu} ->`));
  fireEvent.press(screen.getByText('Retry Sign-in'));
  expect(GLOBAL_DATA.appleIdHiddenCount).toBe(1);
});

test('the error page for customers who use Apple’s "Hide My Email" closes automatically after ten seconds', () => {
  renderScreen(AppleIDHiddenErrorScreen);
  const pass = (seconds: number) => {
    // Advances second by second, so that React can render and run its effects between two ticks.
    for (let second = 0; second < seconds; second++) act(() => void jest.advanceTimersByTime(1000));
  };
  screen.getByText('Redirecting in 10 seconds...');
  pass(9);
  screen.getByText('Redirecting in 1 seconds...');
  expect(GLOBAL_DATA.appleIdHiddenCount).toBeNull();
  pass(1);
  expect(screen.queryByText('Failed to verify')).toBeNull();
  expect(GLOBAL_DATA.appleIdHiddenCount).toBe(1);
});
