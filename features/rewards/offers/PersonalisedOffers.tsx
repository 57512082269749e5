/*
 * Draws a compact card with the merchant's logo, name and short title. A press logs the merchant's
 * name first and then opens the offer with the card channels, not the EMI ones. The name falls
 * back to "Offer", and the line with the short title is left out if the title is missing or empty.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { OfferCardProps } from '../../../shared/rewards/offers/cards/OfferCardProps';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

/** Card of a single offer that matches the customer's earlier purchases. */
export const PersonalisedOffers = memo(function PersonalisedOffers({ data, navigation }: OfferCardProps) {
  const { merchantName, offerShortTitle } = data;
  const open = () => {
    EventLogger.actionEvent({ action: 'RecommendedOffers_Clicked', pageName: 'Buttons', merchantName });
    openMerchantOffer(navigation, data, offerChannels.card);
  };
  return (
    <Touchable onPress={open} style={styles.chip}>
      <VynStoreImage uri={data.logUrl} containerStyle={styles.logo} />
      <View style={styles.texts}>
        <VynText size="xxs" fontStyle="bold" textAlign="left" numberOfLines={1}>
          {merchantName ?? 'Offer'}
        </VynText>
        {offerShortTitle ? (
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={1}>
            {offerShortTitle}
          </VynText>
        ) : null}
      </View>
    </Touchable>
  );
});

/**
 * The card can't grow beyond the container's width. `flexShrink` lets the texts give way beside
 * the logo, so a long name is cut to its single line rather than running over the card's edge.
 */
const styles = StyleSheet.create({
  chip: {
    maxWidth: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.s,
    paddingRight: DIMENSIONS.SPACING.r,
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  logo: { width: 40, height: 40, borderRadius: 10 },
  texts: { flexShrink: 1 },
});
