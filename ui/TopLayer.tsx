import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { os } from '../platform/os';
import { WindowOverlay } from './WindowOverlay';

/** Lies above everything, open sheets included. */
export function TopLayer({ children }: { children: ReactNode }) {
  // Only iOS has such an overlay; on Android the newest modal lies on top.
  if (os.name === 'android') {
    return (
      <Modal transparent statusBarTranslucent navigationBarTranslucent>
        {children}
      </Modal>
    );
  }
  return <WindowOverlay isModal={false}>{children}</WindowOverlay>;
}
