import { StyleSheet, View } from 'react-native';
import { PaySection } from '../../../shared/home/explore/PaySection';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { useUpiHome } from '../../../shared/upi/home/useUpiHome';
import { RupayActivationBanner } from '../../../shared/upi/rupay/RupayActivationBanner';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { UPIActivationButton } from './UPIActivationButton';
import { UPIManagementDashboard } from './UPIManagementDashboard';

/**
 * UPI section of the home tab. It shows the next step to set up UPI, or the UPI actions, and a row of payment
 * shortcuts.
 */
export function UpiHome() {
  useUpiHome();
  const next = useUpiManagement((state) => state.upiButtonAction);
  // Hides the RuPay banner during the UPI setup, because `UPIActivationButton` already offers the next step, such as
  // "Get RuPay card".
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
