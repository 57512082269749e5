/*
 * Shows a fixed explanation in a drawer. It keeps no state: the parent decides through `isVisible`
 * whether it is open, and both the drawer and the "Got It" button report closing through the same
 * `closeModal`.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Line breaks in this template literal are part of the displayed text. The blank line separates
 * the two paragraphs, and indenting the second one would add visible spaces.
 */
const text = `When you save your card on apps like Google Pay or Amazon, your actual details are replaced with a secure Token.

You can now set a separate spending limit just for these tokens. This keeps your main credit limit safe, even if you lose your phone or a merchant account is compromised.`;

/** Explains payments with a token, which merchants store instead of the card number. */
export const RBIGuideLinesModal = ({
  isVisible,
  closeModal,
}: {
  isVisible: boolean;
  /**
   * Has to make the parent set `isVisible` to false, because the drawer doesn't hide itself here.
   */
  closeModal: () => void;
}) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label="About Token Payments">
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        About Token Payments
      </VynText>
      <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
        {text}
      </VynText>
      <VynButton
        type={VynButtonTypes.ACTIVE}
        text="Got It"
        width={VynButtonWidthSize.LARGE}
        onPress={closeModal}
      />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
