import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface TripFieldProps {
  label: string;
  icon: IconName;
  /**
   * Text in the field, for example the name of the destination. Null, undefined or "" until the customer has chosen a
   * value.
   */
  value: string | null | undefined;
  /** Called when the customer taps the field to change its value. Undefined if the value can't be changed. */
  onPress?: () => void;
}

/** Shows one detail of a trip, such as its destination. */
export const TripField = ({ label, icon, value, onPress }: TripFieldProps) => (
  <View style={styles.field}>
    <View style={styles.head}>
      <VynText size="xxs" fontStyle="medium" color="inactive" textAlign="left">
        {label}
      </VynText>
      {onPress && <Icon name="edit" size={12} color={THEME.text_gray} />}
    </View>
    <Touchable
      label={`${label}: ${value || 'not chosen yet'}`}
      role={onPress ? 'button' : 'none'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.box, Boolean(value) && styles.filled]}
    >
      <Icon name={icon} size={18} color={THEME.text_gray} />
      <VynText fontStyle="semiBold" textAlign="left" style={styles.value}>
        {value}
      </VynText>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  field: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  filled: { backgroundColor: THEME.bg_selected },
  value: { flex: 1, minWidth: 0 },
});
