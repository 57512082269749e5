import { VynText } from '../../ui/VynText';

/** What a card is about, or a part of it. */
export const CardTitle = ({ children }: { children: string }) => (
  <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
    {children}
  </VynText>
);
