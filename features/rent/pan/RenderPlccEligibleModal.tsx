/*
 * Offers a loan in a drawer, with the highest amount that the customer can transfer. The caller
 * owns the visibility and supplies the amount and the navigation, so the component loads nothing
 * and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { CashPicture } from '../../../shared/card/banners/bannerPictures';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface RenderPlccEligibleModalProps {
  /**
   * Only `navigate` is needed, so a caller can pass any object that has this method.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  openPlccModal: boolean;
  /**
   * Called when the drawer is dismissed and also before the loan page opens. The caller must then
   * set `openPlccModal` to false.
   */
  closePlccModal: () => void;
  /**
   * Null is shown as an amount of 0, so the caller should open the drawer only once the amount is
   * known.
   */
  maxEligibleAmount: number | null;
}

/** Suggests a loan to customers who can't pay the rent by card. */
export const RenderPlccEligibleModal = ({
  navigation,
  openPlccModal,
  closePlccModal,
  maxEligibleAmount,
}: RenderPlccEligibleModalProps) => (
  <Drawer isVisible={openPlccModal} closeModal={closePlccModal} label="Reached Maximum Limit?">
    <DrawerMarker />
    <View style={styles.sheet}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Reached Maximum Limit?
      </VynText>
      <CashPicture />
      <VynText color={THEME.text_body_main}>You can transfer up to</VynText>
      <MoneyComp amount={maxEligibleAmount ?? 0} size="xl" textColor={THEME.pl_text_green} hideSuperScript />
      <VynText color={THEME.text_body_main}>With VynCash without PAN verification</VynText>
      <VynButton
        text="Transfer"
        onPress={() => {
          // Closes the drawer first, so that it doesn't stay open on the page that the customer
          // leaves.
          closePlccModal();
          navigation.navigate('EligibleForPlScreen');
        }}
      />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
