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

/**
 * Context that passes the title element from `PageTitle` to `TitledPage`, which moves the focus of screen readers to
 * the title.
 */
const TitleRef = createContext<RefCallback<HostInstance>>(() => {});

/**
 * Moves the focus of screen readers to the page's title when the page opens. If the customer returns to the page later,
 * the focus stays where it was.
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
      // Screen readers also read a title that is rendered later than the page, for example because its data was still
      // loading.
      if (shown && !wasRead.current) waitForPage(readTitle);
    },
    [readTitle],
  );
  return <TitleRef value={takeTitle}>{children}</TitleRef>;
}

/**
 * Shows the title of a page. Screen readers read the title when the page opens. If a page has several titles, they read
 * the last one.
 */
export function PageTitle(props: VynTextProps) {
  const takeTitle = use(TitleRef);
  return <VynText accessibilityRole="header" {...props} ref={props.children ? takeTitle : undefined} />;
}
