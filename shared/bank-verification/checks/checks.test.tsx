/*
 * Drives the bank account form and the UPI ID form through rendered screens, with the sandbox
 * answering the requests. The helpers fill in a form and press Continue, and the callbacks passed
 * as props record what happened in `told`, `logged` and `ways`. These arrays are shared by the
 * tests and replaced before each one. Unless a test queues its own response, the account entered
 * determines the outcome.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { OUTCOME_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import type { AccountCheckProps, CheckEvent } from './AccountCheck';
import { BankAccountCheck } from './BankAccountCheck';
import { UpiIdCheck } from './UpiIdCheck';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

let told: string[];
let logged: [CheckEvent, number?][];
let ways: string[];
// Assigning new arrays is enough to reset the records, because the callbacks look up the variables
// when they are called, not when they are created.
beforeEach(async () => {
  await signInAs('asha');
  [told, logged, ways] = [[], [], []];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});

/**
 * `more` is spread last, so a test can replace any default. By default `isListed` answers false,
 * which means that a lost response can't be turned into a verified account.
 */
const propsOf = (more: Partial<AccountCheckProps>): AccountCheckProps => ({
  title: 'An account',
  feature: 'PLCC',
  log: (...event) => logged.push(event),
  isListed: async () => false,
  onVerified: () => ways.push('verified'),
  onContinue: () => ways.push('on'),
  onLeave: () => ways.push('back'),
  ...more,
});

/**
 * The IFSC is typed in small letters on purpose. The form keeps it as typed, while the request
 * carries it in capitals, and later tests check both.
 */
async function checkAccount(accNo: string, more: Partial<AccountCheckProps> = {}) {
  renderScreen(() => <BankAccountCheck {...propsOf(more)} />);
  fireEvent.changeText(await screen.findByLabelText('Account Number'), accNo);
  fireEvent.changeText(screen.getByLabelText('Re-enter Account Number'), accNo);
  fireEvent.changeText(screen.getByLabelText('IFSC'), 'sbin0001234');
  await press('Continue');
}
async function checkUpiId(vpa: string, more: Partial<AccountCheckProps> = {}) {
  renderScreen(() => <UpiIdCheck {...propsOf(more)} />);
  fireEvent.changeText(await screen.findByLabelText('Enter UPI ID'), vpa);
  await press('Continue');
}

const checks = { 'bank account': checkAccount, 'UPI ID': checkUpiId };

// The last column lists the callbacks in order. "verified" comes before "on" because `onVerified`
// runs when the result arrives and `onContinue` only when the button is pressed. The retry cases
// expect an empty list, since that button just returns to the form.
test.each<[keyof typeof checks, string, string, string, string[]]>([
  ['bank account', '222233334444', 'Bank account verified', 'Continue', ['verified', 'on']],
  ['bank account', '222233334413', 'This bank account is not yours', 'Use another bank account', []],
  ['bank account', '222233334414', 'We couldn’t verify this bank account', 'Try again', []],
  ['bank account', '222233334416', 'Too many attempts', 'Go back', ['back']],
  ['UPI ID', 'asha@qv', 'UPI ID verified', 'Continue', ['verified', 'on']],
  ['UPI ID', 'asha13@qv', 'This UPI ID is not yours', 'Use another UPI ID', []],
  ['UPI ID', 'asha14@qv', 'We couldn’t verify this UPI ID', 'Try again', []],
  ['UPI ID', 'asha16@qv', 'Too many attempts', 'Go back', ['back']],
])('bank accounts and UPI IDs: verifying the %s %s shows "%s"', async (what, account, title, button, led) => {
  await checks[what](account);
  await screen.findByText(title);
  await press(button);
  expect(ways).toEqual(led);
  // The form is empty after the result page.
  if (led.length === 0) expect((await screen.findAllByDisplayValue('')).length).toBeGreaterThan(0);
  // The account number or UPI ID must not end up in the analytics events.
  expect(JSON.stringify(logged)).not.toContain(account);
});

test('a landlord’s bank account isn’t verified if the backend confirms only the name, and the customer can try again', async () => {
  // Replaces one response only. The second press of Continue gets the sandbox's usual answer for
  // this account, hence two equal requests and a verified result.
  mockNextResponse({ key: 'accountVerificationV3', status: 200, body: { status: false, nameMatched: true } });
  await checkAccount('222233334444', { feature: 'VYNSTORE', landlordId: 'l-1' });
  await screen.findByDisplayValue('sbin0001234');
  await press('Continue');
  await screen.findByText('Bank account verified');
  expect(requests('accountVerificationV3').map(({ body }) => body)).toEqual(
    Array(2).fill({
      bankAccountNo: '222233334444',
      bankIfsc: 'SBIN0001234',
      feature: 'VYNSTORE',
      id: 'l-1',
    }),
  );
});

test.each([
  ['bank account', 'accountVerificationV3', '222233334444', 'Bank account verified'],
  ['UPI ID', 'pennyDropUpiV2', 'asha@qv', 'UPI ID verified'],
] as const)(
  'the verification of a %s succeeds if the backend lists the account as verified, even if the response is lost',
  async (what, key, account, title) => {
    // With the response lost, the proof can come only from `isListed`. `ways` lacks "on" because
    // the test doesn't press the button on the result page.
    const isListed = jest.fn(async () => true);
    mockNextResponse({ key, isLost: true });
    await checks[what](account, { isListed });
    await screen.findByText(title);
    expect(isListed).toHaveBeenCalledWith(account);
    expect(ways).toEqual(['verified']);
  },
);

test('if the response to a bank account verification is empty, the app says that it is still checking the result', async () => {
  // A body with neither `status` nor `nameMatched` fails validation, so the outcome counts as
  // unknown instead of as a name mismatch.
  mockNextResponse({ key: 'accountVerificationV3', status: 200, body: {} });
  await checkAccount('222233334444');
  await screen.findByDisplayValue('sbin0001234');
  await press('Continue');
  await waitFor(() => expect(told).toEqual([OUTCOME_UNKNOWN, OUTCOME_UNKNOWN]));
  // The second press repeats the message but sends no second payment, because the first one is
  // still unresolved.
  expect(requests('accountVerificationV3')).toHaveLength(1);
  expect(screen.queryByText('This bank account is not yours')).toBeNull();
  // The final toast appears only after the app has given up looking for the account in the list,
  // so this wait is longer than the default of one second.
  await waitFor(() => expect(told.at(-1)).toBe('Bank account xxxx4444 could not be verified'), {
    timeout: 2000,
  });
});

test('the error "Unverified UPI ID" disappears when the customer changes the UPI ID', async () => {
  await checkUpiId('asha15@qv');
  await screen.findByText('Unverified UPI ID');
  fireEvent.changeText(screen.getByLabelText('Enter UPI ID'), 'a');
  expect(screen.queryByText('Unverified UPI ID')).toBeNull();
});
