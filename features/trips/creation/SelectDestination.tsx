/*
 * Lets the customer pick a country from a searchable list or from a few suggested chips. Both ways
 * end in `choose`, which checks the country, writes it to the creation store and opens the page
 * for the dates. The later steps take the destination from that store, so nothing is passed along
 * with the navigation.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { Chip } from '../../../ui/forms/Chip';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CountryItem } from '../currencies/CountryItem';
import { CountrySearch } from '../currencies/CountrySearch';
import type { Country } from '../currencies/countries';
import { TripPage } from '../TripPage';
import { tripLocations } from './tripLocations';
import { resetTripData, useTripCreationStore } from './useTripCreationStore';

/**
 * Upper limit for the chips. They are the first countries that `CountrySearch` hands to `suggest`,
 * so the order of that list decides which ones appear.
 */
const TRENDING = 5;
const wordsOf = ({ listedAs }: Country) => listedAs;

/** First step of creating a trip: the customer chooses the destination. */
export default function SelectDestination() {
  const navigation = useNavigation();
  // Runs once per mount. If the customer returns to this page while it is still mounted, the data
  // isn't reset, and another choice replaces just the destination.
  useEffect(() => resetTripData(), []);

  const choose = ({ id, name, code }: Country) => {
    // Compares the id with undefined so that an id of 0 would still count, whereas an empty code
    // is refused like a missing one. A refused country changes neither the store nor the page.
    if (id === undefined || !code)
      return toast.show('Something went wrong while selecting destination. Please try again later!', 'long');
    // Written before the navigation, so that the next page finds the destination in its first
    // render. Zustand merges the object into the state, and the other fields keep their values.
    useTripCreationStore.setState({ destinationSelected: { id, name, code } });
    navigation.navigate('SelectTripDatesScreen');
  };
  return (
    <TripPage screenBgColor={THEME.bg_white}>
      <VynText size="r" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.question}>
        Where would you like to go?
      </VynText>
      <CountrySearch
        countries={tripLocations}
        label="Find a country"
        wordsOf={wordsOf}
        renderRow={(country) => <CountryItem item={country} onSelect={choose} />}
        suggest={(countries) => (
          <View style={styles.trending}>
            <SectionTitle title="Trending destinations" />
            <View style={styles.chips}>
              {countries.slice(0, TRENDING).map((country) => (
                <Chip
                  key={country.listedAs}
                  role="button"
                  title={country.name}
                  onPress={() => choose(country)}
                />
              ))}
            </View>
          </View>
        )}
      />
    </TripPage>
  );
}

const styles = StyleSheet.create({
  question: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', marginTop: DIMENSIONS.SPACING.l },
  trending: { gap: DIMENSIONS.SPACING.sm },
  chips: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
  },
});
