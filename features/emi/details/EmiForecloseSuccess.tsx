import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { EmiPicture } from '../../../shared/emi/EmiPicture';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Detour } from '../../../ui/Detour';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** An EMI was closed early. */
export default function EmiForecloseSuccess() {
  const closed = useParams('EmiForecloseSuccess');
  return closed ? <Closed {...closed} /> : <Detour />;
}

type ClosedProps = NonNullable<Routes['EmiForecloseSuccess']>;

function Closed({ singleEmiData: emi, emiForeclosureData: foreclosure }: ClosedProps) {
  const navigation = useNavigation();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'ForeclosureSuccess' });
    amplitudeLogEvent(amplitudeEvents.EMI_FLOW, { screen_name: 'ForeclosureSuccess' });
    EventLogger.handleRating(false, 'EmiForecloseSuccess');
  }, []);

  // The EMI's own page below is about one that runs.
  const leave = () => {
    navigation.navigate('DashBoardEmi');
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <EmiPicture state="success" />
        <VynText size="r" fontStyle="semiBold" accessibilityRole="header">
          EMI Foreclosed Successfully
        </VynText>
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
        <VynButton
          text="Got it"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={leave}
        />
      </ScrollView>
    </Screen>
  );
}

/** A number is an amount. */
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
