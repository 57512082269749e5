/*
 * Tests the whole home tab against the sandbox backend: which sections appear for which customer,
 * where buttons lead, and what happens when requests fail. A typical test signs a customer in,
 * changes the sandbox record or queues a response, renders the screen and waits for texts. Changes
 * must come before the request that should see them, so most of them precede openHomeAs. Absence
 * checks follow a wait for something that proves the data has arrived; otherwise they would pass
 * on a page that is still loading.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { endSession } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { rating } from '../../../platform/rating';
import { toast } from '../../../platform/toast';
import { billPayment, book } from '../../../sandbox/records/ledger';
import type { Person } from '../../../sandbox/records/person';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { invalidateBill } from '../../../shared/cardBill/refetchBill';
import { balanceEmiIntent } from '../../../shared/emi/balanceEmiIntent';
import { refreshHomeTab } from '../../../shared/home/dashboard/refreshHomeTab';
import { miniStatement } from '../../../shared/transactions/miniStatement';
import { upiSession } from '../../../shared/upi/bridge/sessionToken';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DashboardHome from './DashboardHome';

/**
 * Routes that the tests open from the home tab. A test recognises an opened page by finding its
 * route name as text.
 */
const others = [
  'ConfirmAmount',
  'QuorvelStatement',
  'ReferralProgram',
  'BillingDetails',
  'PaymentConfirmation',
  'ConvertToEmi',
];

/**
 * Signs in, writes the changes straight into the customer's sandbox record and renders the home
 * tab. The card state has to be in GLOBAL_DATA before the first render. Returns the same record,
 * so that a test can book payments on it later.
 */
async function openHomeAs(name: string, changes: Partial<Person> = {}) {
  const person = Object.assign(await signInAs(name), changes);
  GLOBAL_DATA.cardState[0] = person.cards[0].cardState;
  renderScreen(DashboardHome, undefined, others);
  return person;
}
/**
 * Presses the first button with this name. Suggestions further down on the home tab may have a button with the same
 * name.
 */
const press = async (name: string) => fireEvent.press((await screen.findAllByRole('button', { name }))[0]);

// Keeps real toasts out of the tests, and lets a test check what toast.show was called with.
beforeEach(() => jest.spyOn(toast, 'show').mockImplementation(() => {}));

// Each row pairs a customer with texts that must appear. Regular expressions stand for texts that
// go on with a varying part, such as a date.
test.each([
  ['asha', ['Total amount due', '₹ 12,500.50', 'Remind me', 'Sahyadri Books']],
  ['nikhil', [/^Overdue since/, '₹ 45,900.00', 'See how you can pay your overdue bill', 'FAQs']],
  ['sunita', ['Current Outstanding', '₹ 12,34,567.50', /^Last Updated on/, 'Details']],
  ['aditya', ['You’ve spent so far', 'Set Quorvel PIN']],
  ['pooja', ['Nothing to pay', 'Invite a friend', 'Get started with your card']],
  ['neel', ['Your add-on card', 'Sahyadri Books']],
  ['harish', ['Total amount due', 'Your fixed deposit']],
  ['zoya', ['Remaining amount due', 'Convert this bill to EMIs']],
])(
  'the home tab shows the sections that fit the customer’s card and bill (customer: %s)',
  async (name, texts) => {
    await openHomeAs(name);
    // Sections load independently, so the texts are awaited one after another. A match as visible
    // text or as an accessibility label will do, since amounts are found by their label.
    for (const text of texts)
      await waitFor(() =>
        expect(screen.queryAllByText(text).length + screen.queryAllByLabelText(text).length).toBeGreaterThan(
          0,
        ),
      );
    // No section may be left loading once the expected texts are there.
    await waitFor(() => expect(screen.queryByLabelText(/^Loading/)).toBeNull());
  },
);

// The last column is how often the question must appear: once without a settlement, and not at all
// with one, even if its showSettement is false.
test.each([
  ['kunal', {}, 1],
  ['usha', {}, 0],
  ['usha', { showSettement: false }, 0],
])(
  'the FAQs about an overdue bill mention the minimum amount due only if the customer has no settlement (customer: %s, settlement: %j)',
  async (name, changes, questions) => {
    // Changes the existing settlement in place before the sign-in. For a customer without one, the
    // changes land in a throwaway object.
    Object.assign(personNamed(name).settlement ?? {}, changes);
    await openHomeAs(name);
    await screen.findByText('FAQs');
    // The question is expected zero times in two rows, which would also hold while the sections
    // are still loading.
    await waitFor(() => expect(screen.queryByLabelText(/^Loading/)).toBeNull());
    expect(screen.queryAllByText('Can I pay only the minimum amount due?')).toHaveLength(questions);
  },
);

