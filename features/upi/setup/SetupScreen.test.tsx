/*
 * Runs the setup screen through SIM verification to the bank list, leaves it and comes back, to
 * check that the progress survives.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { phone, requests, signInAs } from '../../../sandbox/testing';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SetupScreen from './SetupScreen';

test('if the customer leaves the UPI setup and returns, the setup continues at the last step', async () => {
  await signInAs('vikram');
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  RupayActivation.loadConfig({ UPI: { featureConfig: { upiEnabled: true, iin: '508534' } } });
  const { navigation, pressBack } = renderScreen(SetupScreen, { status: 'FRESH', processType: 'SETUP' }, [
    'Store',
  ]);
  fireEvent.press(await screen.findByText('Proceed to send SMS'));
  await screen.findByText('SIM Verification Successful');
  // Waits up to five seconds, because the default of one second can be too short for the change to
  // the next step.
  await screen.findByText('Top Banks', {}, { timeout: 5000 });

  act(() => navigation.push('Store'));
  act(() => navigation.goBack());
  await screen.findByText('Top Banks');
  // Still one request in total, so returning to the screen did not bind the SIM again.
  expect(requests('bindAndActivate')).toHaveLength(1);
  expect(screen.queryByText('Proceed to send SMS')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Search Banks'), 'GROVE');
  // Waiting until the other bank is gone proves that the filter has run; Grove Bank alone would
  // also be found in the unfiltered list.
  await waitFor(() => expect(screen.queryByText('Arbor Bank')).toBeNull(), { timeout: 2000 });
  expect(screen.getByText('Grove Bank')).toBeTruthy();

  pressBack();
  expect(screen.getByText('home')).toBeTruthy();
});
