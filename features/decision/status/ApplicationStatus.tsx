/*
 * Draws four rows, two for credit reports and two for verifications, from the state in
 * `useApplicationStatus`. The component keeps no state of its own: the codes in the response and
 * the request counts become facts, `StatusRow` turns these into a status, and a press goes back to
 * the store through `generateReport` or `verify`. Entering the page hands the store the navigation
 * object. While the store is loading, a loader takes the place of the rows.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { loadPage } from '../../../core/navigation/loadPage';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { BasicFullScreenLoader } from '../../../ui/BasicFullScreenLoader';
import { BasicScreen } from '../../../ui/BasicScreen';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { dataCodes } from './applicationStatusValue';
import { StatusRow } from './StatusRow';
import { TechnicalIssue } from './TechnicalIssue';
import { bureaus, useApplicationStatus } from './useApplicationStatus';

/** Number of requests for a credit report after which the page shows the missing report as "Not Found". */
const NOT_FOUND_AFTER = 2;

/**
 * `code` is looked up in `missingData`, while `bureau` is both the key into `bureaus` and the
 * argument of `generateReport`. `as const` keeps these strings as literal types, which the typed
 * lookup in `bureaus` relies on.
 */
const reports = [
  { title: 'Experian', icon: 'insert-chart', code: 'CEM', bureau: 'EXPERIAN' },
  { title: 'CIBIL-TU', icon: 'receipt', code: 'CCM', bureau: 'CIBIL' },
] as const;

const verifications = [
  { title: 'Identity', icon: 'person', code: 'CPM', row: 'id' },
  { title: 'Address', icon: 'location-on', code: 'CGM', row: 'address' },
] as const;

/** Page on which the applicant waits for the bank's decision and sees what is still missing. */
export default function ApplicationStatus() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const page = useApplicationStatus();

  // Does nothing on mount. It returns `page.reset` as the cleanup function, so React calls it when
  // the page unmounts.
  useEffect(() => page.reset, [page.reset]);
  // Runs once per mount, before the decision is known. A response with status 200 and a single
  // offer leads to this page.
  useEffect(() => loadPage('DirectOfferScreen'), []);
  // Passes on the function that `enter` returns. Once that function has run, a late decision no
  // longer opens a page.
  useFocusEffect(() => page.enter({ navigation }));

  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render.
  if (page.isLoading) return <BasicFullScreenLoader showText />;

  const { statusData } = page;
  const missing = dataCodes('missingData', statusData);
  // Affects only the verification rows. The report rows pass `processing: false` because the type
  // of `facts` requires the field.
  const processing = dataCodes('processingData', statusData);
  // With `missingData` of "CCM" and "CPM" and a CIBIL count of 1, CIBIL-TU shows "Failed" and
  // Identity shows "Pending". If the CIBIL count reaches 2, its row changes to "Not Found" and
  // loses its button.
  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView
        tabIndex={0}
        refreshControl={<PullToRefresh onRefresh={page.refresh} />}
        contentContainerStyle={[styles.page, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}
      >
        <Floating>
          <DecisionIllustration subject="form" mark="clock" width={SCREEN_WIDTH * 0.5} />
        </Floating>
        <View style={styles.head}>
          <VynText size="xl" fontStyle="bold" accessibilityRole="header">
            Application Status
          </VynText>
          <VynText color={THEME.text_body_main} numberOfLines={2}>
            Your Quorvel application is being processed.
          </VynText>
        </View>
        {reports.map(({ code, bureau, ...row }) => (
          <StatusRow
            key={code}
            {...row}
            facts={{
              needed: missing.includes(code),
              processing: false,
              isNotFound: (statusData?.[bureaus[bureau].count] ?? 0) >= NOT_FOUND_AFTER,
            }}
            isLoading={page[bureaus[bureau].loading]}
            onPress={() => page.generateReport(bureau)}
          />
        ))}
        {verifications.map(({ code, row, ...look }) => (
          <StatusRow
            key={code}
            {...look}
            facts={{
              dataType: 'verification',
              needed: missing.includes(code),
              processing: processing.includes(code),
              isNotFound: false,
            }}
            onPress={() => page.verify(row)}
          />
        ))}
        <ContinueUPI />
      </ScrollView>
      <TechnicalIssue isVisible={page.retryModal} closeModal={page.closeModal} />
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingTop: DIMENSIONS.SPACING.r,
  },
  head: { gap: DIMENSIONS.SPACING.xs, marginBottom: DIMENSIONS.SPACING.s },
});
