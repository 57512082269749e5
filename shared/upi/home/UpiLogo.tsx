/*
 * Draws the UPI logo as bold text that screen readers announce as an image. The line height
 * follows the font size: 16 gives 20.
 */
import { VynText } from '../../../ui/VynText';

export const UpiLogo = ({ height = 18, color = 'dark_blue_text' }: { height?: number; color?: string }) => (
  <VynText
    fontStyle="bold"
    color={color}
    accessibilityRole="image"
    accessibilityLabel="UPI"
    style={{ fontSize: height, lineHeight: height * 1.25, letterSpacing: 1 }}
  >
    UPI
  </VynText>
);
