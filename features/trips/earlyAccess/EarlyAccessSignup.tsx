/*
 * Collects a country and two travel dates, and passes them to the success page as navigation
 * parameters. The choices are kept in the local state of this page: the country list returns the
 * country through a callback, and the date fields return both dates together. The button only
 * leads on when all three values are there.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Country } from '../currencies/countries';
import { DateFields } from '../fields/DateFields';
import { TripField } from '../fields/TripField';
import type { TripDates } from '../fields/tripDates';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';

/**
 * Page for customers who want to be notified about new features of the travel planner. They choose a destination and
 * dates here.
 */
export default function EarlyAccessSignup() {
  const navigation = useNavigation();
  const [country, setCountry] = useState<Country>();
  // Null means that a date hasn't been chosen yet. Both dates are in one object, which
  // `DateFields` replaces as a whole.
  const [dates, setDates] = useState<TripDates>({ startDate: null, endDate: null });
  const { startDate, endDate } = dates;

  const getEarlyAccess = () => {
    // The button always has this handler, even when it is drawn as inactive, so an incomplete form
    // is stopped here. The check comes before the logging, so incomplete attempts aren't logged.
    // It also tells TypeScript that the country and the dates exist.
    if (!country || !startDate || !endDate) return;
    logTripAction('EarlyAccessSignup', 'PressGetEarlyAccess');
    navigation.navigate('AccessSuccessScreen', {
      destinationCountryData: {
        destinationCountryCode: country.code,
        destinationCountryName: country.name,
      },
      startDate,
      endDate,
    });
  };
  // Holds the first missing value or the end date rather than a boolean, so it is only good for a
  // truth check.
  const isReady = country && startDate && endDate;
  return (
    <TripPage
      screenBgColor={THEME.bg_white}
      footer={
        <VynButton
          text="Continue"
          type={isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={getEarlyAccess}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <VynText size="r" fontStyle="bold" textAlign="left" accessibilityRole="header">
          Where will you go next?
        </VynText>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
          Choose a country and your travel dates.
        </VynText>
        <TripField
          label="Going to*"
          icon="location-on"
          value={country?.name}
          onPress={() => navigation.navigate('CountryList', { onSelect: setCountry })}
        />
        <DateFields place={country?.name ?? 'your destination'} dates={dates} onChange={setDates} />
      </ScrollView>
    </TripPage>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  text: { lineHeight: 22 },
});
