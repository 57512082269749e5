/*
 * Asks once whether the `DEMOG` feature is available and lets that answer steer both the loader
 * and the hook. With the feature, the page stays in its loading state while `useAccountPage` opens
 * the web page, and it closes when the customer comes back. Without the feature, the hook does
 * nothing, and the message below the header is all that the page offers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useAccountPage } from './useAccountPage';

/** Opens the web page where card holders change their address. Shows an error if the bank doesn't support this. */
export default function DemogChanges() {
  const navigation = useNavigation();
  // The initializer runs only on mount, so features that change later can't switch an open page
  // between loader and message.
  const [isOffered] = useState(() => hasFeature('DEMOG'));
  useAccountPage('DemogChanges', isOffered);
  return (
    <Screen navigation={navigation} isLoading={isOffered}>
      <CommonHeader text="Address Change" onBackPress={navigation.goBack} />
      <View style={styles.page}>
        <KycIllustration subject="form" mark="pause" />
        <VynText size="m" fontStyle="bold">
          We are unable to process your request.
        </VynText>
        <VynText color={THEME.text_body_main}>Please contact customer support via Need Help</VynText>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
});
