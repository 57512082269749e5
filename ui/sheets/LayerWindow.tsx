import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, Modal } from 'react-native';
import { os } from '../../platform/os';
import { say } from '../speech';
import { WindowOverlay } from '../WindowOverlay';
import { HasWindow } from './HasWindow';

export interface LayerWindowProps {
  label?: string;
  /** Called when Android's back key is pressed. A window gets the back key before the page below. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * Delay between the `onShow` event of a modal and the focus of a text field inside, in milliseconds. Android reports
 * `onShow` before the window has the focus, and the keyboard doesn't open for a field that is focused too early.
 */
const UNTIL_FOCUS = 250;

/**
 * Shows its children in a window over the whole app. The window takes the focus, and returns it when the window closes.
 */
export function LayerWindow({ label, onBack, children }: LayerWindowProps) {
  const [isShown, setIsShown] = useState(false);
  const [hasWindow, setHasWindow] = useState(false);
  const isSeen = isShown || os.name === 'ios';
  // A layout effect announces the label before the texts inside the window.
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
 * Replaces the modal on iOS, because iOS shows no second modal while one is open. For example, a purchase that the
 * customer must approve would stay hidden behind a sheet. Overlays are stacked in the order in which they open.
 */
function Overlay({ children }: { children: ReactNode }) {
  // Closes the keyboard of the page below, because it would cover the layer. A layout effect runs before a text field
  // of the layer can take the focus.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return <WindowOverlay>{children}</WindowOverlay>;
}
