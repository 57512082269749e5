import { useState } from 'react';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { WrapperEntry } from './WrapperEntry';

/** How often the backend is asked again whether an announced journey has begun. */
const MAX_REFETCHES = 2;

/** The journeys that the customer may join. */
export function EntryPoints({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const campaigns = visibleCampaigns.use((state) => state.data) ?? [];
  const [asked, setAsked] = useState(0);
  const askAgain = async () => {
    if (asked >= MAX_REFETCHES) return;
    visibleCampaigns.invalidate();
    await visibleCampaigns.fetchIfNeeded();
    setAsked(asked + 1);
  };
  return campaigns.map((data) => (
    <WrapperEntry
      key={data.campaignUUId}
      data={data}
      navigation={navigation}
      asked={asked}
      onStart={askAgain}
    />
  ));
}
