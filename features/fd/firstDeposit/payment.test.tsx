/*
 * Tests the FD payment page against a sandbox that plays the backend, the bank and the checkout. A
 * test signs a customer in, renders the page, accepts the terms and presses a payment method, with
 * the customer's choice in the checkout set beforehand. It can then replace single responses, let
 * the bank confirm a payment, or move to another page and back. The checks look at the visible
 * texts, the requests sent, the toasts shown and the charges recorded in the sandbox.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';
import { toast } from '../../../platform/toast';
import { bankDay } from '../../../sandbox/bankDay';
import { forgetPlans } from '../../../sandbox/journal';
import { chargesOf, checkoutEnds, endOrder } from '../../../sandbox/records/depositOrder';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FDCreation from './FDCreation';

/**
 * Names of the other screens that the page can open. The tests recognize an opened screen by its
 * name, which appears as text.
 */
const others = [
  'FDCreationSuccess',
  'LiteFDStatus',
  'FDSummary',
  'BankTransfer',
  'BankTransferTransactionDetails',
  'ErrorScreen',
];
const UPI = 'Pay via UPI';

/**
 * Texts of the toasts in the current test, in the order in which they were shown.
 */
let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
// Also removes the spies on `gatewayCheckout.open`, so that calls from one test don't count in the
// next.
afterEach(() => jest.restoreAllMocks());

/**
 * Stops just before the choice of a payment method. It ticks the checkbox, because the methods
 * aren't buttons until the customer has accepted the terms.
 */
async function openPayment(name = 'uma') {
  await signInAs(name);
  const page = renderScreen(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByRole('checkbox'));
  return page;
}

/** Presses a payment method, and then the button `choice` in the checkout. */
function pay(choice: string, method = UPI): void {
  // The choice must be set before the press, because the press starts the payment that will use
  // it.
  phone.sdkChoices = [choice];
  fireEvent.press(screen.getByText(method));
}

// Also checks that the methods can't be pressed before the terms are accepted, and which data the
// order and the checkout receive.
test('a double tap on "Pay via UPI" starts only one payment for the fixed deposit', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await signInAs('uma');
  renderScreen(FDCreation, { status: 'CREATE' }, others);
  await screen.findByLabelText('₹ 20,000');
  expect(screen.queryByRole('button', { name: UPI })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText('You can’t pay for your FD right now.')).toBeNull();
  // The customer presses the payment method twice before the page has updated.
  act(() => {
    // Both presses are in one `act`, so React doesn't render between them. A button that is only
    // disabled by the next render wouldn't stop the second press.
    pay('Pay');
    pay('Pay');
  });
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toEqual([
    expect.objectContaining({
      query: { method: 'upi', isTopUp: 'false', tncAccepted: 'true' },
      headers: expect.objectContaining({ tncaccepted: 'true' }),
    }),
  ]);
  const [order] = open.mock.calls[0];
  // The checkout takes the amount in paise: ₹ 20,000 × 100 = 2,000,000. The sandbox records the
  // charge in rupees.
  expect(order).toMatchObject({ amount: 2_000_000 });
  expect(order).not.toHaveProperty('callback_url');
  expect(chargesOf(personNamed('uma'))).toMatchObject([{ amount: 20_000 }]);
});

// In both cases the bank has the money although the checkout reports something else. The page must
// follow the status from the backend.
test.each(['Pay, then close', 'Pay, but read that it failed'])(
  'an FD payment succeeds if the backend confirms it, even if the checkout returns an error: %s',
  async (choice) => {
    await openPayment();
    pay(choice);
    await screen.findByText('FDCreationSuccess');
  },
);

