import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** For whom all cards are closed: UPI is what the app can still do. */
export default function CardClosure() {
  const navigation = useNavigation();
  useEffect(() => EventLogger.pageEvent({ pageName: 'CardClosure' }), []);
  return (
    <Screen navigation={navigation} hasSafeArea>
      <View style={styles.middle}>
        <RoundIcon name="lock" size={112} color={THEME.waitlist_blue} backgroundColor={THEME.bg_blue_tint} />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          App Access Locked
        </VynText>
        <VynText color={THEME.text_body_main}>Your App access is locked as your card is closed.</VynText>
        <View style={styles.note}>
          <VynText size="xs">Currently we are not re-issuing cards once closed</VynText>
        </View>
      </View>
      <View style={styles.button}>
        <ContinueUPI isButton showAlways />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
  },
  note: {
    marginTop: DIMENSIONS.SPACING.xl,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_primary_background,
  },
  button: { alignItems: 'center', padding: DIMENSIONS.SPACING.xl },
});
