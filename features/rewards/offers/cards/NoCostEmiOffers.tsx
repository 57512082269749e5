/*
 * Shows an offer as a tile and opens it when pressed. The press is first logged with the type
 * `noCost`, which tells it apart from the `bankEmi` presses of the tile with durations.
 */
import { memo } from 'react';
import { analytics } from '../../../../platform/analytics';
import { offerChannels } from '../offerChannels';
import { openMerchantOffer } from '../openMerchantOffer';
import type { OfferCardProps } from './OfferCardProps';
import { OfferTile } from './OfferTile';

/** An offer that can be paid in parts without interest. */
export const NoCostEmiOffers = memo(function NoCostEmiOffers({ data, index, navigation }: OfferCardProps) {
  const open = () => {
    const { offerId: visaOfferId, merchantName } = data;
    analytics.event('Action_OfferClicked', { visaOfferId, merchantName, type: 'noCost' });
    openMerchantOffer(navigation, data, index, offerChannels.emi);
  };
  return <OfferTile data={data} width="47.5%" onPress={open} />;
});
