/*
 * Runs the bank account pages against the sandbox's backend, from typing into a form to the text,
 * toast or saved account that results. The first tests cover applicants who verify an account, the
 * later ones customers who add an account or choose the one for refunds. Many tests mock a single
 * response by its key just before the press that needs it, to play through delays, lost answers
 * and errors. What was saved is then read from savedAccounts, not only from the page.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { OUTCOME_UNKNOWN } from '../../core/requests/sendOnce';
import { toast } from '../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { savedAccounts } from '../../shared/bank-verification/savedAccounts';
import { renderScreen } from '../../ui/testing/renderScreen';
import PennyDropDetails from './drop/PennyDropDetails';
import PennyDropIfsc from './drop/PennyDropIfsc';
import BankAccount from './saved/BankAccount';
import BankDetails from './saved/BankDetails';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * The number is typed twice because the form asks for it again. The default IFSC is in small
 * letters on purpose: the request is expected to carry it in capitals.
 */
async function enter(number: string, ifsc = 'fdrl0001234') {
  fireEvent.changeText(await screen.findByLabelText('Account Number'), number);
  fireEvent.changeText(screen.getByLabelText('Re-enter Account Number'), number);
  fireEvent.changeText(screen.getByLabelText('IFSC'), ifsc);
}

beforeEach(() => signInAs('asha'));
afterEach(() => jest.restoreAllMocks());

// The account number decides how the sandbox answers. In PennyDropIfsc, the third text follows
// only from status 500 and the fourth page only from status 412; the first two depend on whether
// the name matched.
test.each([
  ['123456789012', 'Bank Account Verified Successfully'],
  ['123456789013', 'Error in name match'],
  ['123456789014', 'We couldn’t verify your bank account'],
  ['123456789016', 'PennyDropAppLock'],
])('verifying an applicant’s bank account %s shows "%s"', async (number, shown) => {
  renderScreen(PennyDropIfsc, { channels: ['PENNYDROP'] }, ['PennyDropAppLock']);
  await enter(number);
  await press('Continue');
  await screen.findByText(shown);
  // Comparing the whole list proves that one press sends one request, and that the repeated
  // account number isn't part of it.
  expect(requests('pennyDropValidateBankAccount').map(({ body }) => body)).toEqual([
    { bankAccountNo: number, bankIfsc: 'FDRL0001234' },
  ]);
});

test('to verify a UPI ID, the applicant must confirm that the account holder’s name is correct', async () => {
  renderScreen(PennyDropDetails, { channels: ['PENNYDROP'] });
  fireEvent.changeText(await screen.findByLabelText('UPI ID'), 'asha@qv');
  await press('Verify');
  await screen.findByText('ASHA RAO');
  // Looking up the owner's name must not send any money yet; that waits for Confirm.
  expect(requests('startPennyVerification')).toHaveLength(0);
  await press('Change UPI ID');
  // Change UPI ID has emptied the field, so this press must do nothing. The count of lookups
  // therefore stays at one.
  await press('Verify');
  expect(requests('pennyDropValidateVpa')).toHaveLength(1);
  fireEvent.changeText(screen.getByLabelText('UPI ID'), 'asha@qv');
  await press('Verify');
  await press('Confirm');
  await screen.findByText('Bank Account Verified Successfully');
});

test('if the response to a bank account verification is invalid, a toast says that the result isn’t known yet', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  renderScreen(PennyDropDetails, { channels: ['PENNYDROP'] });
  fireEvent.changeText(await screen.findByLabelText('UPI ID'), 'asha@qv');
  await press('Verify');
  // An empty body with status 200 leaves open whether the rupee was sent, so the toast must not
  // speak of a failure.
  mockNextResponse({ key: 'startPennyVerification', status: 200, body: {} });
  await press('Confirm');
  await waitFor(() => expect(show.mock.calls).toEqual([[OUTCOME_UNKNOWN, 'short']]));
});

test('if the response to a bank account verification is lost, the applicant can retry without typing the account number again', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  renderScreen(PennyDropIfsc, { channels: [], visit: 1 });
  await enter('123456789012');
  mockNextResponse({ key: 'pennyDropValidateBankAccount', status: 502 });
  await press('Continue');
  await waitFor(() => expect(show.mock.calls).toEqual([[OUTCOME_UNKNOWN, 'short']]));
  screen.unmount();

  // The second visit reads the entry that the first one stored when its response was lost, so
  // Continue works with nothing typed. The 502 was mocked for one response only.
  renderScreen(PennyDropIfsc, { channels: [], visit: 2 });
  await press('Continue');
  await screen.findByText('Bank Account Verified Successfully');
});

