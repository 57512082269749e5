import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '../../../core/settings';
import { WebView } from '../../../platform/webView';
import { VynLoader } from '../../../ui/VynLoader';
import { videoIdOf } from './videos';

/** The video service plays in a frame of a page, not as the page itself. */
const playerOf = (id: string) => `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=1"></head>
<body style="margin:0;background:#000"><iframe src="${settings.videos.embedUrl}/${id}?rel=0" title="Video player"
style="position:absolute;width:100%;height:100%;border:0" allowfullscreen
allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture"></iframe></body></html>`;

/** Plays a video of the help, as wide as its box. An address that names none shows its own page. */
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
