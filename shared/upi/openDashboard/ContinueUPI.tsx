import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA, useSession } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useOpenDashboard } from '../useOpenDashboard';

interface ContinueUPIProps {
  color?: string;
  isButton?: boolean;
  /** True to show the button or link even if the customer has already decided whether to use only UPI. */
  showAlways?: boolean;
}

const TEXT = 'Continue to Quorvel UPI';

/**
 * Lets people without a card use the app only for UPI. Shows a button, which switches to UPI immediately, or a link,
 * which first opens a dialog.
 */
export function ContinueUPI({
  color = THEME.text_black,
  isButton = false,
  showAlways = false,
}: ContinueUPIProps) {
  const pageName = useNavigation().currentRouteName;
  const hasChosen = useSession((data) => data.skipToUpi !== 'PENDING');
  const isLoading = useOpenDashboard((state) => state.uiState === 'LOADING');
  const { changeState, processSkipToUPI } = useOpenDashboard.getState();
  const isVisible = showAlways || !hasChosen;

  useEffect(() => {
    const skipToUPIFlag = GLOBAL_DATA.skipToUpi;
    if (isVisible) EventLogger.pageEvent({ pageName: `Continue_UPI_visible_${pageName}`, skipToUPIFlag });
    // `pageName` isn't a dependency of this effect. Its value changes when another page opens above this page, and the
    // event would then be logged again.
  }, [isVisible]);

  if (!isVisible) return null;

  const skip = async () => {
    EventLogger.actionEvent({ action: 'Continue_UPI_pressed', pageName });
    if (!(await processSkipToUPI())) toast.show('Something went wrong', 'short');
  };
  const ask = () => {
    changeState({ modalState: 'CHOOSE_FLOW' });
    EventLogger.actionEvent({ action: 'Continue_UPI_choose_flow_modal', pageName });
  };

  if (isButton)
    return (
      <VynButton
        text={TEXT}
        type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        onPress={skip}
      />
    );
  return (
    <Touchable onPress={ask} style={styles.link}>
      <VynText size="s" fontStyle="semiBold" underline color={color}>
        {TEXT}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', paddingVertical: DIMENSIONS.SPACING.sm },
});
