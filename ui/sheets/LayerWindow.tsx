import type { ReactNode } from 'react';
import { AccessibilityInfo, Modal } from 'react-native';

export interface LayerWindowProps {
  label?: string;
  /** The back key, which a window of its own gets before any page. */
  onBack: () => void;
  children: ReactNode;
}

/** A window over the whole app. It takes the focus and gives it back when it goes. */
export function LayerWindow({ label, onBack, children }: LayerWindowProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => label && AccessibilityInfo.announceForAccessibility(label)}
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  );
}
