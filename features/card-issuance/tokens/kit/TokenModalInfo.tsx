/*
 * Explains in a drawer why merchants keep a token instead of the card details. The parent owns the
 * visibility: the drawer and the button both report through `onClose`, and nothing here hides the
 * drawer by itself.
 */
import { StyleSheet, View } from 'react-native';
import { TokensPicture } from '../../../../shared/card/banners/bannerPictures';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface TokenModalInfoProps {
  isVisible: boolean;
  /**
   * Must lead to `isVisible` becoming false. It is called for the "Ok" button as well as for a
   * close request from the drawer, so it shouldn't assume that the customer pressed the button.
   */
  onClose: () => void;
}

export const TokenModalInfo = ({ isVisible, onClose }: TokenModalInfoProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label="How merchants save your card">
    <DrawerMarker />
    <View style={styles.column}>
      <TokensPicture />
      <VynText color={THEME.text_body_main} style={styles.text}>
        Your Quorvel Credit Card gets saved on the merchant's portal as a reference token as per RBI
        guidelines. This protects your card from being compromised, and you don't need to enter your card
        details every time you make a payment on that portal
      </VynText>
      <VynButton text="Ok" type={VynButtonTypes.ACTIVE} width={VynButtonWidthSize.LARGE} onPress={onClose} />
    </View>
  </Drawer>
);

/**
 * The column has a fixed width, so that the long text wraps within the same margins as the other
 * content.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.l },
  text: { lineHeight: 21 },
});
