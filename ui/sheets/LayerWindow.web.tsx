import { useEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { shell } from '../../platform/shell';
import { say } from '../speech';
import type { LayerWindowProps } from './LayerWindow';

/** A browser's Back and Escape reach the app by the shell only, so the window asks to be told first. */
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
  // The focus comes to it with its first name, and tells of no other.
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
