import type { ViewStyle } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';

/** Style of a card that fills the width of the page's content. */
export const pageCard = {
  ...PANEL_STYLE,
  width: DIMENSIONS.CONTAINER_WIDTH,
  alignSelf: 'center',
  gap: DIMENSIONS.SPACING.sm,
  padding: DIMENSIONS.SPACING.r,
} satisfies ViewStyle;
