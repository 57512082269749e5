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

/** All of it anew. */
export function refreshOffers(): void {
  for (const query of [...queries, visibleCampaigns]) {
    query.invalidate();
    query.fetchIfNeeded();
  }
  useTickingDealStore.getState().fetchTickingDeal();
}

const VISITED = 'isDashboardVisited';

/** A journey that was opened for the first time changes what the backend offers. */
async function refreshAfterFirstJourney(): Promise<void> {
  if ((await keyValueStore.get(VISITED).catch(() => null)) !== 'oneTime') return;
  refreshOffers();
  await keyValueStore.set(VISITED, 'yesbhai').catch(() => {});
}

/** What the tab asks for each time it shows. */
export function useOffersTab(): void {
  useFocusEffect(() => {
    analytics.event('Page_OffersScreen');
    visibleCampaigns.invalidate();
    for (const query of [...queries, visibleCampaigns]) query.fetchIfNeeded();
    // A customer who is back here no longer waits for the deal that was open.
    useTickingDealStore.getState().cancelRequest();
    useTickingDealStore.getState().fetchTickingDeal();
    refreshAfterFirstJourney();
  });
}
