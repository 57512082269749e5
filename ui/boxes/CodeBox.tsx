import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface CodeBoxProps {
  code: string;
  /** Accessibility label, such as "Copy your code". Screen readers read the code after this label. */
  label: string;
  /** Called when the box is pressed. Undefined while there is nothing to copy. */
  onPress?: () => void;
}

/**
 * Shows a code, such as a gift card code, which the customer copies with a tap. Long codes wrap instead of being cut
 * off, because people also read them out in stores.
 */
export const CodeBox = ({ code, label, onPress }: CodeBoxProps) => (
  <Touchable label={`${label} ${code}`} onPress={onPress} disabled={!onPress} style={styles.box}>
    <VynText size="m" fontStyle="bold" style={styles.code}>
      {code}
    </VynText>
    <Icon name="content-copy" size={20} color={onPress ? THEME.bg_button : THEME.text_inactive} />
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    maxWidth: '100%',
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.bg_button,
    backgroundColor: THEME.bg_blue_tint,
  },
  // `minWidth: 0` lets codes without spaces wrap.
  code: { flex: 1, minWidth: 0, letterSpacing: 1.5 },
});
