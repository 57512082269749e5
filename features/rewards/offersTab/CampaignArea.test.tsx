/*
 * Renders the campaign strip for a signed-in sandbox customer and loads its two sources, prize
 * campaigns and visible campaigns, at different times. This shows how the strip behaves when one
 * list arrives after the other, or changes after an unlock.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { unlockCampaign } from '../exclusives/unlockCampaign';
import { CampaignArea } from './CampaignArea';

const Page = () => <CampaignArea navigation={useNavigation()} />;
/**
 * Names of the tiles that still show "Unlock", read from the label inside each tile. The result is
 * empty if there are none, because `queryAllByRole` doesn't throw.
 */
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
  // `getByRole` throws without a match, so these two lines are checks too. A joined league has its
  // plain name, the other one starts with "Join".
  screen.getByRole('button', { name: 'Medal League' });
  screen.getByRole('button', { name: 'Join Six steps' });
  expect(offered()).toEqual(['Weekend stamps']);
  await act(() => unlockCampaign('ST3', 'Weekend stamps', 100));
  await act(() => prizeCampaigns.ensureData());
  expect(offered()).toEqual([]);
});

test('the question before a campaign is unlocked stays open if other campaigns load late', async () => {
  await signInAs('asha');
  await prizeCampaigns.fetch();
  renderScreen(Page);
  fireEvent.press(screen.getByRole('button', { name: /Unlock/ }));
  // The tile must stay mounted while the list around it grows, or its open question would be lost.
  await act(() => visibleCampaigns.fetch());
  screen.getByRole('button', { name: 'Use 100 points' });
});
