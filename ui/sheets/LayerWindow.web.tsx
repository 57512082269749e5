import { useEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { shell } from '../../platform/shell';
import { say } from '../speech';
import type { LayerWindowProps } from './LayerWindow';

/**
 * Shows its children in a window over the whole app. The window handles the browser's Back button and the Escape key
 * before the page below.
 */
export function LayerWindow({ label, onBack, children }: LayerWindowProps) {
  const newest = useRef(onBack);
  useEffect(() => {
    newest.current = onBack;
  });
  useEffect(
    () =>
      shell.onBackKey(() => {
        newest.current();
        return true;
      }),
    [],
  );
  // Screen readers read the first label when the window gets the focus. A changed label must be announced.
  const name = useRef(label);
  useEffect(() => {
    if (label && label !== name.current) say(label);
    name.current = label;
  }, [label]);
  return (
    <Modal transparent accessibilityLabel={label}>
      {children}
    </Modal>
  );
}
