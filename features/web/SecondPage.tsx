import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLink } from '../../core/links/openLink';
import { WebView } from '../../platform/webView';
import { MIN_TOUCH_SIZE, Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { ModalLayer } from '../../ui/sheets/ModalLayer';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { VynLoader } from '../../ui/VynLoader';

interface SecondPageProps {
  /** URL of the web page in the sheet. If null, the sheet is closed. */
  url: string | null;
  close: () => void;
}

/**
 * Shows a web page in a sheet. The web page below the sheet stays open and doesn't reload. A swipe down doesn't close
 * the sheet, because the customer could lose typed text when scrolling up in the web page.
 */
export function SecondPage({ url, close }: SecondPageProps) {
  // `url` is already null during the closing animation, so the sheet keeps showing the last URL.
  const [shown, setShown] = useState(url);
  if (url && url !== shown) setShown(url);
  const { top, bottom } = useInsets();

  return (
    <ModalLayer isVisible={url !== null} onClose={close} fills label="Page">
      <View style={[styles.sheet, { marginTop: Math.max(top, 30), paddingBottom: bottom }]}>
        <Touchable label="Close" onPress={close} style={styles.close}>
          <Icon name="close" />
        </Touchable>
        {shown && <Page key={shown} url={shown} />}
      </View>
    </ModalLayer>
  );
}

function Page({ url }: { url: string }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebView url={url} title="Page" onOtherLink={openLink} onLoaded={() => setIsLoading(false)} />
      {isLoading && <VynLoader />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, width: SCREEN_WIDTH, backgroundColor: THEME.bg_white },
  close: {
    alignSelf: 'flex-end',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginRight: DIMENSIONS.SPACING.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  page: { flex: 1 },
});
