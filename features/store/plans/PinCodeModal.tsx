/*
 * Draws the drawer in which the customer types a postal code and starts the check. It keeps no
 * state of its own: visibility, texts, the typed code and the error come from the `check` prop,
 * and user input goes back through its functions. A refused code changes the texts and the title's
 * color while the drawer stays open.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton } from '../../../ui/buttons/VynButton';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { usePinCode } from './usePinCode';

const pageName = 'ServiceablePinCodeDrawer';

interface PinCodeModalProps {
  check: ReturnType<typeof usePinCode>;
  itemNumber: string;
}

/** Asks for the customer's postal code before a purchase, because home services aren't available everywhere. */
export function PinCodeModal({ check, itemNumber }: PinCodeModalProps) {
  const { isVisible, isChecking, texts, isRefused, pinCode, setPinCode, errMsg } = check;
  // Depends on `isVisible` alone, so the screen is logged when the drawer opens, but not when it
  // closes or while the customer types.
  useEffect(() => {
    if (isVisible) VynStoreEvent.logScreen({ pageName });
  }, [isVisible]);
  // The event is sent before validation, so it also records codes that the validator then refuses.
  // Its action is the button's current text, which tells a first try ("Continue") from a later one
  // ("Retry").
  const press = () => {
    VynStoreEvent.logAction({ action: texts.btnText, pageName, pinCode });
    void check.startPinCodeValidation(itemNumber);
  };
  // The typed code is cleared in `onHidden`, because the hook's `close` leaves it as it is. The
  // field is disabled during a check, so the code on screen stays the one being checked.
  return (
    <Drawer isVisible={isVisible} closeModal={check.close} onHidden={() => setPinCode('')} label="Pincode">
      <DrawerMarker />
      <View style={styles.column}>
        <AnnouncedText size="r" fontStyle="bold" color={isRefused ? 'error' : undefined}>
          {texts.title}
        </AnnouncedText>
        <VynText size="xs">{texts.subTitle}</VynText>
        <InputContainer
          id="storePinCode"
          label="Enter 6 digit pincode"
          labelAlign="center"
          inputAlign="center"
          keyboardType="number-pad"
          maxLength={6}
          noShadow
          noMargin
          value={pinCode}
          setValue={setPinCode}
          isError={Boolean(errMsg)}
          errMsg={errMsg}
          disabled={isChecking}
        />
        <VynButton text={texts.btnText} loading={isChecking} disabled={isChecking} onPress={press} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
