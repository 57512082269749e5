import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '../platform/os';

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
  // A screen reader goes on reading what lies below.
  return <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>;
}
