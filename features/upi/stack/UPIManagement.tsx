import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation, VynLoader } from '../../../ui/VynLoader';
import { resetAllState } from '../resetAllState';
import { SetupModal } from '../setup/SetupModal';

/** Stands behind the SDK's own pages. The SDK takes the back key first, for as long as it shows one. */
export default function UPIManagement() {
  const navigation = useNavigation();
  const { processType = processTypes.MANAGEMENT } = useParams('UPIManagement') ?? {};
  const { changeState, startProcess } = useUpiManagement.getState();
  const uiState = useUpiManagement((state) => state.uiState);
  const [stay] = useState(() => new AbortController());
  useEffect(() => () => stay.abort(), [stay]);

  useEffect(() => {
    changeState({ uiState: processType === processTypes.SCAN_AND_PAY ? 'SCAN_AND_PAY' : 'DEFAULT' });
  }, [changeState, processType]);

  const leaveSheet = () => {
    returnFromUpi(navigation);
    resetAllState();
  };
  const goBack = () => {
    resetAllState();
    returnFromUpi(navigation);
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      onBackPress={goBack}
    >
      {uiState === 'SCAN_AND_PAY' ? (
        <View style={styles.dark}>
          <LoaderAnimation width={200} height={200} />
        </View>
      ) : (
        <VynLoader />
      )}
      <SetupModal
        isVisible
        executor={() => startProcess(navigation, { processType, signal: stay.signal })}
        onBackPress={leaveSheet}
        processType={processType}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  dark: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_black },
});