// Both offers are compared with a limit of 1,50,000: 2,00,000 is above it and gives the offer,
// 1,00,000 is below it and gives the warning.
test.each([
  [200_000, 'Credit limit offer: ₹ 2,00,000'],
  [100_000, 'The bank wants to lower your credit limit'],
])(
  'the home tab shows whether the bank offers a higher credit limit or wants to lower it (new limit: %d)',
  async (offeredLimit, title) => {
    await openHomeAs('asha', { creditLimit: 150_000, offeredLimit });
    await screen.findByText(title);
  },
);

// "View statement" is tried for three customers whose bills are in different states, because each
// state has its own card at the top of the page.
test.each([
  ['asha', 'Pay Now', 'ConfirmAmount'],
  ['pooja', 'Invite a friend', 'ReferralProgram'],
  ['sunita', 'Details', 'BillingDetails'],
  ['asha', 'View statement', 'QuorvelStatement'],
  ['nikhil', 'View statement', 'QuorvelStatement'],
  ['zoya', 'View statement', 'QuorvelStatement'],
])(
  'the buttons on the home tab open the right pages (customer: %s, button: "%s")',
  async (name, button, route) => {
    await openHomeAs(name);
    await press(button);
    await screen.findByText(route);
  },
);

// Of the three rows, just the one with a virtual card and a declined skipToUpi expects a request
// for a rating. Each other row changes one of the two values and expects none.
test.each([
  [true, 'DECLINED', 1],
  [false, 'DECLINED', 0],
  [true, 'APPROVED', 0],
] as const)(
  'the home tab asks for an app rating until the physical card is active, but not if the customer uses only UPI (virtual card: %s, skipToUpi: %s)',
  async (isVirtual, skipToUpi, times) => {
    const rate = jest.spyOn(rating, 'rate');
    await signInAs('asha');
    // Both values are set after the sign-in and before the render, so the screen finds them on its
    // first render.
    GLOBAL_DATA.virtual[0] = isVirtual;
    GLOBAL_DATA.skipToUpi = skipToUpi;
    renderScreen(DashboardHome, undefined, [...others, 'OpenDashboard']);
    // Checked straight after the render, without waiting: the request must come from mounting the
    // screen, not from a later response.
    expect(rate).toHaveBeenCalledTimes(times);
    // Removes the spy, so that the next row counts from zero.
    rate.mockRestore();
  },
);

test('the home tab hides the button to continue a card upgrade while the bank is preparing the new card', async () => {
  const { move } = await signInAs('rustom');
  // The first sign-in gives access to the record. The stage is changed before openHomeAs signs in
  // again and renders, so the first response already carries it.
  if (move) move.stage = 'ACCEPTED';
  await openHomeAs('rustom');
  // Waiting for this text shows that the stage has loaded, which gives the check for the hidden
  // button its meaning.
  await screen.findByText('The bank is preparing your new card');
  expect(screen.queryByRole('button', { name: 'Know More' })).toBeNull();

  if (move) move.stage = 'CLOSING';
  // Leaving the app and coming back makes the home tab load the new stage without being rendered
  // anew.
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  await screen.findByRole('button', { name: 'Know More' });
});

test('if a section of the home tab can’t be loaded, the other sections still appear, and the customer can try again', async () => {
  // The queued failures hit just the next response for each key, so a retry gets the normal
  // answer. The transactions aren't among them and have to appear regardless.
  for (const key of ['customerBillLastStatus', 'balanceDetails', 'referralDashboard', 'familyList'] as const)
    mockNextResponse({ key, status: 0 });
  await openHomeAs('asha');
  await screen.findByText('Sahyadri Books');
  // The bill and the balance are retried separately. Afterwards the two amounts add up to
  // 1,50,000: 12,500.50 due and 1,37,499.50 left.
  await press('Try again');
  await screen.findByLabelText('₹ 12,500.50');
  // The balance isn't hidden after a failed request. It shows an error with a retry button.
  screen.getByText('We couldn’t load your balance.');
  await press('Retry');
  await screen.findByLabelText('₹ 1,37,499.50');
});

