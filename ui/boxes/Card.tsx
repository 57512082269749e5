import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { THEME } from '../theme/THEME';

const raised: ViewStyle = { borderRadius: 5, boxShadow: '0px 2px 3.84px rgba(0, 0, 0, 0.25)', padding: 0 };

interface CardProps {
  width: DimensionValue;
  backgroundColor?: string;
  /** Replaces the default style of the card, including its shadow and rounded corners. */
  customStyles?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Accessibility label. Needed if no text inside the card explains what a tap does. */
  label?: string;
  children?: ReactNode;
}

export function Card({
  width,
  backgroundColor = THEME.bg_white,
  customStyles = raised,
  onPress,
  label,
  children,
}: CardProps) {
  const style = [customStyles, { width, backgroundColor }];
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Touchable label={label} onPress={onPress} style={style}>
      {children}
    </Touchable>
  );
}
