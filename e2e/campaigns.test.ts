/*
 * Checks league, banner and countdown campaigns in the page and compares them with the sandbox's
 * records, which `personNamed` hands to the test directly. A journey can therefore change a record
 * before the app loads it, or read one afterwards to confirm what a press has done.
 */
import assert from 'node:assert/strict';
import { planAnswer } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, signIn, waitForRoute } from './phone';

journey(
  'the customer can join a league from its banner, even if the response to joining is lost',
  'uday',
  async (page) => {
    await signIn(page);
    await page.getByRole('tab', { name: 'Rewards' }).click();
    // Nine responses are planned as lost, so the app has to reach the league without them. The
    // exact comparison at the end also fails if repeated attempts add `lg-1` twice.
    planAnswer({ key: 'getCampaignResult', isLost: true, times: 9 });
    await press(page, 'Join now');
    await press(page, 'See my league');
    await waitForRoute(page, 'CampaignDashboard');
    await press(page, 'Who leads?');
    await see(page, 'You');
    assert.deepEqual(personNamed('uday').rewards.joinedCampaigns, ['lg-1']);
  },
);

journey(
  'the pages for rewards, EMIs and family members show their campaign banners',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'NewRewards');
    for (const name of ['Get Started', 'Next', 'Next', 'Got It']) await press(page, name);
    await see(page, 'Offer For You');
    for (const [route, title] of [
      ['Offers', 'Top Offer'],
      ['DashBoardEmi', 'Top EMI Offer'],
      ['EmiOffersDashboard', 'Top Offers'],
    ]) {
      await open(page, route);
      await see(page, title);
    }
    await open(page, 'FamilyPrimaryDashboard');
    await page.getByRole('button', { name: 'Family cards' }).waitFor();
  },
);

journey(
  'when the countdown to a campaign ends, the customer can open the campaign by swiping',
  'yuvraj',
  async (page) => {
    const [waiting] = personNamed('yuvraj').rewards.journeys;
    waiting.startsIn = 0;
    await signIn(page);
    await open(page, 'NewRewards');
    for (const name of ['Get Started', 'Next', 'Next', 'Got It']) await press(page, name);
    await see(page, '00 : 00 : 00');
    // The status changes only after the page has shown zero, so the app must notice the change
    // while the page is open.
    waiting.status = 'ACTIVE';

    const knob = await page.getByRole('button', { name: 'Swipe to unlock offer' }).boundingBox();
    assert.ok(knob);
    await page.mouse.move(knob.x + 20, knob.y + 20);
    await page.mouse.down();
    // The drag covers 380 pixels, from 20 to 400, in eight steps, so the page receives moves in
    // between.
    await page.mouse.move(knob.x + 400, knob.y + 20, { steps: 8 });
    await page.mouse.up();
    await press(page, 'My travels');
    await see(page, 'Pay your bill');
  },
);
