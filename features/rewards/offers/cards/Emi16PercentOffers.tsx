/*
 * Shows an offer as a tile with the range of months over which it can be paid. The range comes
 * from `emiChargesData`, not from the offer, so the tile has no range until that data arrives.
 */
import { memo } from 'react';
import { listAt, numberAt } from '../../../../core/helpers/lookups';
import { analytics } from '../../../../platform/analytics';
import { VynText } from '../../../../ui/VynText';
import { offerChannels } from '../offerChannels';
import { openMerchantOffer } from '../openMerchantOffer';
import type { OfferCardProps } from './OfferCardProps';
import { OfferTile } from './OfferTile';

interface Emi16PercentOffersProps extends OfferCardProps {
  /** The plans of the customer's card, once they are known. */
  emiChargesData?: unknown;
}

/** A purchase at a top store that can be paid in parts, and over how many months. */
export const Emi16PercentOffers = memo(function Emi16PercentOffers({
  data,
  index,
  navigation,
  emiChargesData,
}: Emi16PercentOffersProps) {
  const plan = 'installment[0].tenures';
  // For the durations 3, 6 and 12, `last` is 2 and the text is "3 to 12 months"; a single 6 gives
  // "6 months". The list isn't sorted here, so the range reads correctly only if it arrives in
  // ascending order. Without a list, `last` is -1.
  const last = (listAt(plan, emiChargesData)?.length ?? 0) - 1;
  const [from, to] = [0, last].map((place) => numberAt(`${plan}[${place}]`, emiChargesData));
  const open = () => {
    const { offerId: visaOfferId, merchantName } = data;
    analytics.event('Action_OfferClicked', { visaOfferId, merchantName, type: 'bankEmi' });
    openMerchantOffer(navigation, data, index, offerChannels.emi);
  };
  return (
    <OfferTile data={data} width="47.5%" onPress={open}>
      {from !== undefined && to !== undefined && (
        <VynText size="xxs" fontStyle="semiBold" textAlign="left" color="primary">
          {from === to ? `${from} months` : `${from} to ${to} months`}
        </VynText>
      )}
    </OfferTile>
  );
});
