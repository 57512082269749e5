/*
 * Shows a web page below a header, and covers it with a loader until it has loaded or failed.
 * `WebSheet` imports this code only when a sheet opens, so other code should import just its types
 * directly, or the web view would load earlier.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '../../core/links/openLink';
import { toast } from '../../platform/toast';
import { WebView } from '../../platform/webView';
import { THEME } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { VynLoader } from '../VynLoader';
import { WebPageHeader } from './WebPageHeader';

export interface WebSheetPageProps {
  url: string;
  title: string;
  close: () => void;
  /**
   * If true, an error also closes the sheet. Otherwise it stays open until the customer closes it.
   */
  closesOnError?: boolean;
}

export function WebSheetPage({ url, title, close, closesOnError = false }: WebSheetPageProps) {
  // Never becomes true again, so links followed within the page open without the loader.
  const [isLoading, setIsLoading] = useState(true);
  const { top, bottom } = useInsets();
  // Handles failed loads and HTTP errors alike. The message appears whether or not the sheet
  // closes.
  const giveUp = () => {
    setIsLoading(false);
    if (closesOnError) close();
    toast.show('Error in Service', 'long');
  };
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <WebPageHeader title={title} close={close} />
      <View style={styles.content}>
        <WebView
          url={url}
          title={title}
          onOtherLink={openLink}
          onLoaded={() => setIsLoading(false)}
          onError={giveUp}
          onHttpError={giveUp}
        />
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <VynLoader height={100} width={100} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The loader needs an opaque background to hide the unfinished page. It fills only `content`, so
 * the close button stays usable during loading.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1 },
  loader: { backgroundColor: THEME.bg_white },
});
