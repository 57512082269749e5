/*
 * Lists the capped categories as a wrapping grid of icons, above a heading, a fixed explanation
 * and a button. The component has no state of its own: the parent holds the visibility and passes
 * the names in.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ExclusiveFiveXCategoryModalProps {
  isVisible: boolean;
  /**
   * Runs both when the drawer asks to be closed and when the customer presses "Okay". It must make
   * the parent set `isVisible` to false, because nothing in here hides the sheet.
   */
  close: () => void;
  /**
   * Each name is also the React key of its icon, so a name must not occur twice. If the list is
   * empty, the whole grid is left out, so that its gap doesn't remain above the heading.
   */
  maxPointsCappedCategories: readonly string[];
}

/** Bottom sheet with the spending categories in which the reward points are capped. */
export const ExclusiveFiveXCategoryModal = ({
  isVisible,
  close,
  maxPointsCappedCategories,
}: ExclusiveFiveXCategoryModalProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Exclusive Categories!">
    <DrawerMarker />
    <View style={styles.content}>
      {maxPointsCappedCategories.length > 0 && (
        <View style={styles.categories}>
          {maxPointsCappedCategories.map((category) => (
            <View key={category} style={styles.category}>
              <CategoryIcon category={category} />
              <VynText size="xxxs">{category}</VynText>
            </View>
          ))}
        </View>
      )}
      <VynText size="s" fontStyle="bold" accessibilityRole="header">
        Exclusive Categories!
      </VynText>
      <VynText color={THEME.text_body_main}>
        Rewards are capped for select categories, while others offer unlimited earning potential
      </VynText>
      <VynButton text="Okay" onPress={close} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  categories: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  category: { width: 72, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
