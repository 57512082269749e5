/*
 * Tests a query against a simulated backend, the `company` object, whose balance and failures the
 * tests change between and during requests. `company.asked` counts the requests and `kept`
 * collects what `onData` received, which tells cached data from new data. A request takes 5 ms, so
 * what a test does before it awaits a started call happens while the request runs.
 */
import { act, renderHook } from '@testing-library/react-native';
import { sleep } from '../helpers/sleep';
import { endSession } from '../session/endSession';
import { createQuery } from './createQuery';

/** Creates a backend with a balance, and a query that fetches the balance. */
function setUp() {
  const company = { balance: 100, asked: 0, isDown: false };
  const kept: number[] = [];
  const query = createQuery({
    async request() {
      company.asked += 1;
      // The balance is read before the wait, so a response contains the value from the start of
      // the request. `isDown` is read after the wait and can still make a running request fail.
      const { balance } = company;
      await sleep(5);
      if (company.isDown) throw new Error('No answer');
      return balance;
    },
    onData: (balance) => kept.push(balance),
  });
  return { company, kept, query };
}

test('several callers of a query share one request, and later callers get the cached data without a request', async () => {
  const { company, kept, query } = setUp();
  expect(await Promise.all([query.ensureData(), query.fetch(), query.ensureData()])).toEqual([100, 100, 100]);
  expect(await query.ensureData()).toBe(100);
  expect([company.asked, kept]).toEqual([1, [100]]);
});

test('if a query is invalidated during its request, the data is fetched again', async () => {
  const { company, kept, query } = setUp();
  const change = (balance: number) => {
    company.balance = balance;
    query.invalidate();
  };
  const asked = query.ensureData();
  // The running request has already read 100. `isOld` is set before it ends, so `ask` drops the
  // 100 and requests again, and `onData` receives only 70.
  change(70);
  expect(await asked).toBe(70);
  expect(kept).toEqual([70]);
  change(50);
  expect(await Promise.all([query.ensureData(), query.ensureData()])).toEqual([50, 50]);
  expect(company.asked).toBe(3);
});

test('if a query is invalidated in `onData`, the next call fetches the data again', async () => {
  const answers = ['pending', 'made'];
  const deposit = createQuery<string>({
    request: async () => answers.shift() ?? 'asked too often',
    // `load` doesn't reset `isOld` after `onData`, so the second call sends a request. The third
    // must use the cache, or it would get 'asked too often'.
    onData: (state) => state === 'pending' && deposit.invalidate(),
  });
  const states = [await deposit.ensureData(), await deposit.ensureData(), await deposit.ensureData()];
  expect(states).toEqual(['pending', 'made', 'made']);
});

test('a query keeps its old data if a request fails, and the next call fetches the data again', async () => {
  const { company, query } = setUp();
  await query.fetch();
  Object.assign(company, { isDown: true, balance: 30 });
  await expect(query.fetch()).rejects.toThrow('No answer');
  expect(query.getData()).toBe(100);
  company.isDown = false;
  expect(await query.ensureData()).toBe(30);
});

test('a query clears its data when the session ends', async () => {
  const { query } = setUp();
  await query.fetch();
  endSession();
  expect(query.getData()).toBeUndefined();
});

test('`updateData` changes the cached data of a query immediately, and an older response doesn’t overwrite the change', async () => {
  const { company, kept, query } = setUp();
  await query.fetch();
  company.balance = 60;
  query.updateData(() => 60);
  expect([await query.ensureData(), company.asked, kept]).toEqual([60, 1, [100, 60]]);
  // This request has read 60 when the balance becomes 20. `updateData` invalidates the query while
  // it is loading, so the third request returns 20.
  const asked = query.fetch();
  company.balance = 20;
  query.updateData(() => 20);
  expect([await asked, company.asked]).toEqual([20, 3]);
});

test('if refetching a query fails, `hasFailed` stays false as long as the cached data is valid', async () => {
  const { company, query } = setUp();
  const { result } = renderHook(() => query.useData());
  await act(query.fetch);
  company.isDown = true;
  await act(async () => {
    const looked = query.revalidate();
    // This call joins the failing check. It still gets 100, because `load` returns the old data
    // instead of throwing when `isCheck` is true.
    expect(await query.ensureData()).toBe(100);
    await looked;
  });
  expect([result.current, query.needsFetch()]).toMatchObject([{ data: 100, hasFailed: false }, false]);

  await act(async () => {
    const looked = query.revalidate();
    // Resets `isCheck`, so the same failure now sets `hasFailed` and `isOld`, while the old 100
    // stays in `data`.
    query.invalidate();
    await looked;
  });
  expect([result.current, query.needsFetch()]).toMatchObject([{ data: 100, hasFailed: true }, true]);

  company.isDown = false;
  await act(query.fetchIfNeeded);
  company.isDown = true;
  await act(async () => {
    const looked = query.revalidate();
    query.forget();
    await looked;
  });
  expect(result.current).toMatchObject({ data: undefined, hasFailed: true });
});
