/*
 * Lets an applicant choose net banking or a bank statement, opens the page that the service
 * returns for it, and watches the visited URLs until one ends the check. `check` and `outcome`
 * decide what is rendered: the result page once the income is proved, the web page while a check
 * is open, and otherwise the two choices under a text that fits the last outcome. `start` opens a
 * check, and `close` ends it, whether through `follow`, a loading failure or the back button.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { settings } from '../../../core/settings';
import { type VisitedPage, WebView, type WebViewHandle, type WebViewProps } from '../../../platform/webView';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { useInterruptionBlock } from '../../../ui/interruptionBlock';
import { ResultPage } from '../../../ui/ResultPage';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { usePageRoom } from '../../../ui/web/usePageRoom';
import { endOfCheck, type IncomeCheck } from './endOfCheck';
import { startIncomeCheck } from './startIncomeCheck';

/**
 * The keys are the outcomes that lead back to the choices, with `none` standing for a null
 * outcome. The proved outcome has its own page and needs no text here.
 */
const introductions = {
  none: 'Our partner will verify your income. No money will be debited from your bank account.',
  notProved: 'We couldn’t verify your income. Please try again with net banking or a bank statement.',
  noPage: 'We couldn’t open the income verification page. Please try again.',
};

/** Verifies an applicant's income on the web page of an external service, which reads their bank records. */
export default function Perfios() {
  const navigation = useNavigation();
  // Set exactly while the service's page is open. It also holds the transaction ID that the return
  // URL is compared with.
  const [check, setCheck] = useState<IncomeCheck | null>(null);
  const { isBusy, run } = useTask();
  const [outcome, setOutcome] = useState<'proved' | 'notProved' | 'noPage' | null>(null);
  const view = useRef<WebViewHandle>(null);
  // A ref is enough, because only `leave` reads it and nothing rendered depends on it.
  const canGoBack = useRef(false);

  const start = (...[mode]: Parameters<typeof startIncomeCheck>) =>
    run(async () => {
      const started = await startIncomeCheck(mode);
      // The failure message has already been shown by `startIncomeCheck`, so the choices stay as
      // they were.
      if (!started) return;
      setOutcome(null);
      setCheck(started);
    });

  // Without an argument, the customer has left the check without a result, and the first
  // introduction is shown again.
  const close = (ended: typeof outcome = null) => {
    setCheck(null);
    // A leftover true would make the first back press in the next check try to go back in a web
    // view that has no earlier page.
    canGoBack.current = false;
    setOutcome(ended);
  };
  const follow = (page: VisitedPage) => {
    canGoBack.current = page.canGoBack;
    // Null for every page before the return URL. At the return URL, a matching `txnId` with
    // `status=true` gives the proved outcome, and anything else gives `notProved`.
    const end = check && endOfCheck(page.url, check, settings.incomeCheckReturnUrl);
    if (end) close(end.isProved ? 'proved' : 'notProved');
  };
  // Back first goes through the history of the web page, then closes the check, and leaves the
  // screen only when no check is open.
  const leave = () => {
    if (check && canGoBack.current) view.current?.goBack();
    else if (check) close();
    else navigation.goBack();
    // Reports the press as handled, since each branch above has dealt with it.
    return true;
  };

  if (outcome === 'proved')
    return (
      <ResultPage
        isGood
        title="Your income is verified"
        text="You can now continue with your card application."
        button="Continue"
        onPress={() => navigation.navigate('StatusScreen')}
      />
    );
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      // The safe area is off while the web page for the income check is open, because the web page has its own padding
      // for the navigation bar.
      hasSafeArea={!check}
      screenBgColor={THEME.bg_primary_background}
    >
      <CommonHeader text="Verify your income" onBackPress={leave} />
      {check && (
        <ServicePage ref={view} url={check.url} onNavigate={follow} onFailure={() => close('noPage')} />
      )}
      {!check && (
        <ScrollView contentContainerStyle={styles.page}>
          <VynText color={THEME.text_body_main}>{introductions[outcome ?? 'none']}</VynText>
          <ActionRow
            icon="account-balance"
            title="Use net banking"
            text="Log in to your bank to share your income details"
            isLoading={isBusy}
            onPress={() => start('NETBANKING')}
          />
          <ActionRow
            icon="upload"
            title="Use a bank statement"
            text="Upload your latest bank statement as a PDF"
            isLoading={isBusy}
            onPress={() => start('STATEMENT')}
          />
        </ScrollView>
      )}
    </Screen>
  );
}

interface ServicePageProps extends Pick<WebViewProps, 'ref' | 'url' | 'onNavigate'> {
  onFailure: () => void;
}

/**
 * A component of its own, so that the interruption block and the loading state start afresh with
 * each web page and end when it is closed.
 */
function ServicePage({ onFailure, ...page }: ServicePageProps) {
  useInterruptionBlock('webSession');
  // Covers the web view until the first page has loaded. Nothing sets it back to true, so later
  // pages load without the loader.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={[styles.fill, { marginBottom: usePageRoom() }]}>
      <WebView
        {...page}
        title="Verify your income"
        isPrivate
        onLoaded={() => setIsLoading(false)}
        onError={onFailure}
        onHttpError={onFailure}
      />
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.loader]}>
          <VynLoader />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loader: { backgroundColor: THEME.bg_white },
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.l },
});
