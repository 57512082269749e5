/*
 * Checks what the result page shows for each kind of status, and which page follows. The first two
 * tests render the real page with route params; the last one calls `getNextStep` directly with
 * prepared session values.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { SimIllustration } from '../../../shared/launch/binding/SimIllustration';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SimVerificationStatus from './SimVerificationStatus';
import { getNextStep } from './simStatuses';

/**
 * Repeated here instead of imported, so that a changed wording makes the test fail.
 */
const EXHAUSTED = 'You have exceeded the maximum number of attempts. Please try again after 24 hours';
/**
 * The page uses non-breaking spaces in the number. The text queries normalise whitespace by
 * default, so the plain spaces here still match.
 */
const LOST_CARD = `If you have lost your credit card, call us at ${settings.supportPhone}.`;

// The last column stands for the button: true is enabled, false is disabled, and null means no
// button at all. The lower-case status checks that the page ignores case.
test.each([
  ['SUCCESS', undefined, 'SIM Verification successful', /successfully linked/, null],
  ['EXPIRED', true, 'SIM verification timed out', /^Please try again/, true],
  ['app_toggled', true, 'SIM verification failed!', /the app was not active/, true],
  ['FAILED', undefined, 'SIM Verification Failed!', /^Please try again/, true],
  ['FAILED', false, 'SIM Verification Failed!', EXHAUSTED, false],
])(
  'the result page of a SIM verification with status %s and attemptAllowed %s shows "%s"',
  (status, attemptAllowed, title, subtitle, canTryAgain) => {
    renderScreen(SimVerificationStatus, {
      status,
      screenData: { attemptAllowed, attemptInfo: '1 attempt left' },
    });
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.getByText(subtitle)).toBeTruthy();
    const buttons = (disabled: boolean) =>
      screen.queryAllByRole('button', { name: 'Try Again', disabled }).length;
    expect([buttons(false), buttons(true)]).toEqual([
      canTryAgain === true ? 1 : 0,
      canTryAgain === false ? 1 : 0,
    ]);
    // `attemptInfo` is passed in every row, so a successful result must actively hide it.
    expect(screen.queryByText('1 attempt left') !== null).toBe(canTryAgain !== null);
    expect(screen.queryByText(LOST_CARD) !== null).toBe(canTryAgain !== null);
  },
);

test('if the app doesn’t know the status of the SIM verification, the status page has a back arrow and the support’s number', () => {
  renderScreen(SimVerificationStatus, { status: 'NEW_ONE', screenData: { attemptAllowed: true } });
  expect(screen.queryByRole('header')).toBeNull();
  // A picture would look like a failure.
  expect(screen.UNSAFE_queryByType(SimIllustration)).toBeNull();
  screen.getByText(LOST_CARD);
  // `getByRole` throws if there are several buttons, so this also proves that "Try Again" is
  // missing.
  fireEvent.press(screen.getByRole('button'));
  screen.getByText('home');
});

// In the third row, `eligible` is null, not false, so the add-on card doesn't lead to
// `EmailSignIn`.
test.each([
  [true, null, true, 'EmailSignIn'],
  [false, true, true, 'EmailSignIn'],
  [null, true, true, 'DirectWelcome'],
  [false, false, true, 'DirectWelcome'],
  [false, false, false, 'MobileNumberAppLock'],
])(
  'after the SIM verification, the available offers decide the next page (card offer: %s, add-on card: %s, applications without an offer: %s): %s',
  (eligible, family, isDirectFlowOpen, route) => {
    Object.assign(GLOBAL_DATA, { eligible, family });
    jest.replaceProperty(remoteConfigValues, 'isDirectFlowOpen', isDirectFlowOpen);
    expect(getNextStep()).toBe(route);
    // Restores the remote flag. The session fields need no reset between rows, because each row
    // sets both.
    jest.restoreAllMocks();
  },
);
