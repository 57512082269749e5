/*
 * Opens prize chests, spins and stamps, and checks that the app shows the prize and spends the
 * points once, even if presses, requests or responses go wrong. The tests disturb the
 * `stampUnlock` requests with `loseResponse`, `deliverRequestLate` or `planAnswer`, and then
 * compare the journal and the customer's balance with the expected values. The two route helpers
 * affect only the next matching request, so they must be called right before the press that they
 * should disturb.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, signIn, waitForRoute } from './phone';

/**
 * Keeps the order of the requests. The tests rely on this when they skip requests that they have
 * already checked, for example with `slice(1)`.
 */
const opened = () => journal('stampUnlock').map(({ body }) => body);

/** `name` is only a part of the button's name, which also contains the state and price of the campaign. */
const openCampaign = (page: Page, name: string) => page.getByRole('button', { name }).click();

/** Presses a button twelve times within a second, like an impatient customer. */
async function pressRepeatedly(page: Page, name: RegExp): Promise<void> {
  // The position is measured only once. The later clicks land on the same spot even if the button
  // has changed or disappeared, whereas a click on the locator would wait for a matching button.
  const box = await page.getByRole('button', { name }).filter({ visible: true }).last().boundingBox();
  assert.ok(box);
  for (let tap = 0; tap < 12; tap++) {
    await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
    await page.waitForTimeout(60);
  }
}

/**
 * Loses the response after the backend has opened the next prize. Doesn't use `planAnswer`, because the browser would
 * repeat the request then.
 */
const loseResponse = (page: Page) =>
  page.route(
    /stampUnlock/,
    async (route) => {
      // `fetch` passes the request on to the backend, and `abort` then makes it fail for the page.
      // The answer is dropped in between. Because of `times: 1`, another attempt of the app
      // reaches the backend undisturbed.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/**
 * Breaks the connection before the request reaches the backend, and delivers the request later, when the page no longer
 * waits for the response.
 */
const deliverRequestLate = (page: Page) =>
  page.route(
    /stampUnlock/,
    async (route) => {
      // The order matters: the page must see the failure first. The later request is sent through
      // `page.request`, which doesn't pass through the page's own routes, so this handler can't
      // catch it again.
      await route.abort();
      await page.waitForTimeout(1500);
      await page.request.fetch(route.request());
    },
    { times: 1 },
  );

const back = (page: Page) =>
  page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();

journey(
  'each prize chest is paid for only once, despite repeated presses, lost responses and leaving the page',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    await signIn(page);
    await open(page, 'StampHistory');
    await openCampaign(page, 'Treasure hunt');
    await page.getByRole('button', { name: 'Open prize chest' }).waitFor();
    await pressRepeatedly(page, /^Open prize chest/);
    await see(page, '4,450 Points');
    // Twelve presses must lead to a single request. This chest is opened with a token, while the
    // chests bought below are requested by their `campaignUid`.
    assert.deepEqual(opened(), [{ token: 'CH1-1' }]);

    // The backend has opened the chest, but the response was lost. The app must show the prize anyway.
    await loseResponse(page);
    await press(page, 'Use 500 points to open a chest');
    await see(page, 'BOOKS250');
    // 4,450 - 500 = 3,950. The prize is a coupon, so it adds no points.
    assert.equal(asha.rewardPoints, 3950);
    await page.mouse.click(10, 10);
    await waitForRoute(page, 'StampHistory');
    await page.getByRole('button', { name: /^Coupon ₹ 250 off/ }).waitFor();

    // The customer leaves after the request was sent, and sees the prize after coming back.
    planAnswer({ key: 'stampUnlock', delayMs: 2000 });
    await openCampaign(page, 'Treasure hunt');
    await press(page, 'Use 500 points to open a chest');
    // The journal already contains two requests, for the first chest and for the chest with the
    // coupon. Once it contains the third, the backend has received the request, so the customer
    // really leaves after sending it.
    while (opened().length < 3) await page.waitForTimeout(50);
    await back(page);
    await openCampaign(page, 'Treasure hunt');
    await page.getByRole('button', { name: 'Your prize: 1,000 points' }).waitFor();
    // 3,950 - 500 for the chest + 1,000 from the prize = 4,450.
    await see(page, '4,450 Points');

    // The customer leaves before the request is sent. This chest must stay closed, even if the customer opens a chest
    // of another campaign next.
    await press(page, 'Use 500 points to open a chest');
    await back(page);
    await openCampaign(page, 'Morning chests');
    await press(page, 'Open prize chest');
    await page.getByRole('button', { name: 'Your prize: 40 points' }).waitFor();
    const [bought, free] = [{ campaignUid: 'CH1' }, { campaignUid: 'CH2' }];
    // The first request was checked above. A third entry for `CH1` would mean that the chest the
    // customer walked away from was opened after all.
    assert.deepEqual(opened().slice(1), [bought, bought, free]);

    // 4,450 + 40 from the morning chest = 4,490. Nothing was deducted for the chest that stayed
    // closed.
    assert.equal(asha.rewardPoints, 4490);
    await open(page, 'RedeemableTransactions');
    await see(page, '4,490');
  },
);

journey(
  'if the request to open a prize chest reaches the backend late, the points are spent only once',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'StampHistory');
    await openCampaign(page, 'Treasure hunt');
    await press(page, 'Open prize chest');
    await see(page, '4,450 Points');
    await deliverRequestLate(page);
    await press(page, 'Use 500 points to open a chest');
    await see(page, 'BOOKS250');
    assert.deepEqual(opened().slice(1), [{ campaignUid: 'CH1' }]);
    // 4,450 - 500 = 3,950, so the chest was paid for once.
    assert.equal(personNamed('asha').rewardPoints, 3950);
  },
);

