import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { keyValueStore } from '../../../platform/keyValueStore';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { festivals } from '../../../shared/rewards/exclusives/festivals';
import {
  cardOffers,
  personalisedOffers,
  topCustomerOffers,
} from '../../../shared/rewards/offers/offerQueries';

const queries = [festivals, cardOffers, topCustomerOffers, personalisedOffers];

/** Refetches all data of the offers tab. */
export function refreshOffers(): void {
  for (const query of [...queries, visibleCampaigns]) {
    query.invalidate();
    query.fetchIfNeeded();
  }
  useTickingDealStore.getState().fetchTickingDeal();
}

const VISITED = 'isDashboardVisited';

/**
 * Refetches the offers once after the customer has opened their first campaign, because the campaign changes the
 * offers.
 */
async function refreshAfterFirstJourney(): Promise<void> {
  if ((await keyValueStore.get(VISITED).catch(() => null)) !== 'oneTime') return;
  refreshOffers();
  await keyValueStore.set(VISITED, 'yesbhai').catch(() => {});
}

/** Fetches the data of the offers tab each time the tab is shown. */
export function useOffersTab(): void {
  useFocusEffect(() => {
    analytics.event('Page_OffersScreen');
    visibleCampaigns.invalidate();
    for (const query of [...queries, visibleCampaigns]) query.fetchIfNeeded();
    // Stops waiting for the result of a deal after the customer has returned to the offers.
    useTickingDealStore.getState().cancelRequest();
    useTickingDealStore.getState().fetchTickingDeal();
    refreshAfterFirstJourney();
  });
}
