/*
 * Shows a greeting, the primary card and two balances, and refreshes the balances when the tab
 * gains focus. The amounts do not come back from loadBalances to this component: they are read
 * from the session, while the promise only settles whether the last attempt failed. That flag goes
 * down to both Balance rows, which use it when they have no amount. An expired session is kept as
 * a separate flag, which makes BasicScreen show its modal.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { catchSessionExpiredOrError } from '../../core/errors/catchSessionExpiredOrError';
import { EventLogger } from '../../core/logging/EventLogger';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useSession } from '../../core/session/GLOBAL_DATA';
import { shell } from '../../platform/shell';
import { BasicScreen } from '../../ui/BasicScreen';
import { MoneyComp } from '../../ui/MoneyComp';
import { Skeleton } from '../../ui/placeholders/Skeleton';
import { DIMENSIONS, SHADOW, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { CardDetailsList } from '../card/details/CardDetailsList';
import { processDeviceData } from '../launch/router/processDeviceData';
import { CardSummary } from './CardSummary';
import { followLinks } from './links/followLinks';
import { loadBalances } from './loadBalances';

/** The first tab: the card, what is owed and what is left to spend. */
export default function DashboardHome() {
  // The back handler, the screen frame and the link handling share this one navigation object.
  const navigation = useNavigation();
  const firstName = useSession((data) => data.firstName);
  const outstanding = useSession((data) => data.outstandingBalance[0]);
  const available = useSession((data) => data.availableBalance[0]);
  // False at first, so that amounts still unknown on the first load appear as skeletons and not as
  // a failure.
  const [hasFailed, setHasFailed] = useState(false);
  const [isSessionExpired, setIsSessionExpired] = useState(false);
  const card = new CardDetailsList().getPrimaryCardDetails();

  // The void operator drops the result, because React accepts nothing but a cleanup function or
  // undefined from an effect. The empty list ties the call to mounting, not to focus.
  useEffect(() => void processDeviceData(), []);
  // Here the result is passed on: what followLinks returns reaches React as the effect's cleanup,
  // and braces around the call would lose it.
  useEffect(() => followLinks(navigation), [navigation]);
  // A success clears an earlier failure, so the message can disappear after the next visit to the
  // tab.
  useFocusEffect(() => {
    loadBalances()
      .then(() => setHasFailed(false))
      .catch((error) => {
        // Both rows share this flag because one request round stands for both amounts. The error
        // is logged without a message, as the rows themselves tell the customer.
        setHasFailed(true);
        EventLogger.errorLog({
          showMessage: false,
          error,
          funcName: 'loadBalances',
          fileName: 'DashboardHome',
        });
        // Nothing in this component sets the flag back to false, so it holds until the screen is
        // mounted anew.
        catchSessionExpiredOrError(error, { sessionExpiredCallback: () => setIsSessionExpired(true) });
      });
  });

  // True tells the caller that the press has been dealt with, as React Native's back handlers
  // expect.
  const leaveApp = () => {
    shell.exitApp();
    return true;
  };

  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={leaveApp}
      screenBgColor={THEME.featured_card_bg}
      statusBgColor={THEME.featured_card_bg}
      showSessionExpiredModal={isSessionExpired}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <VynText size="xl" fontStyle="bold" textAlign="left" accessibilityRole="header" numberOfLines={2}>
          {firstName ? `Hello, ${firstName}` : 'Hello'}
        </VynText>
        {card && <CardSummary card={card} />}
        <View style={styles.balances}>
          <Balance label="Outstanding" amount={outstanding} hasFailed={hasFailed} isMain />
          <View style={styles.line} />
          <Balance label="Available to spend" amount={available} hasFailed={hasFailed} />
        </View>
      </ScrollView>
    </BasicScreen>
  );
}

/**
 * A null amount means that none is known yet. Zero is a real amount and is shown as one.
 */
interface BalanceProps {
  label: string;
  amount: number | null;
  hasFailed: boolean;
  isMain?: boolean;
}

/** An older amount stays when a newer one can't be had. */
function Balance({ label, amount, hasFailed, isMain = false }: BalanceProps) {
  // The three conditions exclude one another. With 1200 in the session and a failed refresh, 1200
  // stays; with null, a failure gives the text and no failure gives the skeleton. The skeleton is
  // 44 or 27 high to match the larger or smaller amount.
  return (
    <View style={styles.balance}>
      <VynText color={THEME.text_body_main} textAlign="left">
        {label}
      </VynText>
      {amount !== null && <MoneyComp amount={amount} size={isMain ? 'xxxl' : 'l'} adjustsFontSizeToFit />}
      {amount === null && hasFailed && (
        <VynText color={THEME.text_body_main}>Not available right now</VynText>
      )}
      {amount === null && !hasFailed && <Skeleton style={{ width: 140, height: isMain ? 44 : 27 }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: DIMENSIONS.SPACING.m, gap: DIMENSIONS.SPACING.l },
  balances: {
    padding: DIMENSIONS.SPACING.m,
    gap: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  balance: { alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
  line: { height: 1, backgroundColor: THEME.divider_grey },
});
