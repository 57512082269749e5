/*
 * Explains the steps of a top-up and leads to the page where the customer chooses an amount. Two
 * sources decide what appears: `useTopUpStatus` supplies screen props through `state`, and the
 * observed token decides between the introduction and a notice that no increase is possible. The
 * button and the introduction depend on the same flag, so the notice never appears together with a
 * button that starts a top-up.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { DepositIllustration } from '../../../shared/fd/DepositIllustration';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { FDTimeline } from '../../../ui/FDTimeline';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { useTopUpStatus } from './useTopUpStatus';

/**
 * Shared by the status hook and the page event, so both use the same name for this page.
 */
const pageName = 'LimitIncreaseLandingPage';

/**
 * Fixed texts in the order in which the timeline receives them. They don't reflect how far the
 * customer's own top-up has come.
 */
const steps = [
  {
    title: 'Choose the amount of your new FD',
    subPoints: [{ title: 'You’ll see your new credit limit before you pay.' }],
  },
  {
    title: 'Pay from your bank account',
    subPoints: [{ title: 'You can use UPI, net banking or a bank transfer.' }],
  },
  {
    title: 'The bank opens your new FD',
    subPoints: [
      { title: 'This takes 1-2 working days.' },
      { title: 'Your new FD earns interest from the first day.' },
    ],
  },
  {
    title: 'Your credit limit increases',
    subPoints: [{ title: 'You can use your new limit right away.' }],
  },
];

/**
 * Introduces the credit limit increase, for which the customer adds money to the FD (top-up). If a top-up has already
 * started, its next step opens instead.
 */
export default function LimitIncreaseLandingPage() {
  const navigation = useNavigation();
  // The hook runs before anything else is decided, and its `state` is spread into
  // `ScreenWithHeader` below. A prop that is written after the spread, such as `footer`, takes
  // precedence over one of the same name in `state`.
  const { state } = useTopUpStatus(pageName);
  // The token is observed rather than read once, so the page switches from the notice to the
  // introduction if the token is set while the page is open. Only null counts as "not offered".
  const isOffered = useObserved(() => CreditLimitIncreaseState.token) !== null;
  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  // If nothing is offered, `footer` is false, which React renders as nothing. The illustration
  // takes 70% of the container width: 210 for a container of 300.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Increase your credit limit"
      {...state}
      footer={
        isOffered && (
          <VynButton text="Choose an amount" onPress={() => navigation.navigate('SelectFDScreen')} />
        )
      }
    >
      <PageColumn isCentred>
        {isOffered ? (
          <>
            <DepositIllustration width={DIMENSIONS.CONTAINER_WIDTH * 0.7} />
            <View style={styles.card}>
              <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
                Open a new fixed deposit (FD)
              </VynText>
              <FDTimeline data={steps} titleTextStyles={styles.step} />
            </View>
          </>
        ) : (
          <ListError
            header="You can’t increase your limit right now"
            description="This page is for cards with a fixed deposit (FD). If you have an FD, please check again later."
          />
        )}
        <BrandAndBankContainer bankLogoSize={{ width: 90, height: 40 }} />
      </PageColumn>
    </ScreenWithHeader>
  );
}

/**
 * `PANEL_STYLE` comes first in `card`, so the properties after it win if both set the same one.
 */
const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  step: { fontFamily: THEME.text_font_family_semibold },
});
