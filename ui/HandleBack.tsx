import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import { useFocusEffect } from '../core/navigation/useFocusEffect';
import { shell } from '../platform/shell';

/** Handler of Android's back key. Return true if the key has been handled. Otherwise, the navigator goes back. */
export type BackHandler = () => unknown;

interface HandleBackProps {
  onBack: BackHandler;
  children?: ReactNode;
}

/** Calls `onBack` when Android's back key is pressed while the page is focused. */
export function HandleBack({ onBack, children }: HandleBackProps) {
  const newest = useRef(onBack);
  useEffect(() => {
    newest.current = onBack;
  });
  useFocusEffect(() => shell.onBackKey(() => newest.current() === true));
  return children;
}
