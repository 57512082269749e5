/*
 * Lays out an offer's text beside a picture of a price tag, on a card 85% as wide as the screen.
 * The data is the plain text itself, and the card has no press of its own.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from './CardProps';
import { TagPicture } from './offerPictures';

/** A brand's offer in full. */
export const BrandOfferDetailsCard = ({ data }: CardProps<string>) => (
  <View style={styles.card}>
    <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
      {data}
    </VynText>
    <View style={styles.side}>
      <TagPicture size={64} />
    </View>
  </View>
);

/**
 * The text takes 65% of the width inside the padding, and the side takes the rest through flex,
 * with the tag centred in it.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.85,
    flexDirection: 'row',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 12,
    backgroundColor: THEME.bg_card_offer,
  },
  text: { width: '65%' },
  side: { flex: 1, alignItems: 'center' },
});
