/*
 * Draws one pressable row with a text that fills the free width and an icon after it. The press
 * handler and the state pass unchanged to `Touchable`.
 */
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface QuestionRowProps extends Pick<TouchableProps, 'onPress' | 'state'> {
  title: string;
  icon?: IconName;
}

/**
 * `style` comes after the spread props, so the row keeps this layout whatever the spread contains.
 */
export const QuestionRow = ({ title, icon = 'chevron-right', ...touchable }: QuestionRowProps) => (
  <Touchable {...touchable} style={styles.row}>
    <VynText fontStyle="medium" textAlign="left" style={styles.text}>
      {title}
    </VynText>
    <Icon name={icon} size={20} color={THEME.text_gray} />
  </Touchable>
);

/**
 * `flex: 1` with `minWidth: 0` lets a long title shrink and wrap instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    minHeight: 52,
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  text: { flex: 1, minWidth: 0, lineHeight: 20 },
});
