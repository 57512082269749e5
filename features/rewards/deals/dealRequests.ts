import { recordValidator, required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { dealOf } from '../../../shared/rewards/deals/TickingDeal';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';

const idsOfCurrentDeal = () => {
  const { offerUuid, enterpriseId } = useTickingDealStore.getState().currentDeal ?? {};
  return {
    offerUuid: required(offerUuid, 'id of the deal'),
    enterpriseId: required(enterpriseId, 'id of the merchant'),
  };
};

/**
 * Fetches the details of the current deal and updates the deal in the store. Values that are missing in the response
 * stay unchanged in the store.
 */
export async function fetchOfferDetails(): Promise<Record<string, unknown>> {
  const { offerUuid, enterpriseId } = idsOfCurrentDeal();
  const path = [offerUuid, enterpriseId].map((id) => `/${encodeURIComponent(id)}`).join('');
  const details = await new APIService(API_URLS.getDealDetails + path, {
    service: services.TickingDeal,
    validator: recordValidator,
  }).sendRequest();
  const { currentDeal } = useTickingDealStore.getState();
  // Leaves the store unchanged if the customer has opened another deal meanwhile.
  if (currentDeal?.offerUuid !== offerUuid) return details;
  const received = Object.entries(dealOf(details)).filter(([, value]) => value !== undefined);
  useTickingDealStore.setState({
    currentDeal: {
      ...currentDeal,
      ...Object.fromEntries(received),
      customerOfferId: stringAt('customerOfferId', details),
      actionButton: objectAt('metaData.data.actionButton', details),
    },
  });
  return details;
}

export const activateDeal = () =>
  new APIService(API_URLS.activateDeal, {
    method: 'POST',
    body: idsOfCurrentDeal(),
    service: services.TickingDeal,
  }).sendRequest();
