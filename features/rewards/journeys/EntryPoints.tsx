import { useState } from 'react';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { WrapperEntry } from './WrapperEntry';

/**
 * Maximum number of refetches after the countdown to a campaign has ended. Each refetch checks whether the campaign has
 * started.
 */
const MAX_REFETCHES = 2;

/** Section of the rewards tab with the campaigns that the customer hasn't joined yet. */
export function EntryPoints({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const campaigns = visibleCampaigns.useData((state) => state.data) ?? [];
  const [refetches, setRefetches] = useState(0);
  const refetchCampaigns = async () => {
    if (refetches >= MAX_REFETCHES) return;
    visibleCampaigns.invalidate();
    await visibleCampaigns.fetchIfNeeded();
    setRefetches(refetches + 1);
  };
  return campaigns.map((data) => (
    <WrapperEntry
      key={data.campaignUUId}
      data={data}
      navigation={navigation}
      refetches={refetches}
      onStart={refetchCampaigns}
    />
  ));
}
