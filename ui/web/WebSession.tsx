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
   * HTML to load instead of a URL. `isSeen` is true if the customer sees this HTML as a page, and undefined if the HTML
   * only redirects to another page.
   */
  | { html: string; isSeen?: boolean };

interface WebSessionProps<End> {
  page: FirstPage;
  title: string;
  /** False for web pages whose layout breaks if they are scaled to the screen. */
  scales?: boolean;
  /**
   * False if the web pages don't need the camera, the microphone or the location. By default, they can use all of these
   * without asking the customer.
   */
  isCall?: boolean;
  /** True if the customer must not go back to an earlier web page, because that would end a call or a payment. */
  isOneWay?: boolean;
  /** Element to show until the first web page is visible. */
  loader?: ReactNode;
  /**
   * Called for each URL that opens. Returns the result if this URL means that the session has ended, otherwise null.
   */
  endAt?: (address: string) => End | null;
  /**
   * Called for each message that the web page sends to the app. Returns the result if this message means that the
   * session has ended, otherwise null.
   */
  endOn?: (message: string) => End | null;
  /** Called once when the web session has ended, with its result. */
  onEnd: (end: End) => void;
  /**
   * Called for links that don't open a web page, such as phone numbers. Without this function, these links do nothing.
   */
  onOtherLink?: (url: string) => void;
  onError?: (reason: string, code?: number) => void;
  /** Called when the customer taps the close button or presses the back key. */
  onClose: () => void;
  /**
   * "always": the customer can close the session at any time. "whenFailed": only after an error, or if a page takes too
   * long to load. Use "whenFailed" for web pages that return to the app themselves.
   */
  closes?: 'always' | 'whenFailed';
}

/** Time after which the customer can close a web page that is still loading, in milliseconds. */
const PATIENCE = 30_000;

/**
 * Shows web pages of a bank or the government on which the customer does a task, such as an identity check, and then
 * returns to the app. Render this component instead of the page's own content:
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
       * Ignores the second tap of a double tap. Otherwise, the second tap could press "Verify" or "Pay" on the web page
       * that has just opened.
       */}
      <TapShield key={state} />
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_white },
});
