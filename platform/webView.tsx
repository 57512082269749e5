import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { cookies } from './cookies';

export interface VisitedPage {
  url: string;
  title: string;
  canGoBack: boolean;
}

export interface WebViewHandle {
  goBack(): void;
}

export interface WebViewProps {
  url: string;
  /** HTTP method of the first request. The request has no body. */
  method?: 'GET' | 'POST';
  /** HTML to show instead of loading `url`. The page runs with the origin of `url`. */
  html?: string;
  /**
   * True for a video call: the page may use camera, microphone and location without asking, and play media without a
   * press.
   */
  isCall?: boolean;
  /**
   * True if the page starts without cookies and deletes its cookies at the end, so that the next customer of this phone
   * isn't logged in on the page.
   */
  isPrivate?: boolean;
  /** True if going back would cancel a video call or a payment. Turns off the swipe back on iPhones. */
  isOneWay?: boolean;
  /** True to scale down pages that are wider than the screen. True by default. */
  scales?: boolean;
  /** Accessibility label of the view. */
  title: string;
  /**
   * Message that each loaded page of `origin` gets through `window.postMessage`. Pages of other origins don't get the
   * message.
   */
  message?: { text: string; origin: string };
  onMessage?: (text: string, pageUrl: string) => void;
  /** Called when a page starts to load and again when it has loaded. */
  onNavigate?: (page: VisitedPage) => void;
  /**
   * Called for links that aren't web pages, such as phone numbers or other apps. The web view doesn't open these links
   * itself.
   */
  onOtherLink?: (url: string) => void;
  onNewWindow?: (url: string) => void;
  onLoaded?: () => void;
  /**
   * Called if the page couldn't be loaded, or if the phone closed the page to free memory. Not called for HTTP errors
   * such as 404.
   */
  onError?: (reason: string, code?: number) => void;
  /** Called for HTTP errors, such as 404. The page is shown nevertheless. */
  onHttpError?: () => void;
  ref?: Ref<WebViewHandle>;
}

const isPage = (url: string) => /^(https?:|about:blank$)/i.test(url);

/**
 * Returns the script that sends a text to the page. The script checks the origin itself, because the web view may have
 * opened another page before the script runs.
 */
function messageScript({ text, origin }: { text: string; origin: string }): string {
  const literal = (value: string) => JSON.stringify(value).replace(/[<\u2028\u2029]/g, escaped);
  const [page, message] = [literal(origin), literal(text)];
  return `(function () { if (location.origin === ${page}) window.postMessage(${message}, ${page}); })(); true;`;
}
const escaped = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

const isIphone = Platform.OS === 'ios';

/**
 * Deletes the cookies on Android, where all web views share them. The library only deletes the cookies before it opens
 * a private web view, not afterwards.
 */
function forgetCookies(): void {
  if (!isIphone) cookies.clear();
}

export function WebView(props: WebViewProps) {
  const { url, method, html, isCall, isPrivate, isOneWay, scales = true, title, message, ref } = props;
  const { onMessage, onNavigate, onOtherLink, onNewWindow, onLoaded, onError } = props;
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  const [isTerminated, setIsTerminated] = useState(false);
  const terminate = () => {
    setIsTerminated(true);
    onError?.('The page was closed. Please open it again.');
  };
  // Uses a layout effect, so that the cookies are deleted before the next web view loads its page.
  useLayoutEffect(() => (isPrivate ? forgetCookies : undefined), [isPrivate]);

  // Removes the web view if its process has ended, because the view could freeze the app on Android. The page isn't
  // loaded again, because that could repeat a payment.
  if (isTerminated) return null;
  return (
    <NativeWebView
      ref={view}
      source={html === undefined ? { uri: url, method } : { html, baseUrl: url }}
      accessibilityLabel={title}
      // Allows all URLs here, because the library opens URLs outside this list in other apps without asking.
      // `onShouldStartLoadWithRequest` decides instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isPage(request.url)) return true;
        // Embedded frames may load "about:" pages, but must not open other apps.
        if (request.isTopFrame === false) return /^about:/i.test(request.url);
        onOtherLink?.(request.url);
        return false;
      }}
      onOpenWindow={onNewWindow && (({ nativeEvent }) => onNewWindow(nativeEvent.targetUrl))}
      injectedJavaScript={message && messageScript(message)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={onNavigate}
      onLoadEnd={onLoaded}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description, nativeEvent.code)}
      onContentProcessDidTerminate={terminate}
      onRenderProcessGone={terminate}
      onHttpError={props.onHttpError}
      renderError={() => <></>}
      incognito={isPrivate}
      // Turns off the cache on iPhones, so that web pages can store only cookies there. When another customer logs in,
      // the app deletes the cookies of the previous customer, but it couldn't delete any other stored data.
      cacheEnabled={!isIphone}
      sharedCookiesEnabled={isIphone && !isPrivate}
      // `true` protects old versions of Android's web view from scripts of embedded pages (CVE-2020-6506). Private
      // pages use `false`, because Android would otherwise open their links to new windows in the browser app.
      setSupportMultipleWindows={!isPrivate}
      allowsBackForwardNavigationGestures={!isOneWay}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      // On Android, this setting also decides whether the page may use camera and microphone, see
      // `scripts/patchPackages.mjs`.
      mediaPlaybackRequiresUserAction={!isCall}
      geolocationEnabled={isCall}
      mediaCapturePermissionGrantType={isCall ? 'grantIfSameHostElsePrompt' : 'prompt'}
      scalesPageToFit={scales}
      style={StyleSheet.absoluteFill}
    />
  );
}
