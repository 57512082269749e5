import { services } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { makeChange } from '../../core/requests/makeChange';
import { visibleCampaigns } from './visibleCampaigns';

/** `error`: why the customer takes no part, as far as the company has said. */
export type Joining = { hasJoined: true } | { hasJoined: false; error: unknown };

/** Takes the customer into a campaign. Where the answer is lost, the company's list tells whether they are in it. */
export async function joinCampaign(
  campaign: string,
  address = `${API_URLS.getCampaignResult}/campaign/opt-in`,
): Promise<Joining> {
  const outcome = await makeChange(
    () =>
      new APIService(address, {
        method: 'POST',
        queryParams: { campaign },
        service: services.VynEngage,
      }).sendRequest(),
    async () => {
      const campaigns = await visibleCampaigns.readAgain();
      return campaigns.some((each) => each.campaignUUId === campaign && each.customerStatus.optIn);
    },
  );
  if (outcome.is === 'refused') return { hasJoined: false, error: outcome.error };
  if (outcome.is === 'unknown' && !outcome.holds) return { hasJoined: false, error: 'no answer' };
  visibleCampaigns.change((campaigns) =>
    campaigns.map((each) =>
      each.campaignUUId === campaign
        ? { ...each, customerStatus: { ...each.customerStatus, optIn: true } }
        : each,
    ),
  );
  visibleCampaigns.markOld();
  return { hasJoined: true };
}
