import { act, fireEvent, screen } from '@testing-library/react-native';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { answerNext, phone, signInAs } from '../../../sandbox/testing';
import { lastBillWithOutstanding } from '../../../shared/repayment/lastBill';
import { openPage } from '../../../ui/testing/openPage';
import ConfirmAmount from './ConfirmAmount';

test('who has a bill pays all of it unless they choose otherwise, or is reminded', async () => {
  await signInAs('asha');
  openPage(ConfirmAmount);
  await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
  await screen.findByRole('button', { name: /^Remind me/ });
});

test.each([
  ['has paid it', 'sunita'],
  ['has never had one', 'aditya'],
])('who %s is asked for nothing: what was spent since can be chosen', async (_, name) => {
  await signInAs(name);
  openPage(ConfirmAmount);
  await screen.findByText('There is no bill to pay now.');
  screen.getByRole('button', { name: 'Pay' });
  expect(screen.queryByRole('button', { name: /^Remind me/ })).toBeNull();
});

test('who has paid already, which no bank has confirmed, isn’t asked for it again', async () => {
  await signInAs('asha');
  const payment = { transactionToken: 't-1', state: 'pending', provider: 'JUSPAY', amount: 12500.5 };
  const body = { currentOutstanding: { coTotal: 12500.5, repayments: [payment] } };
  answerNext({ key: 'customerBillSummary', status: 200, body });
  openPage(ConfirmAmount);
  await screen.findByRole('button', { name: /^₹ 12,500.50 not confirmed yet/ });
  await screen.findByRole('radio', { name: /^Total/, checked: false });
  screen.getByRole('button', { name: 'Pay' });
});

test('who is late can say by when they pay', async () => {
  await signInAs('kunal');
  openPage(ConfirmAmount);
  fireEvent.press(await screen.findByRole('button', { name: 'I’ll pay by then' }));
  await screen.findByText('Due Tomorrow');
});

test('of a bill that couldn’t be read anew nothing is chosen: it may be paid', async () => {
  await signInAs('asha');
  await lastBillWithOutstanding.read();
  answerNext({ key: 'customerBillLastStatus', status: 500 });
  openPage(ConfirmAmount);
  await screen.findByText(/^This may be out of date/);
  screen.getByRole('button', { name: 'Pay' });
});

test('a bill that was paid in another app meanwhile can’t be paid again', async () => {
  const person = await signInAs('asha');
  openPage(ConfirmAmount);
  await screen.findByRole('button', { name: 'Pay ₹ 12,500.50' });
  await screen.findByLabelText('₹ 1,37,499.50');
  await act(() => phone.send('appState', 'background'));
  book(person, billPayment(12500.5));
  await act(() => phone.send('appState', 'active'));
  await screen.findByText('There is no bill to pay now.');
  await screen.findByLabelText('₹ 1,50,000.00');
  screen.getByRole('button', { name: 'Pay' });
});

test('whose bill is settled for less pays that', async () => {
  await signInAs('usha');
  openPage(ConfirmAmount, undefined, ['OverdueConfirmAmount']);
  await screen.findByText('OverdueConfirmAmount');
});

test('while nobody knows of earlier payments nothing is chosen either', async () => {
  await signInAs('asha');
  answerNext({ key: 'customerBillSummary', status: 500 });
  openPage(ConfirmAmount);
  await screen.findByRole('radio', { name: /^Total/, checked: false });
  screen.getByRole('button', { name: 'Pay' });
});