journey(
  'pressing the button of the slot machine repeatedly uses reward points only once',
  'asha',
  async (page) => {
    const asha = personNamed('asha');
    await signIn(page);
    await page.getByRole('tab', { name: 'Rewards' }).click();
    await openCampaign(page, 'Spin and win');
    await page.getByRole('button', { name: 'Use 500 points to spin' }).waitFor();
    // The pattern matches only the end of the name, so it finds the button without naming the
    // price.
    await pressRepeatedly(page, /to spin$/);
    await see(page, 'Congratulations!');
    await press(page, 'Done');
    assert.equal(asha.rewardPoints, 4700);

    // The connection breaks after the backend has deducted the points.
    await page.getByRole('button', { name: 'Use 500 points to spin', disabled: false }).waitFor();
    // Has to follow the wait for the enabled button, and precede the press, so that the paid
    // request of this spin is the one whose response gets lost.
    await loseResponse(page);
    await press(page, 'Use 500 points to spin');
    await see(page, 'You have won Travel mug in Spin and win.');
    await press(page, 'Done');
    await see(page, 'You won Travel mug');
    // 4,700 - 500 = 4,200. The travel mug adds no points, and a repeated deduction would leave
    // 3,700.
    assert.equal(asha.rewardPoints, 4200);
    assert.deepEqual(opened(), [{ campaignUid: 'J1' }, { campaignUid: 'J1' }]);

    // 10 points aren't enough to buy a spin, so the customer can use only the free spins.
    asha.rewardPoints = 10;
    // The balance was changed directly in the backend's state, which lives in the same process as
    // the test. The customer leaves the campaign and opens it again, so that the page starts
    // afresh with 10 points.
    await back(page);
    await openCampaign(page, 'Spin and win');
    // Waiting for an enabled button keeps the second spin from starting before the first has
    // ended.
    for (let free = 0; free < 2; free++) {
      await page.getByRole('button', { name: 'Spin', exact: true, disabled: false }).click();
      await press(page, 'Done');
    }
    await see(page, '0 free spins');
    // Free spins are requested with their tokens. The two paid spins before them were requested
    // with `campaignUid`, so `slice(2)` leaves only the free ones.
    assert.deepEqual(opened().slice(2), [{ token: 'J1-1' }, { token: 'J1-2' }]);
  },
);

