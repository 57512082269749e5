/*
 * Hosts the UPI setup and decides at each focus whether to start the flow, restart it or leave it
 * as it is. The progress header and the step content read the current step from useQuorvelUpi
 * themselves, so this screen only passes down the way out.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { HeaderSetupStep } from './HeaderSetupStep';
import { enterSetup, leaveSetup } from './leaveSetup';
import { Setup } from './Setup';

/** Sets up UPI on this phone, from the SIM verification to the UPI ID. */
export default function SetupScreen() {
  const navigation = useNavigation();
  const { status = 'FRESH', processType = null } = useParams('Setup') ?? {};
  // A ref, because the focus effect needs to remember the first visit without causing a render.
  const wasOpened = useRef(false);

  useFocusEffect(() => {
    const { startSetupFlow } = useQuorvelUpi.getState();
    // The first focus starts with the status from the route. On a later focus, a step other than
    // DEFAULT is left untouched, so the customer continues where they were.
    if (!wasOpened.current) {
      wasOpened.current = true;
      enterSetup();
      startSetupFlow(status, { processType, navigation });
    } else if (useQuorvelUpi.getState().setupUiState === 'DEFAULT') {
      // Restarts the setup if another UPI page has reset it. "BOUND" skips the SIM verification, because the SIM is
      // already verified.
      startSetupFlow('BOUND', { processType, navigation });
    }
  });

  const leave = () => leaveSetup(navigation);
  // Returning true marks the back press as handled, so that the default back action does not run
  // as well.
  const goBack = () => {
    leave();
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="dark-content"
      statusBgColor="white"
      onBackPress={goBack}
      hasSafeArea
    >
      <CommonHeader text="Quorvel UPI Setup" onBackPress={leave} />
      <HeaderSetupStep />
      <View style={styles.spacer} />
      <Setup leave={leave} />
    </Screen>
  );
}

const styles = StyleSheet.create({ spacer: { height: DIMENSIONS.SPACING.l } });
