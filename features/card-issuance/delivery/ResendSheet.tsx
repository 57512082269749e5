/*
 * Shows a delivery address in a drawer with two ways out: keeping the address or asking for
 * another one. Both handlers first close the drawer through the parent's `onClose`, then open
 * either another page or the support chat with a prepared message. The parent owns the visibility
 * and the address, while the sheet itself holds just the state of the checkbox.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { callBot } from '../../../shared/support/callBot';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { AddressLines } from './cardTracking';

interface ResendSheetProps {
  isVisible: boolean;
  onClose: () => void;
  address: AddressLines;
  /**
   * False hides the checkbox and keeps "Confirm Address" inactive, even if some address lines are
   * known.
   */
  isAddressWhole: boolean;
}

/**
 * Asks the customer to confirm or change the delivery address of a returned card, so that support can send the card
 * again.
 */
export function ResendSheet({ isVisible, onClose, address, isAddressWhole }: ResendSheetProps) {
  const navigation = useNavigation();
  // The box starts ticked, so a customer with a whole address can confirm with one press.
  const [isChecked, setIsChecked] = useState(true);
  // Both parts are needed: without a whole address there is no checkbox to untick, so `isChecked`
  // stays true and `isAddressWhole` alone makes the button inactive.
  const canConfirm = isChecked && isAddressWhole;

  const tellSupport = (botLaunchMessage: string) =>
    callBot(navigation, {
      calledFrom: 'help',
      questionId: 6,
      categoryId: 4,
      redirectionType: 'BOT',
      botLaunchMessage,
      botType: 'Haptik',
    });
  const changeAddress = () => {
    // The parent controls `isVisible`, so without this call the drawer would still be marked as
    // open after the customer has moved on.
    onClose();
    // The feature is looked up at the time of the press. Customers without it ask for the new
    // address in the support chat instead.
    if (hasFeature('DEMOG')) navigation.navigate('DemogChanges');
    else tellSupport('Can you deliver my card to different address?');
  };
  const confirmAddress = () => {
    onClose();
    tellSupport("I'm back at my delivery address");
  };

  return (
    <Drawer isVisible={isVisible} closeModal={onClose} label="Select your delivery address">
      <DrawerMarker />
      <View style={styles.sheet}>
        <RoundIcon name="location-on" size={64} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Select your delivery address
        </VynText>
        <View style={[styles.address, isChecked && styles.checked]}>
          <VynText textAlign="left" style={styles.lines}>
            {address.join('\n') || 'We couldn’t find your delivery address.'}
          </VynText>
          {isAddressWhole && (
            <SquareCheckBox
              label="Deliver my card to this address"
              isChecked={isChecked}
              onChange={setIsChecked}
            />
          )}
        </View>
        <VynButton
          text="Confirm Address"
          type={canConfirm ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={confirmAddress}
        />
        <VynButton
          text="Change Address"
          {...tinted}
          width={VynButtonWidthSize.LARGE}
          onPress={changeAddress}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  address: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.divider_grey,
  },
  checked: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  lines: { flex: 1, lineHeight: 21 },
});
