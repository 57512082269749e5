/*
 * Shows its children in a white box in the centre of a `ModalLayer`, which receives all other
 * props unchanged.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

/**
 * Leaves out `style`, because the dialog uses it to centre the box. Use `boxStyle` to change the
 * box; it overrides the default box style.
 */
interface DialogProps extends Omit<ModalLayerProps, 'style'> {
  boxStyle?: StyleProp<ViewStyle>;
}

export const Dialog = ({ boxStyle, children, ...layer }: DialogProps) => (
  <ModalLayer {...layer} style={styles.middle}>
    <View style={[styles.box, boxStyle]}>{children}</View>
  </ModalLayer>
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: SCREEN_WIDTH * 0.85,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
});
