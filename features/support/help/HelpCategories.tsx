/*
 * Card with one row per help category: logo, name, optional subtext and an arrow. Categories that
 * don't apply to this customer are filtered out first. A press on a row records the category in
 * the shared `HelpCategoryState`, logs the press and opens the category page with the ID as
 * parameter.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isMigrationOffer } from '../../../core/session/migrationOffer';
import { migrationData } from '../../../shared/fd/migrationData';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { FaqCategory } from './faq';
import { HelpCategoryState } from './HelpCategoryState';
import { HelpLogo } from './HelpLogo';

/**
 * Returns true if a help category is shown. The category about moving to another card is only shown to customers who
 * were offered this move.
 */
const isShown = ({ id }: FaqCategory) =>
  id !== String(migrationData.helpSection.MIGRATION) || isMigrationOffer();

export function HelpCategories({ categories }: { categories: readonly FaqCategory[] }) {
  const navigation = useNavigation();
  const open = ({ id, name, section }: FaqCategory) => {
    // Written before navigating, so the selection is already in place when the next page opens. A
    // category without sections gets an empty list of questions, not null.
    Object.assign(HelpCategoryState, {
      selectedCategoryId: id,
      selectedCategoryName: name,
      selectedCategoryQuestions: section[0]?.question ?? [],
    });
    EventLogger.actionEvent({
      action: 'helpCategoryClick',
      pageName: 'CustomerSupport',
      categoryId: id,
      categoryName: name,
    });
    // Only the ID is passed on; `NewCategoryScreen` finds the category by it in the loaded help
    // data.
    navigation.navigate('NewCategoryScreen', { id });
  };
  // Filtering comes before `map`, so `index` counts visible rows only. If the first category is
  // hidden, the second one gets index 0 and correctly has no dividing line above it.
  return (
    <View style={styles.card}>
      {categories.filter(isShown).map((category, index) => (
        <Touchable
          key={category.id}
          onPress={() => open(category)}
          style={[styles.row, index > 0 && styles.parted]}
        >
          <HelpLogo url={category.logo_url} size={38} />
          <View style={styles.texts}>
            <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
              {category.name}
            </VynText>
            {category.sub_text !== '' && (
              <VynText size="xxs" color="inactive" textAlign="left" numberOfLines={2}>
                {category.sub_text}
              </VynText>
            )}
          </View>
          <Icon name="chevron-right" size={20} color={THEME.text_gray} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * `PANEL_STYLE` is spread last, so its values win over the ones above it if both set the same
 * property. The texts take the free width, which keeps the arrows aligned at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  parted: { borderTopWidth: 1, borderTopColor: THEME.divider_grey },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
