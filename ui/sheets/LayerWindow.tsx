import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, Modal } from 'react-native';
import { os } from '../../platform/os';
import { say } from '../speech';
import { WindowOverlay } from '../WindowOverlay';
import { HasWindow } from './HasWindow';

export interface LayerWindowProps {
  label?: string;
  /** Called when the customer presses Android's back key. The page below doesn't receive the key. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * Delay between a modal's `onShow` event and the focus of a text field inside, in milliseconds. Android sends `onShow`
 * too early: if the field gets the focus at that moment, the keyboard doesn't open.
 */
const UNTIL_FOCUS = 250;

/**
 * Shows a sheet or dialog in its own window above the whole app. When the window closes, the focus returns to the page.
 */
export function LayerWindow({ label, onBack, children }: LayerWindowProps) {
  const [isShown, setIsShown] = useState(false);
  const [hasWindow, setHasWindow] = useState(false);
  const isSeen = isShown || os.name === 'ios';
  // Uses a layout effect, so that screen readers announce the label before the texts inside the window.
  useLayoutEffect(() => {
    if (isSeen && label) say(label);
  }, [isSeen, label]);
  useEffect(() => {
    if (!isShown) return;
    const wait = setTimeout(() => setHasWindow(true), UNTIL_FOCUS);
    return () => clearTimeout(wait);
  }, [isShown]);
  if (os.name === 'ios') return <Overlay>{children}</Overlay>;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => setIsShown(true)}
      onRequestClose={onBack}
    >
      <HasWindow value={hasWindow}>{children}</HasWindow>
    </Modal>
  );
}

/**
 * Shows a sheet or dialog in an overlay on iOS, because iOS can only show one modal at a time. Later overlays are above
 * earlier ones, so that an open sheet can't hide a purchase that the customer must approve.
 */
function Overlay({ children }: { children: ReactNode }) {
  // Closes the keyboard of the page below, because it would cover the sheet. Uses a layout effect, because a text field
  // of the sheet may get the focus right afterwards.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return <WindowOverlay>{children}</WindowOverlay>;
}
