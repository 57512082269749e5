import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PinExpiredPicture } from './PinExpiredPicture';

const pageName = 'AppPinExpired';

/** The PIN was not used for too long. The only way on is to verify the number, which ends with a new PIN. */
export default function AppPinExpired() {
  const navigation = useNavigation();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  const signInAgain = () => {
    EventLogger.actionEvent({ pageName, action: 'Relogin' });
    navigation.navigate('MobileNumber');
  };

  return (
    <Screen navigation={navigation} onBackPress={() => true} hasSafeArea>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.picture}>
          <PinExpiredPicture width={DIMENSIONS.WIDTHS.IMAGE_WIDTH} />
        </View>
        <View style={styles.texts}>
          <VynText size="xl" fontStyle="bold" accessibilityRole="header">
            Your App PIN has Expired
          </VynText>
          <VynText size="s" color={THEME.text_body_main} style={styles.text}>
            It looks like you haven't logged in for a while, so your App PIN has expired. To keep your account
            safe, you'll need to verify your mobile number and create a new PIN.
          </VynText>
        </View>
      </ScrollView>
      <View style={styles.button}>
        <VynButton
          text="Re-login"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={signInAgain}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // The drawing is wider than high; a small phone needs the rest of the square for the text.
  picture: { height: DIMENSIONS.WIDTHS.IMAGE_WIDTH, flexShrink: 1, justifyContent: 'center' },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  text: { lineHeight: 23 },
  button: {
    alignItems: 'center',
    paddingTop: DIMENSIONS.SPACING.xxl,
    paddingBottom: DIMENSIONS.SPACING.xxxl,
  },
});
