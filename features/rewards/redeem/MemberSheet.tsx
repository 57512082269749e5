/*
 * Shows a drawer with one radio card per member, each with a name and a points balance. The sheet
 * keeps no state of its own: the parent passes in the visibility and the selected id, and a tap
 * reports the new id and then asks the parent to close the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface Member {
  firstName: string;
  /** Id of the family member. Undefined for the customer's own points. */
  realId: string | undefined;
  /**
   * Null is shown as "**". A balance of 0 is still shown as a number, because `??` replaces only
   * null and undefined.
   */
  rewardPointsBalance: number | null;
}

interface MemberSheetProps {
  isVisible: boolean;
  close: () => void;
  members: readonly Member[];
  /**
   * The `realId` of the chosen member. Undefined means that the customer's own points are chosen,
   * not that nothing is.
   */
  selected: string | undefined;
  onChoose: (realId: string | undefined) => void;
}

/** Bottom sheet on which the customer chooses the family member whose points are used. */
export const MemberSheet = ({ isVisible, close, members, selected, onChoose }: MemberSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Choose a Family Member">
    <DrawerMarker />
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Choose a Family Member
    </VynText>
    <View role="radiogroup" style={styles.grid}>
      {members.map(({ firstName, realId, rewardPointsBalance }) => {
        // The customer's own entry has no `realId`, so it is checked exactly when `selected` is
        // undefined. The list may contain only one such entry: two would both be checked and would
        // share the key "own".
        const isSelected = realId === selected;
        return (
          <Touchable
            key={realId ?? 'own'}
            role="radio"
            state={{ checked: isSelected }}
            onPress={() => {
              // This also runs for the card that is already selected, so `onChoose` must accept
              // the current id again.
              onChoose(realId);
              close();
            }}
            style={[styles.card, isSelected && styles.selected]}
          >
            <View style={styles.avatar}>
              <Icon name="person" color={THEME.bg_button} />
            </View>
            <VynText size="xxs" fontStyle="semiBold" numberOfLines={1}>
              {firstName}
            </VynText>
            <MoneyComp
              amount={rewardPointsBalance ?? '**'}
              size="xs"
              hideCurrencySymbol
              hideSuperScript
              numberOfLines={1}
              adjustsFontSizeToFit
            />
            <View style={styles.mark}>
              <RadioMark isChosen={isSelected} size={18} />
            </View>
          </Touchable>
        );
      })}
    </View>
  </Drawer>
);

/**
 * Used for the space between the cards and for their width, so that three cards and two gaps fit
 * in a row. The width is rounded down, because a sum even slightly too large would wrap the third
 * card. With a container of 340 and a gap of 10, for example, 320 / 3 becomes 106, and 3 * 106 +
 * 20 = 338 fits.
 */
const GAP = DIMENSIONS.SPACING.s;
const styles = StyleSheet.create({
  grid: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    marginTop: DIMENSIONS.SPACING.r,
  },
  card: {
    width: Math.floor((DIMENSIONS.CONTAINER_WIDTH - 2 * GAP) / 3),
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    borderWidth: 2,
    borderColor: THEME.divider_grey,
  },
  selected: { borderColor: THEME.bg_button },
  avatar: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  mark: { position: 'absolute', top: 4, right: 4 },
});
