/*
 * Renders the result page after a foreclosure and logs the visit. The figures come from two
 * sources: `emi` describes the plan, while `foreclosure` holds the fee and the amount that goes on
 * the next statement. The footer button and the back action share one function, so both ways out
 * run `onLeave`. The page doesn't navigate by itself and relies on that callback.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Emi } from '../Emi';
import { EmiIllustration } from '../EmiIllustration';
import type { Foreclosure } from './foreclosure';

interface ForeclosedPageProps {
  title: string;
  /**
   * Text of the bar above the scrolling content. Without it, the bar is left out.
   */
  header?: string;
  emi: Emi;
  /**
   * Must be known before this page is rendered, because the amount and the fee are read without a
   * fallback.
   */
  foreclosure: Foreclosure;
  /** Name of the analytics event in Amplitude. */
  flow: string;
  /** Closes this page, and the details page of the foreclosed EMI. */
  onLeave: () => void;
}

/** Says that an EMI or a loan was foreclosed, and shows the costs. */
export function ForeclosedPage({ title, header, emi, foreclosure, flow, onLeave }: ForeclosedPageProps) {
  const navigation = useNavigation();
  // Runs after the first render and again if `flow` changes, which would repeat all three calls.
  // Other renders, for example with a new `emi` object, log nothing.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'ForeclosureSuccess' });
    amplitudeLogEvent(flow, { screen_name: 'ForeclosureSuccess' });
    EventLogger.handleRating(false, 'EmiForecloseSuccess');
  }, [flow]);
  // Returns true because, by React Native's convention for back handlers, this marks the press as
  // handled. Otherwise the default back action could run in addition to `onLeave`.
  const leave = () => {
    onLeave();
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      footer={<VynButton text="Got it" onPress={leave} />}
    >
      {header && <TopHeader text={header} />}
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <EmiIllustration state="success" />
        <PageTitle size="r" fontStyle="semiBold">
          {title}
        </PageTitle>
        <View style={styles.amount}>
          <MoneyComp amount={foreclosure.foreclosureAmount} size="l" textColor={THEME.pl_text_green} />
          <VynText>has been added to your next month’s statement</VynText>
        </View>
        <VynText size="m" fontStyle="semiBold" accessibilityRole="header">
          Foreclosure Details
        </VynText>
        <View style={styles.rows}>
          <Row title="Ref number" value={emi.loanReferenceNumStr} />
          <Row title="Amount" value={emi.totalPrincipalAmt} />
          <Row title="EMI" value={emi.instalmentAmount} />
          <Row title="Foreclosure fee (inc. GST)" value={foreclosure.fees} />
          <Row title="Foreclosure Amount" value={foreclosure.foreclosureAmount} />
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * The type of `value` selects the format: numbers are shown as money, strings as they are. The
 * reference number must therefore be passed as a string, or it would appear as an amount.
 */
const Row = ({ title, value }: { title: string; value: number | string }) => (
  <View style={styles.row}>
    <VynText textAlign="left" style={styles.title}>
      {title}
    </VynText>
    {typeof value === 'number' ? (
      <MoneyComp amount={value} size="xs" fontStyle="semiBold" />
    ) : (
      <VynText size="xs" fontStyle="semiBold">
        {value}
      </VynText>
    )}
  </View>
);

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: 35,
  },
  amount: {
    width: SCREEN_WIDTH * 0.8,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.pl_bg_green,
  },
  rows: { width: DIMENSIONS.CONTAINER_WIDTH },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 36, gap: DIMENSIONS.SPACING.s },
  title: { flex: 1 },
});
