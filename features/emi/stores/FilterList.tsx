/*
 * Shows the store categories as a horizontal row of chips, of which at most one is chosen. The
 * choice isn't kept here but in the shared `AROUND_YOU_FILTER_DATA.storeFilter`, which the
 * component observes.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useObserved } from '../../../core/records/observable';
import { AROUND_YOU_FILTER_DATA } from '../../../shared/nearby/AROUND_YOU_FILTER_DATA';
import { emiStore } from '../../../shared/nearby/emiStore';
import { Chip } from '../../../ui/forms/Chip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** Filters the stores by category. Another press on the selected category removes the filter. */
export function FilterList({ onChange }: { onChange: () => void }) {
  const chosen = useObserved(() => AROUND_YOU_FILTER_DATA.storeFilter);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {emiStore.map(({ code, title }) => (
        <Chip
          key={code}
          role="radio"
          title={title}
          isSelected={code === chosen}
          onPress={() => {
            // The filter must be set before `onChange` runs, because the callback gets no argument
            // and has to read the new category from the shared data. Null means no filter.
            AROUND_YOU_FILTER_DATA.storeFilter = code === chosen ? null : code;
            onChange();
          }}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The padding lines the first chip up with the page's column: a screen of 400 and a container of
 * 360 give 20 on each side.
 */
const styles = StyleSheet.create({
  chips: { gap: DIMENSIONS.SPACING.s, paddingHorizontal: (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2 },
});
