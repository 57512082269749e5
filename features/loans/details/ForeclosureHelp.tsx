/*
 * Draws a bottom sheet about closing a loan early, with a button that hands the customer over to
 * the support chat. The parent owns the visibility: it passes `isVisible`, and this component asks
 * it to hide the sheet through `closeModal`. Pressing the button logs the request, closes the
 * sheet, leaves the loan's identity in the shared `GLOBAL_DATA` and then starts the chat.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { callBot } from '../../../shared/support/callBot';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { LoanInstalment } from '../myLoans/loans';
import { PurposePicture } from '../PurposePicture';

interface ForeclosureHelpProps {
  loan: LoanInstalment;
  isVisible: boolean;
  closeModal: () => void;
}

/**
 * Explains how to foreclose a loan, which means repaying it early. The customer can open the support chat from here.
 */
export function ForeclosureHelp({ loan, isVisible, closeModal }: ForeclosureHelpProps) {
  const navigation = useNavigation();
  const chat = () => {
    const { instalmentAmount, loanReferenceNumStr: loanReferenceNumber, tenure, tenureUnit } = loan;
    // `loanReferenceNumStr` is sent under the key `loanReferenceNumber`, so renaming this local
    // variable would also rename the field in the analytics event.
    const details = { instalmentAmount, loanReferenceNumber, tenure, tenureUnit };
    analytics.event('Action_ForecloseCallUs', details);
    closeModal();
    // `callBot` gets no loan as an argument, so the reference number and merchant name are put in
    // `GLOBAL_DATA` before the call. Both fields keep this loan's values until other code
    // overwrites them.
    GLOBAL_DATA.emiRefNumber = loanReferenceNumber;
    GLOBAL_DATA.emiName = loan.metadata.merchantName;
    callBot(navigation, { calledFrom: 'forecloseEMI' });
  };
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Help with closing your loan early">
      <DrawerMarker />
      <View style={styles.column}>
        <PurposePicture purpose={loan.instalmentName} size={55} />
        <VynText size="m" fontStyle="bold" numberOfLines={1} accessibilityRole="header">
          {loan.metadata.merchantName}
        </VynText>
        <VynText style={styles.text}>
          {
            'If you foreclose your EMI, your remaining amount due will be added to the next month’s statement.\n\nTo foreclose'
          }
        </VynText>
        <VynButton text="Chat with us" onPress={chat} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
});
