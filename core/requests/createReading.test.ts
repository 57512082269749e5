/*
 * Tests a reading against a `company` object in memory that answers after 5 ms. The tests compare
 * three things: what a call returns, how often the company was asked, and which answers reached
 * `keep`. Several tests start a call without awaiting it, change the company, and only then await
 * the answer, so the change falls into the running request.
 */
import { act, renderHook } from '@testing-library/react-native';
import { sleep } from '../helpers/sleep';
import { endSession } from '../session/endSession';
import { createReading } from './createReading';

/** A company whose balance changes, and a reading of it. */
function setUp() {
  const company = { balance: 100, asked: 0, isDown: false };
  const kept: number[] = [];
  const reading = createReading({
    async request() {
      company.asked += 1;
      // Copied before the wait, so an answer can be older than the company's current balance. That
      // is how the tests produce an outdated answer.
      const { balance } = company;
      await sleep(5);
      if (company.isDown) throw new Error('No answer');
      return balance;
    },
    keep: (balance) => kept.push(balance),
  });
  return { company, kept, reading };
}

test('whoever asks while a request runs gets its answer, later ones what is known', async () => {
  const { company, kept, reading } = setUp();
  // The first call stores its promise in `running` before the second one starts, so the other two
  // return the same promise and `asked` stays 1.
  expect(await Promise.all([reading.get(), reading.read(), reading.get()])).toEqual([100, 100, 100]);
  expect(await reading.get()).toBe(100);
  expect([company.asked, kept]).toEqual([1, [100]]);
});

test('what changes while it is read is read again', async () => {
  const { company, kept, reading } = setUp();
  const change = (balance: number) => {
    company.balance = balance;
    reading.markOld();
  };
  const asked = reading.get();
  // The first answer, 100, arrives with `isOld` set, so `ask` repeats the request before `keep` is
  // called. `kept` therefore contains 70 alone.
  change(70);
  expect(await asked).toBe(70);
  expect(kept).toEqual([70]);
  // No request is running now, so the mark stays until the next `get`. That call sends the third
  // request, and the second `get` joins it.
  change(50);
  expect(await Promise.all([reading.get(), reading.get()])).toEqual([50, 50]);
  expect(company.asked).toBe(3);
});

test('an answer that won’t hold for long is asked for again next time', async () => {
  const answers = ['pending', 'made'];
  const deposit = createReading<string>({
    request: async () => answers.shift() ?? 'asked too often',
    // `keep` runs after `ask` has cleared `isOld`, and `load` leaves the flag alone afterwards.
    // The mark therefore lasts until the second `get`, which fetches 'made'.
    keep: (state) => state === 'pending' && deposit.markOld(),
  });
  const states = [await deposit.get(), await deposit.get(), await deposit.get()];
  expect(states).toEqual(['pending', 'made', 'made']);
});

test('a failure keeps what was known, and the next one asks again', async () => {
  const { company, reading } = setUp();
  await reading.read();
  Object.assign(company, { isDown: true, balance: 30 });
  // The failure sets `isOld` but doesn't touch `data`. So `known` still returns 100, while the
  // next `get` asks again and returns 30.
  await expect(reading.read()).rejects.toThrow('No answer');
  expect(reading.known()).toBe(100);
  company.isDown = false;
  expect(await reading.get()).toBe(30);
});

test('the next customer finds nothing', async () => {
  const { reading } = setUp();
  await reading.read();
  endSession();
  expect(reading.known()).toBeUndefined();
});

test('a change that the app has made shows at once, and an answer from before it doesn’t take it back', async () => {
  const { company, kept, reading } = setUp();
  await reading.read();
  company.balance = 60;
  reading.change(() => 60);
  expect([await reading.get(), company.asked, kept]).toEqual([60, 1, [100, 60]]);
  const asked = reading.read();
  company.balance = 20;
  reading.change(() => 20);
  expect([await asked, company.asked]).toEqual([20, 3]);
});

test('a look whether it still is so says nothing when it fails, unless something has changed', async () => {
  const { company, reading } = setUp();
  const { result } = renderHook(() => reading.use());
  await act(reading.read);
  company.isDown = true;
  await act(async () => {
    const looked = reading.check();
    expect(await reading.get()).toBe(100);
    await looked;
  });
  expect([result.current, reading.isOld()]).toMatchObject([{ data: 100, hasFailed: false }, false]);

  await act(async () => {
    const looked = reading.check();
    reading.markOld();
    await looked;
  });
  expect([result.current, reading.isOld()]).toMatchObject([{ data: 100, hasFailed: true }, true]);

  company.isDown = false;
  await act(reading.refresh);
  company.isDown = true;
  await act(async () => {
    const looked = reading.check();
    reading.forget();
    await looked;
  });
  expect(result.current).toMatchObject({ data: undefined, hasFailed: true });
});
