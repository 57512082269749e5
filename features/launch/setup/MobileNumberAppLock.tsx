import { StyleSheet, View } from 'react-native';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ScoreAppPicture } from './ScoreAppPicture';

async function openStore(): Promise<void> {
  const address = API_URLS.vynScoreLinkMNAppLock;
  try {
    if (await links.canOpen(address)) await links.open(address);
    else toast.show('Can not open the page', 'long');
  } catch (error) {
    sendErrorToFirebase(`Error in openStore in MobileNumberAppLock, ${error}`);
    toast.show('Error in Service', 'long');
  }
}

/** Who can't apply in this app applies in its sister app. */
export default function MobileNumberAppLock() {
  const navigation = useNavigation();

  useFocusEffect(() => {
    analytics.event('Page_MobileNumberAppLock');
    analytics.event('Onboarding_Status', { page: 'MobileNumberAppLock' });
  });

  const download = () => {
    analytics.event('Action_DownloadVynScore');
    openStore();
  };
  const leave = () => {
    navigation.navigate('FirstScreen');
    return true;
  };

  return (
    <Screen navigation={navigation} onBackPress={leave} hasSafeArea>
      <View style={styles.page}>
        <View style={styles.upperHalf}>
          <ScoreAppPicture width={SCREEN_WIDTH * 0.84} />
        </View>
        <View style={styles.texts}>
          <VynText accessibilityRole="header" size="xl" fontStyle="bold">
            Thanks for downloading Quorvel!
          </VynText>
          <VynText size="s" color={THEME.text_body_main} style={styles.text}>
            To apply for Quorvel, just download the VynScore app and complete your application. It only takes
            2 mins.
          </VynText>
        </View>
        <VynButton
          text="Download VynScore"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={download}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingBottom: DIMENSIONS.SPACING.xl },
  upperHalf: { flex: 1, justifyContent: 'flex-end' },
  texts: { flex: 1, width: '84%', gap: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.l },
  text: { lineHeight: 23 },
});
