import { act, screen } from '@testing-library/react-native';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import type { LoanTerms } from '../application/LoanTerms';
import LoanTransferScreen from './LoanTransferScreen';

// Nobody waits for the pauses between the questions.
jest.mock('../../../core/helpers/sleep', () => ({ sleep: async () => {} }));

const terms: LoanTerms = {
  selectedAmount: 20000,
  selectedCategory: 'Travel',
  selectedTenure: 6,
  tenureUnit: 'M',
  installmentAmount: 3510.5,
  totalInterest: 1063,
  processingAmount: 400,
  account: { uid: 'ba-1', accountNumber: '123456789013', bankFeaturesTag: [] },
};
const others = ['MyLoanDashboard', 'TransferErrorScreen', 'TransactionPendingScreen'];
const open = (status: 'success' | 'failure') =>
  openPage(LoanTransferScreen, { status, emiId: 'VC-1', terms }, others);

beforeEach(() => signInAs('asha'));

test.each([
  ['success', 'Transfer Initiated', 'Transfer Initiated Successfully'],
  ['success', 'EMI Created', 'Transfer is Successfull'],
  // The page may say "failed" where the money is on its way.
  ['failure', 'Transfer Initiated', 'Transfer Initiated Successfully'],
  ['success', 'Transfer Failed', 'TransferErrorScreen'],
  ['success', 'Transaction Failed', 'TransferErrorScreen'],
  ['failure', 'Transaction Pending', 'TransferErrorScreen'],
  ['failure', 'EMI Creation Pending', 'TransactionPendingScreen'],
  ['success', 'Transaction Pending', 'TransactionPendingScreen'],
  ['success', 'A status of next year', 'TransactionPendingScreen'],
] as const)('the page says "%s", the company "%s": %s', async (page, issuerEmiRequestStatus, shown) => {
  const RESPONSE = [
    { emiId: 'VC-0', issuerEmiRequestStatus: 'EMI Created' },
    { emiId: 'VC-1', issuerEmiRequestStatus },
  ];
  answerNext({ key: 'getPlccIntents', status: 200, body: { RESPONSE }, times: 3 });
  open(page);
  await screen.findByText(shown);
});

test.each(['success', 'failure'] as const)(
  'without an answer nobody is told that it failed: the page says "%s"',
  async (page) => {
    answerNext({ key: 'getPlccIntents', status: 0, times: 3 });
    open(page);
    await screen.findByText('TransactionPendingScreen');
  },
);

test('who doesn’t wait for the answer finds the loans, and stays there', async () => {
  answerNext({ key: 'getPlccIntents', status: 500, delayMs: 100, times: 3 });
  const { pressBack } = open('success');
  await screen.findByText('Checking your transfer …');
  expect(pressBack()).toBe(true);
  await screen.findByText('MyLoanDashboard');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  screen.getByText('MyLoanDashboard');
});

test('back from the outcome leads to the loans, never to the application', async () => {
  answerNext({ key: 'getPlccIntents', status: 0 });
  answerNext({
    key: 'getPlccIntents',
    status: 200,
    body: { RESPONSE: [{ emiId: 'VC-1', issuerEmiRequestStatus: 'Transfer Initiated' }] },
  });
  const { pressBack } = open('success');
  await screen.findByText('xxxx xxxx 9013');
  expect(pressBack()).toBe(true);
  await screen.findByText('MyLoanDashboard');
  expect(screen.queryByText('xxxx xxxx 9013')).toBeNull();
});
