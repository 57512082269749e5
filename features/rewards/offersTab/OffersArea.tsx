/*
 * Reads the applied filters from the `useOfferFilters` store and sends each change straight back
 * to it, without the separate "Apply" step of the filter sheet. The switch stands for the `'EMI'`
 * entry in `more`, and each selected category gets a chip that removes it. Other entries in `more`
 * have no control here.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { Offer } from '../../../shared/rewards/offers/Offer';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import { FilterChip } from './FilterChip';
import { TopBrands } from './TopBrands';
import { useOfferFilters } from './useOfferFilters';

interface OffersAreaProps {
  offers: readonly Offer[];
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Shows the part of the offers tab above the list of offers: well-known brands, a switch for offers with EMIs, and the
 * selected categories.
 */
export function OffersArea({ offers, navigation }: OffersAreaProps) {
  // Removing a chip applies the remaining categories together with the unchanged `more`. With
  // `['Food', 'Travel']` selected, a press on "Food" applies `['Travel']`. The row of chips is
  // left out when no category is selected, because even an empty row would add a gap to the
  // column.
  const { categories, more, handleApplyFilters, handleEMIswitch } = useOfferFilters();
  return (
    <View style={styles.area}>
      <SectionTitle title="Explore Offers">
        <VynText size="xxs" fontStyle="semiBold">
          EMI
        </VynText>
        <VynSwitch
          label="Show only offers with EMI"
          value={more.includes('EMI')}
          onToggle={handleEMIswitch}
        />
      </SectionTitle>
      <TopBrands offers={offers} navigation={navigation} />
      {categories.length > 0 && (
        <View style={styles.chips}>
          {categories.map((title) => (
            <FilterChip
              key={title}
              title={title}
              isSelected
              isApplied
              onPress={() =>
                handleApplyFilters({ categories: categories.filter((each) => each !== title), more })
              }
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: DIMENSIONS.SPACING.sm },
  chips: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
  },
});
