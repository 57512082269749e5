/*
 * Draws an offer as a card with a picture, a logo, texts and a separate share button. A press on
 * the card counts the click and opens the offer with the channels that belong to the card's list.
 * The logo and the share button are positioned from the constants near the end, so they move along
 * if the picture's height changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { OfferCardProps } from '../../../shared/rewards/offers/cards/OfferCardProps';
import { OfferPicture } from '../../../shared/rewards/offers/OfferPicture';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { countPress, openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';
import { QuorvelShare } from '../../../shared/sharing/QuorvelShare';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

interface MerchantOffersProps extends OfferCardProps {
  /**
   * List that contains this offer. When the customer presses the offer, the other offers of this list open too.
   * Undefined for offers of the card network.
   */
  type?: 'offers' | 'emi';
}

/**
 * Maps the list to the channels whose offers open together. For example, "offers" gives
 * `VISA,QUORVEL_OFFERS`.
 */
const channelsOf = { offers: offerChannels.card, emi: offerChannels.emi };

/** Card of a single offer. The name is misleading: this isn't a list of offers. */
export const MerchantOffers = memo(function MerchantOffers({ data, navigation, type }: MerchantOffersProps) {
  const { merchantName, offerTitle, expiryDate } = data;
  // A missing date stays undefined, and the label is left out for any falsy result, so an
  // unreadable date such as "soon" shows no "Valid till". The date `2025-03-05` becomes "Mar 05,
  // 2025".
  const until = expiryDate && getFormattedDate({ date: expiryDate, format: 'MMM DD, YYYY' });
  const open = () => {
    const channels = type ? channelsOf[type] : offerChannels.network;
    // The event and the opened page get the same channels, so the click is counted for the list
    // that opens.
    countPress('Action_OfferClicked', { visaOfferId: data.offerId, merchantName, type: channels });
    openMerchantOffer(navigation, data, channels);
  };
  // The label joins the name and title that exist: "Shopz" without a title, and "Offer" if both
  // are missing. The share button is a sibling of the large touchable, not a child, so sharing
  // doesn't also open the offer. A failed share is only reported, and the customer sees no message
  // from this card.
  return (
    <View style={styles.card}>
      <Touchable label={[merchantName, offerTitle].filter(Boolean).join(', ') || 'Offer'} onPress={open}>
        <View style={styles.picture}>
          <OfferPicture url={data.bannerUrl} randomImageIndex={data.randomImageIndex} />
          {data.sameEmiPrice && <Chip text="Same Price EMI" style={styles.flag} />}
          {until ? <Chip text={`Valid till ${until}`} style={styles.until} /> : null}
        </View>
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={1} style={styles.name}>
            {merchantName ?? 'Offer'}
          </VynText>
          {offerTitle ? (
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={2}>
              {offerTitle}
            </VynText>
          ) : null}
        </View>
        <View style={styles.logo}>
          <VynStoreImage uri={data.logUrl} containerStyle={styles.logoPicture} />
        </View>
      </Touchable>
      <Touchable
        label={`Share this offer from ${merchantName ?? 'the merchant'}`}
        onPress={() => new QuorvelShare().offerShare(data).catch(sendErrorToFirebase)}
        style={styles.share}
      >
        <Icon name="share" size={20} color={THEME.bg_button} />
      </Touchable>
    </View>
  );
});

/**
 * Small label on the picture. It is positioned absolutely, so the caller's `style` must give its
 * corner.
 */
const Chip = ({ text, style }: { text: string; style: object }) => (
  <View style={[styles.chip, style]}>
    <VynText size="xxxs" fontStyle="semiBold">
      {text}
    </VynText>
  </View>
);

/**
 * Height of the card, whatever the length of its texts. To fit, the name is cut to one line and
 * the title to two.
 */
export const OFFER_HEIGHT = 210;
const PICTURE = 122;
/**
 * Outer size of the logo's box: a picture of 44 plus 4 of padding on each side. Its top is at 122
 * - 26 = 96, so the lower edge of the offer's picture runs through its middle.
 */
const LOGO = 52;
const styles = StyleSheet.create({
  card: { width: '85%', height: OFFER_HEIGHT, alignSelf: 'center', ...PANEL_STYLE },
  picture: {
    height: PICTURE,
    overflow: 'hidden',
    borderTopLeftRadius: PANEL_STYLE.borderRadius,
    borderTopRightRadius: PANEL_STYLE.borderRadius,
  },
  chip: {
    position: 'absolute',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
  },
  flag: { top: DIMENSIONS.SPACING.sm, left: DIMENSIONS.SPACING.sm },
  until: { right: DIMENSIONS.SPACING.sm, bottom: DIMENSIONS.SPACING.s },
  logo: {
    position: 'absolute',
    top: PICTURE - LOGO / 2,
    left: DIMENSIONS.SPACING.r,
    padding: 4,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  logoPicture: { width: LOGO - 8, height: LOGO - 8, borderRadius: 10 },
  texts: { paddingHorizontal: DIMENSIONS.SPACING.r, paddingTop: 12, gap: 6 },
  name: { marginLeft: LOGO + DIMENSIONS.SPACING.s, marginRight: MIN_TOUCH_SIZE - DIMENSIONS.SPACING.s },
  share: {
    position: 'absolute',
    top: PICTURE,
    right: DIMENSIONS.SPACING.xs,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
