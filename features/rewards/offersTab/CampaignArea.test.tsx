import { act, screen, within } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { timeScale } from '../../../core/requests/timing';
import { requests, signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { tap } from '../../../ui/testing/tap';
import { unlockCampaign } from '../exclusives/unlockCampaign';
import { CampaignArea } from './CampaignArea';

const Page = () => <CampaignArea navigation={useNavigation()} />;
const offered = () =>
  screen
    .queryAllByRole('button', { name: /Unlock/ })
    .map((tile) => within(tile).getByLabelText(/./).props.accessibilityLabel);

test('after the customer has unlocked a campaign, the offers tab no longer shows "Unlock" on this campaign', async () => {
  const asha = await signInAs('asha');
  asha.rewards.joinedCampaigns.push('lg-1');
  await prizeCampaigns.fetch();
  renderScreen(Page);
  expect(offered()).toEqual(['Weekend stamps']);
  await act(() => visibleCampaigns.fetch());
  screen.getByRole('button', { name: 'Medal League' });
  screen.getByRole('button', { name: 'Join Six steps' });
  expect(offered()).toEqual(['Weekend stamps']);
  await act(() => unlockCampaign('ST3', 'Weekend stamps', 100));
  await act(() => prizeCampaigns.ensureData());
  expect(offered()).toEqual([]);
});

test('an offer that a late banner has pushed down can’t be unlocked by accident', async () => {
  timeScale.speed = 1;
  const asha = await signInAs('asha');
  // Campaigns that the customer hasn't joined don't change the position of the offer in the strip.
  asha.rewards.joinedCampaigns = [];
  await prizeCampaigns.fetch();
  renderScreen(Page);
  await act(() => sleep(1000));
  await act(() => visibleCampaigns.fetch());
  for (const [pause, unlocked] of [
    [500, 0],
    [1000, 1],
  ] as const) {
    await act(() => sleep(pause));
    tap(/Unlock/);
    await act(() => sleep(100));
    expect(requests('campOptin')).toHaveLength(unlocked);
  }
});
