import { type ReactElement, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { loanOffer, mayBorrow } from '../../../shared/loans/loanOffer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Detour } from '../../../ui/Detour';
import { Reading } from '../../../ui/placeholders/Reading';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { SectionTitle } from '../../../ui/SectionTitle';
import { TopPage } from '../../../ui/TopPage';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanPage } from '../logLoan';
import { ActivityLogContainer } from './ActivityLogContainer';
import { LoanContainer } from './LoanContainer';
import { loanIntents } from './loanIntents';
import { loans } from './loans';

const readings = [loans, loanIntents, loanOffer] as const;

async function readAll(): Promise<void> {
  for (const reading of readings) reading.markOld();
  await Promise.all(readings.map((reading) => reading.refresh()));
}

interface Section {
  title: string;
  what: string;
  hasFailed: boolean;
  /** In the place of an empty list. */
  none: string;
  /** Undefined until it is known. */
  rows: readonly { key: string; draw: () => ReactElement }[] | undefined;
}

/** The customer's loans, and what became of each application. */
export default function MyLoanDashboard() {
  const navigation = useNavigation();
  const running = loans.use();
  const applied = loanIntents.use();
  const offer = loanOffer.use(({ data }) => data);
  /** What was known before the visit doesn't lead anybody away. */
  const [isRead, setIsRead] = useState(false);
  useFocusEffect(() => {
    logLoanPage('VynCashDashboard');
    readAll().then(() => setIsRead(true));
  });

  const hasNever = applied.data === null && running.data?.length === 0;
  if (isRead && hasNever && !applied.hasFailed && !running.hasFailed) return <Detour to="PlccStory" />;

  // Until everything is read this may still lead to the story.
  const applications = applied.data === null && isRead ? [] : applied.data;
  const sections: Section[] = [
    {
      title: 'Your loans',
      what: 'your loans',
      none: 'You have no loans at the moment.',
      hasFailed: running.hasFailed,
      rows: running.data?.map((loan, index) => ({
        key: loan.loanReferenceNumStr || `loan ${index}`,
        draw: () => <LoanContainer singleEmiData={loan} navigation={navigation} />,
      })),
    },
    {
      title: 'Activity',
      what: 'your applications',
      none: 'You haven’t applied yet.',
      hasFailed: applied.hasFailed,
      rows: applications?.map((intent, index) => ({
        key: intent.emiId || `application ${index}`,
        draw: () => <ActivityLogContainer activityData={intent} />,
      })),
    },
  ];
  return (
    <TopPage
      navigation={navigation}
      title="VynCash"
      foot={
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
    </TopPage>
  );
}

const Heading = ({ title, what, hasFailed, none, rows }: Section) => (
  <View style={styles.heading}>
    <SectionTitle title={title} />
    <Reading what={what} hasFailed={hasFailed} onRetry={readAll} placeholder={<Loading />}>
      {rows && <View>{rows.length === 0 && <VynText color={THEME.text_body_main}>{none}</VynText>}</View>}
    </Reading>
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
  loading: { width: DIMENSIONS.CONTAINER_WIDTH, height: 110, borderRadius: CARD.borderRadius },
});
