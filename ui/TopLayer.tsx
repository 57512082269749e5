import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Lies above everything, open sheets included. */
export function TopLayer({ children }: { children: ReactNode }) {
  return <FullWindowOverlay>{children}</FullWindowOverlay>;
}
