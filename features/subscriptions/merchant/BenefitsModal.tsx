/*
 * Shows the benefits of a plan in a bottom sheet with a button to buy it. The parent controls the
 * sheet through `plan`: a plan opens it and null hides it. The sheet keeps no open state of its
 * own and only reports the customer's actions through `close` and `onBuy`.
 */
import { StyleSheet, View } from 'react-native';
import { BulletList } from '../../../ui/BulletList';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { MerchantPlan } from './Merchant';

interface BenefitsModalProps {
  /** Plan whose benefits are shown. The sheet is hidden while `plan` is null. */
  plan: MerchantPlan | null;
  /**
   * Has to set the parent's plan to null, or the sheet stays open.
   */
  close: () => void;
  /**
   * Gets the plan on display. The sheet doesn't call `close` after this, so the parent decides
   * whether it stays open.
   */
  onBuy: (plan: MerchantPlan) => void;
}

export function BenefitsModal({ plan, close, onBuy }: BenefitsModalProps) {
  // Keeps the last plan after `plan` has become null, so the sheet isn't empty while it closes.
  // Before the first plan, there is no content.
  const shown = useLastNonNull(plan);
  return (
    <Drawer isVisible={plan !== null} closeModal={close} propagateSwipe label="Benefits">
      <DrawerMarker />
      {shown && (
        <SheetScroll
          footer={
            <VynButton
              text="Buy Now"
              type={shown.price === undefined ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
              onPress={() => onBuy(shown)}
            />
          }
        >
          <View style={styles.content}>
            <VynText size="l" fontStyle="bold" textAlign="left" accessibilityRole="header">
              {shown.name}
            </VynText>
            <VynText size="s" fontStyle="semiBold" textAlign="left" color={THEME.dark_grey}>
              {shown.priceText}
            </VynText>
            <VynText size="m" fontStyle="bold" textAlign="left">
              Benefits
            </VynText>
            <BulletList texts={shown.benefits} size="xs" />
          </View>
        </SheetScroll>
      )}
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
});
