/*
 * Spends reward points on a campaign through `sendOnce`, which gets one function that sends and
 * one that finds out whether the campaign is unlocked. The campaign is read again just before
 * sending, so that nobody pays a price they haven't seen. Afterwards the outcome decides between a
 * price message, a logged failure and no message from here.
 */
import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { readBeforeSending, sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { pointsQueries } from '../../../shared/rewards/points/summaries';
import { getMoney } from '../../../ui/money/getMoney';

const readCampaign = async (uid: string) =>
  required(
    (await prizeCampaigns.refetch()).find((each) => each.uid === uid),
    'campaign',
  );

/**
 * Unlocks a campaign with reward points. `cost` is the price that the customer has seen. Returns false if the campaign
 * isn't unlocked, or if the result is still unknown.
 */
export async function unlockCampaign(uid: string, name: string, cost: number): Promise<boolean> {
  const campaign = name || 'this offer';
  const notMade = `We couldn’t unlock ${campaign}. No points were used.`;
  // Declared outside `send` so that the code after `sendOnce` can tell a changed price from other
  // failures. If the campaign can't be read, it stays equal to `cost`.
  let costNow = cost;
  const sent = await sendOnce({
    id: `campaign ${uid}`,
    async send() {
      const now = await readBeforeSending(() => readCampaign(uid));
      // Checked before the price, so a campaign unlocked on another phone counts as a success even
      // if its price has changed since.
      if (now.isPaid) return true;
      costNow = now.entryCost;
      // A lower price stops the unlocking too. If the customer saw 100 and the campaign now costs
      // 150, this throws before the request below, and the message names 150.
      if (costNow !== cost)
        throw createQuorvelError('The price has changed', undefined, errorNames.LogicFailed);
      await new APIService(`${API_URLS.campOptin}/${encodeURIComponent(uid)}/optin`).sendRequest();
      return true;
    },
    async find() {
      const all = await prizeCampaigns.refetch();
      // Gives true or `undefined`, but not false: a list that doesn't show the campaign as paid is
      // no proof of a refusal.
      return all.some((each) => each.uid === uid && each.isPaid) || undefined;
    },
    onEnd: () => refetchQueries([prizeCampaigns, ...pointsQueries()]),
    texts: { made: `You have unlocked ${campaign}`, notMade },
  });
  // Comes first so that a changed price gets its own message and isn't logged as an error.
  if (costNow !== cost)
    toast.show(
      `This offer now costs ${getMoney(costNow, true, true)} points. Your points were not used.`,
      'long',
    );
  else if (sent.is === 'refused' && !isSessionExpired(sent.error)) {
    sendErrorToFirebase(`Error in unlockCampaign in ExclusiveOffers ${sent.error}`);
    toast.show(notMade, 'long');
  }
  return sent.is === 'made';
}
