import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { keyValueStore } from '../../../platform/keyValueStore';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import {
  cardOffers,
  personalisedOffers,
  topCustomerOffers,
} from '../../../shared/rewards/offers/offerQueries';

const queries = [prizeCampaigns, cardOffers, topCustomerOffers, personalisedOffers];

/** Refetches all offers and campaigns, for example after pull to refresh. */
export function refreshOffers(): void {
  for (const query of [...queries, visibleCampaigns]) {
    query.invalidate();
    query.fetchIfNeeded();
  }
  useTickingDealStore.getState().fetchTickingDeal();
}

const VISITED = 'isDashboardVisited';

/**
 * Refetches the offers after the customer's first visit to a journey campaign, because the backend then returns other
 * offers.
 */
async function refreshAfterFirstJourney(): Promise<void> {
  if ((await keyValueStore.get(VISITED).catch(() => null)) !== 'oneTime') return;
  refreshOffers();
  await keyValueStore.set(VISITED, 'yesbhai').catch(() => {});
}

/** Loads the offers and campaigns each time the offers tab is shown. */
export function useOffersTab(): void {
  useFocusEffect(() => {
    analytics.event('Page_OffersScreen');
    visibleCampaigns.invalidate();
    for (const query of [...queries, visibleCampaigns]) query.fetchIfNeeded();
    // Stops polling the status of the last deal, because the customer has left the deal's page.
    useTickingDealStore.getState().cancelRequest();
    useTickingDealStore.getState().fetchTickingDeal();
    refreshAfterFirstJourney();
  });
}
