import { type LayoutChangeEvent, View } from 'react-native';
import { DIMENSIONS } from './theme/THEME';

interface ItemSeparatorProps {
  height?: number;
  /** The gap lies along a row: `height` is its width. */
  horizontal?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The gap between stacked elements; lists take it whole as their separator. */
export function ItemSeparator({ height = DIMENSIONS.SPACING.r, horizontal, onLayout }: ItemSeparatorProps) {
  return <View onLayout={onLayout} style={horizontal ? { width: height } : { height }} />;
}
