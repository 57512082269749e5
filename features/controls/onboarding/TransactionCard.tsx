/*
 * Draws one selectable control of the onboarding page. The selection lives in the onboarding store
 * and not in the card: a tap passes the `id` to `selectControl`, and the card redraws when the
 * store's list of selected ids says so.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useCardControlsOnboarding } from './useCardControlsOnboarding';

interface TransactionCardProps {
  /**
   * Has to be the id the store uses for the control, since it is both looked up in `selectedIds`
   * and passed to `selectControl`.
   */
  id: string;
  title: string;
  note: string;
  /** True if `note` warns about the disadvantage of leaving the control off. */
  isWarning?: boolean;
  /**
   * Drawn above the title and inside the touch area, so a tap on it selects the control too.
   */
  children?: ReactNode;
}

/** Checkbox for a card control, such as online payments. A tap anywhere on the box selects the control. */
export function TransactionCard({ id, title, note, isWarning = true, children }: TransactionCardProps) {
  // Selecting a boolean instead of the list means that a card redraws only when its own answer
  // changes. If `selectedIds` grows from `['a']` to `['a', 'b']`, card `a` still gets true.
  const isSelected = useCardControlsOnboarding((state) => state.selectedIds.includes(id));
  const selectControl = useCardControlsOnboarding((state) => state.selectControl);
  // The outer Touchable handles the press and tells screen readers the checked state; the CheckBox
  // inside only displays it. `styles.selected` comes last so that its border colour wins, and
  // since it changes nothing else, the card keeps its size.
  return (
    <Touchable
      role="checkbox"
      label={title}
      state={{ checked: isSelected }}
      onPress={() => selectControl(id)}
      style={[styles.card, isSelected && styles.selected]}
    >
      {children}
      <View style={styles.row}>
        <VynText fontStyle="bold" textAlign="left" style={styles.text}>
          {title}
        </VynText>
        <CheckBox isChecked={isSelected} checkType={CHECK_TYPES.CHECK} hasBorder />
      </View>
      <View style={styles.row}>
        {isWarning && <Icon name="error-outline" size={20} color={THEME.text_warn} />}
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {note}
        </VynText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: THEME.bg_white,
    ...PANEL_STYLE,
  },
  selected: { borderColor: THEME.waitlist_blue },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  text: { flex: 1, lineHeight: 18 },
});
