import type { ViewStyle } from 'react-native';
import { CARD, DIMENSIONS } from '../../ui/theme/THEME';

/** The look of a card as wide as the page's column. */
export const pageCard = {
  ...CARD,
  width: DIMENSIONS.CONTAINER_WIDTH,
  alignSelf: 'center',
  gap: DIMENSIONS.SPACING.sm,
  padding: DIMENSIONS.SPACING.r,
} satisfies ViewStyle;