test('while the result of an FD payment is unknown, another payment needs the customer’s confirmation', async () => {
  await openPayment();
  // With 99 planned failures, each status check fails until `forgetPlans` is called, so the result
  // stays unknown for as long as the test needs.
  mockNextResponse({ key: 'paymentOrderStatus', status: 0, times: 99 });
  pay('Pay');
  await screen.findByText('We’re checking your payment');
  fireEvent.press(screen.getByText('Choose another way to pay'));
  await screen.findByText('Have you already paid for your FD?');
  // The app also asks before a bank transfer, because the customer could pay twice.
  fireEvent.press(screen.getByText('Bank Transfer (IMPS/NEFT)'));
  // "Wait" declines the second payment. The notice about the first one stays on the page and leads
  // back to its result.
  fireEvent.press(await screen.findByText('Wait'));
  fireEvent.press(await screen.findByText('Have you already paid for your FD?'));
  await screen.findByText('We’re checking your payment');
  // Removes the planned failures. The next status check gets the real answer, and the page
  // continues without a press.
  forgetPlans();
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('a customer who closes the checkout for an FD without paying can still pay afterwards', async () => {
  await openPayment();
  pay('Back');
  // Waits until the app has asked for the result of the closed checkout. Before that, the absence
  // of the notice would prove nothing.
  await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
  await screen.findByText(UPI);
  expect(screen.queryByText('Have you already paid for your FD?')).toBeNull();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf(personNamed('uma'))).toHaveLength(1);
});

// Follows one pending payment through both answers to the warning: "Wait" sends no new order, and
// "Pay again" sends a second one.
test('if an FD payment is still pending, the app asks for confirmation before the customer pays again', async () => {
  await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  fireEvent.press(screen.getByText('Choose another way to pay'));
  // The status of bank transfers can't be loaded. Customers who don't pay again see no error about it.
  mockNextResponse({ key: 'fdBankTransferStatus', status: 500 });
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('Your FD of ₹ 20,000');
  fireEvent.press(screen.getByText('Wait'));
  fireEvent.press(await screen.findByText(UPI));
  expect(requests('paymentOrder')).toHaveLength(1);
  // The second checkout is closed without paying, so the first payment is the only one that can
  // still succeed.
  phone.sdkChoices = ['Back'];
  fireEvent.press(await screen.findByText('Pay again'));
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(2));
  fireEvent.press(await screen.findByText('Have you already paid for your FD?'));
  // The ID ends in 1, so the notice still leads to the first order and not to the abandoned second
  // one.
  await screen.findByText('Transaction ID: fd-uma-1');
  // The bank confirms the payment, and the page continues automatically.
  bankDay(personNamed('uma'));
  await screen.findByText('FDCreationSuccess');
  expect(told).toEqual(['Your bank hasn’t confirmed your payment yet']);
});

// The customer has already returned to the payment methods when the bank confirms, so the page
// shows the form again after `goBack`. Pressing a method must then open the success page instead
// of sending a second order.
test('if an FD payment succeeds while the customer is on another page, the customer can’t make the payment again', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  fireEvent.press(await screen.findByText('Choose another way to pay'));
  await screen.findByText(UPI);
  act(() => navigation.navigate('BankTransfer'));
  bankDay(personNamed('uma'));
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 20,000: paid']));
  act(() => navigation.goBack());
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('FDCreationSuccess');
  expect(requests('paymentOrder')).toHaveLength(1);
});

// For `vik`, a successful payment ends with "Payment received" on this page, whereas for `uma` it
// opens `FDCreationSuccess`.
test('the dialog that warns about a second FD payment closes when the bank confirms the first payment', async () => {
  await openPayment('vik');
  pay('Pay, known tomorrow');
  fireEvent.press(await screen.findByText('Choose another way to pay'));
  fireEvent.press(await screen.findByText(UPI));
  await screen.findByText('Pay again');
  bankDay(personNamed('vik'));
  await screen.findByText('Payment received');
  // Waits, because the dialog may still be on the screen when the title of the result appears.
  await waitFor(() => expect(screen.queryByText('Pay again') === null).toBe(true));
  expect(requests('paymentOrder')).toHaveLength(1);
});

// Covers two ways to leave: another page opens on top of this one, or the page is unmounted and
// the customer signs in again later.
test('if the customer leaves the page while an FD payment is pending, a toast later shows the result', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  act(() => navigation.navigate('BankTransfer'));
  bankDay(personNamed('uma'));
  await waitFor(() => expect(told).toEqual(['Your FD of ₹ 20,000: paid']));
  act(() => navigation.goBack());
  await screen.findByText('FDCreationSuccess');
  screen.unmount();

  await openPayment('vik');
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();
  await signInAs('vik');
  // The new page gets only the status `PENDING`. It must find the earlier payment itself, which
  // the transaction ID `fd-vik-1` proves.
  renderScreen(FDCreation, { status: 'PENDING' }, others);
  await screen.findByText('Transaction ID: fd-vik-1');
  bankDay(personNamed('vik'));
  await screen.findByText('Payment received');
});

test('if the customer leaves the page before the checkout for the FD has loaded, the checkout doesn’t open', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  const { navigation } = await openPayment();
  // The order takes 200 ms, so the customer leaves while it's still on its way. The 300 ms pause
  // below lets the response arrive before they return.
  mockNextResponse({ key: 'paymentOrder', delayMs: 200 });
  pay('Pay');
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(1));
  act(() => navigation.navigate('BankTransfer'));
  await act(() => sleep(300));
  act(() => navigation.goBack());
  await screen.findByText(UPI);
  expect(open).not.toHaveBeenCalled();
});

