import { type LayoutChangeEvent, View } from 'react-native';
import { DIMENSIONS } from './theme/THEME';

interface ItemSeparatorProps {
  height?: number;
  /** True for a gap between the items of a row. `height` is then the width of the gap. */
  horizontal?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

export function ItemSeparator({ height = DIMENSIONS.SPACING.r, horizontal, onLayout }: ItemSeparatorProps) {
  return <View onLayout={onLayout} style={horizontal ? { width: height } : { height }} />;
}
