/*
 * Shows a card's title as bold text that screen readers announce as a header.
 */
import { VynText } from '../../ui/VynText';

export const CardTitle = ({ children }: { children: string }) => (
  <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
    {children}
  </VynText>
);
