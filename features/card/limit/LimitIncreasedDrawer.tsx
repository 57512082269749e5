/*
 * Shows the success sheet after a new credit limit has been accepted, with the limit and two ways
 * to continue. The sheet has no state of its own: the parent decides when it's visible, and each
 * way out is reported through a callback. `IncreaseLimit` wraps these callbacks so that the sheet
 * is closed before the app moves on.
 */
import { StyleSheet, View } from 'react-native';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { SvgTickComponent } from './SvgTickComponent';

interface LimitIncreasedDrawerProps {
  isVisible: boolean;
  /**
   * The limit that now applies, not the former one.
   */
  limit: number;
  /**
   * True leaves out the sentence about the upgraded limit. The rest of the sheet is the same in
   * both cases.
   */
  isLower: boolean;
  /** Called when the customer closes the sheet with the back key or by pressing outside of it. */
  onLeave: () => void;
  /**
   * Neither button hides the sheet itself, so the callback has to make the parent set `isVisible`
   * to false.
   */
  onExploreOffers: () => void;
  onReconfirm: () => void;
}

export function LimitIncreasedDrawer({
  isVisible,
  limit,
  isLower,
  onLeave,
  onExploreOffers,
  onReconfirm,
}: LimitIncreasedDrawerProps) {
  // The amount has two spaces after the rupee sign, and the tests look for exactly that text. In
  // the second button `tinted` is spread after `type`, so whatever it sets wins over the props
  // before it.
  return (
    <Drawer isVisible={isVisible} closeModal={onLeave} isSwipeable={false} label="Congratulations!">
      <DrawerMarker />
      <View style={styles.column}>
        <SvgTickComponent />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Congratulations!
        </VynText>
        <View style={styles.panel}>
          <VynText color={THEME.text_body_main}>Your revised credit limit is</VynText>
          <VynText size="xxl" fontStyle="bold" numberOfLines={1} adjustsFontSizeToFit>
            {`₹  ${getMoney(limit, true, true)}`}
          </VynText>
        </View>
        {!isLower && <VynText color={THEME.text_body_main}>Go ahead and enjoy your upgraded limit</VynText>}
        <View style={styles.buttons}>
          <VynButton
            text="Explore Offers"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={onExploreOffers}
          />
          <VynButton
            text="Reconfirm transaction limit"
            type={VynButtonTypes.ACTIVE}
            {...tinted}
            width={VynButtonWidthSize.LARGE}
            onPress={onReconfirm}
          />
        </View>
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  panel: {
    width: '100%',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.cli_green_bg,
  },
  buttons: { gap: DIMENSIONS.SPACING.sm, marginTop: DIMENSIONS.SPACING.s },
});
