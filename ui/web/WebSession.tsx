import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { WebView } from '../../platform/webView';
import { BasicScreen } from '../BasicScreen';
import { useInterruptionBlock } from '../interruptionBlock';
import { ProcessingLoader } from '../ProcessingLoader';
import { ListError } from '../placeholders/ListError';
import { TapShield } from '../TapShield';
import { THEME } from '../theme/THEME';
import { usePageRoom } from './usePageRoom';
import { WebPageHeader } from './WebPageHeader';

type FirstPage =
  | { url: string; method?: 'GET' | 'POST' }
  /**
   * HTML that the app has created. `isSeen` is true if customers see this page, and not set if the page only redirects.
   */
  | { html: string; isSeen?: boolean };

interface WebSessionProps<End> {
  /** First page of the session: a URL, or HTML. */
  page: FirstPage;
  title: string;
  /** False for pages that already fit the screen and break if they are scaled. */
  scales?: boolean;
  /**
   * False for pages that don't need the camera, the microphone or the location. All other pages can use them without
   * asking.
   */
  isCall?: boolean;
  /** True if going back would end the page's task, such as a call or a payment. */
  isOneWay?: boolean;
  /** Element to show until a page is visible. */
  loader?: ReactNode;
  /** Returns the result of the session if the URL shows that the session has ended, otherwise null. */
  endAt?: (address: string) => End | null;
  /** Like `endAt`, but for a message that the page sends to the app. */
  endOn?: (message: string) => End | null;
  /** Called only once, even if pages report the end of the session in several ways. */
  onEnd: (end: End) => void;
  /**
   * Called for links that don't open a web page, such as a phone number or another app. Without this function, these
   * links do nothing.
   */
  onOtherLink?: (url: string) => void;
  /** Called if a page couldn't be loaded. */
  onError?: (reason: string, code?: number) => void;
  /** Called by the close button and the back key. */
  onClose: () => void;
  /**
   * "whenFailed" is for pages that return to the app themselves: the customer can only close the session if a page has
   * failed or takes too long.
   */
  closes?: 'always' | 'whenFailed';
}

/** Time after which the customer can leave a page that is still loading, in milliseconds. */
const PATIENCE = 30_000;

/**
 * Shows web pages of a bank or the government that guide the customer through a task and then return to the app. A
 * screen renders this component in place of its own content while the session lasts:
 *
 *     if (link) return <WebSession page={{ url: link }} … />;
 */
export function WebSession<End>({
  page,
  title,
  scales,
  isCall = true,
  isOneWay,
  loader = <ProcessingLoader />,
  endAt,
  endOn,
  onEnd,
  onOtherLink,
  onError,
  onClose,
  closes = 'always',
}: WebSessionProps<End>) {
  useInterruptionBlock('webSession');
  const [state, setState] = useState<'loading' | 'loaded' | 'refused' | 'failed'>('loading');
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const waiting = setTimeout(() => setIsSlow(true), PATIENCE);
    return () => clearTimeout(waiting);
  }, []);
  const isOver = useRef(false);
  const address = useRef('');
  const marginBottom = usePageRoom();

  const end = (how: End | null | undefined) => {
    if (isOver.current || how === null || how === undefined) return;
    isOver.current = true;
    onEnd(how);
  };
  const fail = (reason: string, code?: number) => {
    if (isOver.current) return;
    setState('failed');
    onError?.(reason, code);
  };
  const isFirstSeen = 'url' in page || page.isSeen;
  const show = () => {
    if (isFirstSeen || !address.current.startsWith('about:'))
      setState((now) => (now === 'loading' ? 'loaded' : now));
  };
  const hasPage = state === 'loaded' || (state === 'loading' && !isSlow);
  const canClose = closes === 'always' || !hasPage;
  const close = () => {
    if (canClose) onClose();
    return true;
  };

  return (
    <BasicScreen navigation={useNavigation()} onBackPress={close}>
      {canClose && <WebPageHeader title={title} close={close} />}
      <View style={[styles.page, { marginBottom }]}>
        <WebView
          {...('html' in page ? { url: 'about:blank', html: page.html } : page)}
          title={title}
          isCall={isCall}
          isPrivate
          isOneWay={isOneWay}
          scales={scales}
          onOtherLink={onOtherLink}
          onNavigate={({ url }) => {
            address.current = url;
            end(endAt?.(url));
          }}
          onMessage={(text) => end(endOn?.(text))}
          onLoaded={show}
          onError={fail}
          onHttpError={() => setState('refused')}
        />
        {state === 'loading' && <View style={[StyleSheet.absoluteFill, styles.cover]}>{loader}</View>}
        {state === 'failed' && (
          <View style={[StyleSheet.absoluteFill, styles.cover]}>
            <ListError hasFailed header="We couldn’t load this page." description="" />
          </View>
        )}
      </View>
      {/*
       * Stops a double tap from pressing two buttons: the button that opened the page may have been where the page has
       * its own "Verify" or "Pay" button.
       */}
      <TapShield key={state} />
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_white },
});
