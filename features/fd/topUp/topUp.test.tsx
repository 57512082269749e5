import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { receiveTopUp } from '../../../sandbox/records/topUp';
import { answerNext, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { readCreditLimitIncrease } from '../../../shared/card/banners/readCreditLimitIncrease';
import { deposits } from '../../../shared/fd/deposits';
import { balances } from '../../../shared/repayment/balances';
import { openPage } from '../../../ui/testing/openPage';
import LimitIncreaseLandingPage from './LimitIncreaseLandingPage';
import PaymentScreen from './PaymentScreen';
import SelectFDScreen from './SelectFDScreen';

jest.mock('../../../core/helpers/sleep', () => ({ sleep: () => Promise.resolve() }));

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

let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});
afterEach(() => jest.restoreAllMocks());

async function openAmounts(name: string) {
  await signInAs(name);
  await readCreditLimitIncrease();
  return openPage(SelectFDScreen, undefined, others);
}
const choose = (rupees: string) => fireEvent.press(screen.getByRole('radio', { name: `₹ ${rupees}` }));
const proceed = async () => {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Proceed' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Proceed' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Continue' }));
};

test('each amount shows its own limit and is asked about once', async () => {
  await openAmounts('omar');
  await screen.findByLabelText('₹ 57,200.00');
  // This one takes its time: meanwhile no other limit stands there.
  answerNext({ key: 'calculateFD_Modify', delayMs: 50 });
  choose('10,000');
  expect(screen.queryByLabelText('₹ 57,200.00')).toBeNull();
  await screen.findByLabelText('₹ 66,000.00');
  choose('2,000');
  screen.getByLabelText('₹ 57,200.00');
  expect(requests('calculateFD_Modify').map(({ body }) => body)).toEqual([
    { amount: 2000, topUp: true },
    { amount: 10_000, topUp: true },
  ]);
});

test('a limit that can’t be read can be asked for again; until then nothing is confirmed', async () => {
  answerNext({ key: 'calculateFD_Modify', status: 500 });
  await openAmounts('omar');
  fireEvent.press(await screen.findByText('We couldn’t work it out. Try again'));
  fireEvent.press(screen.getByRole('checkbox'));
  expect(told).toEqual(['Something went wrong. Please try again!']);
  await screen.findByLabelText('₹ 57,200.00');
});

test.each([
  ['omar', 1],
  // This bank takes what comes.
  ['harish', 0],
])('%s goes on to the payment, after %i question(s) to the company', async (name, times) => {
  await openAmounts(name);
  fireEvent.press(screen.getByRole('checkbox'));
  choose('10,000');
  await proceed();
  await screen.findByText('PaymentScreen');
  expect(requests('confirmTopUP')).toHaveLength(times);
});

test('a yes whose answer is lost may hold; a refusal says why', async () => {
  await openAmounts('omar');
  fireEvent.press(screen.getByRole('checkbox'));
  answerNext({ key: 'confirmTopUP', isLost: true });
  await proceed();
  await screen.findByText('PaymentScreen');
  screen.unmount();

  personNamed('omar').creditLimit = 149_000;
  await openAmounts('omar');
  fireEvent.press(screen.getByRole('checkbox'));
  await proceed();
  await waitFor(() => expect(told).toContain('Your credit limit can’t be more than ₹ 1,50,000'));
});

test('without the offer nobody chooses an amount', async () => {
  await signInAs('omar');
  openPage(SelectFDScreen, undefined, others);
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
])('a top-up that is %s goes on with "%s"', async (status, next) => {
  await signInAs('omar');
  answerNext({ key: 'fd_cli_status', status: 200, body: { status, newFDAmount: '10000' } });
  const { navigation } = openPage(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText(next);
  // Nobody is sent forward again on the way back.
  if (next !== 'Choose an amount') act(() => navigation.goBack());
  if (next !== 'Choose an amount') await screen.findByText('home');
});

test('a confirmed amount that isn’t named is chosen again', async () => {
  await signInAs('omar');
  answerNext({ key: 'fd_cli_status', status: 200, body: { status: 'FD_CONFIRMED_BY_CUSTOMER' } });
  openPage(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText('SelectFDScreen');
});

test('what was added shows wherever deposits and limit are read next', async () => {
  await signInAs('omar');
  await Promise.all([deposits.read(), balances.read()]);
  openPage(PaymentScreen, { status: 'CREATE', newFDAmount: 10_000 }, others);
  phone.sdkChoices = ['Pay'];
  fireEvent.press(await screen.findByText('Pay via UPI'));
  await screen.findByText('We have your money');
  expect(requests('paymentOrder')[0].query).toEqual({ method: 'upi', isTopUp: 'true', fdAmount: '10000' });
  expect(deposits.isOld()).toBe(true);
  await waitFor(() => expect(requests('balanceDetails')).toHaveLength(2));
});

test('an earlier payment that went through is shown with its own amount', async () => {
  await signInAs('omar');
  openPage(PaymentScreen, { status: 'CREATE', newFDAmount: 10_000 }, others);
  phone.sdkChoices = ['Pay, then close'];
  fireEvent.press(await screen.findByText('Pay via UPI'));
  await screen.findByText('Have you paid already?');
  screen.unmount();

  openPage(PaymentScreen, { status: 'CREATE', newFDAmount: 50_000 }, others);
  fireEvent.press(await screen.findByText('Pay via UPI'));
  await screen.findByText('We have your money');
  screen.getByLabelText('₹ 10,000');
  expect(requests('paymentOrder')).toHaveLength(1);
});

test('a payment of which only the company knows isn’t made again unknowingly', async () => {
  await signInAs('omar');
  answerNext({ key: 'fd_cli_status', status: 200, body: { status: 'PAYMENT_PENDING' }, times: 2 });
  openPage(LimitIncreaseLandingPage, undefined, others);
  await screen.findByText('PaymentScreen');
  screen.unmount();

  openPage(PaymentScreen, { status: 'CREATE', newFDAmount: 10_000 }, others);
  fireEvent.press(await screen.findByText('Pay via UPI'));
  await screen.findByText('A payment may be under way');
  expect(requests('paymentOrder')).toEqual([]);
});

test('money that has come by bank transfer isn’t paid once more', async () => {
  const omar = await signInAs('omar');
  openPage(PaymentScreen, { status: 'CREATE', newFDAmount: 10_000 }, others);
  fireEvent.press(await screen.findByText('Bank Transfer (IMPS/NEFT)'));
  await screen.findByText('BankTransfer');
  screen.unmount();

  receiveTopUp(omar, 10_000);
  openPage(PaymentScreen, { status: 'CREATE', newFDAmount: 10_000 }, others);
  fireEvent.press(await screen.findByText('Pay via UPI'));
  await screen.findByText('We have your money');
  expect(requests('paymentOrder')).toEqual([]);
});
