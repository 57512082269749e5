import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { os } from '../platform/os';
import { WindowOverlay } from './WindowOverlay';

/** Renders its children above everything else, including open sheets. */
export function TopLayer({ children }: { children: ReactNode }) {
  // `WindowOverlay` only works on iOS. On Android, the modal that opened last is on top.
  if (os.name === 'android') {
    return (
      <Modal transparent statusBarTranslucent navigationBarTranslucent>
        {children}
      </Modal>
    );
  }
  return <WindowOverlay isModal={false}>{children}</WindowOverlay>;
}
