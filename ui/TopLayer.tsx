import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { os } from '../platform/os';
import { WindowOverlay } from './WindowOverlay';

/** Renders its children above everything else, including open sheets. */
export function TopLayer({ children }: { children: ReactNode }) {
  // Uses a modal on Android, because `WindowOverlay` only works on iOS. A new modal covers everything that was open
  // before.
  if (os.name === 'android') {
    return (
      <Modal transparent statusBarTranslucent navigationBarTranslucent>
        {children}
      </Modal>
    );
  }
  return <WindowOverlay isModal={false}>{children}</WindowOverlay>;
}
