/*
 * Shows a fixed success page and moves on by itself. It takes no props and loads nothing, so
 * whoever navigates here must already know that the KYC succeeded. Control passes through two
 * hooks, one that logs the visit and one that opens the next page, while the rendered part has no
 * button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Tells the applicant that the KYC is complete, because the bank has found them in the central KYC records. The next
 * step opens after 3 seconds.
 */
export default function CkycStatus() {
  const navigation = useNavigation();
  // The empty dependency list ties the event to mounting, so rendering again doesn't log the visit
  // a second time.
  useEffect(() => EventLogger.pageEvent({ pageName: 'Page_Ckyc_Success' }), []);
  // This timer is the only way forward that the page offers. Without it the applicant would stay
  // here, because there is nothing to press.
  useFocusedTimeout(3000, () => navigation.navigate('StatusScreen'));
  // Returning true follows the convention of React Native's `BackHandler`, where true means that
  // the press has been dealt with. No navigation happens in this handler, so going back to the
  // finished KYC steps isn't offered.
  return (
    <Screen navigation={navigation} onBackPress={() => true}>
      <View style={styles.page}>
        <AnnouncedText size="xl" fontStyle="bold" accessibilityRole="header">
          Congratulations!
        </AnnouncedText>
        <AnnouncedText size="s" color={THEME.text_body_main}>
          {'Your Onboarding is complete via\nyour CKYC data.'}
        </AnnouncedText>
        <View style={styles.card}>
          <View style={styles.panel}>
            <KycIllustration subject="identity" mark="check" width={SCREEN_WIDTH * 0.55} />
          </View>
          <View style={styles.verified}>
            <Icon name="check-circle" color={THEME.state_success} />
            <VynText size="m" fontStyle="bold">
              You are verified
            </VynText>
          </View>
        </View>
      </View>
    </Screen>
  );
}

/**
 * `overflow: 'hidden'` on the card is needed for its rounded corners: the tinted panel fills the
 * upper part with square corners, which would otherwise stick out over the border.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    marginTop: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    overflow: 'hidden',
  },
  panel: {
    alignItems: 'center',
    paddingVertical: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_tint_green,
  },
  verified: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
});
