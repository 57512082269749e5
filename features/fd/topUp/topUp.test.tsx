/*
 * Tests the top-up pages against the sandbox backend, from the choice of an amount to the payment.
 * A test signs in a test customer, renders a page and recognises the next step by the page name
 * that appears as text. mockNextResponse plans a backend answer before the action that requests
 * it, and requests reads back what the app sent. told collects the toasts, and phone.sdkChoices
 * sets how the checkout ends.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';
import { toast } from '../../../platform/toast';
import { bankDay } from '../../../sandbox/bankDay';
import { forgetPlans } from '../../../sandbox/journal';
import { checkoutEnds, endOrder } from '../../../sandbox/records/depositOrder';
import { receiveTopUp } from '../../../sandbox/records/topUp';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { deposits } from '../../../shared/fd/deposits';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import LimitIncreaseLandingPage from './LimitIncreaseLandingPage';
import PaymentScreen from './PaymentScreen';
import SelectFDScreen from './SelectFDScreen';

const others = [
  'PaymentScreen',
  'SelectFDScreen',
  'FDConfirmationPending',
  'PostIncreaseFD',
  'Profile',
  'LimitIncreaseLandingPage',
  'BankTransfer',
  'LiteFDStatus',
];

const UPI = 'Pay via UPI';

/**
 * Toast texts in the order shown. A toEqual check on the list also proves that no further toast
 * has appeared so far.
 */
let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
afterEach(() => jest.restoreAllMocks());

/**
 * Reads the offer before rendering, because SelectFDScreen checks for it once, on its first
 * render, and otherwise leaves for the profile.
 */
async function openAmounts(name: string) {
  await signInAs(name);
  await readCreditLimitIncrease();
  return renderScreen(SelectFDScreen, undefined, others);
}
const choose = (rupees: string) => fireEvent.press(screen.getByRole('radio', { name: `₹ ${rupees}` }));
/**
 * The terms must be ticked beforehand, or the button stays disabled and the wait times out. The
 * wait also covers the request for the new limit.
 */
const proceed = async () => {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Proceed' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Proceed' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Continue' }));
};

test('on the page for a new fixed deposit, the app fetches the resulting credit limit only once for each amount', async () => {
  await openAmounts('omar');
  await screen.findByLabelText('₹ 57,200.00');
  // While the new limit is loading, the page must not show the limit of the last amount.
  mockNextResponse({ key: 'calculateFD_Modify', delayMs: 50 });
  choose('10,000');
  // This check doesn't wait, so it sees the page during the delay of 50 ms.
  expect(screen.queryByLabelText('₹ 57,200.00')).toBeNull();
  await screen.findByLabelText('₹ 66,000.00');
  choose('2,000');
  // getByLabelText doesn't wait, so the limit for 2,000 must come from the earlier answer.
  screen.getByLabelText('₹ 57,200.00');
  // The first request comes from the minimum that the page selects by itself. Returning to 2,000
  // adds no third one.
  expect(requests('calculateFD_Modify').map(({ body }) => body)).toEqual([
    { amount: 2000, topUp: true },
    { amount: 10_000, topUp: true },
  ]);
});

test('if the new credit limit for an FD top-up can’t be loaded, the customer can try again', async () => {
  mockNextResponse({ key: 'calculateFD_Modify', status: 500 });
  await openAmounts('omar');
  fireEvent.press(await screen.findByText('We couldn’t calculate your new limit. Try again'));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(told).toEqual(['Something went wrong. Please try again!']);
  await screen.findByLabelText('₹ 57,200.00');
});

test.each([
  ['omar', 1],
  // Harish's bank accepts every amount without a confirmation request.
  ['harish', 0],
])(
  'when the test customer %s confirms an FD top-up, the app sends %i confirmation request(s) and opens the payment page',
  async (name, times) => {
    await openAmounts(name);
    fireEvent.press(await screen.findByRole('checkbox'));
    choose('10,000');
    await proceed();
    await screen.findByText('PaymentScreen');
    expect(requests('confirmTopUP')).toHaveLength(times);
  },
);

