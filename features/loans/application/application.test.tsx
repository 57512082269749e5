/*
 * Tests the loan application from the amount to the payment gateway's page, by pressing through
 * the rendered screens against a sandbox backend. The helpers build on each other: `start` signs
 * in and renders, `chooseAmount` and `chooseLoan` walk through the steps, and `goToConfirmation`
 * stops before the loan is created. The gateway's web view is replaced by a mock that records its
 * props, so that a test can play the part of the page. Assertions look at the screen, the toasts,
 * and the requests and loans that the sandbox has recorded.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { settings } from '../../../core/settings';
import { toast } from '../../../platform/toast';
import { type LoanWay, loansOf, settleLoan } from '../../../sandbox/answers/loans';
import { loanQuote } from '../../../sandbox/records/loan';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { bankAccNumberOf } from './LoanTerms';
import StartLoanApplication from './StartLoanApplication';

type ViewProps = import('react-native-webview').WebViewProps;
/**
 * Props of the latest rendered web view. The name must start with "mock", because Jest moves
 * `jest.mock` above the other code and rejects factories that use outer variables with other
 * names.
 */
let mockView: ViewProps | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: ViewProps) => {
    mockView = props;
    return null;
  },
}));

/**
 * Screens that the application can open. The tests recognise an opened screen by its name, which
 * appears as text.
 */
const others = [
  'LoanTransferScreen',
  'MyLoanDashboard',
  'NonEligiblePlScreen',
  'PrimaryControls',
  'BankAccountVerification',
  'UpiAccountVerification',
  'NotificationsScreen',
];
/** Presses the first button with this name, because the buttons of an open sheet come before those of the page. */
const press = async (name: string | RegExp) => {
  const [button] = await screen.findAllByRole('button', { name });
  fireEvent.press(button);
};
/**
 * Fails if several radio buttons match, so a pattern such as /6 months/ must fit exactly one tile.
 */
const choose = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));
/**
 * Finds the quote requests for one amount, so that a test can tell them apart from requests for an
 * amount chosen earlier.
 */
const quoteFor = (amount: number) =>
  requests('calculateInstallment').filter(({ body }) => (body as { amount: number }).amount === amount);

async function start(name = 'asha') {
  // Forgets the web view of an earlier run. Otherwise, waiting for `mockView.source` could succeed
  // before the new page has opened.
  mockView = undefined;
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  const person = await signInAs(name);
  return { person, ...renderScreen(StartLoanApplication, undefined, others) };
}
async function chooseAmount(amount: string) {
  await choose(amount);
  // The category is asked for once. It survives a change of the amount, so this block is skipped
  // when a test comes back to choose another amount.
  if (screen.queryByText('Select a category')) {
    await press('Select a category');
    await choose('Travel');
    await press('Proceed');
    // The sheet and the page both have a button "Proceed", and `press` takes the first one.
    // Without this wait, the next press could hit the closing sheet again.
    await waitFor(() => expect(screen.queryByText('Select Category')).toBeNull());
  }
  await press('Proceed');
}
/**
 * Goes through the steps with the tenure of 6 months and the account at HDFC Bank. After the
 * tenure, the first "Proceed" opens the summary sheet and the second one belongs to that sheet.
 */
async function chooseLoan(amount = '20,000') {
  await chooseAmount(amount);
  await choose(/6 months/);
  await press('Proceed');
  await press('Proceed');
  await choose(/HDFC Bank/);
  await press('Proceed');
}
async function goToConfirmation() {
  await chooseLoan();
  await screen.findByText('Confirm your loan');
}

// Commas are accepted and a fraction is cut off: "5000.9" becomes 5,000, not 5,001. The last case
// is the maximum itself, which is still allowed.
test.each([
  ['5,000', '₹ 5,000'],
  ['5000.9', '₹ 5,000'],
  ['50000', '₹ 50,000'],
])('typing the loan amount "%s" selects the amount %s', async (typed, amount) => {
  await start();
  await press(/^Enter a loan amount/);
  fireEvent.changeText(await screen.findByLabelText('Amount'), typed);
  await press('Continue');
  await screen.findByRole('button', { name: `Amount ${amount}` });
});

