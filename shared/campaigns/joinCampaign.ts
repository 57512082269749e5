/*
 * Sends the request to join, can look up whether the customer has joined, and then brings the
 * shared campaign list up to date. `send`, `find` and `onEnd` are steps that `sendNewest` runs,
 * and the `id` ties them to one campaign.
 */
import { services } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { type Sent, sendNewest } from '../../core/requests/sendOnce';
import { visibleCampaigns } from './visibleCampaigns';

/** Sends a request to join a campaign. The request can be repeated safely, because joining twice has no effect. */
export function joinCampaign(
  campaign: string,
  address = `${API_URLS.getCampaignResult}/campaign/opt-in`,
): Promise<Sent<true>> {
  const isIt = ({ campaignUUId }: { campaignUUId: string }) => campaignUUId === campaign;
  // Read before the request. If the list isn't loaded or the campaign has no name in it, the
  // message says "You’ve joined this offer".
  const name = visibleCampaigns.getData()?.find(isIt)?.name ?? 'this offer';
  return sendNewest({
    id: `joining ${campaign}`,
    async send() {
      await new APIService(address, {
        method: 'POST',
        queryParams: { campaign },
        service: services.VynEngage,
      }).sendRequest();
      return true as const;
    },
    // Reads the list from the backend again. A campaign that isn't joined gives undefined, not
    // false.
    async find() {
      const joined = (await visibleCampaigns.refetch()).find(isIt);
      return joined?.customerStatus.optIn || undefined;
    },
    onEnd(hasJoined) {
      if (!hasJoined) return;
      // Marks the campaign as joined in the stored list before that list is invalidated.
      visibleCampaigns.updateData((campaigns) =>
        campaigns.map((each) =>
          isIt(each) ? { ...each, customerStatus: { ...each.customerStatus, optIn: true } } : each,
        ),
      );
      visibleCampaigns.invalidate();
    },
    texts: { made: `You’ve joined ${name}`, notMade: `You couldn’t join ${name}. Please try again.` },
  });
}
