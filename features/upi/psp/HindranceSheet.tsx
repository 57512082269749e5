/*
 * Explains in a sheet why a payee can't be paid, with a title, a text and a button label looked up
 * by `hindrance`. The owner controls the sheet: it is open as long as `hindrance` isn't null.
 * Closing it in any way only calls `onClose`, after which the owner has to pass null.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLast } from '../../../ui/sheets/useLast';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Hindrance } from './validateUpiId';

/**
 * The `Record` type demands an entry for each `Hindrance`, so a new kind doesn't compile until it
 * has its texts here.
 */
const notices: Readonly<Record<Hindrance, { title: string; text: string; button: string }>> = {
  UNVERIFIED: {
    title: 'This payee isn’t verified',
    text: 'Nobody can vouch for them, so they can’t be paid here.',
    button: 'Okay',
  },
  QR_DISABLED: {
    title: 'This payee takes no payments now',
    text: 'Please ask them for another code or UPI ID.',
    button: 'Okay',
  },
  SERVER_DOWN: {
    title: 'UPI can’t be reached',
    text: 'Nothing was paid. Please try again in a moment.',
    button: 'Okay',
  },
  TIME_OUT: {
    title: 'Your UPI ID must be activated again',
    text: 'It takes an SMS from the SIM with your registered number.',
    button: 'Activate',
  },
};

/** Why the payee can't be paid. */
export function HindranceSheet({ hindrance, onClose }: { hindrance: Hindrance | null; onClose: () => void }) {
  // `hindrance` turns null the moment the sheet starts to close. For example, after `QR_DISABLED`
  // the texts still come from `shown`, while `isVisible` is already false, so the sheet doesn't go
  // blank on its way out.
  const shown = useLast(hindrance);
  // Without any hindrance so far, there is no notice. That is why the texts below are read with
  // `?.`.
  const notice = shown && notices[shown];
  return (
    <Drawer isVisible={hindrance !== null} closeModal={onClose} label={notice?.title}>
      <DrawerMarker />
      <View style={styles.column}>
        <RoundIcon
          name="warning"
          size={72}
          color={THEME.state_pending}
          backgroundColor={THEME.bg_yellow_info}
        />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {notice?.title}
        </VynText>
        <VynText color={THEME.text_body_main}>{notice?.text}</VynText>
        <VynButton
          text={notice?.button}
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={onClose}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
