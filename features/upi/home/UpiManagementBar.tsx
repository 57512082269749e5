import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { processTypes } from '../bridge/upiEnums';
import { useUpiManagement } from '../useUpiManagement';
import { returnHere } from './startFromHere';

/** The way to the SDK's pages for accounts and payments. */
export function UpiManagementBar() {
  const navigation = useNavigation();
  const isShown = useUpiManagement((state) => state.showScanAndPayButton);
  if (!isShown) return null;

  const press = () => {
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
