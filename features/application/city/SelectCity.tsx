/*
 * Explains why the app needs the location, and turns the state of `useCityCheck` into a loader, a
 * permission dialog or a failure drawer. The check starts by itself once the cities are loaded.
 * "Grant Access", "Grant Permission" and "Retry" start it again through
 * `requestLocationPermission`. This page itself only keeps whether the list of cities is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { requestOrOpenSettings } from '../../../core/helpers/requestOrOpenSettings';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CitiesModal, getTheHeaderText } from './CitiesModal';
import { AccessRequiredModal, ApiFailureDrawer } from './citySheets';
import { useCityCheck } from './useCityCheck';

const pageName = 'Page_SelectCity';

/** Uses the phone's location to find the city where the applicant lives. */
export default function SelectCity() {
  const navigation = useNavigation();
  const [showCitiesModal, setShowCitiesModal] = useState(false);
  const { cities, isLoading, refusal, clearRefusal, hasFailed, clearFailure, requestLocationPermission } =
    useCityCheck(navigation);

  useFocusEffect(() => {
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'SelectCity' });
  });

  const showCities = () => {
    analytics.event('Action_LiveCities');
    setShowCitiesModal(true);
  };
  // Needs no check of `refusal`: starting the location check again also clears an earlier failure.
  const grantAccess = () => {
    analytics.event('Action_GrantAccessLocation');
    postHogCapture.tocuhEvent({ action: 'Action_GrantAccessLocation', pageName });
    requestLocationPermission();
  };
  // After "denied", the check starts again at once, because `answer` stays undefined. After
  // "blocked", it starts only if `requestOrOpenSettings` returns neither "blocked" nor "denied".
  // Otherwise the dialog stays closed, and the applicant can go on with "Grant Access".
  const grantPermission = async () => {
    analytics.event('Action_GrantPermissionLocation', { permissionState: refusal });
    clearRefusal();
    // `refusal` still has its old value here although `clearRefusal` was called before, because
    // this function keeps the value from the render in which it was created.
    const answer = refusal === 'blocked' ? await requestOrOpenSettings('LOCATION') : undefined;
    if (answer !== 'blocked' && answer !== 'denied') requestLocationPermission();
  };

  // `onBackPress` returns true to mark the back press as handled, so the applicant stays on this
  // step. `cities` is null until the list has arrived: the heading then leaves out the number, and
  // the modal gets an empty list.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={isLoading}
      hasSafeArea
      footer={<VynButton text="Grant Access" onPress={grantAccess} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Floating>
          <DecisionIllustration subject="place" />
        </Floating>
        <VynText size="l" fontStyle="bold" accessibilityRole="header" style={styles.text}>
          {getTheHeaderText(2, cities)}
        </VynText>
        <UnderlineButton text="Live Cities" onPress={showCities} />
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          Please enable location access to confirm your city.
        </VynText>
      </ScrollView>
      <CitiesModal
        isVisible={showCitiesModal}
        closeModal={() => setShowCitiesModal(false)}
        cities={cities ?? []}
      />
      <AccessRequiredModal refusal={refusal} onGrant={grantPermission} />
      <ApiFailureDrawer isVisible={hasFailed} closeModal={clearFailure} onRetry={requestLocationPermission} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 26 },
});
