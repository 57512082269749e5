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
beforeEach(async () => {
  await signInAs('asha');
  [told, logged, ways] = [[], [], []];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});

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

test.each([
  [checkAccount, '222233334444', 'Bank account verified', 'Continue', ['verified', 'on']],
  [checkAccount, '222233334413', 'This bank account is not yours', 'Use another bank account', []],
  [checkAccount, '222233334414', 'We couldn’t verify this bank account', 'Try again', []],
  [checkAccount, '222233334416', 'Too many attempts', 'Go back', ['back']],
  [checkUpiId, 'asha@qv', 'UPI ID verified', 'Continue', ['verified', 'on']],
  [checkUpiId, 'asha13@qv', 'This UPI ID is not yours', 'Use another UPI ID', []],
  [checkUpiId, 'asha14@qv', 'We couldn’t verify this UPI ID', 'Try again', []],
  [checkUpiId, 'asha16@qv', 'Too many attempts', 'Go back', ['back']],
])('the verification page %p with the account %s shows "%s"', async (check, account, title, button, led) => {
  await check(account);
  await screen.findByText(title);
  await press(button);
  expect(ways).toEqual(led);
  // The form is empty after the result page.
  if (led.length === 0) expect((await screen.findAllByDisplayValue('')).length).toBeGreaterThan(0);
  expect(JSON.stringify(logged)).not.toContain(account);
});

test('verifying a landlord’s account sends the landlord’s id, and a matching name isn’t sufficient', async () => {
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
  [checkAccount, 'accountVerificationV3', '222233334444', 'Bank account verified'],
  [checkUpiId, 'pennyDropUpiV2', 'asha@qv', 'UPI ID verified'],
] as const)(
  'the verification page %p shows a success if the response is lost but the backend lists the account as verified',
  async (check, key, account, title) => {
    const isListed = jest.fn(async () => true);
    mockNextResponse({ key, isLost: true });
    await check(account, { isListed });
    await screen.findByText(title);
    expect(isListed).toHaveBeenCalledWith(account);
    expect(ways).toEqual(['verified']);
  },
);

test('a bank account verification without a result is neither a success nor a failure, and isn’t repeated', async () => {
  mockNextResponse({ key: 'accountVerificationV3', status: 200, body: {} });
  await checkAccount('222233334444');
  await screen.findByDisplayValue('sbin0001234');
  await press('Continue');
  await waitFor(() => expect(told).toEqual([OUTCOME_UNKNOWN, OUTCOME_UNKNOWN]));
  expect(requests('accountVerificationV3')).toHaveLength(1);
  expect(screen.queryByText('This bank account is not yours')).toBeNull();
  await waitFor(() => expect(told.at(-1)).toBe('Bank account xxxx4444 could not be verified'), {
    timeout: 2000,
  });
});

test('an unknown UPI ID shows an error until the customer changes the text', async () => {
  await checkUpiId('asha15@qv');
  await screen.findByText('Unverified UPI ID');
  fireEvent.changeText(screen.getByLabelText('Enter UPI ID'), 'a');
  expect(screen.queryByText('Unverified UPI ID')).toBeNull();
});
