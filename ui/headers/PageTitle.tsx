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

/** Where a title makes itself known to its page. */
const TitleRef = createContext<RefCallback<HostInstance>>(() => {});

/** Around a page or a step: its title takes the reader's cursor when it first shows. After "Back" the cursor stays where it is. */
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
      // It may come only with an answer.
      if (shown && !wasRead.current) waitForPage(readTitle);
    },
    [readTitle],
  );
  return <TitleRef value={takeTitle}>{children}</TitleRef>;
}

/** Says which page this is. Of several the last one counts. */
export function PageTitle(props: VynTextProps) {
  const takeTitle = use(TitleRef);
  return <VynText accessibilityRole="header" {...props} ref={props.children ? takeTitle : undefined} />;
}
