/*
 * Tests the payment page with route params in the short form `pa`, `pn` and `am`: once for a
 * change of payee on the open page, and once for a repeated payment whose predecessor has no known
 * outcome.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import PayScreen from './PayScreen';
import { sendPayment } from './paymentOutcome';

// The new payee's ID is awaited before the check, as the old button might otherwise be looked for
// too early. `queryByText` returns null for a missing text, where `getByText` would throw.
test('another payee doesn’t get the amount that was meant for the one before', async () => {
  const { navigation } = openPage(PayScreen, { pa: 'rent@arbor', pn: 'Rent', am: '500' });
  await screen.findByText(/^Pay ₹ 500/);
  const next = { pa: 'cafe@harbour', pn: 'Cafe', am: undefined };
  act(() => navigation.navigate('StatusScreen' as RouteName, next as never));
  await screen.findByText('cafe@harbour');
  expect(screen.queryByText(/^Pay ₹/)).toBeNull();
});

// The answer with status 0 must be queued before `sendPayment`, because it is meant for that first
// payment. The press on Pay must then bring up the question, and only Pay again may lead on to
// `PaymentState`.
test('who pays again, while nobody knows of the first payment, is asked', async () => {
  await signInAs('gulab');
  answerNext({ key: 'sendMoney', status: 0 });
  const payee = { pa: 'rent@arbor', pn: 'Rent', am: '500' };
  await sendPayment({ payeeVpa: payee.pa, amount: '500.00' });
  openPage(PayScreen, payee, ['PaymentState']);
  fireEvent.press(await screen.findByText('Pay ₹ 500.00'));
  await screen.findByText('A payment may be under way');
  expect(screen.queryByText('PaymentState')).toBeNull();
  fireEvent.press(screen.getByText('Pay again'));
  await screen.findByText('PaymentState');
});