// Each row holds the words for the test name and the function that does it. act awaits what the
// function returns.
test.each([
  ['pulls the page down to refresh', () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh()],
  [
    'returns to the app',
    async () => {
      await phone.send('appState', 'background');
      await phone.send('appState', 'active');
    },
  ],
])(
  'if UPI data couldn’t be loaded on the home tab, the app loads it again when the customer %s',
  async (_, ask) => {
    mockNextResponse({ key: 'upiSessionToken', status: 500 });
    await openHomeAs('asha');
    // The first attempt must have failed before the customer acts. Otherwise the UPI ID could come
    // from that attempt and prove nothing about the retry.
    await waitFor(() => expect(upiSession.hasFailed()).toBe(true));
    expect(screen.queryByText('asha@qv')).toBeNull();
    await act(ask);
    await screen.findByText('asha@qv');
  },
);

test('the home tab shows a warning if the bill can’t be refetched', async () => {
  await openHomeAs('asha');
  await screen.findByLabelText('₹ 12,500.50');
  // Makes the loaded bill count as outdated, so that fetchIfNeeded sends a request. The failure is
  // queued in between and hits exactly that request.
  invalidateBill();
  mockNextResponse({ key: 'customerBillLastStatus', status: 0 });
  await act(() => lastBill.fetchIfNeeded());
  screen.getByText(/We couldn’t update your bill/);
});

test('if nothing was due on the last bill, the home tab shows new purchases under "You’ve spent so far"', async () => {
  // Copies the bill and replaces just its state, so the record's own bill object isn't changed and
  // its other fields still fit together.
  const bill = { ...personNamed('pooja').bill, statementState: 'GENERATED_NO_DUES' } as const;
  await openHomeAs('pooja', { bill, outstanding: 12500.5 });
  await screen.findByLabelText('₹ 12,500.50');
  screen.getByText('You’ve spent so far');
  expect(screen.queryByText('Nothing to pay')).toBeNull();
});

// A negative outstanding amount is money the customer has in credit. The title says so and the
// amount loses its sign: -7499.5 is shown as ₹ 7,499.50.
test.each([
  ['NOT_GENERATED', 0, 'Nothing to pay', '₹ 0.00'],
  ['NOT_GENERATED', -500, 'Your credit balance', '₹ 500.00'],
  ['FULLY_PAID', -7499.5, 'Your credit balance', '₹ 7,499.50'],
] as const)(
  'the home tab doesn’t ask for a payment if the bill status is %s and the outstanding amount is %d',
  async (...row) => {
    const [statementState, outstanding, title, amount] = row;
    const bill = { ...personNamed('pooja').bill, statementState };
    await openHomeAs('pooja', { bill, outstanding });
    await screen.findByText(title);
    screen.getByLabelText(amount);
    expect(screen.queryByRole('button', { name: 'Pay Now' })).toBeNull();
    // Paying stays possible without a due amount, through a different button that leads to the
    // same page.
    await press('Pay in advance');
    await screen.findByText('ConfirmAmount');
  },
);

test('if the transactions can’t be loaded, the home tab shows an error instead of the tips for new customers', async () => {
  // The request succeeds, but the body has a count and no list of transactions. That must be
  // treated as a failure, not as a customer without purchases.
  mockNextResponse({ key: 'miniStatement', status: 200, body: { transactions: { count: 4 } } });
  await openHomeAs('asha');
  await screen.findByText('We couldn’t load your transactions.');
  expect(screen.queryByText('Get started with your card')).toBeNull();
});

test('if the backend returns an empty bill, the home tab shows an error instead of ₹ 0', async () => {
  // Another successful response with nothing usable in it: an absent amount mustn't be shown as
  // zero.
  mockNextResponse({ key: 'customerBillLastStatus', status: 200, body: {} });
  await openHomeAs('asha');
  await screen.findByText(/^We can’t show your bill right now/);
});

test('if the referral data can’t be loaded, the home tab still shows the outstanding amount', async () => {
  // The outstanding amount mustn't depend on the referral request, although both belong to the
  // same page.
  mockNextResponse({ key: 'referralDashboard', status: 500 });
  await openHomeAs('sunita');
  await screen.findByText('Current Outstanding');
});

test('the home tab never shows the bill of the main card holder to a family member with an add-on card', async () => {
  await openHomeAs('neel');
  await screen.findByText('Sahyadri Books');
  refreshHomeTab();
  // Waits until the bill is really in the store. This shows that the home tab hides it by choice,
  // and not because it hasn't loaded.
  await waitFor(() => expect(lastBill.getData()).toBeDefined());
  screen.getByText('Your add-on card');
  expect(screen.queryByText('Total amount due')).toBeNull();
  // The button for the family's cards is hidden too.
  expect(screen.queryByRole('button', { name: 'Family' })).toBeNull();
});

