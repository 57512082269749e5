/*
 * Runs the store for creating a UPI number against the sandbox backend, from loading the profile
 * to closing the sheet. The start helper signs in and waits for the number chooser, and choose
 * enters a number and checks it. The promise of startProcess settles only when the process ends,
 * so tests keep it as outcome and await it after close.
 */
import { waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { toast } from '../../platform/toast';
import { linkedUpi } from '../../sandbox/records/upi';
import { mockNextResponse, phone, requests, signInAs } from '../../sandbox/testing';
import { useUPINumberActivation } from './useUPINumberActivation';
import { useUpiManagement } from './useUpiManagement';

const store = () => useUPINumberActivation.getState();

async function start() {
  const person = await signInAs('vikram');
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  person.upi = linkedUpi('vikram@qv');
  // The store compares a created number with this value. If they match, the home page gets the
  // masked form, such as ******0002.
  GLOBAL_DATA.mobileNumber = person.mobile;
  useUpiManagement.getState().changeState({ upiIdList: ['vikram@qv'] });
  const outcome = store().startProcess();
  await waitFor(() => expect(store().uiState).toBe('NumberChooser'));
  // The promise is wrapped in an object on purpose. If this async function returned it directly,
  // awaiting start would also wait for the sheet to close, which happens later in the test.
  return { person, outcome };
}

async function choose(number: string) {
  // The typed number is validated and used only for the RANDOM selection. With the initial
  // selection, check would use the mobile number instead.
  store().select('RANDOM');
  store().setNumber(number);
  await store().check();
}

test('a customer can use their mobile number as UPI number', async () => {
  const { person, outcome } = await start();
  await store().check();
  expect(store().isAvailable).toBe(true);
  await store().create();
  expect(store().uiState).toBe('Success');
  store().close();
  expect(await outcome).toBe(person.mobile);
  expect(person.upi.numbers).toMatchObject([{ upiNumber: person.mobile, vpa: 'vikram@qv' }]);
  expect(useUpiManagement.getState()).toMatchObject({ upiNumber: '******0002', showUpiNumber: false });
});

test('an invalid UPI number isn’t sent to the backend', async () => {
  await start();
  // Seven digits are one too few, so check returns after the validation and before any request.
  await choose('1234567');
  expect(store().number.errMsg).toBe('Please enter 8-9 digits');
  expect(requests('upiNumberAvailability')).toEqual([]);
  await choose('90817263');
  expect(store().isAvailable).toBe(true);
  store().select('MOBILE_NUMBER');
  expect(store().isAvailable).toBe(false);
});

test('a customer who uses a UPI number in another app can move the number to this app', async () => {
  await start();
  await choose('90817218');
  // The answer to CHECK is PORT, so the store sends the next command. That one reports the number
  // as available, which ends the loop before the third command.
  expect(requests('upiNumberAvailability').map(({ body }) => body)).toMatchObject([
    { command: 'CHECK' },
    { command: 'PORT' },
  ]);
  expect(store().isAvailable).toBe(true);

  await choose('90817217');
  expect(store()).toMatchObject({ uiState: 'AlreadyLinked', existingVpa: 'vikram@arbor' });
  await store().create();
  expect(requests('upiNumberCreation')[0].body).toMatchObject({ existingVpa: 'vikram@arbor' });
});

test('if the customer chooses a UPI number that is already active, the app doesn’t create the number again', async () => {
  const { person } = await start();
  person.upi.numbers = [{ vpa: 'vikram@qv', upiNumber: '90817263', upiNumberStatus: 'ACTIVE' }];
  await choose('90817263');
  // The check alone leads to Success here, without a call of create.
  expect(store().uiState).toBe('Success');
  expect(requests('upiNumberCreation')).toEqual([]);
});

test('if a UPI number can’t be created, the customer can choose a number again', async () => {
  const { outcome } = await start();
  await choose('90817263');
  mockNextResponse({ key: 'upiNumberCreation', status: 500 });
  await store().create();
  // isAvailable was true after the check. The failed creation clears it, so the number has to be
  // checked again.
  expect(store()).toMatchObject({
    uiState: 'NumberChooser',
    error: 'Something went wrong. Please try again',
    isAvailable: false,
  });
  store().close();
  expect(await outcome).toBeUndefined();
});

test.each([
  ['with a toast', 'the customer’s profile can’t be loaded', 500, 1],
  ['without a toast', 'the session has expired', 401, 0],
])('the sheet that creates a UPI number closes %s if %s', async (_, _reason, status, toasts) => {
  await signInAs('vikram');
  // Spying on a method that is already spied on returns the same mock, so calls counted in the
  // previous row must be cleared.
  const told = jest.spyOn(toast, 'show').mockClear();
  mockNextResponse({ key: 'customerProfile', status, times: 5 });
  // Can be awaited directly, because a failed profile request ends the process without a call of
  // close.
  expect(await store().startProcess()).toBeUndefined();
  expect(store().uiState).toBe('DEFAULT');
  expect(told).toHaveBeenCalledTimes(toasts);
});
