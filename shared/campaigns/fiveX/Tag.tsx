/*
 * Draws a small bordered pill with a text and, on request, an info icon in the same colour.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { VynText, type VynTextProps } from '../../../ui/VynText';

interface TagProps {
  text: string;
  bgColor: string;
  color: string;
  borderColor: string;
  /**
   * Without a width the pill is 33 points wide, however long the text is, so longer texts need
   * their own value.
   */
  width?: DimensionValue;
  isInfoIconPresent?: boolean;
  /**
   * Spread after the defaults, so it replaces "xxxs" and "semiBold" where it sets them.
   */
  textStyle?: Pick<VynTextProps, 'size' | 'fontStyle'>;
}

export const Tag = ({
  text,
  bgColor,
  color,
  borderColor,
  width = 33,
  isInfoIconPresent = false,
  textStyle,
}: TagProps) => (
  <View style={[styles.pill, { width, backgroundColor: bgColor, borderColor }]}>
    {isInfoIconPresent && <Icon name="info" size={12} color={color} />}
    <VynText size="xxxs" fontStyle="semiBold" color={color} {...textStyle}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 10,
  },
});
