/*
 * Decides whether a URL is a web page and, if so, shows it with a header, a loader and an error
 * view. `PageInApp` makes the decision, and `Page` holds the state of one web page. Callbacks of
 * the web view update this state, from which the title, the back button and the visible content
 * follow. Addresses for a new window go to `SecondPage` or to another app.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { webOriginOf } from '../../core/links/addresses';
import { openLink } from '../../core/links/openLink';
import { useNavigation } from '../../core/navigation/useNavigation';
import { type VisitedPage, WebView, type WebViewHandle, type WebViewProps } from '../../platform/webView';
import { BasicScreen } from '../../ui/BasicScreen';
import { MIN_TOUCH_SIZE } from '../../ui/buttons/Touchable';
import { VynButton } from '../../ui/buttons/VynButton';
import { BackArrow } from '../../ui/headers/BackArrow';
import { ListError } from '../../ui/placeholders/ListError';
import { Screen } from '../../ui/Screen';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynLoader } from '../../ui/VynLoader';
import { VynText } from '../../ui/VynText';
import { usePageRoom } from '../../ui/web/usePageRoom';
import { SecondPage } from './SecondPage';

/**
 * `message` and `onMessage` reach the web view unchanged. `Page` wraps `onNavigate`, because it
 * also needs the visited page itself.
 */
interface PageProps extends Pick<WebViewProps, 'message' | 'onMessage' | 'onNavigate'> {
  url: string;
  /**
   * Title in the header. If null or undefined, the header shows the domain of the website, so that customers know whose
   * page they see.
   */
  headerName?: string | null;
  loaderSize?: number;
  /** Content between the header and the web page. */
  children?: ReactNode;
}

/**
 * Shows a web page on a page of the app. Links that open a new window open in a sheet above the web page. If `url`
 * isn't a web page, it opens in another app and this page closes.
 */
export function PageInApp({ url, ...page }: Omit<PageProps, 'url'> & { url: string | null | undefined }) {
  const navigation = useNavigation();
  const isPage = webOriginOf(url) !== null;
  // Opening a link and navigating are side effects, so they wait until after rendering. Until the
  // page closes, the customer sees a loading screen.
  useEffect(() => {
    if (isPage) return;
    openLink(url ?? '');
    navigation.goBack();
  }, [isPage, url, navigation]);
  // The key remounts `Page` for another URL. Otherwise the history, the error state and the open
  // sheet of the old web page would carry over.
  return url && isPage ? (
    <Page key={url} url={url} {...page} />
  ) : (
    <Screen navigation={navigation} isLoading />
  );
}

function Page({ url, headerName, loaderSize, children, onNavigate, ...page }: PageProps) {
  const navigation = useNavigation();
  const view = useRef<WebViewHandle>(null);
  // Undefined until the web view reports its first navigation.
  const [visited, setVisited] = useState<VisitedPage>();
  // `onLoaded` changes only "loading" to "loaded". A load event that arrives after an error
  // therefore can't hide the error view.
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [secondWebViewUrl, setSecondWebViewUrl] = useState<string | null>(null);
  const marginBottom = usePageRoom();

  // Follows the customer to other websites. Before the first navigation, or on an address without
  // a web origin, the website of `url` counts.
  const site = webOriginOf(visited?.url) ?? webOriginOf(url);
  const title = headerName || site?.replace(/^https?:\/\/(www\.)?/, '') || '';

  const goBackInPage = () => {
    // False leaves the press to the app, which then closes the page. After an error there is no
    // web view that could go back. The arrow in the header doesn't use this function and leaves
    // the page directly.
    if (!visited?.canGoBack || state === 'failed') return false;
    view.current?.goBack();
    return true;
  };
  // A web address opens in the sheet, and anything else, such as "tel:123", goes to `openLink`.
  const openWindow = (address: string) =>
    webOriginOf(address) ? setSecondWebViewUrl(address) : openLink(address);

  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={goBackInPage}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
    >
      <View style={styles.header}>
        <BackArrow onPress={navigation.goBack} icon="arrow-back" color={THEME.text_white} />
        <VynText
          size="r"
          fontStyle="bold"
          color={THEME.text_white}
          numberOfLines={1}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </VynText>
        <View style={styles.end} />
      </View>
      {children}
      <View style={[styles.page, { marginBottom }]}>
        {state === 'failed' ? (
          <PageFailed onRetryPress={() => setState('loading')} />
        ) : (
          <WebView
            {...page}
            ref={view}
            url={url}
            title={title}
            onNavigate={(next) => {
              setVisited(next);
              onNavigate?.(next);
            }}
            onOtherLink={openLink}
            onNewWindow={openWindow}
            onLoaded={() => setState((now) => (now === 'loading' ? 'loaded' : now))}
            onError={() => setState('failed')}
          />
        )}
        {state === 'loading' && (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <VynLoader height={loaderSize} width={loaderSize} />
          </View>
        )}
      </View>
      <SecondPage url={secondWebViewUrl} close={() => setSecondWebViewUrl(null)} />
    </BasicScreen>
  );
}

/**
 * Replaces the web view, which is unmounted. A retry mounts a new one, which starts at the
 * original `url` and not at the page visited last.
 */
function PageFailed({ onRetryPress }: { onRetryPress: () => void }) {
  return (
    <View style={styles.failed}>
      <ListError
        hasFailed
        header="We couldn’t load this page"
        description="Check your internet connection and try again."
      >
        <VynButton text="Try again" onPress={onRetryPress} />
      </ListError>
    </View>
  );
}

/**
 * `loader` has a background because it lies over the web view, which is already mounted and
 * loading below it.
 */
const styles = StyleSheet.create({
  header: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.l,
    backgroundColor: THEME.tabs_top_primary,
  },
  title: { flex: 1 },
  // Empty space as wide as the back arrow on the other side, so that the title is centered.
  end: { width: MIN_TOUCH_SIZE - 8 },
  page: { flex: 1 },
  loader: { backgroundColor: THEME.bg_white },
  failed: { flex: 1, justifyContent: 'center' },
});
