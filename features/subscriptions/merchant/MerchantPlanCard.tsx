/*
 * Draws one plan as a card whose top row works as a radio button. The card keeps no state: the
 * parent decides whether it is selected, and a press only calls back. Selection changes the
 * colours and adds the benefits below the row, so the card grows and the cards below it move.
 */
import { StyleSheet, View } from 'react-native';
import { BulletList } from '../../../ui/BulletList';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { MerchantPlan } from './Merchant';

interface MerchantPlanCardProps {
  plan: MerchantPlan;
  /**
   * Set by the parent, which must mark one card at a time for the radio buttons to make sense as a
   * group.
   */
  isSelected: boolean;
  /**
   * Also runs when the plan is already selected, so the handler has to tolerate repeated calls.
   */
  onSelect: () => void;
  /**
   * Can only be reached from the selected card, and only if the plan sets `showViewAll`.
   */
  onViewAll: () => void;
  /** Called with the vertical position of the card on the page, so that the page can scroll to the card. */
  onTop: (top: number) => void;
}

/** Shows a plan of a merchant. The selected plan also shows its benefits. */
export const MerchantPlanCard = ({ plan, isSelected, onSelect, onViewAll, onTop }: MerchantPlanCardProps) => (
  <View
    onLayout={({ nativeEvent }) => onTop(nativeEvent.layout.y)}
    style={[styles.card, isSelected && styles.selected]}
  >
    <Touchable
      role="radio"
      label={`${plan.name} ${plan.priceText}`}
      state={{ checked: isSelected }}
      onPress={onSelect}
      style={styles.row}
    >
      <View style={styles.badge}>
        <VynStoreImage uri={plan.planUrl} width={36} containerStyle={styles.picture} contentFit="contain" />
      </View>
      <View style={styles.texts}>
        <VynText size="s" fontStyle="bold" textAlign="left">
          {plan.name}
        </VynText>
        <VynText textAlign="left">{plan.priceText}</VynText>
      </View>
      <RadioMark isChosen={isSelected} />
    </Touchable>
    {isSelected && <BulletList texts={plan.planBenefits} size="xs" />}
    {isSelected && plan.showViewAll && (
      <UnderlineButton text="View all" fontStyle="bold" btnStyle={styles.link} onPress={onViewAll} />
    )}
  </View>
);

/**
 * `selected` comes after `card` in the style array, so its border and background colours win. The
 * border width is the same in both states, so selecting a card doesn't shift its content.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  selected: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  badge: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: THEME.bg_white,
  },
  picture: { width: 36, height: 36 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  link: { alignSelf: 'flex-end' },
});
