import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface CodeBoxProps {
  code: string;
  /** "Copy your code" */
  label: string;
  /** Left out while there is nothing to copy. */
  onPress?: () => void;
}

/** A code that a press copies. */
export const CodeBox = ({ code, label, onPress }: CodeBoxProps) => (
  <Touchable label={`${label} ${code}`} onPress={onPress} disabled={!onPress} style={styles.box}>
    <VynText size="m" fontStyle="bold" numberOfLines={1} style={styles.code}>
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
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.bg_button,
    backgroundColor: THEME.bg_blue_tint,
  },
  code: { flex: 1, letterSpacing: 1.5 },
});
