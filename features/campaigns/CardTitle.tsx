import { VynText } from '../../ui/VynText';

/** Shows the title of a card or of one of its sections. */
export const CardTitle = ({ children }: { children: string }) => (
  <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
    {children}
  </VynText>
);