test('the bank account for the refund of an FD is saved before the next page opens', async () => {
  renderScreen(BankAccount, { isNewAccount: true, redirectTo: 'DeleteAccountInitiate' }, [
    'DeleteAccountInitiate',
  ]);
  await enter('222233334444');
  // The delay gives a page that doesn't wait for the saving enough time to open too early, in
  // which case the tag would be missing below.
  mockNextResponse({ key: 'updateBankAccount', delayMs: 60 });
  await press('Continue');
  await screen.findByText('We have deposited Re 1 to your account xxxx4444');
  await press('Continue');
  await screen.findByText('DeleteAccountInitiate');
  const accounts = await savedAccounts.ensureData();
  expect(accounts.find(({ accountNumber }) => accountNumber === '222233334444')?.bankFeaturesTag).toEqual([
    'SCCA',
  ]);
});

test.each([
  ['the response is lost', { isLost: true }],
  ['the phone has sent the request twice', { isRepeated: true }],
])('a bank account is added even if %s', async (_, answer) => {
  // The key bankAccounts stands for loading the list too, as a later test shows. The list is
  // loaded beforehand, so that the answer mocked below is left for the request that adds the
  // account.
  await savedAccounts.ensureData();
  const { pressBack } = renderScreen(BankAccount);
  await enter('222233335555');
  mockNextResponse({ key: 'bankAccounts', delayMs: 400, ...answer });
  await press('Continue');
  // After 400 ms of delay the response would be there, so this press comes while the request is
  // still running. The result true means that the page has handled the press and stays open.
  expect(pressBack()).toBe(true);
  await screen.findByText('We have deposited Re 1 to your account xxxx5555');
  await waitFor(async () => {
    const added = (await savedAccounts.ensureData()).find(
      ({ accountNumber }) => accountNumber === '222233335555',
    );
    expect(added?.bankFeaturesTag).toEqual(['ECRA']);
  });
});

test('if the connection is lost while the customer changes the bank account for refunds, the app checks whether the change was saved', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const accounts = await savedAccounts.ensureData();
  const other = accounts.find(({ uid }) => uid === 'ba-3');
  renderScreen(BankDetails, { accountDetails: [other] });
  const refund = await screen.findByRole('switch');
  // The change reaches the backend but its response doesn't reach the app, so only loading the
  // accounts again can tell what happened.
  mockNextResponse({ key: 'updateBankAccount', isLost: true });
  fireEvent.press(refund);
  await press('OK');
  await waitFor(async () => {
    const tagged = (await savedAccounts.ensureData()).filter(({ bankFeaturesTag }) =>
      bankFeaturesTag.includes('ECRA'),
    );
    // The exact list also rules out that two accounts carry the tag at once.
    expect(tagged.map(({ uid }) => uid)).toEqual(['ba-3']);
  });
  // Since the check finds the change saved, the customer must not see an error.
  expect(show).not.toHaveBeenCalled();
});

test('the switch for refunds moves to the new bank account even if the list of accounts can’t be loaded after the change', async () => {
  const accounts = await savedAccounts.ensureData();
  renderScreen(BankDetails, { accountDetails: [accounts.find(({ uid }) => uid === 'ba-3')] });
  expect(await screen.findByRole('switch')).not.toBeChecked();
  // The list was loaded at the start of the test, so this error hits the loading that follows the
  // change.
  mockNextResponse({ key: 'bankAccounts', status: 500 });
  fireEvent.press(screen.getByRole('switch'));
  await press('OK');
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  // getData is read without waiting, so this looks at the list the app already holds, which must
  // show the move although it couldn't be loaded again.
  const marked = savedAccounts.getData()?.filter(({ bankFeaturesTag }) => bankFeaturesTag.includes('ECRA'));
  expect(marked?.map(({ uid }) => uid)).toEqual(['ba-3']);
});

test('a family member can’t choose which bank account gets refunds of overpaid card bills', async () => {
  await signInAs('neel');
  renderScreen(BankDetails, {
    accountDetails: [{ uid: 'ba-1', bankName: 'Sahyadri Bank', bankFeaturesTag: [] }],
  });
  // Waiting for the bank's name makes sure that the page is drawn. Otherwise the two checks for
  // missing elements would pass on an empty page.
  await screen.findByText('Sahyadri Bank');
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.queryByText(/VynCash/)).toBeNull();
});
