import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { toast } from '../../../platform/toast';
import { festivals } from '../../../shared/rewards/exclusives/festivals';
import { markPointsOld } from '../../../shared/rewards/points/summaries';

/** Joins a campaign, which can cost points. Answers whether it is joined now. */
export async function unlockCampaign(uid: string): Promise<boolean> {
  const isJoined = async () => {
    const all = await festivals.readAgain();
    return all.some((each) => each.uid === uid && each.isPaid);
  };
  const send = () => new APIService(`${API_URLS.campOptin}/${encodeURIComponent(uid)}/optin`).sendRequest();
  const outcome = await makeChange(send, isJoined);
  markPointsOld();
  festivals.markOld();
  if (outcome.is === 'made') {
    festivals.refresh();
    return true;
  }
  if (outcome.is === 'unknown' && outcome.holds !== undefined) return outcome.holds;
  const error = outcome.is === 'refused' ? outcome.error : 'no answer';
  if (isSessionExpired(error)) return false;
  // Who is refused may have paid before, without an answer.
  if (outcome.is === 'refused' && (await isJoined().catch(() => false))) return true;
  sendErrorToFirebase(`Error in unlockCampaign in ExclusiveOffers ${error}`);
  toast.show('Please try after sometime', 'long');
  return false;
}
