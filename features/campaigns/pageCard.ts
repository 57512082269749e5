import type { ViewStyle } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';

/** The look of a card as wide as the page's column. */
export const pageCard = {
  ...PANEL_STYLE,
  width: DIMENSIONS.CONTAINER_WIDTH,
  alignSelf: 'center',
  gap: DIMENSIONS.SPACING.sm,
  padding: DIMENSIONS.SPACING.r,
} satisfies ViewStyle;
