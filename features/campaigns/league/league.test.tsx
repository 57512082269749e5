/*
 * Renders whole league pages against the sandbox backend and checks what the customer reads. Each
 * test signs in as a named customer, whose data decides the starting point, and then renders a
 * page. Changes to that data and mocked responses have to come before the request that should see
 * them. Some tests load `visibleCampaigns` first, so that the page starts with campaigns that are
 * already stored.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { renderScreen } from '../../../ui/testing/renderScreen';
import BenefitDetails from './BenefitDetails';
import CampaignBenefits from './CampaignBenefits';
import CampaignDashboard from './CampaignDashboard';
import CampaignInformation from './CampaignInformation';
import FifaLanding from './FifaLanding';
import LeaderBoardScreen from './LeaderBoardScreen';
import MedalScreen from './MedalScreen';
import Revoked from './Revoked';

test('a customer who takes part in two leagues sees their rank in the league that they have opened', async () => {
  const asha = await signInAs('asha');
  asha.rewards.joinedCampaigns.push('lg-2');
  // The score on the page is 1234567, which appears with Indian digit grouping as 12,34,567.
  asha.rewards.leagues[1].medals = [1234567, 0, 0];
  renderScreen(CampaignDashboard, { campuid: 'lg-2' });
  await screen.findByText('12,34,567');
  expect(screen.getByText('You are in the first place')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'See your benefits in this contest' })).toBeNull();

  // No `campuid` is passed this time, so the page has to use the league that the dashboard has
  // opened.
  renderScreen(LeaderBoardScreen);
  await screen.findByText('You');
  // The customer is alone in this league. The podium has three places, so two of them show the
  // placeholder.
  expect(screen.getAllByText('Yet to Enroll')).toHaveLength(2);
});

// In the last row the request for prizes fails, so the page shows its neutral text together with
// the error.
test.each([
  ['ekta', 200, ['The league has ended']],
  ['winston', 200, ['You have won a prize']],
  ['xavier', 200, ['Thanks for playing the Medal League']],
  ['winston', 500, ['Thanks for playing the Medal League', 'We couldn’t load your prizes.']],
])(
  'after the end of a league, the league page shows whether the customer has won (customer: %s, status of the request for prizes: %i)',
  async (name, status, texts) => {
    await signInAs(name);
    await visibleCampaigns.fetch();
    // Campaigns and prizes are requested under the same key. A mock set before the fetch above
    // would be used up by the campaigns and never reach the prizes.
    if (status !== 200) mockNextResponse({ key: 'getVisibleCampaign', status });
    renderScreen(CampaignBenefits);
    for (const text of texts) expect(await screen.findByText(text)).toBeVisible();
  },
);

test('if a league ends while the app is running, the customer sees the result when they open the league page', async () => {
  const xavier = await signInAs('xavier');
  xavier.rewards.leagues[0].status = 'ACTIVE';
  await visibleCampaigns.fetch();
  // The status changes after the fetch, so the stored campaign still says "ACTIVE" when the page
  // opens. The test passes only if the page learns about the end by itself.
  xavier.rewards.leagues[0].status = 'SETTLED';
  renderScreen(CampaignBenefits);
  await screen.findByText('Thanks for playing the Medal League');
});

test('a winner who opens the league page again after the prizes were announced doesn’t read "Thanks for playing" first', async () => {
  await signInAs('winston');
  await visibleCampaigns.fetch();
  // An empty body stands for a league whose prizes haven't been announced.
  mockNextResponse({ key: 'getVisibleCampaign', status: 200, body: {} });
  renderScreen(CampaignBenefits);
  await screen.findByText('Thanks for playing the Medal League');
  screen.unmount();

  renderScreen(CampaignBenefits);
  // Checked without waiting, so the page has to show the loading sign from its first render, not
  // the outdated text of the previous visit.
  expect(screen.getByLabelText('Loading')).toBeVisible();
  await screen.findByText('You have won a prize');
  screen.unmount();

  // The third visit fails to load, but the prize known from the second visit has to stay visible
  // beside the error.
  mockNextResponse({ key: 'getVisibleCampaign', status: 500 });
  renderScreen(CampaignBenefits);
  await screen.findByText('We couldn’t load your prizes.');
  expect(screen.getByText('You have won a prize')).toBeVisible();
});

test('if the prize of a finished league has an unknown status, the customer sees "Thanks for playing"', async () => {
  await signInAs('winston');
  await visibleCampaigns.fetch();
  // Unlike an empty body, this response does contain a prize, so the page has to cope with the
  // status itself.
  mockNextResponse({ key: 'getVisibleCampaign', status: 200, body: { b: [{ status: 'LOST' }] } });
  renderScreen(CampaignBenefits);
  await screen.findByText('Thanks for playing the Medal League');
});

test.each([
  ['confirmed', {}, 'Welcome to the Medal League', []],
  ['stored without a response', { isLost: true }, 'Welcome to the Medal League', []],
  ['refused', { status: 400 }, 'home', ['Error in Service']],
])(
  'joining a league opens the welcome page, or shows an error if the backend refuses (request: %s)',
  async (_, answer, text, told) => {
    // The replacement keeps real toasts away and records the calls for the check at the end.
    const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
    await signInAs('uday');
    mockNextResponse({ key: 'getCampaignResult', ...answer });
    // Nothing is pressed in this test: opening the page is enough to send the request to join.
    renderScreen(CampaignInformation);
    await screen.findByText(text);
    // Also holds for a lost response, so the page must not send the request a second time.
    expect(requests('getCampaignResult')).toHaveLength(1);
    // Other toasts are filtered out. A refusal has to show this error exactly once, and the other
    // cases must not show it.
    expect(show.mock.calls.map(([said]) => said).filter((said) => said === 'Error in Service')).toEqual(told);
  },
);

test('a customer who leaves the league page while the request to join is running still joins the league', async () => {
  const uday = await signInAs('uday');
  await visibleCampaigns.fetch();
  // The delay keeps the request running while the customer goes back.
  mockNextResponse({ key: 'getCampaignResult', delayMs: 300 });
  renderScreen(CampaignInformation);
  expect(screen.getByLabelText('Loading')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await screen.findByText('home');
  // The home page can appear before the delayed request finishes, so the check is repeated until
  // the league is joined.
  await waitFor(() => expect(uday.rewards.joinedCampaigns).toEqual(['lg-1']));
});

test.each<[string, string, ComponentType]>([
  ['asha', 'CampaignDashboard', Revoked],
  ['ujwala', 'Revoked', CampaignBenefits],
  ['ujwala', 'Revoked', CampaignDashboard],
  // Uday hasn't joined the league. He is redirected to the offers, because he would join automatically if the
  // information page opened.
  ['uday', 'Offers', CampaignBenefits],
  ['uday', 'Offers', FifaLanding],
  ['asha', 'CampaignDashboard', FifaLanding],
])(
  'if a push notification opens a league page that the customer can’t use, the app opens another page (customer: %s, page: %s)',
  async (name, route, Page) => {
    await signInAs(name);
    renderScreen(Page, undefined, [route]);
    await screen.findByText(route);
    // Redirecting must not join anyone to a league as a side effect.
    expect(requests('getCampaignResult')).toEqual([]);
  },
);

test.each<[string, ComponentType, object]>([
  ['an object instead of a list', CampaignDashboard, { message: 'Try later' }],
  ['campaigns without data', MedalScreen, [{ campaignUUId: 'lg-1', type: 'LEAGUE' }, null, {}]],
  ['no campaigns', LeaderBoardScreen, []],
])(
  'the back button of a league page works even if the backend returns no valid league (%s)',
  async (_, Page, body) => {
    await signInAs('ujwala');
    mockNextResponse({ key: 'getVisibleCampaign', status: 200, body });
    renderScreen(Page);
    // "Loading" has to disappear even though no league was found. Otherwise the customer would
    // wait forever.
    await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
    fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
    await screen.findByText('home');
  },
);

test('the page about a league prize redirects the winner to a survey about the prize', async () => {
  const winston = await signInAs('winston');
  renderScreen(BenefitDetails, undefined, ['SurveysScreen']);
  await screen.findByText('SurveysScreen');
  // Once the survey is answered, the page still has to lead to the surveys. The failed request
  // comes first, so this also covers the retry.
  winston.answeredSurveys.push('sv-prize');
  mockNextResponse({ key: 'getPollsAndSurveys', status: 500 });
  renderScreen(BenefitDetails, undefined, ['SurveysScreen']);
  // The mock applies to one response only, so the request after "Retry" gets the sandbox's normal
  // answer.
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('SurveysScreen');
});
