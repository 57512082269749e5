/*
 * Connects two drawers to usePinSet: one to confirm a RuPay card, one to choose a verification
 * method. Both stay mounted, and each has its own state field in the store that shows it for any
 * value other than HIDDEN. Their buttons call store actions, so a sheet goes away when the store
 * changes its field, not through a local flag.
 */
import { StyleSheet, View } from 'react-native';
import { getSelectedAccount } from '../../../shared/upi/linking/useAccountLinking';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MethodSelectorContainer } from '../pin/MethodSelectorContainer';
import { OwnCard } from '../pin/OwnCard';
import { usePinSet } from './usePinSet';

/**
 * Shows the sheets in which the customer confirms the selected account, or chooses how to verify it. Closing a sheet
 * lets the customer select another account.
 */
export const PinSetSheets = () => (
  <>
    <OwnCardSheet />
    <PinSetSelection />
  </>
);

function OwnCardSheet() {
  const { quorvelAccDetailsState: state, accountDetails, linkAccount, onChangePress } = usePinSet();
  // The drawer already opens while the card details load, so that the customer sees progress.
  // Confirm looks active only in CONTENT, when there are details to confirm.
  const isReady = state === 'CONTENT';
  return (
    <Drawer isVisible={state !== 'HIDDEN'} closeModal={onChangePress} label="Your RuPay card">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Set the UPI PIN for your RuPay card
        </VynText>
        <OwnCard details={accountDetails} isLoading={state === 'LOADING'} />
        <VynButton
          text="Confirm"
          type={isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={linkAccount}
        />
        <UnderlineButton text="Change account" color={THEME.waitlist_blue} onPress={onChangePress} />
      </View>
    </Drawer>
  );
}

function PinSetSelection() {
  // The content is built even while the drawer is hidden, when there may be no selected account;
  // the empty object passed as the account covers that case. Selecting a method and proceeding are
  // separate actions, so a choice can still change before it is used.
  const { selectionModalState, selectedPinSetMethod, selectMethod, proceed, onChangePress } = usePinSet();
  return (
    <Drawer
      isVisible={selectionModalState !== 'HIDDEN'}
      closeModal={onChangePress}
      label="Verify Bank Account"
    >
      <DrawerMarker />
      <MethodSelectorContainer
        account={getSelectedAccount()?.account ?? {}}
        selectedPinSetMethod={selectedPinSetMethod}
        onSelect={selectMethod}
        onProceedPress={proceed}
      />
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
});