test('if the response is lost when the customer confirms an FD top-up, the payment page still opens', async () => {
  await openAmounts('omar');
  fireEvent.press(await screen.findByRole('checkbox'));
  mockNextResponse({ key: 'confirmTopUP', isLost: true });
  await proceed();
  await screen.findByText('PaymentScreen');
  screen.unmount();

  // Leaves 1,000 rupees up to the ceiling of ₹ 1,50,000, less than the selected minimum of 2,000.
  // The backend now really refuses, so unlike the lost response above, this must produce a toast.
  personNamed('omar').creditLimit = 149_000;
  await openAmounts('omar');
  fireEvent.press(await screen.findByRole('checkbox'));
  await proceed();
  await waitFor(() => expect(told).toContain('Your credit limit can’t be more than ₹ 1,50,000'));
});

test.each([
  [{ errorMessage: { errorMsg: 'Limit reached' } }, 'Limit reached'],
  [{}, 'Error Occurred'],
])('if the backend refuses an FD top-up with %j, a toast says "%s"', async (reason, text) => {
  await openAmounts('omar');
  fireEvent.press(await screen.findByRole('checkbox'));
  // The refusal arrives with HTTP status 200, so the app has to look at success. Without a message
  // from the backend, the second row expects the general text.
  mockNextResponse({ key: 'confirmTopUP', status: 200, body: { result: { success: false, ...reason } } });
  await proceed();
  await waitFor(() => expect(told).toEqual([text]));
});

test('the page with the FD top-up amounts closes if there is no offer to increase the credit limit', async () => {
  await signInAs('omar');
  // No readCreditLimitIncrease here, so the multiplier and token are missing when the page
  // renders.
  renderScreen(SelectFDScreen, undefined, others);
  await screen.findByText('Profile');
});

test.each([
  ['FD_CONFIRMED_BY_CUSTOMER', 'PaymentScreen'],
  ['REFUNDED', 'PaymentScreen'],
  ['PAYMENT_PENDING', 'PaymentScreen'],
  ['PAYMENT_RECEIVED', 'FDConfirmationPending'],
  ['FD_PENDING', 'FDConfirmationPending'],
  ['FD_CREATED', 'PostIncreaseFD'],
  ['FD_TOPUP_PAYMENT_NOT_STARTED', 'Choose an amount'],
  ['SOMETHING_NEW', 'Choose an amount'],
])('an FD top-up with the status %s continues with "%s"', async (status, next) => {
  await signInAs('omar');
  // The amount is a string here and a number in other tests, and the app must cope with both.
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status, newFDAmount: '10000' } });
  const { navigation } = renderScreen(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText(next);
  // The top-up page doesn't open the next page again when the customer goes back.
  if (next !== 'Choose an amount') act(() => navigation.goBack());
  if (next !== 'Choose an amount') await screen.findByText('home');
});

test('if the backend returns no amount for an unpaid FD top-up, the page for choosing the amount opens', async () => {
  await signInAs('omar');
  // Without newFDAmount, the payment page would have no amount to charge, so this status doesn't
  // lead there as it does in the table above.
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status: 'FD_CONFIRMED_BY_CUSTOMER' } });
  renderScreen(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText('SelectFDScreen');
});

test.each([
  ['PAYMENT_PENDING', 'PaymentScreen'],
  ['PAYMENT_RECEIVED', 'FDConfirmationPending'],
])(
  'a customer who has already started an FD top-up (status %s) continues with the next step instead of choosing an amount',
  async (status, next) => {
    await signInAs('omar');
    // With the offer loaded, the page can't leave because of a missing offer, so the status is
    // what moves the customer on.
    await readCreditLimitIncrease();
    mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status, newFDAmount: '10000' } });
    renderScreen(SelectFDScreen, undefined, others);
    await screen.findByText(next);
  },
);

test('a typed FD top-up amount is still there after the customer has used another app', async () => {
  await openAmounts('omar');
  fireEvent.press(await screen.findByText('Enter another amount'));
  typeKeys('Enter FD Amount', '12000');
  await act(comeBack);
  // One request comes from opening the page and one from the return. Waiting for the second makes
  // sure that the typed value is checked after the refresh has begun.
  await waitFor(() => expect(requests('fd_cli_status')).toHaveLength(2));
  expect(screen.getByLabelText('Enter FD Amount')).toHaveProp('value', '12000');
});

