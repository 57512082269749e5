/*
 * Shows an offer as a tile, sends an analytics event when it is pressed and then opens the offer
 * with the EMI channels.
 */
import { memo } from 'react';
import { analytics } from '../../../platform/analytics';
import type { OfferCardProps } from '../../../shared/rewards/offers/cards/OfferCardProps';
import { OfferTile } from '../../../shared/rewards/offers/cards/OfferTile';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';

/** Tile of an offer that customers can pay in EMIs without extra cost. */
export const NoCostEmiOffers = memo(function NoCostEmiOffers({ data, navigation }: OfferCardProps) {
  const open = () => {
    const { offerId: visaOfferId, merchantName } = data;
    analytics.event('Action_OfferClicked', { visaOfferId, merchantName, type: 'noCost' });
    openMerchantOffer(navigation, data, offerChannels.emi);
  };
  // Two tiles of 47.5% fill 95% of a row, which leaves 5% for the space between them.
  return <OfferTile data={data} width="47.5%" onPress={open} />;
});
