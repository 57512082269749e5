import { type ReactElement, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { loanOffer, mayBorrow } from '../../../shared/loans/loanOffer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanPage } from '../logLoan';
import { ActivityLogContainer } from './ActivityLogContainer';
import { LoanContainer } from './LoanContainer';
import { loanIntents } from './loanIntents';
import { loans } from './loans';

const queries = [loans, loanIntents, loanOffer] as const;

async function readAll(): Promise<void> {
  for (const query of queries) query.invalidate();
  await Promise.all(queries.map((query) => query.fetchIfNeeded()));
}

interface Section {
  title: string;
  what: string;
  hasFailed: boolean;
  /** Text that is shown if the list is empty. */
  none: string;
  /** Loans or loan applications in this section. Undefined until they are loaded. */
  rows: readonly { key: string; draw: () => ReactElement }[] | undefined;
}

/**
 * Lists the customer's loans and loan applications. Opens the introduction instead if the customer has never applied
 * for a loan.
 */
export default function MyLoanDashboard() {
  const navigation = useNavigation();
  const running = loans.useData();
  const applied = loanIntents.useData();
  const offer = loanOffer.useData(({ data }) => data);
  /**
   * True after the data was refetched during this visit. Only then can the page redirect to the introduction
   * (`PlccStory`), because cached data may be outdated.
   */
  const [isRead, setIsRead] = useState(false);
  useFocusEffect(() => {
    logLoanPage('VynCashDashboard');
    readAll().then(() => setIsRead(true));
  });

  const hasNever = applied.data === null && running.data?.length === 0;
  if (isRead && hasNever && !applied.hasFailed && !running.hasFailed) return <Redirect to="PlccStory" />;

  // `applied.data` is null if the customer has never applied for a loan. An empty list is shown only if `isRead` is
  // true. Before that, the page may still redirect to the introduction.
  const applications = applied.data === null && isRead ? [] : applied.data;
  const sections: Section[] = [
    {
      title: 'Your loans',
      what: 'your loans',
      none: 'You have no loans right now.',
      hasFailed: running.hasFailed,
      rows: running.data?.map((loan, index) => ({
        key: loan.loanReferenceNumStr || `loan ${index}`,
        draw: () => <LoanContainer singleEmiData={loan} navigation={navigation} />,
      })),
    },
    {
      title: 'Activity',
      what: 'your applications',
      none: 'You haven’t applied for a loan yet.',
      hasFailed: applied.hasFailed,
      rows: applications?.map((intent, index) => ({
        key: intent.emiId || `application ${index}`,
        draw: () => <ActivityLogContainer activityData={intent} />,
      })),
    },
  ];
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="VynCash"
      footer={
        offer !== undefined &&
        mayBorrow(offer) && (
          <VynButton text="Apply Now" onPress={() => navigation.replace('StartLoanApplication')} />
        )
      }
    >
      <SectionList
        sections={sections.map((section) => ({ ...section, data: section.rows ?? [] }))}
        renderSectionHeader={({ section }) => <Heading {...section} />}
        renderItem={({ item }) => <View style={styles.row}>{item.draw()}</View>}
        stickySectionHeadersEnabled={false}
        initialNumToRender={5}
        contentContainerStyle={styles.list}
      />
    </ScreenWithHeader>
  );
}

const Heading = ({ title, what, hasFailed, none, rows }: Section) => (
  <View style={styles.heading}>
    <SectionTitle title={title} />
    <QueryContent what={what} hasFailed={hasFailed} onRetry={readAll} placeholder={<Loading />}>
      {rows && <View>{rows.length === 0 && <VynText color={THEME.text_body_main}>{none}</VynText>}</View>}
    </QueryContent>
  </View>
);

const Loading = () => (
  <View role="status" aria-busy accessibilityLabel="Loading" style={styles.heading}>
    <Skeleton style={styles.loading} />
    <Skeleton style={styles.loading} />
  </View>
);

const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.l },
  heading: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.l },
  row: { paddingTop: DIMENSIONS.SPACING.sm },
  loading: { width: DIMENSIONS.CONTAINER_WIDTH, height: 110, borderRadius: PANEL_STYLE.borderRadius },
});
