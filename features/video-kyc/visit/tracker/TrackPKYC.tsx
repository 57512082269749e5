import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { KycPicture } from '../../../../shared/kyc-hub/KycPicture';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../../ui/headers/CommonHeader';
import { Screen } from '../../../../ui/Screen';
import { CARD, DIMENSIONS, SCREEN_WIDTH } from '../../../../ui/theme/THEME';
import { logVisitPage } from '../logVisitPage';
import { VkycAppointmentState } from '../VkycAppointmentState';
import { NewVisit } from './NewVisit';
import { NoSteps } from './NoSteps';
import { PkycAddressReschedule } from './PkycAddressReschedule';
import { PkycTrackStep } from './PkycTrackStep';
import { getInfoStatus, markOf } from './tracking';
import { useTracking } from './useTracking';

/** How far the visit has got, and what can still be changed. */
export default function TrackPKYC() {
  const navigation = useNavigation();
  const steps = useTracking();
  useFocusEffect(() => {
    logVisitPage('TrackPKYC');
    // Whether the visit can still be moved changes with its steps.
    VkycAppointmentState.markOld();
    VkycAppointmentState.refresh();
  });

  return (
    <Screen navigation={navigation} isLoading={!steps} hasSafeArea>
      {steps && (
        <>
          <CommonHeader text="Your visit" onBackPress={navigation.goBack} />
          <ScrollView contentContainerStyle={styles.page}>
            <KycPicture subject="papers" mark={markOf(steps)} width={SCREEN_WIDTH * 0.4} />
            {steps.length === 0 ? (
              <NoSteps />
            ) : (
              <>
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
                {markOf(steps) === 'warning' && <NewVisit />}
                {markOf(steps) === 'check' && (
                  <VynButton
                    text="Continue"
                    type={VynButtonTypes.ACTIVE}
                    width={VynButtonWidthSize.LARGE}
                    onPress={() => navigation.navigate('StatusScreen')}
                  />
                )}
                <UnderlineButton
                  text="See all details"
                  color="primary"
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
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.l },
  steps: { ...CARD, width: DIMENSIONS.CONTAINER_WIDTH, gap: 28, padding: DIMENSIONS.SPACING.m },
});
