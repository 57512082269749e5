import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import { useFocusEffect } from '../core/navigation/useFocusEffect';
import { shell } from '../platform/shell';

/** True when the press was dealt with; anything else lets the navigator go back. */
export type BackHandler = () => unknown;

interface HandleBackProps {
  onBack: BackHandler;
  children?: ReactNode;
}

/** Hands the hardware back key to the page, while the page is the focused one. */
export function HandleBack({ onBack, children }: HandleBackProps) {
  const newest = useRef(onBack);
  useEffect(() => {
    newest.current = onBack;
  });
  useFocusEffect(() => shell.onBackKey(() => newest.current() === true));
  return children;
}
