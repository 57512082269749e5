/*
 * Tests the coupon history store for a signed-in sandbox customer. `coupons` reads the store's
 * state afresh on each call, and `pages` lists the offsets of the requests sent, so a test can
 * compare what is stored with what was fetched.
 */
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { stampHistories } from './stampHistory';

const coupons = () => stampHistories.COUPONS.getState();
const pages = () => requests('stampHistoryTwo').map(({ query }) => query.offset);

test('the prize history loads all 300 coupons page by page, without duplicates', async () => {
  await signInAs('vidya');
  await coupons().refresh();
  expect([coupons().wins.length, coupons().total]).toEqual([20, 300]);
  // `loadMore` is called several times at once, because a `FlatList` calls it repeatedly at its end.
  while (!coupons().hasEnded) await Promise.all([coupons().loadMore(), coupons().loadMore()]);
  // `hasEnded` is already true here, so this call must not add another request to `pages`.
  await coupons().loadMore();
  expect(new Set(coupons().wins.map(({ token }) => token)).size).toBe(300);
  // Offsets 0 to 14 bring 15 pages of 20 coupons. The request with offset 15 gets an empty page,
  // which sets `hasEnded`.
  expect(pages()).toEqual(Array.from({ length: 16 }, (_, page) => String(page)));
});

test('if the customer refreshes the prize history, the app ignores responses to earlier requests', async () => {
  await signInAs('vidya');
  await coupons().refresh();
  mockNextResponse({ key: 'stampHistoryTwo', delayMs: 30 });
  const late = coupons().loadMore();
  await coupons().refresh();
  await late;
  expect(coupons().wins).toHaveLength(20);
});

test('if the prize history can’t be loaded, the customer can try again', async () => {
  await signInAs('vidya');
  mockNextResponse({ key: 'stampHistoryTwo', status: 500 });
  await coupons().refresh();
  expect(coupons()).toMatchObject({ hasFailed: true, hasEnded: false, wins: [] });
  await coupons().loadMore();
  expect(coupons()).toMatchObject({ hasFailed: false, total: 300 });
});
