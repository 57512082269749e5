import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { createSessionStore } from '../core/stores/createSessionStore';
import { THEME } from './theme/THEME';

/** The keys of the routes whose pages are covered. */
const useCoveredPages = createSessionStore(() => ({ keys: [] as readonly string[] }));
const IsOnCover = createContext(false);

const usePageKey = () => use(NavigationRouteContext)?.key ?? '';

/** Lies over the page that it stands in, such as a checkout. Somebody who listens then finds only what it holds. */
export function PageCover({ children }: { children: ReactNode }) {
  const page = usePageKey();
  useLayoutEffect(() => {
    // A field of the page below may have it.
    Keyboard.dismiss();
    useCoveredPages.setState(({ keys }) => ({ keys: [...keys, page] }));
    return () => useCoveredPages.setState(({ keys }) => ({ keys: keys.filter((key) => key !== page) }));
  }, [page]);
  return (
    <IsOnCover value>
      <View style={styles.cover}>{children}</View>
    </IsOnCover>
  );
}

/** Whether a cover lies over the caller. */
export function useIsCovered(): boolean {
  const page = usePageKey();
  const isPageCovered = useCoveredPages(({ keys }) => keys.includes(page));
  return !use(IsOnCover) && isPageCovered;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: THEME.bg_white } });
