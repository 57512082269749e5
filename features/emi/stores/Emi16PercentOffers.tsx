/*
 * Shows an offer tile with a caption about EMI tenures and opens the merchant's offer when
 * pressed. The caption is built from the first and the last tenure of the first instalment plan,
 * so the tenures must come sorted. Without plans the tile still works, but has no caption.
 */
import { memo } from 'react';
import { arrayAt, numberAt } from '../../../core/helpers/lookups';
import { analytics } from '../../../platform/analytics';
import type { OfferCardProps } from '../../../shared/rewards/offers/cards/OfferCardProps';
import { OfferTile } from '../../../shared/rewards/offers/cards/OfferTile';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';
import { VynText } from '../../../ui/VynText';

interface Emi16PercentOffersProps extends OfferCardProps {
  /** EMI plans of the customer's card. Undefined while they are loading. */
  emiChargesData?: unknown;
}

/** Shows an EMI offer of a top store, with the shortest and the longest tenure. */
export const Emi16PercentOffers = memo(function Emi16PercentOffers({
  data,
  navigation,
  emiChargesData,
}: Emi16PercentOffersProps) {
  const plan = 'installment[0].tenures';
  // Falls back to a length of 0 if there is no list, so `last` is -1 and the caption is left out.
  // Tenures of [3, 6, 12] give `last` = 2 and "EMIs for 3 to 12 months"; [6] gives "EMIs for 6
  // months".
  const last = (arrayAt(plan, emiChargesData)?.length ?? 0) - 1;
  const [from, to] = [0, last].map((place) => numberAt(`${plan}[${place}]`, emiChargesData));
  const open = () => {
    const { offerId: visaOfferId, merchantName } = data;
    analytics.event('Action_OfferClicked', { visaOfferId, merchantName, type: 'bankEmi' });
    openMerchantOffer(navigation, data, offerChannels.bankEmi);
  };
  return (
    <OfferTile data={data} width="47.5%" onPress={open}>
      {from !== undefined && to !== undefined && (
        <VynText size="xxs" fontStyle="semiBold" textAlign="left" color="primary">
          {from === to ? `EMIs for ${from} months` : `EMIs for ${from} to ${to} months`}
        </VynText>
      )}
    </OfferTile>
  );
});
