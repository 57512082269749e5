/*
 * Offers two answers to one question and runs both through `choose`, which logs the press, waits
 * for the chosen process and then hides the modal or shows a toast. The `useOpenDashboard` store
 * links the steps: `uiState` swaps the buttons for a loader, and `modalState` closes the drawer
 * around this content.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { toast } from '../../../platform/toast';
import { useOpenDashboard } from '../../../shared/upi/useOpenDashboard';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';

/**
 * `follow` must report a failure by returning false, which keeps the modal open for another try. A
 * rejection would skip both the hiding and the toast.
 */
async function choose(action: string, follow: () => boolean | Promise<boolean>): Promise<void> {
  // Logged before `follow` runs, so that `pageName` is the page where the button was pressed even
  // if `follow` navigates.
  EventLogger.actionEvent({ action, pageName: new NavigationService().currentRouteName });
  if (await follow()) useOpenDashboard.getState().changeState({ modalState: 'HIDDEN' });
  else toast.show('Something went wrong', 'short');
}

/** Lets the customer choose between applying for the card and using UPI without the card. */
export function ChooseFlow() {
  const isLoading = useOpenDashboard((state) => state.uiState === 'LOADING');
  const { processQuorvelApplication, processSkipToUPI } = useOpenDashboard.getState();
  // Replaces both buttons while loading, so a second process can't be started from here.
  if (isLoading)
    return (
      <View style={styles.loader}>
        <VynLoader width={100} height={100} />
      </View>
    );
  return (
    <View style={styles.column}>
      <VynText size="m" fontStyle="semiBold" accessibilityRole="header">
        Are you sure you want to skip application?
      </VynText>
      <VynText size="xxs" color={THEME.pencil_gray}>
        You can apply for a Quorvel Credit Card later too.
      </VynText>
      <VynButton
        text="Apply for Quorvel Credit Card"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => choose('Apply_Quorvel_card_pressed', processQuorvelApplication)}
      />
      <VynButton
        text="Skip to UPI "
        type={VynButtonTypes.SECONDARY_ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => choose('SkipToUpi_pressed', processSkipToUPI)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { height: SCREEN_HEIGHT / 5 },
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
