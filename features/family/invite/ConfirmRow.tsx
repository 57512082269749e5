/*
 * Shows one detail of the invitation as icon, caption and value, with a control at the end that
 * opens the page for editing it. That control is the pencil by default, or a pill with text if
 * `offer` is set. Both call the same `onEdit` and are blocked by `isFixed`.
 */
import { StyleSheet, View } from 'react-native';
import { hitSlopFor, MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ConfirmRowProps {
  icon: string;
  /**
   * Caption above the value. It also names the pencil for screen readers, as in "Edit Phone
   * Number", so it should make sense after the word "Edit".
   */
  label: string;
  /**
   * An empty string is shown as a dash. The style capitalizes words, so "metal" appears as
   * "Metal".
   */
  value: string;
  /**
   * Small line under the value. Undefined and an empty string both leave the line out.
   */
  note?: string;
  onEdit: () => void;
  /** True while the invitation is being sent. The row can't be edited during this time. */
  isFixed: boolean;
  /** Text that replaces the pencil icon, such as "Get Metal". */
  offer?: string;
}

export const ConfirmRow = ({ icon, label, value, note, onEdit, isFixed, offer }: ConfirmRowProps) => (
  <View style={styles.row}>
    <RoundIcon name={icon} />
    <View style={styles.texts}>
      <VynText size="xxs" color={THEME.text_gray} textAlign="left">
        {label}
      </VynText>
      <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.value}>
        {value || '–'}
      </VynText>
      {note ? (
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          {note}
        </VynText>
      ) : null}
    </View>
    {offer ? (
      <Touchable disabled={isFixed} onPress={onEdit} hitSlop={hitSlopFor(OFFER_HEIGHT)} style={styles.offer}>
        <VynText size="xxs" fontStyle="bold">
          {offer}
        </VynText>
      </Touchable>
    ) : (
      <Touchable label={`Edit ${label}`} disabled={isFixed} onPress={onEdit} style={styles.edit}>
        <Icon name="edit" size={18} color={THEME.text_body_main} />
      </Touchable>
    )}
  </View>
);

/**
 * Shared by the pill's style and its `hitSlop`, so both change together. Half of it, 16, is the
 * corner radius, which makes the ends fully round. The component above can use this constant
 * because it reads it while rendering, after the module has loaded.
 */
const OFFER_HEIGHT = 32;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  value: { textTransform: 'capitalize' },
  edit: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  offer: {
    height: OFFER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: OFFER_HEIGHT / 2,
    backgroundColor: THEME.bg_less_prone,
  },
});
