import { useEffect, useRef } from 'react';
import type { WebViewProps } from './webView';

/**
 * A frame, for development. It tells neither where its page leads nor that none came, and pages that forbid
 * frames stay empty.
 */
export function WebView({ url, html, title, message, onMessage, onNavigate, onLoaded }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string')
        onMessage?.(data, `${origin}/`);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);

  const greet = () => {
    // The browser delivers it to that origin only.
    if (message) frame.current?.contentWindow?.postMessage(message.text, message.origin);
    onNavigate?.({ url, title: '', canGoBack: false });
    onLoaded?.();
  };

  return (
    <iframe
      ref={frame}
      src={html === undefined ? url : undefined}
      srcDoc={html}
      title={title}
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      onLoad={greet}
      // A page can't take the app's own window elsewhere.
      sandbox="allow-scripts allow-forms allow-popups allow-same-origin"
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }}
    />
  );
}
