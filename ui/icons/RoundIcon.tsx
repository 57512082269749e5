/*
 * Centres an icon on a coloured disc and derives all measurements from one size.
 */
import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';
import { Icon, type IconProps } from './Icon';

interface RoundIconProps extends Pick<IconProps, 'name' | 'color'> {
  /** Diameter of the background. The icon is half as wide. */
  size?: number;
  backgroundColor?: string;
}

/**
 * With the default size of 40, the corner radius is 20, which turns the square `View` into a
 * circle around a 20-wide icon.
 */
export const RoundIcon = ({
  name,
  size = 40,
  color = THEME.waitlist_blue,
  backgroundColor = THEME.bg_blue_tint,
}: RoundIconProps) => (
  <View style={[styles.ground, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}>
    <Icon name={name} size={size / 2} color={color} />
  </View>
);

const styles = StyleSheet.create({ ground: { alignItems: 'center', justifyContent: 'center' } });
