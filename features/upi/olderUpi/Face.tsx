import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FaceProps {
  name: string;
  /** True if the person has sent a collect request that the customer hasn't answered yet. */
  hasBadge?: boolean;
  /** Called when the customer taps this entry. Undefined for sample entries, which can't be tapped. */
  onPress?: () => void;
}

/** Shows a person as the first letter of their name, with the name below. */
export function Face({ name, hasBadge = false, onPress }: FaceProps) {
  return (
    <Touchable
      onPress={onPress}
      disabled={!onPress}
      role={onPress ? 'button' : 'none'}
      style={[styles.column, !onPress && styles.sample]}
    >
      <View style={styles.circle}>
        <VynText size="l" fontStyle="bold" color="primary">
          {([...name][0] ?? '').toUpperCase()}
        </VynText>
        {hasBadge && <View style={styles.badge} />}
      </View>
      <VynText size="xxs" fontStyle="medium" numberOfLines={2}>
        {name}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { width: 76, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  sample: { opacity: 0.35 },
  circle: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: THEME.bg_white,
    backgroundColor: THEME.rewards_yellow,
  },
});
