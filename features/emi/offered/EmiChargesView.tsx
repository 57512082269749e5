/*
 * Shows a card that expands to list the charges of an EMI plan. The parent owns the expanded
 * state: a press only calls `showHideChargesDrawer`, and the card changes once `showEmiCharges`
 * arrives with a new value. Loading is handled first, then a missing plan, so the card itself
 * appears only if there are charges to list.
 */
import { StyleSheet, View } from 'react-native';
import type { EmiPlan } from '../../../shared/emi/EmiPlan';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PlanCharges } from '../costs/ChargesDataSingle';

interface EmiChargesViewProps {
  /**
   * May be missing, for example while loading; the card then renders the skeleton or nothing.
   */
  planData?: EmiPlan;
  /** Called when the customer expands or collapses the card. */
  showHideChargesDrawer: () => void;
  showEmiCharges: boolean;
  isLoading: boolean;
}

export function EmiChargesView({
  planData,
  showHideChargesDrawer,
  showEmiCharges,
  isLoading,
}: EmiChargesViewProps) {
  // Loading wins even if a plan is already there, so a reload replaces the card with the skeleton.
  // The skeleton reuses the styles of the card's header, which keeps the picture and text in the
  // same places.
  if (isLoading)
    return (
      <View
        role="status"
        aria-busy
        accessibilityLabel="Loading the EMI charges"
        style={[styles.card, styles.head]}
      >
        <Skeleton style={styles.picture} />
        <View style={styles.lines}>
          <Skeleton style={{ width: '90%' }} />
          <Skeleton style={{ width: '90%' }} />
          <Skeleton style={{ width: '70%' }} />
        </View>
      </View>
    );
  // A plan with an empty list of charges is treated like no plan, because the card would expand to
  // nothing.
  if (!planData || planData.charges.length === 0) return null;
  // `PlanCharges` is mounted only while the card is expanded, so any state inside it is lost on
  // collapsing. The `expanded` state passes the same information to screen readers as the arrow
  // does on screen.
  return (
    <View style={styles.card}>
      <Touchable
        label="EMI Charges"
        state={{ expanded: showEmiCharges }}
        onPress={showHideChargesDrawer}
        style={styles.head}
      >
        <View style={styles.picture}>
          <Icon name="receipt" color={THEME.waitlist_blue} />
        </View>
        <VynText size="m" fontStyle="bold" textAlign="left" style={styles.lines}>
          EMI Charges
        </VynText>
        <View style={styles.toggle}>
          <Icon name={showEmiCharges ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size={20} />
        </View>
      </Touchable>
      {showEmiCharges && <PlanCharges charges={planData.charges} isSmall />}
    </View>
  );
}

/**
 * `toggle` is a circle, since its radius of 16 is half of its size of 32.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  picture: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
  lines: { flex: 1, gap: DIMENSIONS.SPACING.s },
  toggle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: THEME.bg_grey,
  },
});
