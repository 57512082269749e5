import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard, Modal } from 'react-native';
import { os } from '../../platform/os';
import { say } from '../speech';
import { WindowOverlay } from '../WindowOverlay';
import { HasWindow } from './HasWindow';

export interface LayerWindowProps {
  label?: string;
  /** The back key, which a window of its own gets before any page. */
  onBack: () => void;
  children: ReactNode;
}

/**
 * Android says that a window shows before it has drawn it, and gives it the focus only then. A field that asks for the
 * keyboard earlier gets none, and nothing tells when it would. In milliseconds.
 */
const UNTIL_FOCUS = 250;

/** A window over the whole app. It takes the focus and gives it back when it goes. */
export function LayerWindow({ label, onBack, children }: LayerWindowProps) {
  const [isShown, setIsShown] = useState(false);
  const [hasWindow, setHasWindow] = useState(false);
  const isSeen = isShown || os.name === 'ios';
  // Before what it holds is said.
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
 * iOS shows no modal while another one is open: a purchase to approve would wait behind a sheet, unseen. Overlays lie
 * over one another in the order in which they opened.
 */
function Overlay({ children }: { children: ReactNode }) {
  // Before a field of the layer can take the focus. The keyboard of the page below would cover the layer.
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return <WindowOverlay>{children}</WindowOverlay>;
}
