import { StyleSheet, View } from 'react-native';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ProgressBarForMigration } from './ProgressBarForMigration';
import type { MigrationStep } from './SepratorBox';
import { StepList } from './StepList';

interface MigrationModalProps {
  openModal?: boolean;
  /** Called when the customer presses beside the sheet, swipes the sheet down or presses the back button. */
  closeModal: () => void;
  /** Called instead of `closeModal` when the customer presses the back button. */
  onBack?: () => void;
  /**
   * Called when a dialog, another sheet or another page covers this sheet. Close this sheet then. Otherwise, it
   * reappears later and restarts the countdown.
   */
  onCovered?: () => void;
  onTimeEnd?: () => void;
  MigrationSteps?: readonly MigrationStep[];
  title?: string;
  subtitle?: string;
  /** Duration of the countdown, in seconds. */
  totalDuration?: number;
}

/**
 * Shows the steps of the migration to a new card, and calls `onTimeEnd` after a countdown. Closing the sheet stops the
 * countdown.
 */
export const MigrationModal = ({
  openModal = false,
  closeModal,
  onBack,
  onCovered,
  onTimeEnd,
  MigrationSteps = [{}],
  title = '',
  subtitle = '',
  totalDuration = 5,
}: MigrationModalProps) => (
  <Drawer isVisible={openModal} closeModal={closeModal} onBack={onBack} onCovered={onCovered} label={title}>
    <DrawerMarker />
    <SheetScroll
      footer={
        openModal && (
          <ProgressBarForMigration totalDuration={totalDuration} barColor="#0093FF" onTimeEnd={onTimeEnd} />
        )
      }
    >
      <View style={styles.column}>
        {title !== '' && (
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            {title}
          </VynText>
        )}
        {subtitle !== '' && <VynText size="xs">{subtitle}</VynText>}
        <StepList steps={MigrationSteps} />
      </View>
    </SheetScroll>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
