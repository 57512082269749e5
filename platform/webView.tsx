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
  /** How the page is asked for, without a body. */
  method?: 'GET' | 'POST';
  /** A page of our own, which shows as if it came from `url`. */
  html?: string;
  /** The page's own site may use the camera, the microphone and the place unasked, and play without a press. */
  isCall?: boolean;
  /** The page finds no cookies and leaves none: the next customer of this phone isn't signed in there. */
  isPrivate?: boolean;
  /** True if going back would end the page's task, such as a call or a payment: turns off the swipe back on iPhones. */
  isOneWay?: boolean;
  /** Pages that are wider than the screen are made to fit; true unless it says otherwise. */
  scales?: boolean;
  /** For a screen reader. */
  title: string;
  /** A text that each page of this origin, and of no other, gets as a window message once it has loaded. */
  message?: { text: string; origin: string };
  /** What a page says to the app, and the address of the page that says it. */
  onMessage?: (text: string, pageUrl: string) => void;
  /** Each address, when its page begins to load and again when it has. */
  onNavigate?: (page: VisitedPage) => void;
  /** A link to something that isn't a page: a call, another app. The view itself never follows it. */
  onOtherLink?: (url: string) => void;
  /** A link that wants a window of its own. */
  onNewWindow?: (url: string) => void;
  onLoaded?: () => void;
  /** No page came, or the phone has closed it to free memory. A page that says "not found" is one. */
  onError?: (reason: string, code?: number) => void;
  /** The server answered with an error; its page is shown all the same. */
  onHttpError?: () => void;
  ref?: Ref<WebViewHandle>;
}

const isPage = (url: string) => /^(https?:|about:blank$)/i.test(url);

/**
 * The script that hands a text to the page. It asks by itself where it runs: between a page's end of loading and
 * the script's start the view may have gone elsewhere.
 */
function messageScript({ text, origin }: { text: string; origin: string }): string {
  const literal = (value: string) => JSON.stringify(value).replace(/[<\u2028\u2029]/g, escaped);
  const [page, message] = [literal(origin), literal(text)];
  return `(function () { if (location.origin === ${page}) window.postMessage(${message}, ${page}); })(); true;`;
}
const escaped = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

const isIphone = Platform.OS === 'ios';

/** On Android all views have theirs in one place, and the library empties it only before a private one. */
function forgetCookies(): void {
  if (!isIphone) cookies.clear();
}

/** A browser window within the app. */
export function WebView(props: WebViewProps) {
  const { url, method, html, isCall, isPrivate, isOneWay, scales = true, title, message, ref } = props;
  const { onMessage, onNavigate, onOtherLink, onNewWindow, onLoaded, onError } = props;
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  const [isTerminated, setIsTerminated] = useState(false);
  const terminate = () => {
    setIsTerminated(true);
    onError?.('The phone has closed the page');
  };
  // Before the next view begins.
  useLayoutEffect(() => (isPrivate ? forgetCookies : undefined), [isPrivate]);

  // On Android, a web view without its process can freeze the app. Reloading the page could repeat a payment.
  if (isTerminated) return null;
  return (
    <NativeWebView
      ref={view}
      source={html === undefined ? { uri: url, method } : { html, baseUrl: url }}
      accessibilityLabel={title}
      // The library hands what its own list refuses to the system unasked, so everything passes the list and
      // is decided below.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isPage(request.url)) return true;
        // Frames within a page have contents without an address; they may not call other apps.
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
      // An iPhone's view keeps things where the app can't clear them for the next customer. So it keeps nothing but
      // cookies, and those with the app's own.
      cacheEnabled={!isIphone}
      sharedCookiesEnabled={isIphone && !isPrivate}
      // On Android, links to a new window would otherwise open in the browser app. Other pages keep this setting on,
      // because it protects old versions of Android's web view from scripts of embedded pages (CVE-2020-6506).
      setSupportMultipleWindows={!isPrivate}
      allowsBackForwardNavigationGestures={!isOneWay}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      // On Android also whether it may have camera and microphone, see `scripts/patchPackages.mjs`.
      mediaPlaybackRequiresUserAction={!isCall}
      geolocationEnabled={isCall}
      mediaCapturePermissionGrantType={isCall ? 'grantIfSameHostElsePrompt' : 'prompt'}
      scalesPageToFit={scales}
      style={StyleSheet.absoluteFill}
    />
  );
}
