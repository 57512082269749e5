import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Renders its children above everything else. The `zIndex` is higher than that of sheets, which is 9999. */
export function TopLayer({ children }: { children: ReactNode }) {
  return createPortal(
    <div style={{ position: 'fixed', inset: 0, zIndex: 10000, display: 'flex', pointerEvents: 'none' }}>
      {children}
    </div>,
    document.body,
  );
}
