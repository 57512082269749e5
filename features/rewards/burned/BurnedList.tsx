/*
 * Renders the given rows as a virtualized list under a title that scrolls along with them. It
 * neither loads nor filters, and an empty array would leave just the title, so callers handle that
 * case themselves. Rows are keyed by position, which means that equal payments can't clash.
 */
import { FlatList, StyleSheet } from 'react-native';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HistoryEntry } from '../history/HistoryEntry';
import type { HistoryRow } from '../history/HistoryRow';

/** Lists payments for which the customer has used reward points. */
export const BurnedList = ({ rows }: { rows: readonly HistoryRow[] }) => (
  <FlatList
    data={rows}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => <HistoryEntry row={item} icon="receipt" />}
    initialNumToRender={15}
    bounces={false}
    keyboardShouldPersistTaps="handled"
    ListHeaderComponent={
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        Transactions
      </VynText>
    }
    ItemSeparatorComponent={ItemSeparator}
    contentContainerStyle={styles.list}
  />
);

/**
 * The bottom padding belongs to the scrolled content, so the last row can move clear of the lower
 * edge.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.xl },
  title: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', paddingBottom: DIMENSIONS.SPACING.sm },
});
