import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { mockNextResponse, phone, requests, resetSandbox, signInAs } from '../../../sandbox/testing';
import { lastBill } from '../../../shared/repayment/lastBill';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PaymentConfirmation from './PaymentConfirmation';

beforeEach(resetSandbox);

const openAs = (paymentStatus: number) => {
  const requestData = { amount: 20000, planId: 'bp-1', tenure: 6, tenureUnit: 'M' };
  const paymentInformation = { paymentStatus, requestData, callBalanceEmiApi: true };
  renderScreen(PaymentConfirmation, { paymentInformation }, ['EmiConvertSuccess']);
};

test.each([
  ['before the page opens', 8],
  ['while it opens', 4],
])(
  'a plan whose first payment has come in %s says so, although nothing is left to pay',
  async (_, status) => {
    const { bill } = await signInAs('sohail');
    bill.repayments = bill.mad;
    openAs(status);
    await screen.findByText('Thank you for making this payment successfully');
    await screen.findByText('EMI Conversion');
  },
);

test('one that waits for it asks for what is left of it', async () => {
  await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  screen.getByRole('button', { name: 'Pay Minimum Amount Due' });
});

test('one whose first payment was made on another phone says so at the press, and takes none', async () => {
  const person = await signInAs('sohail');
  await lastBill.fetch();
  openAs(4);
  const pay = await screen.findByRole('button', { name: 'Pay Minimum Amount Due' });
  await screen.findByText('₹ 1,130.00');
  book(person, billPayment(1130));
  fireEvent.press(pay);
  await screen.findByText('Thank you for making this payment successfully');
  expect(requests('jusPayConfirmPayment')).toEqual([]);
});

const asksToPay = () => screen.queryByText(/^Please make the payment/) !== null;

test('one whose first payment the bank confirms late becomes EMIs, also where the backend’s word on it is lost', async () => {
  const { emis } = await signInAs('sohail');
  openAs(4);
  await screen.findByText('₹ 1,130.00');
  const says = { key: 'jusPayConfirmPayment', status: 200, body: { response: { state: 'pending' } } };
  mockNextResponse({ ...says, times: 9 });
  mockNextResponse({ key: 'getIntent', status: 500, delayMs: 100, times: 2 });
  phone.sdkChoices = ['Pay'];
  fireEvent.press(screen.getByRole('button', { name: 'Pay Minimum Amount Due' }));
  await waitFor(() => expect(requests('getIntent')).toHaveLength(2), { timeout: 5000 });
  expect(asksToPay()).toBe(false);
  await screen.findByText('EmiConvertSuccess', {}, { timeout: 5000 });
  expect(emis.filter(({ totalPrincipalAmt }) => totalPrincipalAmt === 20000)).toHaveLength(1);
});

test('where nothing is left to pay and the backend’s word is lost, nobody is sent away or asked to pay', async () => {
  const { bill } = await signInAs('sohail');
  bill.repayments = bill.mad;
  mockNextResponse({ key: 'getIntent', status: 500, delayMs: 100, times: 2 });
  openAs(4);
  await waitFor(() => expect(requests('getIntent')).toHaveLength(2));
  expect(asksToPay()).toBe(false);
  await screen.findByText('Thank you for making this payment successfully');
});
