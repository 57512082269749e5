import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useNavigation } from '../../core/navigation/useNavigation';
import { analytics } from '../../platform/analytics';
import { network } from '../../platform/network';
import { toast } from '../../platform/toast';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { HandleBack } from '../HandleBack';
import { NoNetworkPicture } from '../illustrations/NoNetworkPicture';
import { StatusStrip } from '../StatusStrip';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

/** Holds the person until the connection is back, then starts the app anew. */
export default function NoNetwork() {
  const navigation = useNavigation();

  useFocusEffect(() => {
    analytics.event('Page_NoNetwork');
  });

  const retry = async () => {
    const { isConnected } = await network.now();
    if (isConnected) navigation.navigate('FirstScreen');
    else toast.show('Reconnect to internet', 'long');
  };

  return (
    <HandleBack onBack={() => true}>
      <StatusStrip barStyle="dark-content" color={THEME.bg_white} hidden={false} />
      <View style={styles.page}>
        <NoNetworkPicture width={SCREEN_WIDTH} />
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
          onPress={retry}
        />
      </View>
    </HandleBack>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_white },
  title: { marginTop: DIMENSIONS.SPACING.l },
  text: { marginTop: DIMENSIONS.SPACING.s, marginBottom: DIMENSIONS.SPACING.xl, lineHeight: 22 },
});
