/*
 * Introduces the booking of a visit with a picture, a short text and a preview of the steps. The
 * main button leads on to the document selection. Whether the page offers a way back depends on
 * the route below it in the navigation stack. The help page is controlled by a local flag and
 * handed to `VisitPage` as its sheet, so it lies outside the scrolling content.
 */
import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HelpWebView } from '../../../ui/web/HelpWebView';
import { logVisitPage } from './logVisitPage';
import { VisitPage } from './VisitPage';

/**
 * `as const` keeps the icon names as literal types instead of `string`. The texts serve as React
 * keys below, so they have to differ.
 */
const steps = [
  { icon: 'receipt', text: 'Choose the document you’ll show the agent' },
  { icon: 'location-on', text: 'Choose where the agent should visit' },
  { icon: 'calendar-today', text: 'Choose the day and time of the visit' },
] as const;

/** Start page of the physical KYC, in which an agent visits the applicant to check the documents. */
export default function StartPkyc() {
  const navigation = useNavigation();
  // Finds the name of the route directly below the first `StartPkyc`. With the routes Home,
  // StatusScreen, StartPkyc the index is 2, so the result is the name at index 1, "StatusScreen".
  // If `StartPkyc` is the first route, the index becomes -1 and the result is undefined, which
  // counts as a page that allows going back. The selector returns a plain string, so changes
  // elsewhere in the stack don't render this page again.
  const pageBefore = useNavigationState(
    ({ routes }) => routes[routes.findIndex(({ name }) => name === 'StartPkyc') - 1]?.name,
  );
  const [showHelpModal, setShowHelpModal] = useState(false);
  useFocusEffect(() => logVisitPage('StartPkyc'));
  return (
    <VisitPage
      title="Bank agent’s visit"
      // This page has no back button if `StatusScreen` has opened it, because `StatusScreen` would open this page again
      // immediately.
      onBack={pageBefore === 'StatusScreen' ? undefined : navigation.goBack}
      button={{ text: 'Book agent’s visit', onPress: () => navigation.navigate('PkycDocumentSelection') }}
      sheet={
        <HelpWebView
          isVisible={showHelpModal}
          close={() => setShowHelpModal(false)}
          address={API_URLS.onBoardingAssistantPkyc}
          mobile={GLOBAL_DATA.mobileNumber ?? ''}
        />
      }
    >
      <View style={styles.picture}>
        <KycIllustration subject="papers" width={SCREEN_WIDTH * 0.6} />
      </View>
      <VynText color={THEME.text_body_main} style={styles.text}>
        A bank agent will visit you and check your documents. The visit takes about 10 minutes. The bank then
        needs 3 to 5 days to approve your documents.
      </VynText>
      {steps.map(({ icon, text }) => (
        <View key={text} style={styles.row}>
          <RoundIcon name={icon} />
          <VynText textAlign="left" style={styles.step}>
            {text}
          </VynText>
        </View>
      ))}
      <UnderlineButton text="Need help?" onPress={() => setShowHelpModal(true)} />
    </VisitPage>
  );
}

/**
 * `step` takes the width that the icon leaves free, so a long text wraps instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  text: { lineHeight: 21 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  step: { flex: 1 },
});
