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
  /** Asked for by a press beside the sheet, a swipe and the back key. */
  closeModal: () => void;
  /** The back key, where it does something else than ask to close. */
  onBack?: () => void;
  /** Something else has come to the front: the sheet would return with a new count-down. */
  onCovered?: () => void;
  onTimeEnd?: () => void;
  MigrationSteps?: readonly MigrationStep[];
  title?: string;
  subtitle?: string;
  /** Seconds. */
  totalDuration?: number;
}

/** Shows where the customer stands, and goes on by itself. Once it is closed its time has stopped. */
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