async function openPayment(newFDAmount = 10_000) {
  const page = renderScreen(PaymentScreen, { status: 'CREATE', newFDAmount }, others);
  await screen.findByText(UPI);
  return page;
}
/**
 * The choice has to be set before the press, because the checkout takes its outcome from
 * sdkChoices.
 */
function pay(choice: string): void {
  phone.sdkChoices = [choice];
  fireEvent.press(screen.getByText(UPI));
}

test('after an FD top-up, the FDs and the credit limit are refetched', async () => {
  await signInAs('omar');
  // Loads each once in advance, so the count of 2 below shows exactly one refetch after the
  // payment.
  await Promise.all([deposits.fetch(), balances.fetch()]);
  const { pressBack } = await openPayment();
  pay('Pay');
  await screen.findByText('Payment received');
  expect(requests('paymentOrder')[0].query).toEqual({ method: 'upi', isTopUp: 'true', fdAmount: '10000' });
  expect(requests('fdDetails')).toHaveLength(2);
  expect(requests('balanceDetails')).toHaveLength(2);
  pressBack();
  await screen.findByText('home');
});

test.each([
  ['in paise', 1_000_000, undefined],
  ['in rupees', 10_000, undefined],
  ['in paise, which differs from the page', 1_005_050, '₹ 10,050.50'],
])('an FD top-up can be paid if the backend returns the amount %s', async (_, amount, price) => {
  // The checkout resolves at once without a result, so the planned order status decides the
  // outcome.
  const open = jest.spyOn(gatewayCheckout, 'open').mockResolvedValue();
  await signInAs('omar');
  await openPayment();
  // The response has no list, because this customer has never made a bank transfer.
  mockNextResponse({ key: 'fdBankTransferStatus', status: 200, body: {}, times: 2 });
  // 1,000,000 paise and 10,000 rupees both match the 10,000 on the page. 1,005,050 paise are ₹
  // 10,050.50, which doesn't match, so the app asks before it opens the checkout.
  mockNextResponse({ key: 'paymentOrder', status: 200, body: { txnId: 'fd-9', sdkPayload: { amount } } });
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'SUCCESS' } });
  fireEvent.press(screen.getByText(UPI));
  if (price) {
    const agree = await screen.findByText(`Pay ${price}`);
    expect(open).not.toHaveBeenCalled();
    fireEvent.press(agree);
  }
  await screen.findByText('Payment received');
  screen.getByLabelText(price ?? '₹ 10,000');
});

test('the app asks for confirmation before a second FD top-up payment, even if the first payment had another amount', async () => {
  jest.spyOn(gatewayCheckout, 'open').mockResolvedValue();
  await signInAs('omar');
  await openPayment();
  mockNextResponse({
    key: 'paymentOrder',
    status: 200,
    body: { txnId: 'fd-9', sdkPayload: { amount: 1_005_050 } },
  });
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'PENDING' }, times: 99 });
  fireEvent.press(screen.getByText(UPI));
  fireEvent.press(await screen.findByText('Pay ₹ 10,050.50'));
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();
  forgetPlans();
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'SUCCESS' }, times: 99 });
  // The page is unmounted by now, so the toast shows that the app follows an open payment without
  // it. Waiting here also ensures that the success is known before the page opens again.
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 10,050.50: paid']));
  await openPayment();
  fireEvent.press(screen.getByText(UPI));
  // The page is for 10,000 and the earlier payment was ₹ 10,050.50, so comparing the two amounts
  // alone would miss the repeat.
  await screen.findByText('You have already made this payment');
});

test('if a payment for a fixed deposit is still pending, the app asks the customer before it starts another payment', async () => {
  await signInAs('omar');
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();

  const omar = await signInAs('omar');
  await openPayment(50_000);
  pay('Pay');
  await screen.findByText('Your FD of ₹ 10,000');
  fireEvent.press(screen.getByText('Wait'));
  await screen.findByText('Have you already paid for your FD?');
  // After the bank has confirmed the payment, the next payment starts without a question.
  bankDay(omar);
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 10,000: paid']));
  // "Wait" kept the checkout from opening, so the "Pay" set earlier is still there for this press.
  fireEvent.press(screen.getByText(UPI));
  await screen.findByText('Payment received');
  screen.getByLabelText('₹ 50,000');
});

