/*
 * Shows a fixed row of cards with benefits under a common title. The texts and colours come from
 * `cards`, and the position in that list decides which corners are rounded.
 */
import { StyleSheet, View } from 'react-native';
import { TitleComponent } from '../../../shared/decision/offer/TitleComponent';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * `title` is the React key and has to be unique. Without `hasCoin`, no coin is drawn before the
 * value.
 */
const cards = [
  {
    title: 'Earn',
    value: '5X',
    hasCoin: true,
    description: 'Reward points on spends',
    backgroundColor: THEME.bg_card_green,
  },
  {
    title: 'Create FD of',
    value: '₹ 50,000',
    description: 'Get Metal Credit Card',
    backgroundColor: THEME.bg_card_yellow,
  },
  {
    title: 'Withdraw',
    value: 'FD',
    description: 'Anytime, No lock-in period',
    backgroundColor: THEME.bg_card_violet,
  },
];

/**
 * Cards 0 and 2 get the `even` corners and card 1 the mirrored `odd` ones. A value that is too
 * wide for its card shrinks to fit on one line instead of wrapping.
 */
export const OfferCards = () => (
  <View style={styles.block}>
    <TitleComponent text="You also get" />
    <View style={styles.row}>
      {cards.map(({ title, value, hasCoin, description, backgroundColor }, index) => (
        <View key={title} style={[styles.card, index % 2 ? styles.odd : styles.even, { backgroundColor }]}>
          <VynText size="xxs">{title}</VynText>
          <View style={styles.value}>
            {hasCoin && <Coin size={18} />}
            <VynText size="m" fontStyle="bold" numberOfLines={1} adjustsFontSizeToFit>
              {value}
            </VynText>
          </View>
          <VynText size="xxxs" color={THEME.text_body_main}>
            {description}
          </VynText>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Three cards take 3 * 0.28 = 84% of the screen width, and the gaps come on top. A fourth card
 * would not fit, as the row doesn't wrap.
 */
const styles = StyleSheet.create({
  block: { gap: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
  card: {
    width: SCREEN_WIDTH * 0.28,
    minHeight: 132,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: DIMENSIONS.SPACING.s,
  },
  even: { borderTopLeftRadius: 28, borderBottomRightRadius: 28 },
  odd: { borderTopRightRadius: 28, borderBottomLeftRadius: 28 },
  value: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
