/*
 * Loads the steps of the visit each time the page gets the focus and derives one mark from them.
 * The mark selects the illustration, the footer and the text about rejected documents, so these
 * parts can't contradict each other. The appointment summary is a separate query, which the page
 * refreshes itself, while useTracking fetches the steps and handles their errors.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { KycIllustration } from '../../../../shared/kyc-hub/KycIllustration';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../../ui/headers/CommonHeader';
import { Screen } from '../../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { logVisitPage } from '../logVisitPage';
import { VkycAppointmentState } from '../VkycAppointmentState';
import { NewVisit } from './NewVisit';
import { NoSteps } from './NoSteps';
import { PkycAddressReschedule } from './PkycAddressReschedule';
import { PkycTrackStep } from './PkycTrackStep';
import { getInfoStatus, markOf } from './tracking';
import { useTracking } from './useTracking';

/** Shows the progress of the agent's visit. The applicant can reschedule the visit here. */
export default function TrackPKYC() {
  const navigation = useNavigation();
  const steps = useTracking();
  useFocusEffect(() => {
    logVisitPage('TrackPKYC');
    // Reloads the agent's visit, because its progress decides whether the applicant can still reschedule it.
    VkycAppointmentState.invalidate();
    // Must come after the invalidation, which makes this fetch necessary even if a summary is
    // already loaded.
    VkycAppointmentState.fetchIfNeeded();
  });

  // Undefined while the steps are loading, so the footer is empty then. The statuses "don", "don",
  // "pen" give "clock" and also leave the footer empty. A single "rej" gives "warning" and offers
  // a new visit, even if the other steps are done.
  const mark = steps && markOf(steps);

  // An empty list is truthy, so it ends the loading state and shows NoSteps instead of the steps.
  // The address panel appears under the step PICK_SCH only while the first status is "don" and the
  // second is "pen". The code of the step decides the place, but getInfoStatus reads the statuses
  // by their position in the list. The keys contain the index because codes can be empty or occur
  // twice.
  return (
    <Screen
      navigation={navigation}
      isLoading={!steps}
      onLoadingBack={navigation.goBack}
      screenBgColor={THEME.bg_primary_background}
      footer={
        mark === 'warning' ? (
          <NewVisit />
        ) : (
          mark === 'check' && (
            <VynButton text="Continue" onPress={() => navigation.navigate('StatusScreen')} />
          )
        )
      }
    >
      {steps && (
        <>
          <CommonHeader text="Agent’s visit" onBackPress={navigation.goBack} />
          <ScrollView contentContainerStyle={styles.page}>
            {steps.length === 0 ? (
              <NoSteps />
            ) : (
              <>
                <KycIllustration subject="papers" mark={mark} width={SCREEN_WIDTH * 0.4} />
                <View style={styles.steps}>
                  {steps.map((step, index) => (
                    <PkycTrackStep
                      key={`${index} ${step.titleCode}`}
                      step={step}
                      index={index}
                      showPendingText={getInfoStatus(steps, 'kycProcess')}
                    >
                      {step.titleCode === 'PICK_SCH' && getInfoStatus(steps, 'address') && (
                        <PkycAddressReschedule />
                      )}
                    </PkycTrackStep>
                  ))}
                </View>
                {mark === 'warning' && (
                  <VynText color={THEME.text_body_main} style={styles.text}>
                    The bank did not accept your documents. An agent can visit you again to check other
                    documents.
                  </VynText>
                )}
                <UnderlineButton
                  text="See visit details"
                  onPress={() => navigation.navigate('TrackPKYCDetails')}
                />
              </>
            )}
          </ScrollView>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  steps: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, gap: 28, padding: DIMENSIONS.SPACING.m },
});
