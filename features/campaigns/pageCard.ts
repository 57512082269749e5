/*
 * Style of a centred card, in which the keys after `PANEL_STYLE` override the panel's own.
 */
import type { ViewStyle } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';

export const pageCard = {
  ...PANEL_STYLE,
  width: DIMENSIONS.CONTAINER_WIDTH,
  alignSelf: 'center',
  gap: DIMENSIONS.SPACING.sm,
  padding: DIMENSIONS.SPACING.r,
} satisfies ViewStyle;
