/*
 * Draws a drawer with the amount saved on forex fees and a button that closes it. The parent owns
 * both the flag and the saving, and the drawer is visible only while the flag is true and a saving
 * is present. Dismissing the drawer and pressing the button take the same path, which asks the
 * parent to clear the flag.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { ForexSaving } from './exchange';

interface ForexSavedModalProps {
  showForexSaved: boolean;
  /**
   * The parameter type is the literal false, so the modal can ask to be closed but can't open
   * itself.
   */
  setshowForexSaved: (isShown: false) => void;
  forexData: ForexSaving | null;
}

/** Shows how much the customer saves by paying abroad with this card, and why. */
export function ForexSavedModal({ showForexSaved, setshowForexSaved, forexData }: ForexSavedModalProps) {
  // The drawer also hides when forexData turns null, so the amount below is read from this value
  // instead. Before the first saving there may be none, hence the optional access.
  const saved = useLastNonNull(forexData);
  const close = () => setshowForexSaved(false);
  return (
    <Drawer isVisible={showForexSaved && forexData !== null} closeModal={close} label="Your savings">
      <DrawerMarker />
      <View style={styles.column}>
        <RoundIcon
          name="redeem"
          size={72}
          color={THEME.state_success}
          backgroundColor={THEME.bg_tint_green}
        />
        <VynText size="s">You can save</VynText>
        <MoneyComp amount={saved?.amountSavedUsingQuorvel} size="xxl" textColor={THEME.state_success} />
        <VynText size="s">on forex fees with Quorvel</VynText>
        <VynText color={THEME.text_body_main} style={styles.why}>
          Most cards charge a fee for payments in a foreign currency. Your Quorvel card charges a lower fee.
        </VynText>
        <VynButton text="Got It" onPress={close} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  why: { lineHeight: 22, marginBottom: DIMENSIONS.SPACING.sm },
});
