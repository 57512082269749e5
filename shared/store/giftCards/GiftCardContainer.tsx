import { StyleSheet, View } from 'react-native';
import { textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { getMoney } from '../../../ui/money/getMoney';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** The gift cards that a merchant sells. */
export const GiftCardContainer = ({ storeGiftCards = [] }: { storeGiftCards?: readonly object[] }) => (
  <View style={styles.cards}>
    {storeGiftCards.map((giftCard, index) => {
      const minPrice = amountAt('minPrice', giftCard);
      return (
        <View key={textAt('itemNo', giftCard) ?? index} style={styles.card}>
          <VynText fontStyle="bold" textAlign="left">
            {textAt('name', giftCard) ?? 'Gift card'}
          </VynText>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            {minPrice === undefined ? '' : `Starting from ${getMoney(minPrice, true)}`}
          </VynText>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  cards: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  card: { gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.r, ...CARD },
});
