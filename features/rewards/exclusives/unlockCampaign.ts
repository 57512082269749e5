import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { renew } from '../../../core/requests/renew';
import { sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { festivals } from '../../../shared/rewards/exclusives/festivals';
import { pointsReadings } from '../../../shared/rewards/points/summaries';

/** Joins a campaign, which can cost points. Answers whether it is joined now, as far as anybody knows. */
export async function unlockCampaign(uid: string, name: string): Promise<boolean> {
  const campaign = name || 'Your campaign';
  const sent = await sendOnce({
    id: `campaign ${uid}`,
    async send() {
      await new APIService(`${API_URLS.campOptin}/${encodeURIComponent(uid)}/optin`).sendRequest();
      return true;
    },
    async find() {
      const all = await festivals.readAgain();
      return all.some((each) => each.uid === uid && each.isPaid) || undefined;
    },
    onEnd: () => renew([festivals, ...pointsReadings()]),
    texts: {
      made: `${campaign}: unlocked`,
      notMade: `${campaign}: not unlocked, and no points were spent`,
    },
  });
  if (sent.is === 'refused' && !isSessionExpired(sent.error)) {
    sendErrorToFirebase(`Error in unlockCampaign in ExclusiveOffers ${sent.error}`);
    toast.show('Please try after sometime', 'long');
  }
  return sent.is === 'made';
}
