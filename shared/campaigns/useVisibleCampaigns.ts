import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useCampaignStore } from './useCampaignStore';
import { visibleCampaigns } from './visibleCampaigns';

/** Asks for the campaigns each time a page shows them, and tells the campaigns' own pages. */
export function useVisibleCampaigns(): void {
  useFocusEffect(() => {
    let isInFront = true;
    // Under another page a late answer would change which campaign that one is about.
    visibleCampaigns.readAgain().then(
      (visibleCampaignData) => isInFront && useCampaignStore.setState({ visibleCampaignData }),
      () => isInFront && useCampaignStore.getState().resetCampaignStore(),
    );
    return () => {
      isInFront = false;
    };
  });
}
