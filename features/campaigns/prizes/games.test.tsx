import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { festivals } from '../../../shared/rewards/exclusives/festivals';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ChestDetails from '../chests/ChestDetails';
import { chestCampaigns } from '../history/chestCampaigns';
import Jackpot from '../jackpot/Jackpot';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
jest.spyOn(displayInfo, 'reducesMotion').mockReturnValue(true);

/**
 * Logs in as Asha and opens a campaign: "CH1" has prize chests, "J1" has a slot machine. Both charge 500 points for a
 * prize.
 */
async function openGame(uid: 'CH1' | 'J1') {
  const asha = await signInAs('asha');
  const campaign = asha.rewards.campaigns.find((each) => each.uid === uid);
  if (!campaign) throw new Error(`There is no ${uid}`);
  for (const win of campaign.wins) win.status = 'CREDITED';
  if (uid === 'CH1')
    renderScreen(ChestDetails, { campaign: (await chestCampaigns.fetch())[0] }, ['StampHistory']);
  else renderScreen(Jackpot, { jackpot: (await festivals.fetch()).find((each) => each.uid === uid)?.entry });
  const button = await screen.findByRole('button', { name: /^Use 500 points to / });
  await waitFor(() => expect(button).toBeEnabled());
  return { asha, campaign, button };
}

test.each(['CH1', 'J1'] as const)(
  'if a prize in the campaign %s has become more expensive, the customer sees the new price and no points are spent',
  async (uid) => {
    const { asha, campaign, button } = await openGame(uid);
    campaign.appData.perWinCost = 1500;
    fireEvent.press(button);
    const dearer = await screen.findByRole('button', { name: /^Use 1,500 points to / });
    expect(show).toHaveBeenLastCalledWith(
      'This prize now costs 1,500 points. Your points were not used.',
      'long',
    );
    expect([requests('stampUnlock').length, asha.rewardPoints]).toEqual([0, 4200]);

    await waitFor(() => expect(dearer).toBeEnabled());
    fireEvent.press(dearer);
    await waitFor(() => expect(requests('stampUnlock')).toHaveLength(1));
  },
);

test('no points are spent on a prize chest if its price can’t be loaded', async () => {
  const { button } = await openGame('CH1');
  mockNextResponse({ key: 'festCampaign', status: 500 });
  fireEvent.press(button);
  await screen.findByText(/Your points were not used\.$/);
  expect(requests('stampUnlock')).toEqual([]);
});
