/*
 * Drives the store of the UPI history against sandbox responses, without rendering a screen. The
 * tests call the store's methods in the order a customer would cause them, then check the rows,
 * the state flags and the bodies of the requests. The store is shared, so a fresh sign-in precedes
 * each test.
 */
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { noteResult } from '../../../shared/upi/payment/useUnreadResult';
import { accountTypeOptions, getLastSixMonths, paymentStatusOptions } from './historyFilters';
import { useTransactionList } from './useTransactionList';

const store = () => useTransactionList.getState();
beforeEach(() => signInAs('asha'));

/** Logs in as a test customer whose UPI payments fill several pages. */
const signInWithMany = () => signInAs('rajat');

test('scrolling through the UPI history loads all pages, without duplicate rows', async () => {
  await signInWithMany();
  // Makes more calls than there are pages. The 2000 payments fill 20 pages of 100, and since the
  // 20th page is full, only the empty 21st page (offset 2000) sets `shouldFetch` to false. The
  // last four calls return without a request.
  for (let page = 0; page < 25; page++) await store().getTransactionList();
  const { transactionList, shouldFetch } = store();
  expect(new Set(transactionList.map(({ id }) => id)).size).toBe(2000);
  expect(shouldFetch).toBe(false);
  expect(requests('getTransactionListPayload').map(({ body }) => body)).toMatchObject(
    Array.from({ length: 21 }, (_, page) => ({ offset: String(page * 100) })),
  );
  expect(
    transactionList.slice(0, 4).map(({ name, status, logo }) => [name, status.text, logo.value]),
  ).toEqual([
    ['Ravi Kumar', 'Paid', 'R'],
    ['Fresh Fruit Mart', 'Pending', 'F'],
    ['Raga Music', 'Received', 'R'],
    ['Blue Lantern Cafe', 'Failed', 'Lite'],
  ]);
});

test('if the customer filters the UPI history while it is loading, only payments that match the filter appear', async () => {
  // The delay keeps the unfiltered request pending while the filter is applied below, so its
  // response belongs to a list that has been replaced.
  mockNextResponse({ key: 'getTransactionListPayload', delayMs: 50 });
  const late = store().getTransactionList();
  const [month] = getLastSixMonths();
  store().changeState({
    transactionFilter: {
      MONTH: String(month.value),
      STATUS: paymentStatusOptions[0].value as string[],
      ACCOUNT_TYPE: accountTypeOptions[1].value as string[],
    },
  });
  // Resetting also clears `refreshing`. Otherwise the pending request would make this call return
  // without loading anything.
  await store().getFreshTransactionList();
  // Waits for the late response before the check, because its rows could only show up after it has
  // arrived.
  await late;
  const { transactionList, transactionFilter } = store();
  expect(transactionList.every(({ logo }) => logo.value === 'Lite')).toBe(true);
  store().reset();
  // `toBe` compares identity: a reset clears the rows but keeps the same filter object.
  expect(store().transactionFilter).toBe(transactionFilter);
});

test('when the customer returns to the UPI payment history after a new payment, the app refetches the history', async () => {
  await store().getTransactionList();
  // No payment result has been noted since the load, so the stored count still matches and the
  // list stays.
  store().renewAfterPayment();
  expect(store().uiState).toBe('CONTENT');
  noteResult();
  store().renewAfterPayment();
  // Needs no waiting, because `getTransactionList` sets LOADING before its first `await`.
  expect(store().uiState).toBe('LOADING');
});

test('a filter changes the UPI history only after the customer has applied it', async () => {
  await signInWithMany();
  await store().getTransactionList();
  store().changeState({ transactionFilter: { MONTH: null, STATUS: ['FAILURE'], ACCOUNT_TYPE: null } });
  // Loads the second page of the old list. It still uses the filter copied at offset 0, so the
  // list grows from 100 to 200 rows.
  await store().getTransactionList();
  expect(store().transactionList).toHaveLength(200);
  await store().getFreshTransactionList();
  expect(requests('getTransactionListPayload').map(({ body }) => body)).toMatchObject([
    { offset: '0' },
    { offset: '100' },
    { offset: '0', statuses: ['FAILURE'] },
  ]);
});

test('if a page of the UPI history can’t be loaded, the customer sees an error', async () => {
  await signInWithMany();
  mockNextResponse({ key: 'getTransactionListPayload', status: 500 });
  await store().getTransactionList();
  expect(store().uiState).toBe('ERROR');
  // After a failed first page the offset is still 0, so the same method serves as the retry.
  await store().getTransactionList();
  mockNextResponse({ key: 'getTransactionListPayload', status: 500 });
  await store().getTransactionList();
  // A failure on a later page keeps the loaded rows on screen and only marks the list as cut
  // short. The next call asks for offset 100 again.
  expect(store()).toMatchObject({ uiState: 'CONTENT', isCutShort: true, refreshing: false });
  await store().getTransactionList();
  expect(store().isCutShort).toBe(false);
  expect(store().transactionList).toHaveLength(200);
});
