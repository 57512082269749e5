import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Sheets stand at the end of the page's body with a stacking order of 9999. */
export function TopLayer({ children }: { children: ReactNode }) {
  return createPortal(
    <div style={{ position: 'fixed', inset: 0, zIndex: 10000, display: 'flex', pointerEvents: 'none' }}>
      {children}
    </div>,
    document.body,
  );
}
