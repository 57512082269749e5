/*
 * Renders `PayScreen` with route params and checks what the customer sees. The two tests about
 * repeated payments first call `loseAnswer`, which leaves a payment without a known result, and
 * then press the pay button for the same payee and amount.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { endSession } from '../../../core/session/endSession';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PayScreen from './PayScreen';
import { sendPayment } from './paymentOutcome';

test('the UPI payment page clears the amount when it opens for another payee', async () => {
  const { navigation } = renderScreen(PayScreen, { pa: 'rent@arbor', pn: 'Rent', am: '500' });
  await screen.findByText(/^Pay ₹ 500/);
  const next = { pa: 'cafe@harbour', pn: 'Cafe', am: undefined };
  act(() => navigation.navigate('StatusScreen' as RouteName, next as never));
  await screen.findByText('cafe@harbour');
  // The second payee has no amount, so the button must read just "Pay".
  expect(screen.queryByText(/^Pay ₹/)).toBeNull();
});

const payee = { pa: 'rent@arbor', pn: 'Rent', am: '500' };
/**
 * Leaves a payment of 500.00 unconfirmed. The amount is written with two decimals because
 * `PayScreen` compares it as text with its own `toFixed(2)` result, and "500" would not match.
 */
async function loseAnswer(): Promise<void> {
  await signInAs('gulab');
  mockNextResponse({ key: 'sendMoney', status: 0 });
  await sendPayment({ payeeVpa: payee.pa, amount: '500.00' });
  // Simulates a restart of the app.
  endSession();
  await signInAs('gulab');
}

test('before repeating a UPI payment whose result is unknown, the customer is asked for confirmation', async () => {
  await loseAnswer();
  renderScreen(PayScreen, payee, ['PaymentState']);
  fireEvent.press(await screen.findByText('Pay ₹ 500.00'));
  await screen.findByText(/^₹ 500 to rent@arbor/);
  expect(screen.queryByText('PaymentState')).toBeNull();
  fireEvent.press(screen.getByText('Pay again'));
  await screen.findByText('PaymentState');
});

test('a day after a UPI payment with an unknown result, the app no longer warns against paying again', async () => {
  await loseAnswer();
  // The spy still calls the real clock while the argument is computed, so `Date.now` then stands
  // still 25 hours ahead.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60 * 1000);
  renderScreen(PayScreen, payee, ['PaymentState']);
  fireEvent.press(await screen.findByText('Pay ₹ 500.00'));
  await screen.findByText('PaymentState');
  now.mockRestore();
});
