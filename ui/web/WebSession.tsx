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
  /** `isSeen`: people see it; otherwise it only leads to the first page that they see. */
  | { html: string; isSeen?: boolean };

interface WebSessionProps<End> {
  /** An address, or a page that the app has built. */
  page: FirstPage;
  title: string;
  /** False for pages that fit by themselves and break when they are scaled. */
  scales?: boolean;
  /** False for pages that have no use for the camera, the microphone and the place: others get them unasked. */
  isCall?: boolean;
  /** True if going back would end the page's task, such as a call or a payment. */
  isOneWay?: boolean;
  /** Stands there until a page shows. */
  loader?: ReactNode;
  /** How the session is over when the page gets to an address; null while it goes on. */
  endAt?: (address: string) => End | null;
  /** The same for what a page says to the app. */
  endOn?: (message: string) => End | null;
  /** Comes once: pages tell their end by more than one sign. */
  onEnd: (end: End) => void;
  /** A link to something that isn't a page: a call, another app. Without it such links do nothing. */
  onOtherLink?: (url: string) => void;
  /** No page came. */
  onError?: (reason: string, code?: number) => void;
  /** The close control and the back key. */
  onClose: () => void;
  /** "whenFailed": whose pages lead people back by themselves may only be left when one can't be had, or won't come. */
  closes?: 'always' | 'whenFailed';
}

/** Milliseconds that people are held by a page that has neither come nor failed. */
const PATIENCE = 30_000;

/**
 * Pages of a bank or of the state that lead people through something and then back to the app. A screen shows it in
 * place of its own content while the session lasts:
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
      {/* Each bank has its own "Verify" or "Pay", and the button that led here may have stood in its place. */}
      <TapShield key={state} />
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_white },
});