test('if the session has expired, the home tab shows the login dialog', async () => {
  // One 401 from any of the page's requests has to be enough; here it is the one for the
  // transactions.
  mockNextResponse({ key: 'miniStatement', status: 401 });
  await openHomeAs('asha');
  await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
});

test('the button "Remind me" on the home tab adds the bill’s due date to the phone’s calendar', async () => {
  await openHomeAs('asha');
  await press('Remind me');
  // Comparing with a list also checks its length, so a second event would fail the test.
  expect(phone.calendarEvents).toMatchObject([{ title: 'Quorvel Bill' }]);
});

test('if the customer has blocked the app’s camera access, the button "Grant Permission" opens the phone’s settings', async () => {
  await openHomeAs('aditya');
  // The page is already rendered, so the switch to a virtual card is wrapped in act to let the
  // sections update before "Activate" is pressed.
  act(() => {
    GLOBAL_DATA.virtual[0] = true;
  });
  // Must be set before the scanner opens and asks for the camera.
  phone.permissions.CAMERA = 'blocked';
  await press('Activate');
  await press('Scan QR');
  await press('Grant Permission');
  await waitFor(() => expect(phone.openedLinks).toEqual(['settings:']));
});

test('on the home tab, the customer can choose how much of the bill is converted to EMIs', async () => {
  await openHomeAs('zoya');
  fireEvent.press(await screen.findByText('Convert this bill to EMIs'));
  const field = await screen.findByLabelText('Amount');
  expect(field.props.value).toBe('₹ 30,500');
  // Like typing a zero after the formatted amount: the digits now read 305000, above the limit of
  // 30,500. Then 2000 falls below the minimum of 2,500, and 12000 lies between the two and is
  // accepted.
  fireEvent.changeText(field, '₹ 30,5000');
  await screen.findByText('Please enter ₹ 30,500.00 or less');
  fireEvent.changeText(field, '₹ 2000');
  await screen.findByText('Please enter ₹ 2,500.00 or more');
  fireEvent.changeText(field, '₹ 12000');
  await press('Choose EMI plan');
  await screen.findByText('ConvertToEmi');
});

test('the home tab shows how much of the bill is converted to EMIs after the down payment', async () => {
  const person = await openHomeAs('sohail');
  await screen.findByText('We’ll convert ₹ 20,000 to EMIs after we get your down payment.');
  expect(screen.queryByText('Convert this bill to EMIs')).toBeNull();
  // Books the down payment on the same record and refreshes. The text changes from a conversion
  // that waits to one that is under way.
  book(person, billPayment(1130));
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  fireEvent.press(await screen.findByText(/We’re converting ₹ 20,000 to EMIs/));
  await screen.findByText('PaymentConfirmation');
});

test('the text "Your EMI plan" disappears from the home tab after the customer has paid the whole bill', async () => {
  const person = await openHomeAs('sohail');
  await screen.findByText('We’ll convert ₹ 20,000 to EMIs after we get your down payment.');
  // Unlike the 1,130 in the test above, this pays the whole bill, so nothing is left to convert.
  book(person, billPayment(22600));
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await waitFor(() => expect(screen.queryByText('Your EMI plan')).toBeNull());
});

test('if the conversion of a bill to EMIs can’t be started, a toast shows an error', async () => {
  await openHomeAs('zoya');
  const offer = await screen.findByText('Convert this bill to EMIs');
  // Null means that the intent has loaded and there is none. Waiting for it makes sure the queued
  // failure hits the request sent by the press, not the one sent when the page loads.
  await waitFor(() => expect(balanceEmiIntent.getData()).toBeNull());
  mockNextResponse({ key: 'getIntent', status: 500 });
  fireEvent.press(offer);
  await waitFor(() =>
    expect(toast.show).toHaveBeenCalledWith('Something went wrong. Please try again later!', 'long'),
  );
});

test('transactions that load after the logout are dropped, so that the next customer never sees them', async () => {
  await signInAs('asha');
  // Not awaited, so that the session ends while the request is still under way.
  const load = miniStatement.fetch();
  endSession();
  await waitFor(() => expect(requests('miniStatement')).toHaveLength(1));
  // After a logout the promise may stay pending, so the wait ends after 50 ms at the latest. By
  // then a response that wasn't dropped would have had time to reach the store.
  await Promise.race([load, new Promise((resolve) => setTimeout(resolve, 50))]);
  expect(miniStatement.getData()).toBeUndefined();
});
