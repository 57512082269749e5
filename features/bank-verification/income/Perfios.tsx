import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { settings } from '../../../core/settings';
import { type VisitedPage, WebView, type WebViewHandle } from '../../../platform/webView';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ResultPage } from '../../../ui/ResultPage';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { endOfCheck, type IncomeCheck } from './endOfCheck';

const modes = ['NETBANKING', 'STATEMENT'] as const;

const introductions = {
  none: 'A service that works for the bank looks at your income. It can’t move any money.',
  notProved: 'Your income couldn’t be verified this time. Please try again, or choose the other way.',
  noPage: 'The page of the service couldn’t be loaded. Please try again.',
};

/** An applicant's income, seen by an outside service in a bank's own records. */
export default function Perfios() {
  const navigation = useNavigation();
  const [check, setCheck] = useState<IncomeCheck | null>(null);
  const [isStarting, setIsStarting] = useState(false);
  const [isPageLoading, setIsPageLoading] = useState(true);
  const [outcome, setOutcome] = useState<'proved' | 'notProved' | 'noPage' | null>(null);
  const view = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);

  const start = async (mode: (typeof modes)[number]) => {
    if (isStarting) return;
    setIsStarting(true);
    try {
      const started = await new APIService(API_URLS.startIncomeVerificationRequest, {
        pathParams: mode,
        timeout: 8000,
        validator: (answer) => ({
          url: needed(textAt('url', answer), 'url'),
          txnId: needed(textAt('txnId', answer), 'txnId'),
        }),
      }).sendRequest();
      setOutcome(null);
      setIsPageLoading(true);
      setCheck(started);
    } catch (error) {
      tellFailure(error, { 400: 'Something went wrong' }, 'Service Unavailable', 'long');
      if (!isSessionExpired(error) && statusOf(error) !== 400)
        sendErrorToFirebase(`Error in fetchPerfiosUrl in Perfios${error}`);
    }
    setIsStarting(false);
  };

  const close = (ended: typeof outcome = null) => {
    setCheck(null);
    canGoBack.current = false;
    setOutcome(ended);
  };
  const follow = (page: VisitedPage) => {
    canGoBack.current = page.canGoBack;
    const end = check && endOfCheck(page.url, check, settings.incomeCheckReturnUrl);
    if (end) close(end.isProved ? 'proved' : 'notProved');
  };
  const leave = () => {
    if (check && canGoBack.current) view.current?.goBack();
    else if (check) close();
    else navigation.goBack();
    return true;
  };

  if (outcome === 'proved')
    return (
      <ResultPage
        isGood
        title="Your income is verified"
        text="The bank has all it needs."
        button="Continue"
        onPress={() => navigation.navigate('StatusScreen')}
      />
    );
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      hasSafeArea
      screenBgColor={THEME.bg_primary_background}
    >
      <CommonHeader text="Verify your income" onBackPress={leave} />
      {check && (
        <View style={styles.fill}>
          <WebView
            ref={view}
            url={check.url}
            title="Verify your income"
            onNavigate={follow}
            onLoaded={() => setIsPageLoading(false)}
            onError={() => close('noPage')}
            onHttpError={() => close('noPage')}
          />
          {isPageLoading && (
            <View style={[StyleSheet.absoluteFill, styles.loader]}>
              <VynLoader />
            </View>
          )}
        </View>
      )}
      {!check && (
        <ScrollView contentContainerStyle={styles.page}>
          <VynText color={THEME.text_body_main}>{introductions[outcome ?? 'none']}</VynText>
          <ActionRow
            icon="account-balance"
            title="By net banking"
            text="Sign in at your bank"
            isLoading={isStarting}
            onPress={() => start('NETBANKING')}
          />
          <ActionRow
            icon="upload"
            title="By bank statement"
            text="Upload the last months as PDF"
            isLoading={isStarting}
            onPress={() => start('STATEMENT')}
          />
        </ScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loader: { backgroundColor: THEME.bg_white },
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.l },
});
