/*
 * Draws a horizontal row of identical cards with a short bar below it. It takes no props and reads
 * no query: name and amount are constants in `TransactionContainer`, and the row depends only on
 * the length of `cards`.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ShadowBox } from './ShadowBox';

/**
 * Half of this height is the corner radius of the bar, which gives it round ends. The bar is a
 * plain view and doesn't follow the scrolling.
 */
const INDICATOR_HEIGHT = 4;
const INDICATOR_WIDTH = 70;
const EMI_SPACING = { s: 5, m: 10, l: 15, xl: 20 };

/**
 * The numbers only set how many cards there are and serve as their keys; `renderItem` ignores
 * them.
 */
const cards = [0, 1, 2, 3, 4, 5];

/** Demo of a list of eligible transactions with sample data. The buttons do nothing. */
export const EligibleTransactionList = () => (
  <View>
    <VynText size="s" fontStyle="bold" textAlign="left" style={styles.title}>
      Eligible Transactions
    </VynText>
    <FlatList
      horizontal
      data={cards}
      keyExtractor={(id) => `Key_${id}`}
      renderItem={() => <TransactionContainer />}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
    <View style={styles.indicator} />
  </View>
);

/**
 * Logo, texts and button share the height in the ratio 1.75 : 2.25 : 1, so they get 35%, 45% and
 * 20% of what padding and gaps leave.
 */
const TransactionContainer = () => (
  <ShadowBox style={styles.card}>
    <ShadowBox style={styles.logo} />
    <View style={styles.texts}>
      <VynText size="s" fontStyle="semiBold" numberOfLines={1}>
        Sahyadri Books
      </VynText>
      <MoneyComp amount={100} size="m" />
    </View>
    <View style={styles.button}>
      <VynText color="white">Convert</VynText>
    </View>
  </ShadowBox>
);

/**
 * On a screen of 400, a card is 400 × 0.85 × 0.45 = 153 wide and, with its aspect ratio of 0.7,
 * about 219 high. The side padding of 0.075 is half of what the title's 0.85 leaves, so the first
 * card starts level with the title.
 */
const styles = StyleSheet.create({
  title: { width: SCREEN_WIDTH * 0.85, alignSelf: 'center' },
  cards: { gap: EMI_SPACING.l, paddingHorizontal: SCREEN_WIDTH * 0.075, paddingVertical: EMI_SPACING.m },
  card: {
    width: SCREEN_WIDTH * 0.85 * 0.45,
    aspectRatio: 0.7,
    gap: EMI_SPACING.m,
    padding: EMI_SPACING.m,
    borderRadius: EMI_SPACING.l,
    backgroundColor: THEME.bg_white,
  },
  logo: {
    flex: 1.75,
    aspectRatio: 1,
    alignSelf: 'center',
    borderRadius: EMI_SPACING.l,
    backgroundColor: THEME.bg_white,
  },
  texts: { flex: 2.25, alignItems: 'center', justifyContent: 'center', gap: EMI_SPACING.s },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: THEME.waitlist_blue,
  },
  indicator: {
    width: INDICATOR_WIDTH,
    height: INDICATOR_HEIGHT,
    alignSelf: 'center',
    marginTop: EMI_SPACING.xl,
    borderRadius: INDICATOR_HEIGHT / 2,
    backgroundColor: THEME.bg_less_prone,
  },
});
