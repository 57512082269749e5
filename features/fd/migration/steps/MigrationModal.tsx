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
  /** Called when the customer presses beside the sheet, swipes it or presses the back button. */
  closeModal: () => void;
  /** Called for the back button instead of `closeModal`. */
  onBack?: () => void;
  /**
   * Called when something else covers the sheet. The caller should close the sheet, because it would reappear with a
   * new countdown.
   */
  onCovered?: () => void;
  onTimeEnd?: () => void;
  MigrationSteps?: readonly MigrationStep[];
  title?: string;
  subtitle?: string;
  /** Duration of the countdown, in seconds. */
  totalDuration?: number;
}

/** Shows the steps of the move and continues automatically after a countdown. Closing the sheet stops the countdown. */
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
