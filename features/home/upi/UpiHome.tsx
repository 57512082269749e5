import { StyleSheet, View } from 'react-native';
import { PaySection } from '../../../shared/home/explore/PaySection';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { useUpiHome } from '../../../shared/upi/home/useUpiHome';
import { RupayActivationBanner } from '../../../shared/upi/rupay/RupayActivationBanner';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { UPIActivationButton } from './UPIActivationButton';
import { UPIManagementDashboard } from './UPIManagementDashboard';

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
