import { sleep } from '../helpers/sleep';
import { endSession } from '../session/endSession';
import { createReading } from './createReading';

/** A company whose balance changes, and a reading of it. */
function setUp() {
  const company = { balance: 100, asked: 0, isDown: false };
  const kept: number[] = [];
  const reloadFlag: [boolean] = [false];
  const reading = createReading({
    async request() {
      company.asked += 1;
      const { balance } = company;
      await sleep(5);
      if (company.isDown) throw new Error('No answer');
      return balance;
    },
    keep: (balance) => kept.push(balance),
    reloadFlag,
  });
  return { company, kept, reloadFlag, reading };
}

test('whoever asks while a request runs gets its answer, later ones what is known', async () => {
  const { company, kept, reading } = setUp();
  expect(await Promise.all([reading.get(), reading.read(), reading.get()])).toEqual([100, 100, 100]);
  expect(await reading.get()).toBe(100);
  expect([company.asked, kept]).toEqual([1, [100]]);
});

test.each(['markOld', 'reloadFlag'] as const)(
  '%s: what changes while it is read is read again',
  async (by) => {
    const { company, kept, reloadFlag, reading } = setUp();
    const change = (balance: number) => {
      company.balance = balance;
      if (by === 'markOld') reading.markOld();
      else reloadFlag[0] = true;
    };
    const asked = reading.get();
    change(70);
    expect(await asked).toBe(70);
    expect(kept).toEqual([70]);
    change(50);
    expect(await Promise.all([reading.get(), reading.get()])).toEqual([50, 50]);
    expect(company.asked).toBe(3);
  },
);

test('a failure keeps what was known, and the next one asks again', async () => {
  const { company, reading } = setUp();
  await reading.read();
  Object.assign(company, { isDown: true, balance: 30 });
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