test('if the applicant has just paid for the fixed deposit on another phone, the app asks for confirmation before a second payment', async () => {
  await openPayment();
  const order = { txnId: 'fd-other', amount: 20_000, isTopUp: false };
  // Puts a pending order straight into the sandbox. This phone hasn't sent it, so the app can only
  // learn about it from the backend, and the warning names no amount.
  endOrder(order, checkoutEnds['Pay, known tomorrow']);
  personNamed('uma').depositOrders.push(order);
  pay('Pay');
  await screen.findByText('Your FD payment');
  fireEvent.press(screen.getByText('Wait'));
  await screen.findByText(UPI);
  expect(requests('paymentOrder')).toEqual([]);
  // The applicant can still pay if the account can't be loaded.
  mockNextResponse({ key: 'cardStatus', status: 500 });
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
});

test('if the bank receives the FD payment after the applicant has closed the checkout, the app asks only once before a second payment', async () => {
  await openPayment();
  pay('Back');
  await waitFor(() => expect(requests('paymentOrderStatus')).not.toEqual([]));
  await screen.findByText(UPI);
  // The order that the customer closed without paying becomes pending after all. This phone knows
  // the order, so the warning contains its amount, unlike the one for a payment from another
  // phone.
  endOrder(personNamed('uma').depositOrders[0], checkoutEnds['Pay, known tomorrow']);
  pay('Pay');
  await screen.findByText('Your FD of ₹ 20,000');
  fireEvent.press(screen.getByText('Pay again'));
  // Succeeds only if no second question follows "Pay again", although the account also has a
  // pending payment by now.
  await screen.findByText('FDCreationSuccess');
});

test('if a bank transfer for a fixed deposit is still pending, the app warns the customer before they pay again', async () => {
  await openPayment();
  // The transfer's time, 16:07, must appear in the warning as "4:07 PM", without the year.
  const transfers = [{ status: 'In Progress', amount: 20_000, date: '2024-03-05T16:07:00' }];
  mockNextResponse({ key: 'fdBankTransferStatus', status: 200, body: { transfers }, times: 2 });
  pay('Pay');
  await screen.findByText('Your bank transfer of ₹ 20,000');
  screen.getByText('5th March, 4:07 PM');
  fireEvent.press(screen.getByText('Wait'));
  await screen.findByText(UPI);
  expect(requests('paymentOrder')).toEqual([]);
});

// In both cases, "Try again" leads to the summary of the FD and not straight back to the checkout.
test.each([
  ['Fail at the bank', 'Your payment didn’t go through', 'FDSummary'],
  ['Give up at the bank', 'Payment cancelled', 'FDSummary'],
])(
  'if the customer presses "%s" in the checkout, the FD payment page shows "%s"',
  async (choice, title, next) => {
    await openPayment();
    pay(choice);
    await screen.findByText(title);
    fireEvent.press(screen.getByText('Try again'));
    await screen.findByText(next);
  },
);

test('if the payment for an FD is refunded, the page about the refund opens', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await openPayment();
  pay('Pay, and get it back');
  await screen.findByText('LiteFDStatus');
  screen.unmount();

  await openPayment('vik');
  // In the second half, the backend already answers the order itself with status 226 and an empty
  // body, so there is nothing to open a checkout with.
  mockNextResponse({ key: 'paymentOrder', status: 226, body: {} });
  pay('Pay');
  // Both counts include the first half: two orders were sent, but only the first one opened the
  // checkout.
  await waitFor(() => expect(requests('paymentOrder')).toHaveLength(2));
  expect(open).toHaveBeenCalledTimes(1);
});

test('after the customer has paid for a fixed deposit, the app confirms that the payment was received', async () => {
  await openPayment('vik');
  pay('Pay');
  await screen.findByText('Payment received');
  expect(phone.reports.map(({ name }) => name)).toContain('FD_PAY_BELOW_50K');
});

test('if the amount of an FD has changed, the customer must confirm the new amount before paying', async () => {
  const open = jest.spyOn(gatewayCheckout, 'open');
  await openPayment();
  const { deposit } = personNamed('uma').application;
  // Changes the amount in the sandbox after the page has loaded ₹ 20,000, so the page is out of
  // date when the customer pays.
  if (deposit) deposit.amount = 30_000;
  pay('Pay');
  await screen.findByText('You now need to pay ₹ 30,000 for your FD.');
  fireEvent.press(screen.getByText('Don’t pay'));
  // Declining must still update the page. The next press then pays ₹ 30,000 without another
  // question, because the customer has seen that amount.
  await screen.findByLabelText('₹ 30,000');
  expect(open).not.toHaveBeenCalled();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
  expect(chargesOf(personNamed('uma'))).toMatchObject([{ amount: 30_000 }]);
});

