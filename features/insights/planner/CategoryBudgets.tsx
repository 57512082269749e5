/*
 * Shows a card with the customer's category limits, one `CategoryBudgetTile` for each. If there
 * are limits, the button for another one only appears when `onAdd` is given. If there are none, an
 * invitation with its own button takes the place of the list. The component keeps no state and
 * leaves adding and editing to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BudgetLimit } from '../budget/BudgetRecord';
import { CategoryBudgetTile } from './CategoryBudgetTile';

interface CategoryBudgetsProps {
  limits: readonly BudgetLimit[];
  /** Called when the customer wants to add a limit. Undefined if every spend category has a limit. */
  onAdd?: () => void;
  /**
   * Gets the same object that the tile was rendered from, so the caller doesn't need to find the
   * limit by its id, which may be missing.
   */
  onEdit: (limit: BudgetLimit) => void;
}

/**
 * A limit without an id gets its place in the list as its key. Such a key belongs to the position
 * and not to the limit, so state added to the tile could move to another limit when the list
 * changes.
 */
export function CategoryBudgets({ limits, onAdd, onEdit }: CategoryBudgetsProps) {
  return (
    <View style={styles.card}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        Categories
      </VynText>
      {limits.map((limit, place) => (
        <CategoryBudgetTile key={limit.id ?? place} limit={limit} onEdit={() => onEdit(limit)} />
      ))}
      {limits.length > 0 ? (
        onAdd && <VynButton text="Add another Budget category" width="100%" onPress={onAdd} />
      ) : (
        <View style={styles.none}>
          <RoundIcon name="tune" size={96} />
          <VynText fontStyle="bold">Set budget for spend categories</VynText>
          <VynText size="xxs" color={THEME.text_body_main}>
            Plan monthly spends on categories like shopping, food & dining, groceries etc
          </VynText>
          <VynButton text="Add Category Budget" width={180} height={35} onPress={onAdd} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.m,
    padding: DIMENSIONS.SPACING.r,
  },
  none: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
