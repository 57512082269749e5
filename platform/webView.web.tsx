import { useEffect, useId, useRef } from 'react';
import type { WebViewProps } from './webView';

const players = 'autoplay; encrypted-media; fullscreen; picture-in-picture';

/**
 * Shows a web page in an iframe, for development. `onError` is never called, `onNavigate` only gets URLs of the app's
 * own origin, and pages that forbid iframes stay empty.
 */
export function WebView({ url, method, html, isCall, title, message, ...props }: WebViewProps) {
  const { onMessage, onNavigate, onOtherLink, onLoaded } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();
  const isPosted = method === 'POST' && html === undefined;

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string')
        onMessage?.(data, `${origin}/`);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);

  useEffect(() => {
    if (isPosted) post(url, name);
  }, [isPosted, url, name]);

  const greet = () => {
    followOtherLinks(frame.current, onOtherLink);
    // The browser delivers the message only if the loaded page is from `message.origin`.
    if (message) frame.current?.contentWindow?.postMessage(message.text, message.origin);
    onNavigate?.({ url: addressIn(frame.current) ?? url, title: '', canGoBack: false });
    onLoaded?.();
  };

  return (
    <iframe
      ref={frame}
      name={name}
      src={html === undefined && !isPosted ? url : undefined}
      srcDoc={html}
      title={title}
      allow={isCall ? `camera; microphone; geolocation; ${players}` : players}
      onLoad={greet}
      // Prevents the page from navigating the app's own window.
      sandbox="allow-scripts allow-forms allow-popups allow-same-origin"
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }}
    />
  );
}

/** Loads a page into an iframe with a POST request, which only an HTML form can do. */
function post(url: string, target: string): void {
  const form = Object.assign(document.createElement('form'), { action: url, method: 'POST', target });
  document.body.append(form);
  form.submit();
  form.remove();
}

/** Calls `onOtherLink` for links that aren't web pages. Works only for pages of the app's own site. */
function followOtherLinks(frame: HTMLIFrameElement | null, onOtherLink: WebViewProps['onOtherLink']): void {
  try {
    for (const link of frame?.contentWindow?.document.links ?? []) {
      if (!/^(https?|about):/.test(link.href))
        link.onclick = () => {
          onOtherLink?.(link.href);
          return false;
        };
    }
  } catch {
    // The browser throws an error if the iframe shows a page of another site.
  }
}

function addressIn(frame: HTMLIFrameElement | null): string | undefined {
  try {
    const address = frame?.contentWindow?.location.href;
    return address?.startsWith('about:') ? undefined : address;
  } catch {
    return undefined; // The browser throws an error if the iframe shows a page of another site.
  }
}
