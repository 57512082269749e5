import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/** Shows the logo of BBPS, India's national system for bill payments. */
export const BBPSMark = () => (
  <View style={styles.mark}>
    <Icon name="security" size={18} color={THEME.state_success} />
    <VynText size="xs" fontStyle="bold" color={THEME.dark_blue_text}>
      BBPS
    </VynText>
  </View>
);

/** Shows "Secured by" and the logo of BBPS, the Indian system for bill payments, at the bottom of a page. */
export const BBPSLogo = () => (
  <View style={styles.bar}>
    <VynText size="xxs" color={THEME.text_gray}>
      Secured by
    </VynText>
    <BBPSMark />
  </View>
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    height: 50,
  },
});
