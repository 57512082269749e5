/*
 * Renders a tile whose press is logged first and then opens the merchant offers page, with this
 * offer selected among the card offers.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../../ui/theme/THEME';
import { OfferPicture } from '../OfferPicture';
import { offerChannels } from '../offerChannels';
import { countPress, openMerchantOffer } from '../openMerchantOffer';
import type { OfferCardProps } from './OfferCardProps';

/** Shows a new offer as an image without text. */
export const NewlyReleasedOffers = memo(function NewlyReleasedOffers({ data, navigation }: OfferCardProps) {
  // The local `visaOfferId` holds `data.offerId`, the id that `openMerchantOffer` also selects by,
  // not the field `data.visaOfferId`.
  const { offerId: visaOfferId, merchantName, offerTitle } = data;
  const open = () => {
    countPress('Action_OfferClicked', { visaOfferId, merchantName, type: 'newlyReleased' });
    openMerchantOffer(navigation, data, offerChannels.card);
  };
  // The picture gets no label, so the button's label names the offer. If the merchant or the title
  // is missing, the label is the other one alone.
  return (
    <Touchable
      label={[merchantName, offerTitle].filter(Boolean).join(', ') || 'New offer'}
      onPress={open}
      style={styles.tile}
    >
      <OfferPicture url={data.newReleaseBanner} randomImageIndex={data.randomImageIndex} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tile: {
    width: SCREEN_WIDTH * 0.41,
    height: 210,
    overflow: 'hidden',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
