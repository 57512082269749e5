import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '../../../core/settings';
import { WebView } from '../../../platform/webView';
import { VynLoader } from '../../../ui/VynLoader';
import { videoIdOf } from './videos';

/**
 * Returns an HTML page that contains the video player in an iframe. The video service doesn't play videos if its page
 * is opened directly.
 */
const playerOf = (id: string) => `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=1"></head>
<body style="margin:0;background:#000"><iframe src="${settings.videos.embedUrl}/${id}?rel=0" title="Video player"
style="position:absolute;width:100%;height:100%;border:0" allowfullscreen
allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture"></iframe></body></html>`;

/**
 * Plays a video in the full width of its container. If the URL contains no video id, the URL opens as a normal web
 * page.
 */
export function VideoWebView({ url }: { url: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const id = videoIdOf(url);
  return (
    <View style={styles.player}>
      <WebView
        url={id ? settings.webUrl : url}
        html={id && playerOf(id)}
        title="Video"
        onLoaded={() => setIsLoading(false)}
      />
      {isLoading && <VynLoader height={60} />}
    </View>
  );
}

const styles = StyleSheet.create({ player: { width: '100%', aspectRatio: 16 / 9 } });
