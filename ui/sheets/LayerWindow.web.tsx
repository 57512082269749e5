import { useEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { shell } from '../../platform/shell';
import { say } from '../speech';
import type { LayerWindowProps } from './LayerWindow';

/**
 * Shows a sheet or dialog in its own window above the whole app. The page below doesn't receive the browser's Back
 * button and the Escape key.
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
  // Screen readers only read the label when the window opens. If the label changes later, the new label must be
  // announced.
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