test('the app shows "Payment received" even if a fixed deposit payment arrives after the customer has closed the checkout', async () => {
  const omar = await signInAs('omar');
  await openPayment();
  pay('Back');
  // Shows that the app asked for the order's state after the checkout closed. The order ends
  // later, so this first answer can't be a success.
  await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
  await screen.findByText(UPI);
  endOrder(omar.depositOrders[0], checkoutEnds.Pay);
  await screen.findByText('Payment received');
});

test('after a refunded payment for a fixed deposit, the customer can pay again without a warning about a double payment', async () => {
  await signInAs('omar');
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();

  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'REFUNDED' } });
  await openPayment();
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 10,000: you’ll get a refund']));
  // The app also checks the top-up status before a payment, so this answer has to report the
  // refund too.
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: { status: 'REFUNDED', newFDAmount: 10_000 } });
  pay('Pay');
  await screen.findByText('Payment received');
});

test.each([
  ['is pending', { status: 'PAYMENT_PENDING', newFDAmount: 50_000 }, 'Your earlier payment may be pending'],
  [
    'was made for this amount',
    { status: 'PAYMENT_RECEIVED', newFDAmount: 10_000 },
    'You have already made this payment',
  ],
  ['was made for another amount', { status: 'PAYMENT_RECEIVED', newFDAmount: 50_000 }, undefined],
])(
  'before an FD top-up payment, the app checks whether a payment on another phone %s',
  async (_, body, question) => {
    await signInAs('omar');
    await openPayment();
    mockNextResponse({ key: 'fd_cli_status', status: 200, body, times: 9 });
    // One entry per checkout: the customer leaves the first and pays in the second.
    phone.sdkChoices = ['Back', 'Pay'];
    fireEvent.press(screen.getByText(UPI));
    if (question) {
      await screen.findByText(question);
      expect(requests('paymentOrder')).toEqual([]);
      fireEvent.press(screen.getByText('Pay again'));
    }
    // For the row without a question, this wait is the proof: an unexpected question would hold
    // the payment back, and no order status would be requested.
    await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
    // The last attempt didn't lead to a payment, so the app asks again.
    fireEvent.press(await screen.findByText(UPI));
    if (question) fireEvent.press(await screen.findByText('Pay again'));
    await screen.findByText('Payment received');
  },
);

test('while the customer pays for a fixed deposit, the app warns them only once about an earlier pending payment', async () => {
  jest.spyOn(gatewayCheckout, 'open').mockResolvedValue();
  await signInAs('omar');
  await openPayment();
  const open = { status: 'PAYMENT_PENDING', newFDAmount: 50_000 };
  mockNextResponse({ key: 'fd_cli_status', status: 200, body: open, times: 9 });
  const order = { txnId: 'fd-9', sdkPayload: { amount: 1_005_050 } };
  mockNextResponse({ key: 'paymentOrder', status: 200, body: order });
  mockNextResponse({ key: 'paymentOrderStatus', status: 200, body: { status: 'SUCCESS' } });
  fireEvent.press(screen.getByText(UPI));
  fireEvent.press(await screen.findByText('Pay again'));
  fireEvent.press(await screen.findByText('Pay ₹ 10,050.50'));
  await screen.findByText('Payment received');
  // Counts from the sign-in onwards, not just from the press. Another check after the price
  // question would raise the number to three and could repeat the warning.
  expect(requests('fd_cli_status')).toHaveLength(2);
});

/**
 * Goes through the background first, since a return is a change to active. Callers wrap it in act,
 * because it can update the state of a mounted page.
 */
async function comeBack(): Promise<void> {
  await phone.send('appState', 'background');
  await phone.send('appState', 'active');
}

test('if the customer has already paid an FD top-up by bank transfer, the payment page doesn’t charge them again', async () => {
  const omar = await signInAs('omar');
  await openPayment();
  // The transfer arrives in the sandbox while the page is already open, so the app can learn of it
  // only by asking the backend again.
  receiveTopUp(omar, 10_000);
  await act(comeBack);
  pay('Pay');
  fireEvent.press(await screen.findByText('Done'));
  await screen.findByText(UPI);
  expect(requests('paymentOrder')).toEqual([]);
});
