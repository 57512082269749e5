/*
 * Renders a titled row of cards for eligible transactions, which scrolls sideways.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { EligibleTransaction } from '../../../shared/emi/eligibleTransactions';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import {
  EmiEligibleTransactionCard,
  type EmiEligibleTransactionCardProps,
} from './EmiEligibleTransactionCard';

/**
 * Replaces the card's single transaction with a list and inherits its other props. They reach each
 * card through `...card`, so a new prop of the card needs no change here.
 */
interface EmiEligibleTransactionsProps extends Omit<EmiEligibleTransactionCardProps, 'data'> {
  data: readonly EligibleTransaction[];
  eligibleTransactionHeader: string;
}

export const EmiEligibleTransactions = ({
  data,
  eligibleTransactionHeader,
  ...card
}: EmiEligibleTransactionsProps) => (
  <View style={styles.section}>
    <VynText size="m" fontStyle="semiBold" textAlign="left" accessibilityRole="header" style={styles.title}>
      {eligibleTransactionHeader}
    </VynText>
    <FlatList
      horizontal
      data={data}
      keyExtractor={({ transactionId }) => transactionId}
      renderItem={({ item }) => <EmiEligibleTransactionCard {...card} data={item} />}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
  </View>
);

/**
 * Space on each side of the standard container: a screen of 400 and a container of 360 give 20.
 * The cards get it as padding inside the scrolled content, so the first one lines up with the
 * title, yet the cards can scroll up to the edge of the screen.
 */
const EDGE = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
const styles = StyleSheet.create({
  section: { width: SCREEN_WIDTH, gap: DIMENSIONS.SPACING.s },
  title: { marginHorizontal: EDGE },
  // Leaves space for the shadows of the cards.
  cards: { gap: DIMENSIONS.SPACING.r, paddingHorizontal: EDGE, paddingVertical: DIMENSIONS.SPACING.sm },
});