// Covers both sides of the range. "4999.9" must not be rounded up to the minimum, and "1e4" must
// be refused although JavaScript would read it as 10000, which lies within the limits.
test.each(['4999', '4999.9', '50001', '5,50,000', '1e4', '0', 'abc'])(
  'if the customer types the invalid loan amount "%s", the page shows the minimum and the maximum amount',
  async (typed) => {
    await start();
    await press(/^Enter a loan amount/);
    fireEvent.changeText(await screen.findByLabelText('Amount'), typed);
    screen.getByText('Min limit is 5000 & max limit is 50000');
  },
);

test('"Proceed" in the loan application shows an error if the amount or the category is missing', async () => {
  await start();
  await press('Proceed');
  screen.getByText('Please fill an amount before you can proceed');
  screen.getByText('Please choose a category before you proceed.');
  // Without an amount and a category, the tenure step must not open, so no quote is requested.
  expect(requests('calculateInstallment')).toEqual([]);
});

test('if the customer changes the loan amount, they must select the tenure and the bank account again', async () => {
  const { pressBack } = await start();
  await goToConfirmation();
  for (const title of ['Select account', 'Select tenure', 'Select amount']) {
    pressBack();
    await screen.findByText(title);
  }
  // Delays the second quote for ₹ 20,000, so that it arrives after the customer has gone back and
  // chosen ₹ 10,000.
  mockNextResponse({ key: 'calculateInstallment', delayMs: 300 });
  await press('Proceed');
  pressBack();
  await chooseAmount('10,000');
  await screen.findByText(/₹ 1,755 x/);
  // Waits longer than the delay of 300 ms. By then the outdated quote has arrived, and the
  // instalment for ₹ 10,000 must still be shown.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  screen.getByText(/₹ 1,755 x/);
  // Changing the amount has cleared the tenure, so there are no costs and the button is inactive.
  expect(screen.getByRole('button', { name: 'Proceed' })).toBeDisabled();
  expect(quoteFor(10000)).toHaveLength(1);
  await choose(/6 months/);
  await press('Proceed');
  await press('Proceed');
  await screen.findByText('HDFC Bank');
  // The account was cleared too, although the customer had chosen one for the previous amount.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

// A refusal with a reason and a missing response keep the customer on the tenure step, with a text
// instead of tiles. A status such as 503 leads back to the amount step.
test.each([
  [
    'a refusal with a reason',
    { status: 200, body: { reason: 'Choose at least ₹ 5,000' } },
    'Choose at least ₹ 5,000',
  ],
  ['no response', { status: 0 }, 'We couldn’t calculate your EMIs.'],
  ['an unexpected error', { status: 503 }, 'Select amount'],
])(
  'the loan application can’t continue without a quote: the backend returns %s',
  async (_, answer, shown) => {
    await start();
    mockNextResponse({ key: 'calculateInstallment', ...answer });
    await chooseAmount('20,000');
    await screen.findByText(shown);
    // The amount step has its own "Proceed" button, so its absence can be checked just for the
    // cases that stay on the tenure step.
    if (shown !== 'Select amount') expect(screen.queryByRole('button', { name: 'Proceed' })).toBeNull();
  },
);

test('if a loan plan contains no charges, the loan details show no texts like "NaN" or "undefined"', async () => {
  // A plan with its identifiers but without any fee or interest rate.
  const plan = { planId: 'pl-vc', planUid: 'pu-1', segmentUid: 'sg-1', suggestedAmounts: [20000] };
  mockNextResponse({
    key: 'plccEligibleData',
    status: 200,
    body: { eligible: true, maxEligibleAmt: 50000, eligiblePlans: [plan] },
  });
  await start();
  await chooseAmount('20,000');
  await choose(/6 months/);
  await press('Proceed');
  await screen.findByText('Review details');
  expect(screen.queryAllByText(/NaN|null|undefined/)).toEqual([]);
  expect(screen.getByText('Rate of Interest')).toBeTruthy();
});

// ₹ 400 is 2 % of 20,000. For 50,000, the same share would be ₹ 1,000, but the expected fee is ₹
// 999.
test.each([
  ['20,000', '₹ 400'],
  ['50,000', '₹ 999'],
])(
  'if the quote for a loan of ₹ %s contains no charges, the fee and interest rate of the loan plan are shown',
  async (amount, fee) => {
    await start();
    const quote = loanQuote(Number(amount.replace(',', '')));
    // Empties the charges of each instalment option and leaves the rest of the quote intact, so
    // the fee and the rate can't come from the quote.
    const instlDetails = quote.instlDetails?.map((each) => ({ ...each, charges: [] }));
    mockNextResponse({ key: 'calculateInstallment', status: 200, body: { ...quote, instlDetails } });
    await chooseAmount(amount);
    await choose(/6 months/);
    await press('Proceed');
    await screen.findByText('Review details');
    screen.getByText(fee);
    screen.getByText('1.5% p.m');
  },
);

test('before the customer confirms a loan, the page says how much they can still spend with the card', async () => {
  await start();
  const mockBalance = (availableBalance: number) =>
    mockNextResponse({
      key: 'balanceDetails',
      status: 200,
      body: { creditLimit: 150000, totalBalance: 0, availableBalance },
    });
  // The customer has spent money with the card after the app has loaded this balance.
  mockBalance(150000);
  // Loads the outdated balance before the application needs it. If the page used it, 1,50,000
  // minus the loan of 20,000 would give ₹ 1,30,000 instead of the expected ₹ 1,17,499.
  await balances.fetch();
  await goToConfirmation();
  await screen.findByText(
    /The loan uses your card’s limit\. You’ll have ₹ 1,17,499 left to spend with your card\.$/,
  );
  // Half a rupee less than the loan of ₹ 20,000. The difference of -0.5 must appear as ₹ 0, not as
  // a negative amount.
  mockBalance(19999.5);
  await act(() => balances.refetch());
  screen.getByText(/You’ll have ₹ 0 left/);
  // After a failed refetch, the sentence about the remaining amount disappears, instead of showing
  // the previous balance. The `catch` keeps the rejected refetch from failing the test.
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await act(() => balances.refetch().catch(() => {}));
  screen.getByText(/The loan uses your card’s limit\.$/);
});

test('if the card’s balances can’t be loaded, the loan confirmation doesn’t say how much is left to spend', async () => {
  await start();
  // Loads a balance first, to check that the page doesn't fall back to it when the later request
  // fails.
  await balances.fetch();
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await goToConfirmation();
  await screen.findByText(/The loan uses your card’s limit\.$/);
});

describe('confirming a loan', () => {
  /**
   * Sets the status of the latest loan in the backend, and then makes the payment gateway's page redirect to the given
   * URL.
   */
  const endPage = async (way: LoanWay, address: 'success' | 'cancel') => {
    await waitFor(() => expect(mockView?.source).toBeDefined());
    // The loan must have its new status before the redirect, because the app reacts to the
    // redirect by finding out what became of the loan.
    settleLoan(loansOf(personNamed('asha'))[0].emiId, way);
    await act(async () =>
      mockView?.onNavigationStateChange?.({ url: `${settings.paymentsUrl}/payu/${address}` } as never),
    );
    // Lets a later wait for `mockView.source` succeed only when another page has been rendered.
    mockView = undefined;
  };

  test('only one loan is created, even if the customer presses "Confirm" several times', async () => {
    const { person } = await start();
    await goToConfirmation();
    const confirm = await screen.findByRole('button', { name: 'Confirm' });
    // Both presses happen within one `act`, so the second one doesn't depend on the button having
    // been rendered as disabled.
    await act(async () => {
      fireEvent.press(confirm);
      fireEvent.press(confirm);
    });
    await endPage('paid', 'success');
    await screen.findByText('LoanTransferScreen');
    // `toMatchObject` also compares the length of the array, so a second loan would fail the test.
    expect(loansOf(person)).toMatchObject([
      { amount: 20000, category: 'Travel', tenure: 6, bankUID: 'ba-1', way: 'paid' },
    ]);
  });

  test('if the card was locked during the loan application, the customer sees an error and no loan is created', async () => {
    const { person } = await start();
    await goToConfirmation();
    // Locks the cards in the sandbox after the confirmation page has opened, so the refusal comes
    // from the request that creates the loan.
    for (const card of person.cards) card.cardStatus = 'SUSPENDED';
    await press('Confirm');
    const reason = expect.stringMatching(/^Your card is locked\. .* Your card was not charged\.$/);
    await waitFor(() => expect(toast.show).toHaveBeenCalledWith(reason, 'long'));
    expect(loansOf(person)).toEqual([]);
  });

  test('if the customer cancels the last step of a loan application, they can press "Confirm" to try again', async () => {
    const { person, navigation } = await start();
    await goToConfirmation();
    await press('Confirm');
    await endPage('refused', 'cancel');
    await press('Confirm');
    await waitFor(() => expect(mockView?.source).toBeDefined());
    // Puts another screen on top while the payment page is open. The result must then be announced
    // in a toast, and the result page waits until the customer returns.
    act(() => navigation.push('NotificationsScreen'));
    await endPage('paid', 'success');
    expect(screen.queryByText('LoanTransferScreen')).toBeNull();
    await waitFor(() =>
      expect(toast.show).toHaveBeenCalledWith('Your loan of ₹ 20,000: Transfer Initiated', 'long'),
    );
    act(() => navigation.pop());
    await screen.findByText('LoanTransferScreen');
    // The sandbox lists the newest loan first: the second attempt was paid, the first one refused.
    expect(loansOf(person).map(({ way }) => way)).toEqual(['paid', 'refused']);
  });

  test('if the customer presses "Wait" for a pending loan, the result page opens as soon as the loan is paid out', async () => {
    const { person } = await start();
    await goToConfirmation();
    await press('Confirm');
    await endPage('waiting', 'cancel');
    // The first loan is still waiting, so this press shows a question about it instead of creating
    // another loan.
    await press('Confirm');
    await screen.findByText(/^Your loan of ₹ 20,000/);
    await press('Wait');
    await waitFor(() => expect(screen.queryByText('Wait') === null).toBe(true));
    // The loan is settled without any further press, so the result page can open only if the app
    // keeps asking for the status.
    settleLoan(loansOf(person)[0].emiId, 'paid');
    await screen.findByText('LoanTransferScreen');
    expect(loansOf(person)).toHaveLength(1);
  });

  test('while a loan is pending, the customer can press "Take another loan" to request a second loan', async () => {
    const { person } = await start();
    await goToConfirmation();
    await press('Confirm');
    await endPage('waiting', 'cancel');
    await press('Confirm');
    await press('Take another loan');
    // `endPage` has cleared `mockView`, so this waits for the page of the second loan.
    await waitFor(() => expect(mockView?.source).toBeDefined());
    expect(loansOf(person)).toHaveLength(2);
  });

  test.each([
    ['the customer sees a message instead of taking the same loan again', '20,000', 1],
    ['the customer can take a loan of another amount', '10,000', 2],
  ])(
    'a loan that was paid out while the app was closed can’t be taken twice by mistake: %s',
    async (_, amount, loans) => {
      const { person } = await start();
      await goToConfirmation();
      await press('Confirm');
      await waitFor(() => expect(mockView?.source).toBeDefined());
      // Unmounting and ending the session stand for closing the app. The sandbox keeps the loan,
      // which is paid out before the customer signs in again.
      screen.unmount();
      endSession();
      settleLoan(loansOf(person)[0].emiId, 'paid');
      await start();
      await chooseLoan(amount);
      await press('Confirm');
      if (loans === 1) await screen.findByText('You have already taken this loan');
      else await waitFor(() => expect(mockView?.source).toBeDefined());
      expect(loansOf(person)).toHaveLength(loans);
    },
  );

  describe('after a loan on another phone', () => {
    type Loan = ReturnType<typeof loansOf>[number];
    const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString();
    // Adds the loan straight to the sandbox, so this phone has no record of having requested it.
    // This happens after the confirmation page has opened, so the app must fetch the loans when
    // "Confirm" is pressed.
    const confirmAfter = async (loan: Partial<Loan>) => {
      const { person } = await start();
      await goToConfirmation();
      // The same choices as in `chooseLoan`. Each case then overrides just the properties that
      // matter to it.
      const terms = { amount: 20000, tenure: 6, category: 'Travel', bankUID: 'ba-1' };
      loansOf(person).push({
        emiId: 'VC-950',
        ...terms,
        txnTime: daysAgo(6),
        way: 'paid',
        asked: 0,
        ...loan,
      });
      await press('Confirm');
    };

    // The two unconfirmed loans have a different amount on purpose: they lead to a question
    // whatever their amount, while a paid out loan does so only for the same amount.
    test.each<[string, Partial<Loan>, question: string]>([
      ['isn’t confirmed', { way: 'waiting', amount: 10000 }, 'Your earlier loan request may be pending'],
      [
        'has a status that the app doesn’t know',
        { status: 'Transfer Scheduled', amount: 10000 },
        'Your earlier loan request may be pending',
      ],
      ['was paid out', {}, 'You have already taken this loan'],
    ])('a new loan needs a confirmation if the earlier loan %s', async (_, loan, question) => {
      await confirmAfter(loan);
      await screen.findByText(question);
      await press('Take another loan');
      await waitFor(() => expect(mockView?.source).toBeDefined());
    });

    // Each case breaks one condition of `fetchSameLoans`: the amount, the status, or the age, as 8
    // days exceed the limit of a week.
    test.each<[string, Partial<Loan>]>([
      ['was paid out with another amount', { amount: 10000 }],
      ['was refunded', { way: 'returned' }],
      ['is older than a week', { txnTime: daysAgo(8) }],
    ])('a new loan needs no confirmation if the earlier loan %s', async (_, loan) => {
      await confirmAfter(loan);
      await waitFor(() => expect(mockView?.source).toBeDefined());
    });
  });

  test('if the response to a loan request was lost, the customer can press "Confirm" again without a question', async () => {
    const { person } = await start();
    await goToConfirmation();
    // The sandbox creates the loan, but the app doesn't receive the answer. That is why two loans
    // exist at the end.
    mockNextResponse({ key: 'createPlccIntent', isLost: true });
    await press('Confirm');
    // The toast shows that the first attempt has ended. A press before that could be ignored
    // because the task is still busy.
    await waitFor(() => expect(toast.show).toHaveBeenCalled());
    await press('Confirm');
    await waitFor(() => expect(mockView?.source).toBeDefined());
    expect(loansOf(person)).toHaveLength(2);
  });

  test('if the web page for confirming a new loan can’t be loaded, the customer’s list of loans opens', async () => {
    const { person } = await start();
    await goToConfirmation();
    await press('Confirm');
    await waitFor(() => expect(mockView?.source).toBeDefined());
    // The page failed to load, so the app can't tell whether the customer confirmed. It opens the
    // list of loans instead of a result page.
    await act(async () => mockView?.onError?.({ nativeEvent: { description: 'lost', code: -2 } } as never));
    await screen.findByText('MyLoanDashboard');
    // Settled after the list has opened: the toast shows that the app still follows the loan
    // there.
    settleLoan(loansOf(person)[0].emiId, 'paid');
    await waitFor(() =>
      expect(toast.show).toHaveBeenCalledWith('Your loan of ₹ 20,000: Transfer Initiated', 'long'),
    );
  });
});

test('a loan of ₹ 1,00,000 or more can be paid out only to a bank account, not to a UPI ID', async () => {
  await start('tara');
  await chooseAmount('1,00,000');
  await choose(/9 months/);
  await press('Proceed');
  await press('Proceed');
  // The accounts must be on the screen first. Otherwise, the check for "UPI" would also pass on a
  // page that is still empty.
  await screen.findByText('HDFC Bank');
  expect(screen.queryByText('UPI')).toBeNull();
  await press('Add a new account');
  await screen.findByText('BankAccountVerification');
});

// Of an account number, the last four digits are shown. A UPI ID of 13 characters fits as it is,
// while one of 14 characters is cut to its last 13 after three dots.
test.each([
  ['xxxx xxxx 9012', { accountNumber: '123456789012' }],
  ['1234567890@qv', { bankVpa: '1234567890@qv' }],
  ['...2345678901@qv', { bankVpa: '12345678901@qv' }],
])('the account that receives a loan is shown as "%s"', (text, account) => {
  expect(bankAccNumberOf({ uid: 'ba-1', bankFeaturesTag: [], ...account })).toBe(text);
});
