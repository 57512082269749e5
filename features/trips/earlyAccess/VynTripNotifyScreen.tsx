/*
 * Tells the customer in a full-page message that new travel features will come, and offers one
 * button to leave. It loads nothing and keeps no state. Its only side effects are the log entries
 * for the visit and the button press, and the navigation when the page closes.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../ui/buttons/Button';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TripIllustration } from '../TripIllustration';

/** Page for customers who have already created a trip. It says that the travel planner will get new features. */
export default function VynTripNotifyScreen() {
  const navigation = useNavigation();
  // Runs when the page mounts and reports the visit to both logging services. The empty dependency
  // list keeps later renders from reporting it again.
  useEffect(() => {
    const pageName = 'VynTripsNotifyScreen';
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.VYNTRIPS_JOURNEY, { pageName });
  }, []);
  // Logs the press before leaving, while the page is still open.
  const close = () => {
    EventLogger.actionEvent({ pageName: 'VynTripNotifyScreen', action: 'PressGotIt' });
    navigation.leave();
  };
  // The status bar and the page have the same background colour, so they look like one surface.
  // "light-content" makes the texts and icons of the status bar light to match the white text
  // below.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.tabs_top_primary}
      footer={
        <Button
          text="Got It"
          color={THEME.bg_white}
          textColor={THEME.text_blue}
          shadow={false}
          onPress={close}
        />
      }
    >
      <View style={styles.page}>
        <PageTitle size="m" fontStyle="semiBold" color="white">
          VynTrips
        </PageTitle>
        <View style={styles.middle}>
          <TripIllustration />
          <VynText size="m" fontStyle="bold" color="white">
            All set to take the next leap
          </VynText>
          <VynText color="white" style={styles.text}>
            You’ll see new travel features in the app when they are ready.
          </VynText>
        </View>
      </View>
    </Screen>
  );
}

/**
 * `page` fills the height above the footer. `middle` takes what the title leaves over and centres
 * the picture and the texts in it, so they are centred below the title and not on the whole
 * screen.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingTop: DIMENSIONS.SPACING.l,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
