/*
 * Asks the customer to confirm who gets the rent before the payment goes on. Visibility and
 * content both follow `landlord`, so the sheet keeps no state of its own: it hands the same
 * landlord back through `onContinue` and leaves closing to its parent. An account number decides
 * whether bank details or a UPI ID is shown.
 */
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Landlord } from './landlords';

interface PayNowSheetProps {
  /** Landlord who is paid. Null closes the sheet. */
  landlord: Landlord | null;
  /**
   * Must set `landlord` to null in the parent, because the drawer stays visible as long as a
   * landlord is passed.
   */
  close: () => void;
  /**
   * The sheet doesn't close itself after "Continue", so the parent has to do that here too.
   */
  onContinue: (landlord: Landlord) => void;
}

/** Shows the landlord's account, so that the customer can check it before the payment. */
export const PayNowSheet = ({ landlord, close, onContinue }: PayNowSheetProps) => (
  <Drawer isVisible={landlord !== null} closeModal={close} label="Confirm Landlord’s Details">
    <DrawerMarker />
    {landlord && (
      <View style={styles.sheet}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Confirm Landlord’s Details
        </VynText>
        <View style={styles.box}>
          <Detail label="Landlord’s Name" text={landlord.recipientName} />
          {landlord.accountNo ? (
            <>
              <Detail label="Account number" text={getMaskedNumber(landlord.accountNo, { mask: 'xxxx' })} />
              <Detail label="IFSC Code" text={landlord.ifsc} />
            </>
          ) : (
            <Detail label="UPI ID" text={landlord.vpa} />
          )}
        </View>
        <VynButton text="Continue" onPress={() => onContinue(landlord)} />
      </View>
    )}
  </Drawer>
);

/**
 * Uses `||` instead of `??`, so that an empty text also becomes a dash. `recipientName` is ""
 * until the customer has entered a name.
 */
const Detail = ({ label, text }: { label: string; text?: string }) => (
  <View style={styles.detail}>
    <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
      {label}
    </VynText>
    <VynText fontStyle="bold" textAlign="left">
      {text || '–'}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  box: {
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  detail: { gap: DIMENSIONS.SPACING.xs },
});
