import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { MailPicture } from '../../../../shared/launch/email/MailPicture';
import { Screen } from '../../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/** Says that a hidden address can't be verified, and goes back by itself. */
export default function AppleIDHiddenErrorScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [timer, setTimer] = useState(10);

  useEffect(() => {
    // Going back from here would close the page that was opened since.
    if (!isFocused) return;
    if (timer === 0) {
      GLOBAL_DATA.appleIdHiddenCount = 1;
      navigation.goBack();
      return;
    }
    const tick = setTimeout(() => setTimer(timer - 1), 1000);
    return () => clearTimeout(tick);
  }, [timer, isFocused, navigation]);

  return (
    <Screen navigation={navigation} hasSafeArea>
      <View style={styles.page}>
        <MailPicture mark="hidden" width={SCREEN_WIDTH * 0.6} />
        <VynText size="l" fontStyle="semiBold" accessibilityRole="header">
          Failed to verify
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Couldn’t verify as you hid your real email ID. We need your real email ID to verify your account.
        </VynText>
      </View>
      <VynText
        color={THEME.text_processing}
        style={styles.timer}
      >{`Redirecting in ${timer} seconds...`}</VynText>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { width: SCREEN_WIDTH * 0.8, lineHeight: 22 },
  timer: { marginBottom: DIMENSIONS.SPACING.xxl },
});
