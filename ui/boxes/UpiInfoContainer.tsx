import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../theme/THEME';

interface UpiInfoContainerProps {
  children?: ReactNode;
  color?: string;
  /** Width of the shadow on the right and at the bottom. */
  shadowDepth?: number;
  containerWidth?: number;
}

/** Shows a white box with a solid shadow in the colour of its border. */
export function UpiInfoContainer({
  children,
  color = '#e4edff',
  shadowDepth = 2,
  containerWidth = DIMENSIONS.CONTAINER_WIDTH,
}: UpiInfoContainerProps) {
  return (
    <View style={{ width: containerWidth, paddingRight: shadowDepth, paddingBottom: shadowDepth }}>
      <View
        style={[styles.block, { top: shadowDepth, left: shadowDepth, backgroundColor: color }]}
        pointerEvents="none"
      />
      <View style={[styles.box, { borderColor: color }]}>{children}</View>
    </View>
  );
}

const corner = DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5;
const styles = StyleSheet.create({
  block: { position: 'absolute', right: 0, bottom: 0, borderRadius: corner },
  box: {
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: corner,
    backgroundColor: THEME.bg_white,
  },
});
