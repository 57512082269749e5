import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useLayoutEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { createSessionStore } from '../core/stores/createSessionStore';
import { THEME } from './theme/THEME';

/** Route keys of the pages that are hidden behind a `PageCover`. */
export const useCoveredPages = createSessionStore(() => ({ keys: [] as readonly string[] }));
const IsOnCover = createContext(false);

const usePageKey = () => use(NavigationRouteContext)?.key ?? '';

/**
 * Covers the whole current page with `children`, for example with a checkout. Screen readers then skip the covered
 * content, and iPhone customers can't swipe back from the page.
 */
export function PageCover({ children }: { children: ReactNode }) {
  const page = usePageKey();
  useLayoutEffect(() => {
    // Closes the keyboard, because a text field of the covered page may have the focus.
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

/**
 * Returns true if the component is hidden behind a `PageCover`, for example behind a checkout. Returns false for
 * components inside the `PageCover`.
 */
export function useIsCovered(): boolean {
  const page = usePageKey();
  const isPageCovered = useCoveredPages(({ keys }) => keys.includes(page));
  return !use(IsOnCover) && isPageCovered;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: THEME.bg_white } });
