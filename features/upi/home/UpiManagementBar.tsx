/*
 * Shows a row that leads to the "UPIManagement" page, if the UPI store allows it. A press calls
 * `returnHere` first and then navigates with the process type for management.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { returnHere } from '../../../shared/upi/home/startFromHere';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { ActionRow } from '../../../ui/boxes/ActionRow';

/** Shows a button that opens the payment SDK's own page for accounts and payments. */
export function UpiManagementBar() {
  const navigation = useNavigation();
  const isShown = useUpiManagement((state) => state.showScanAndPayButton);
  if (!isShown) return null;

  const press = () => {
    // This runs before the navigation, while the customer is still on this page.
    returnHere();
    navigation.navigate('UPIManagement', { processType: processTypes.MANAGEMENT });
  };
  return (
    <ActionRow
      icon="settings"
      title="Manage UPI"
      text="Payment history and account management"
      onPress={press}
    />
  );
}
