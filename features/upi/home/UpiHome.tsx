import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { RupayActivationBanner } from '../../card/rupay/RupayActivationBanner';
import { processTypes } from '../bridge/upiEnums';
import { useUpiManagement } from '../useUpiManagement';
import { PaySection } from './PaySection';
import { UPIActivationButton } from './UPIActivationButton';
import { UPIManagementDashboard } from './UPIManagementDashboard';
import { useUpiHome } from './useUpiHome';

/** UPI on the home tab: the next step that it needs, or what one can do with it, and the shortcuts to paying. */
export function UpiHome() {
  useUpiHome();
  const next = useUpiManagement((state) => state.upiButtonAction);
  // Both would invite to the same card.
  const isInvited = next && next.redirectionAction.redirectValue !== processTypes.SCAN_AND_PAY;
  return (
    <View style={styles.sections}>
      <UPIActivationButton />
      <UPIManagementDashboard />
      <PaySection />
      {next !== undefined && !isInvited && <RupayActivationBanner />}
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: DIMENSIONS.SPACING.l } });
