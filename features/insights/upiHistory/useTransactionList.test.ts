import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { noteResult } from '../../../shared/upi/payment/useUnreadResult';
import { accountTypeOptions, getLastSixMonths, paymentStatusOptions } from './historyFilters';
import { useTransactionList } from './useTransactionList';

const store = () => useTransactionList.getState();
beforeEach(() => signInAs('asha'));

/** Has more payments than a page holds. */
const signInWithMany = () => signInAs('rajat');

test('page after page until the last, each row once', async () => {
  await signInWithMany();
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

test('a filter narrows the list down, and a page for the one before it is dropped', async () => {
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
  await store().getFreshTransactionList();
  await late;
  const { transactionList, transactionFilter } = store();
  expect(transactionList.every(({ logo }) => logo.value === 'Lite')).toBe(true);
  store().reset();
  expect(store().transactionFilter).toBe(transactionFilter);
});

test('a list from before a payment is read anew, any other one stays', async () => {
  await store().getTransactionList();
  store().renewAfterPayment();
  expect(store().uiState).toBe('CONTENT');
  noteResult();
  store().renewAfterPayment();
  expect(store().uiState).toBe('LOADING');
});

test('a filter that was chosen but not applied changes no page of the list', async () => {
  await signInWithMany();
  await store().getTransactionList();
  store().changeState({ transactionFilter: { MONTH: null, STATUS: ['FAILURE'], ACCOUNT_TYPE: null } });
  await store().getTransactionList();
  expect(store().transactionList).toHaveLength(200);
  await store().getFreshTransactionList();
  expect(requests('getTransactionListPayload').map(({ body }) => body)).toMatchObject([
    { offset: '0' },
    { offset: '100' },
    { offset: '0', statuses: ['FAILURE'] },
  ]);
});

test('what couldn’t be read is no empty history, and a later page that fails is told below the others', async () => {
  await signInWithMany();
  mockNextResponse({ key: 'getTransactionListPayload', status: 500 });
  await store().getTransactionList();
  expect(store().uiState).toBe('ERROR');
  await store().getTransactionList();
  mockNextResponse({ key: 'getTransactionListPayload', status: 500 });
  await store().getTransactionList();
  expect(store()).toMatchObject({ uiState: 'CONTENT', isCutShort: true, refreshing: false });
  await store().getTransactionList();
  expect(store().isCutShort).toBe(false);
  expect(store().transactionList).toHaveLength(200);
});