journey('a prize stamp can contain points, a coupon or a product', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'ExclusivesScreen');
  await openCampaign(page, 'Flower Stamps');
  await see(page, 'Your Stamps');
  await page.getByRole('button', { name: 'Show All' }).first().click();
  // Looks for the first remaining button on each call. A claimed stamp no longer matches, so three
  // calls claim three different stamps in order, as the tokens at the end confirm.
  const claim = () =>
    page
      .getByRole('button', { name: /CLAIM$/ })
      .first()
      .click();
  await claim();
  await page.getByRole('dialog').getByText('500').click();
  await claim();
  await see(page, 'BOOKS250');
  await press(page, 'Done');
  await claim();
  await see(page, 'Travel mug');
  await press(page, 'Done');
  await see(page, 'Rewards Status');
  assert.deepEqual(opened(), [{ token: 'ST1-2' }, { token: 'ST1-3' }, { token: 'ST1-4' }]);
});

/**
 * A campaign whose fields are missing, null or of the wrong type, such as a price given as a word
 * and a negative total. It's passed to the pages directly as a route parameter.
 */
const odd = {
  uid: 'X1',
  additionalData: {
    appAdditionalData: {
      campaignEntryModes: 'POINT',
      perWinCost: 'many',
      maximumWins: null,
      terms: 5,
      jackpotSlotImages: [null, ''],
      descriptionList: [{}],
      offerDetails: [{}],
      totalTransactionAmount: -1,
      actionButton: { text: 'Go' },
    },
  },
};
/**
 * Mixes empty entries, unknown states, invalid dates and a negative reward with a few usable
 * values. All three planned requests below get this same answer.
 */
const oddAnswer = {
  status: 'SOMETHING_NEW',
  winnings: [
    {},
    { token: 't-1', status: 'HIDDEN' },
    { token: 't-2', status: 'CREDITED', rewards: -20, wonOn: 'soon', additionalData: null },
    {
      token: 't-3',
      status: 'CREDITED',
      rewards: 12345678,
      additionalData: { prizeType: 'NEW', terms: 'One' },
    },
    { token: 't-4', status: 'NEW_STATE', additionalData: { prizeType: 'COUPON', couponExpiry: 'never' } },
  ],
  wins: [{ token: 't-5', status: 'CREDITED' }, { status: 'HIDDEN' }],
  leaderboard: [{}, { campaignDate: 'soon' }, { prizeType: 'REWARDS', name: 'Meera' }],
};

journey(
  'campaign pages with missing or invalid data still open, and spend no points',
  'asha',
  async (page) => {
    await signIn(page);
    for (const key of ['revTrans', 'stampHistoryTwo', 'highestSpenders'])
      planAnswer({ key, status: 200, body: oddAnswer, times: 1000 });
    // Each entry holds a route, its parameters and a text that proves that the page was drawn
    // despite the invalid data.
    const routes = [
      ['CampaignDetails', { entry: { campaign: odd } }, 'Your Stamps'],
      ['StampCampaign', { stamp: { token: 't-3', status: 'NEW', campaignUid: 'X1', terms: [] } }, 'Stamp 2'],
      ['ChestDetails', { campaign: odd }, 'You have 1 prize chest to open.'],
      ['StampHistory', { show: 'STAMPS' }, 'Your Stamps'],
      ['Jackpot', { jackpot: { campaign: odd } }, 'You can’t play this game right now.'],
      ['HighestSpender', undefined, 'Big Winners'],
      ['StampsEarned', undefined, 'Share with friends'],
    ] as const;
    for (const [route, params, text] of routes) {
      await open(page, route, params);
      await see(page, text);
    }
    // Without parameters, these pages have no campaign to show. All three show the same message,
    // so the test goes to the home page in between. Otherwise, the message of the previous page
    // could satisfy the check.
    for (const route of ['CampaignDetails', 'StampCampaign', 'ChestDetails']) {
      await open(page, 'HomeScreen');
      await open(page, route);
      await see(page, 'We couldn’t find this offer');
    }
    assert.deepEqual(opened(), []);
  },
);
