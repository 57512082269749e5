import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { stampHistories } from './stampHistory';

const coupons = () => stampHistories.COUPONS.getState();
const pages = () => requests('stampHistoryTwo').map(({ query }) => query.offset);

test('300 coupons are read page by page, each once, until there are no more', async () => {
  await signInAs('vidya');
  await coupons().refresh();
  expect([coupons().wins.length, coupons().total]).toEqual([20, 300]);
  // The end of the list asks again and again.
  while (!coupons().hasEnded) await Promise.all([coupons().loadMore(), coupons().loadMore()]);
  await coupons().loadMore();
  expect(new Set(coupons().wins.map(({ token }) => token)).size).toBe(300);
  expect(pages()).toEqual(Array.from({ length: 16 }, (_, page) => String(page)));
});

test('a page from before a refresh counts for nothing', async () => {
  await signInAs('vidya');
  await coupons().refresh();
  mockNextResponse({ key: 'stampHistoryTwo', delayMs: 30 });
  const late = coupons().loadMore();
  await coupons().refresh();
  await late;
  expect(coupons().wins).toHaveLength(20);
});

test('a page that fails is asked for again', async () => {
  await signInAs('vidya');
  mockNextResponse({ key: 'stampHistoryTwo', status: 500 });
  await coupons().refresh();
  expect(coupons()).toMatchObject({ hasFailed: true, hasEnded: false, wins: [] });
  await coupons().loadMore();
  expect(coupons()).toMatchObject({ hasFailed: false, total: 300 });
});
