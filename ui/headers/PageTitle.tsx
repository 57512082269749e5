import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  type RefCallback,
  use,
  useCallback,
  useLayoutEffect,
  useRef,
} from 'react';
import type { HostInstance } from 'react-native';
import { screenReader } from '../../platform/screenReader';
import { useStableCallback } from '../forms/useStableCallback';
import { useIsCovered } from '../PageCover';
import { isLayerOpen } from '../sheets/useCovered';
import { useIsInFront } from '../sheets/useIsInFront';
import { waitForPage } from '../speech';
import { VynText, type VynTextProps } from '../VynText';

/** Ref callback with which a title registers with its `TitledPage`. */
const TitleRef = createContext<RefCallback<HostInstance>>(() => {});

/**
 * Moves the screen reader's focus to the title when a page or a step appears for the first time. When the customer
 * returns to the page, the focus stays where it is.
 */
export function TitledPage({ children }: { children: ReactNode }) {
  const page = use(NavigationContext);
  const isInFront = useIsInFront('page');
  const isCovered = useIsCovered();
  const title = useRef<HostInstance>(null);
  const wasRead = useRef(false);

  const readTitle = useStableCallback(() => {
    if (!title.current || wasRead.current || isCovered || page?.isFocused() === false) return;
    wasRead.current = true;
    if (!isLayerOpen()) screenReader.moveTo(title.current);
  });
  useLayoutEffect(() => {
    if (isInFront && !isCovered) waitForPage(readTitle);
  }, [isInFront, isCovered, readTitle]);

  const takeTitle = useCallback(
    (shown: HostInstance | null) => {
      title.current = shown;
      // Handles a title that only appears after data has loaded.
      if (shown && !wasRead.current) waitForPage(readTitle);
    },
    [readTitle],
  );
  return <TitleRef value={takeTitle}>{children}</TitleRef>;
}

/**
 * Shows the title of a page, which gets the screen reader's focus. If a page has several titles, the last title gets
 * the focus.
 */
export function PageTitle(props: VynTextProps) {
  const takeTitle = use(TitleRef);
  return <VynText accessibilityRole="header" {...props} ref={props.children ? takeTitle : undefined} />;
}
