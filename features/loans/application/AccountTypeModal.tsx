/*
 * Asks in a drawer whether the new account is a UPI ID or a bank account, then opens the page that
 * verifies it. The parent holds the visibility, and this component only asks it to close.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AccountTypeModalProps {
  isVisible: boolean;
  closeModal: () => void;
}

export function AccountTypeModal({ isVisible, closeModal }: AccountTypeModalProps) {
  const navigation = useNavigation();
  // Returns a handler and does nothing by itself, so it can be called during rendering. The
  // handler closes the drawer before it navigates; otherwise the parent's state would still say
  // open when the customer comes back.
  const open = (route: 'UpiAccountVerification' | 'BankAccountVerification') => () => {
    closeModal();
    navigation.navigate(route);
  };
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Add a new account">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Add a new account
        </VynText>
        <ActionRow
          icon="person"
          title="UPI ID"
          text="The fastest way to add your account"
          isInCard
          onPress={open('UpiAccountVerification')}
        />
        <ActionRow
          icon="account-balance"
          title="Bank account"
          text="Enter your account number and IFSC"
          isInCard
          onPress={open('BankAccountVerification')}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s },
});
