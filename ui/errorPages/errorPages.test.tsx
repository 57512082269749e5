/*
 * Renders the two error pages and the session expiry dialog, and checks how the customer leaves
 * each of them. The tests drive a simulated phone: they send it network events and read the links
 * that it was asked to open. Buttons are found by role and accessible name, so renaming one breaks
 * its test. The text "first" stands for the screen that the customer reaches after leaving an
 * error page.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { NavigationService } from '../../core/navigation/NavigationService';
import { useNavigation } from '../../core/navigation/useNavigation';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { isMigrationOffer, setMigrationOffer } from '../../core/session/migrationOffer';
import { showSessionExpired } from '../../core/session/sessionExpiry';
import { toast } from '../../platform/toast';
import { phone } from '../../sandbox/testing';
import { Screen } from '../Screen';
import { Drawer } from '../sheets/Drawer';
import { renderScreen } from '../testing/renderScreen';
import { VynText } from '../VynText';
import ErrorScreen from './ErrorScreen';
import NoNetwork from './NoNetwork';
import { SessionExpiryHost } from './SessionExpiryHost';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('ErrorScreen', () => {
  test('`ErrorScreen` ignores the back key and has a button that restarts the app', () => {
    // Fills the session data and the offer first. Otherwise the checks for null and false below
    // could pass even if rendering the page cleared nothing.
    Object.assign(GLOBAL_DATA, { product: 'QV', tenantId: 4, bankCode: 'FED' });
    setMigrationOffer(true);
    const { pressBack } = renderScreen(ErrorScreen);
    expect(GLOBAL_DATA).toMatchObject({ product: null, tenantId: null, bankCode: null });
    expect(isMigrationOffer()).toBe(false);
    expect(screen.queryByText(/More Info/)).toBeNull();
    // As with back handlers in React Native, true means that the key press has been handled, so
    // nothing else reacts to it.
    expect(pressBack()).toBe(true);
    press('Start Again');
    expect(screen.getByText('first')).toBeTruthy();
  });

  test('if `ErrorScreen` has an error code, the customer can email this code to customer support', async () => {
    renderScreen(ErrorScreen, { errorCode: 'E42' });
    press('More Info');
    expect(screen.getByText('Error Code: E42')).toBeTruthy();
    fireEvent.press(screen.getByText(/@/));
    // The pattern ends directly after the code, so an additional parameter such as a body would
    // fail the test.
    await waitFor(() =>
      expect(phone.openedLinks).toEqual([expect.stringMatching(/^mailto:.+\?subject=E42$/)]),
    );
    press('Got It');
    await waitForElementToBeRemoved(() => screen.queryByText('Error Code: E42'));
  });
});

test('the error page for a phone without internet stays open until the phone is online again', async () => {
  const show = jest.spyOn(toast, 'show');
  phone.send('network', 'offline');
  const { pressBack } = renderScreen(NoNetwork);
  expect(pressBack()).toBe(true);
  press('Retry');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Reconnect to internet', 'long'));
  expect(screen.getByText('Oops')).toBeTruthy();

  // `void` drops the result of `send`, so that `act` treats the callback as synchronous and
  // needn't be awaited.
  act(() => void phone.send('network', 'online'));
  await screen.findByText('first');
});

test('if the session expires, a dialog with a button to the login page replaces any open sheet', async () => {
  // Mocks the method on the prototype, so that the call is caught whichever instance the dialog
  // uses, and no real navigation starts.
  const open = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation(() => {});
  // The session needs an ID here, or the check for null at the end would prove nothing.
  authSession.sessionId = 'token';
  renderScreen(() => (
    <Screen navigation={useNavigation()}>
      <SessionExpiryHost />
      <Drawer isVisible closeModal={() => {}}>
        <VynText>Approve a purchase</VynText>
      </Drawer>
    </Screen>
  ));
  act(showSessionExpired);
  // The sheet must be gone before the button of the dialog is pressed, because the dialog replaces
  // the sheet instead of covering it.
  await waitForElementToBeRemoved(() => screen.queryByText('Approve a purchase'));
  press('Ok');
  expect(open).toHaveBeenCalledWith('FirstScreen');
  expect(authSession.sessionId).toBeNull();
  await waitForElementToBeRemoved(() => screen.queryByText('Your Session has Expired'));
});
