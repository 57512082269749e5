/*
 * Two paths lead out of the offline message: a network subscription that starts on mount, and the
 * "Retry" button, which asks for the current state once. Both end in the caller's `onConnected`,
 * and the caller must then remove the message, because the component keeps no visibility state of
 * its own. Since both paths can fire, `onConnected` may run more than once.
 */
import { useEffect, useRef } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { analytics } from '../../platform/analytics';
import { network } from '../../platform/network';
import { toast } from '../../platform/toast';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { NoNetworkIllustration } from '../illustrations/NoNetworkIllustration';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

/** Tells the customer that there is no internet connection, and calls `onConnected` when the phone is online again. */
export function AwaitNetwork({ onConnected }: { onConnected: () => void }) {
  // Lets the subscription, which is made once per mount, call the `onConnected` of the latest
  // render instead of the first one. `NoNetwork`, for example, passes a new function on each
  // render.
  const newest = useRef(onConnected);
  useEffect(() => {
    newest.current = onConnected;
  });
  useEffect(() => {
    analytics.event('Page_NoNetwork');
    return network.subscribe(({ isConnected }) => {
      // A state that isn't known yet (`null`) doesn't count as connected, so the message stays.
      if (isConnected) newest.current();
    });
  }, []);

  const retry = async () => {
    const { isConnected } = await network.now();
    if (isConnected) onConnected();
    else toast.show('Reconnect to internet', 'long');
  };

  return (
    <View style={styles.page}>
      <StatusBar animated barStyle="dark-content" />
      <NoNetworkIllustration width={SCREEN_WIDTH} />
      <VynText size="xl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
        Oops
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {'No Internet Connection\nPlease check your network.'}
      </VynText>
      <VynButton
        text="Retry"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        isHarmless
        onPress={retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: SCREEN_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
  },
  title: { marginTop: DIMENSIONS.SPACING.l },
  text: { marginTop: DIMENSIONS.SPACING.s, marginBottom: DIMENSIONS.SPACING.xl, lineHeight: 22 },
});
