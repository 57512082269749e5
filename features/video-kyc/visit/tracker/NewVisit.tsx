/*
 * Offers another visit and first asks in a drawer whether the applicant owns their home. The
 * answer decides the address type that is passed to `PkycPermanetAddressDocument`, where the new
 * booking starts. It also sets a flag in `GLOBAL_DATA`, which is shared with the rest of the app,
 * so closing the drawer without an answer changes nothing there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { tinted, VynButton, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { addressType } from '../papers/addressType';

/** Button to book another visit after the bank has rejected the first one. */
export function NewVisit() {
  const navigation = useNavigation();
  const [isAsking, setIsAsking] = useState(false);
  // Returns a press handler instead of acting at once, because `book(...)` is called during
  // rendering. The flag is set and the page is opened only when the applicant presses one of the
  // two answers.
  const book = (type: 0 | 1) => () => {
    // Navigating may leave this component mounted, so the drawer is closed explicitly. Otherwise,
    // it could still be open when the applicant comes back.
    setIsAsking(false);
    // Set before navigating, so that the next page finds the flag from its first render on.
    GLOBAL_DATA.reappointmentPkyc[0] = true;
    navigation.navigate('PkycPermanetAddressDocument', { addressType: type });
  };
  return (
    <>
      <VynButton text="Book another visit" onPress={() => setIsAsking(true)} />
      <Drawer isVisible={isAsking} closeModal={() => setIsAsking(false)} label="Do you own your home?">
        <DrawerMarker />
        <View style={styles.content}>
          <VynText size="r" fontStyle="bold" accessibilityRole="header">
            Do you own your home?
          </VynText>
          <VynText color={THEME.text_body_main}>
            If you live in a rented home, also keep your rent agreement ready.
          </VynText>
          <View style={styles.buttons}>
            <VynButton
              text="No, it’s rented"
              {...tinted}
              width={VynButtonWidthSize.SMALL}
              onPress={book(addressType.RENTAL)}
            />
            <VynButton
              text="Yes, I own it"
              {...tinted}
              width={VynButtonWidthSize.SMALL}
              onPress={book(addressType.PERMANENT)}
            />
          </View>
        </View>
      </Drawer>
    </>
  );
}

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
