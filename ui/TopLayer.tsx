import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Lies above everything, open sheets included. */
export function TopLayer({ children }: { children: ReactNode }) {
  // A screen reader goes on reading what lies below.
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
