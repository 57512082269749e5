/*
 * Hosts one SDK process for the page. The process type comes from the route, is turned into a
 * `uiState` in the shared store, which darkens the loader for SCAN_AND_PAY, and is passed to
 * `startProcess` through the executor of `SetupModal`. The process also receives an abort signal
 * that fires when the page unmounts, so it can tell that its page is gone.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { LoaderWithBack } from '../../../ui/headers/LoaderWithBack';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { resetAllState } from '../resetAllState';
import { SetupModal } from '../setup/SetupModal';

/**
 * Page that stays open behind the payment SDK's own pages. The SDK handles the back button while one of its pages is
 * open.
 */
export default function UPIManagement() {
  const navigation = useNavigation();
  const { processType = processTypes.MANAGEMENT } = useParams('UPIManagement') ?? {};
  const { changeState, startProcess } = useUpiManagement.getState();
  const uiState = useUpiManagement((state) => state.uiState);
  // The initializer keeps one controller for the life of the page. With a new one in each render,
  // the cleanup below would abort the running process at every re-render.
  const [stay] = useState(() => new AbortController());
  useEffect(() => () => stay.abort(), [stay]);

  useEffect(() => {
    // Set in an effect, because other components read this store and must not be updated during a
    // render.
    changeState({ uiState: processType === processTypes.SCAN_AND_PAY ? 'SCAN_AND_PAY' : 'DEFAULT' });
  }, [changeState, processType]);

  const leaveSheet = () => {
    returnFromUpi(navigation);
    resetAllState();
  };
  const goBack = () => {
    resetAllState();
    returnFromUpi(navigation);
    // In React Native's back handling, true means that the press has been dealt with.
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      onBackPress={goBack}
    >
      <LoaderWithBack onBack={goBack} isDark={uiState === 'SCAN_AND_PAY'} />
      <SetupModal
        isVisible
        executor={() => startProcess(navigation, { processType, signal: stay.signal })}
        onBackPress={leaveSheet}
        processType={processType}
      />
    </Screen>
  );
}
