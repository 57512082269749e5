/*
 * Shows a drawer with a scrolling picker of spend categories and hands the pressed category to the
 * caller. The component keeps no state: the caller controls the visibility, supplies the list and
 * decides what follows a choice. A press only calls `setCategorySelected` and not `close`, so the
 * caller has to hide the drawer after a choice if it should disappear.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollPicker } from '../../../ui/forms/ScrollPicker';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BudgetCategory } from './budgetCategories';

interface CategoryBudgetModalProps {
  isVisible: boolean;
  close: () => void;
  onHidden: () => void;
  data: readonly BudgetCategory[];
  /**
   * Receives the whole category, so the caller gets the code together with the name that the row
   * shows.
   */
  setCategorySelected: (category: BudgetCategory) => void;
}

export const CategoryBudgetModal = ({
  isVisible,
  close,
  onHidden,
  data,
  setCategorySelected,
}: CategoryBudgetModalProps) => (
  <Drawer isVisible={isVisible} closeModal={close} onHidden={onHidden} propagateSwipe label="Select Category">
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="r" fontStyle="semiBold" accessibilityRole="header">
        Select Category
      </VynText>
      <ScrollPicker
        label="Category"
        dataSource={data}
        selectedIndex={1}
        itemHeight={60}
        labelOf={({ name }) => name}
        renderItem={({ name }) => (
          <VynText size="r" fontStyle="semiBold" numberOfLines={1}>
            {name}
          </VynText>
        )}
        onPress={setCategorySelected}
      />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
});