test('if the FD payment page can’t be loaded, the customer can try again', async () => {
  await signInAs('uma');
  // Two failures cover the first load and the first "Retry", so the second "Retry" succeeds.
  mockNextResponse({ key: 'fdPaymentMethods', status: 500, times: 2 });
  renderScreen(FDCreation, { status: 'CREATE' }, others);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('We couldn’t load the payment page');
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText(UPI);
  expect(creditOffer.getData()?.fdAmount).toBe(20_000);
});

test('if the credit offer contains no FD amount, the FD payment page shows an error instead of loading forever', async () => {
  await openPayment();
  // Only one response lacks the FD amount. Returning to the app fetches it and causes the error,
  // and "Retry" then gets the usual offer with ₹ 20,000.
  mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer: { approvedOffer: 22_000 } } });
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByLabelText('₹ 20,000');
});

test.each([
  ['are loaded again', {}],
  ['can’t be loaded again', { status: 500 }],
])(
  'after the customer has looked into another app, the payment page still shows the FD’s own terms, even if they %s',
  async (_, response) => {
    // The FD's own rate, 6.75, differs from the 6.5 in the mocked offers, so the visible rate
    // shows which source the page used.
    const terms = { interestRate: 6.75, tenureYears: 3 };
    Object.assign(personNamed('uma').application.deposit ?? {}, terms);
    // The credit offer only contains the usual interest rate, and no tenure.
    const mockOffer = (approvedOffer: number) => {
      const offer = { approvedOffer, fdAmount: 20_000, fdInterestRate: 6.5 };
      mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer } });
    };
    mockOffer(22_000);
    await openPayment();
    await screen.findByText(/6\.75% interest/);
    // The new `approvedOffer` shows that the offer was really fetched again. Without this change,
    // the check below could pass on the old data.
    mockOffer(23_000);
    mockNextResponse({ key: 'calculateFD_Modify', times: 10, ...response });
    await act(() => phone.send('appState', 'background'));
    await act(() => phone.send('appState', 'active'));
    await waitFor(() =>
      expect(creditOffer.getData()).toMatchObject({
        approvedOffer: 23_000,
        fdInterestRate: 6.75,
        tenureYears: 3,
      }),
    );
    // Gives a late response time to overwrite the rate before the last check.
    await act(() => sleep(200));
    screen.getByText(/6\.75% interest/);
  },
);

// Opening the page with the status `FAILED` shows the result at once, without a payment and before
// the offer has been loaded.
test('"Try again" after a failed FD payment never takes the customer away from another page', async () => {
  await signInAs('uma');
  const { navigation } = renderScreen(FDCreation, { status: 'FAILED' }, others);
  // "Try again" has to wait 50 ms for the offer, and the customer leaves in the meantime. After
  // 100 ms the offer is there, but the summary must not open until the customer is back on this
  // page.
  mockNextResponse({ key: 'fetch_credit_offer', delayMs: 50 });
  fireEvent.press(await screen.findByText('Try again'));
  expect(screen.queryByText('Try again')).toBeNull();
  act(() => navigation.navigate('BankTransfer'));
  await act(() => sleep(100));
  expect(creditOffer.getData()?.fdAmount).toBe(20_000);
  expect(screen.queryByText('FDSummary')).toBeNull();
  act(() => navigation.goBack());
  await screen.findByText('FDSummary');
});

test('customers can pay for an FD if the backend’s response about their bank account has no account number', async () => {
  // The page then leaves out the sentence about the account to pay from, and the payment works as
  // usual.
  mockNextResponse({ key: 'fdAccountDetails', status: 200, body: { bankName: 'HDFC Bank' } });
  await openPayment();
  pay('Pay');
  await screen.findByText('FDCreationSuccess');
});

test('if the customer leaves the FD payment page and returns, the page still shows that the payment is pending', async () => {
  const { navigation } = await openPayment();
  pay('Pay, known tomorrow');
  await screen.findByText('Your bank is confirming your payment');
  act(() => navigation.navigate('BankTransfer'));
  act(() => navigation.goBack());
  await screen.findByText('Your bank is confirming your payment');
  screen.unmount();

  // Without a status, the page redirects instead of showing the payment methods, even though the
  // customer is still signed in.
  renderScreen(FDCreation, undefined, others);
  // Lets pending updates finish, so that the check below doesn't pass merely because the page
  // hasn't rendered yet.
  await act(async () => {});
  expect(screen.queryByText(UPI)).toBeNull();
});
