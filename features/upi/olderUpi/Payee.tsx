/*
 * Shows the payee at the top of a payment page: a circle with an initial, the name, and the UPI ID
 * with an optional verified mark.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PayeeProps {
  /**
   * May be empty. The UPI ID then takes its place in the heading and still appears in the line
   * below.
   */
  name: string;
  vpa: string;
  /** True for a merchant that the backend has verified. */
  isVerified?: boolean;
}

/**
 * The initial is taken by spreading the text, which splits it by code points. An emoji at the
 * start therefore stays whole, where `name[0]` would cut it in half. If both texts are empty, the
 * circle is empty.
 */
export const Payee = ({ name, vpa, isVerified = false }: PayeeProps) => (
  <View style={styles.column}>
    <View style={styles.circle}>
      <VynText size="xl" fontStyle="bold" color="white">
        {([...(name || vpa)][0] ?? '').toUpperCase()}
      </VynText>
    </View>
    <VynText size="r" fontStyle="bold">
      {name || vpa}
    </VynText>
    <View style={styles.line}>
      {isVerified && (
        <View role="img" accessibilityLabel="Verified">
          <Icon name="check-circle" size={16} color={THEME.waitlist_blue} />
        </View>
      )}
      <VynText color="inactive" style={styles.vpa}>
        {vpa}
      </VynText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  // Without `minWidth`, a long UPI ID would overflow the line in browsers.
  vpa: { flexShrink: 1, minWidth: 0 },
  circle: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_black,
  },
});
