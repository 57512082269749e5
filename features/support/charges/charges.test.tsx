/*
 * Checks the charges page with the sandbox backend: which fees are visible at first, what
 * unfolding the second card adds, and how the page recovers when the interest rate is missing.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import QuorvelCharges from './QuorvelCharges';

/**
 * One mock serves all tests, so its calls are cleared before each test.
 */
const show = jest.fn();
beforeEach(async () => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
  await signInAs('asha');
});

test('the page about card fees shows fees in percent, and the fee for a replacement card after a tap on "Replacement Charges"', async () => {
  renderScreen(QuorvelCharges);
  await screen.findByText('Interest Rate - Unpaid dues');
  expect(screen.getByText(/^3.50%/)).toBeTruthy();
  expect(screen.getByText('Cash withdrawal')).toBeTruthy();
  expect(screen.getByText('2.5%')).toBeTruthy();
  // The second card starts closed, so its fee isn't rendered until the heading is pressed.
  expect(screen.queryByText('Another plastic card')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Replacement Charges' }));
  expect(screen.getByText('Another plastic card')).toBeTruthy();
});

test('if the interest rate can’t be loaded, the page about fees and charges shows an error until a retry succeeds', async () => {
  // Fails the EMI charges while the card fees load normally, which is why "Cash withdrawal" still
  // appears. No repeat count is given, and the retry below gets a real answer.
  mockNextResponse({ key: 'getEmiEntityPlanDetails', status: 500 });
  renderScreen(QuorvelCharges);
  await screen.findByText('Cash withdrawal');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after some time', 'long'));
  expect(screen.queryByText('Interest Rate - Unpaid dues')).toBeNull();
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByText('Interest Rate - Unpaid dues');
  expect(screen.queryByText('Retry')).toBeNull();
});
