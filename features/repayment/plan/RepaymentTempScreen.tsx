/*
 * Confirms that a plan has started and sums up its amounts, which all come from the route params;
 * the page requests nothing itself. Without params it redirects to the offers. Otherwise the
 * button and the back action both lead to the home screen, so the customer doesn't step back into
 * the activation they have just finished.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { SettlementInfo } from './SettlementInfo';

/** Shows the repayment plan that the customer has accepted and that is now active. */
export default function RepaymentTempScreen() {
  const navigation = useNavigation();
  const params = useParams('RepaymentTempScreen');
  const redirectType = params?.redirectType;
  // Depends on the string and not on the params object, so a re-render with the same redirectType
  // doesn't log the page again. Without a redirectType nothing is logged.
  useEffect(() => {
    if (redirectType) EventLogger.pageEvent({ pageName: 'TempStatus_RepaymentPlan', redirectType });
  }, [redirectType]);
  // Has to stay below the effect, because React needs the same hooks in the same order on each
  // render. That is also why redirectType is read with optional access above.
  if (!params) return <Redirect to="RepaymentAvail" />;

  const { Tad, monthlyAmount, term, Msg } = params;
  const goHome = () => navigation.navigate('HomeScreen');
  // The monthly row needs both an amount and a term. The condition is a ternary that ends in null,
  // because a monthly amount of 0 before && would be rendered as bare text outside a text
  // component, which React Native doesn't allow. Number(term) makes the singular work for a string
  // as well: '1' gives "1 Month" and '6' gives "6 Months".
  return (
    <RepaymentPage title="Payment Status" onBack={goHome} footer={<VynButton text="Okay" onPress={goHome} />}>
      <View style={styles.middle}>
        <StatusMark isGood />
        <AnnouncedText size="xl" fontStyle="bold">
          Your payment plan has started
        </AnnouncedText>
      </View>
      <View style={styles.box}>
        <VynText size="xs" color={THEME.text_gray}>
          Total Amount Due
        </VynText>
        <MoneyComp amount={Tad} size="l" />
      </View>
      {monthlyAmount && term ? (
        <View style={[styles.box, styles.row]}>
          <VynText size="xs" textAlign="left" style={styles.text}>
            {'Monthly Payable Amount for '}
            <VynText size="xs" fontStyle="bold" color="primary">
              {`${term} Month${Number(term) === 1 ? '' : 's'}`}
            </VynText>
          </VynText>
          <MoneyComp amount={monthlyAmount} size="m" />
        </View>
      ) : null}
      {Msg && <SettlementInfo infotext={[Msg]} />}
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  box: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', backgroundColor: THEME.bg_blue_tint },
  text: { flex: 1, lineHeight: 20 },
});
