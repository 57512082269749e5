/*
 * Presents the benefits of AutoPay and leads to its setup, once it is known that the customer has
 * no running mandate. Focusing the page starts a check that ends in one of three ways: another
 * page replaces this one, `state` becomes 'none' and the offer appears, or `state` becomes
 * 'unknown' and the page shows an error with a retry. The retry runs the same check again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { findRunningMandate } from '../../../shared/repayment/autoPay/openAutoPay';
import { OwnBill } from '../../../shared/repayment/bill/OwnBill';
import { JusPayHelper } from '../../../shared/repayment/payment/JusPayHelper';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton } from '../../../ui/buttons/VynButton';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AutoPayIllustration } from './AutoPayIllustration';

const title = 'Auto-Pay';

/**
 * The texts also serve as React keys in the list below, so no two of them may be the same.
 */
const benefits: readonly [IconName, string][] = [
  ['refresh', 'Bill gets Auto-Paid'],
  ['calendar-today', 'No more missed payments'],
  ['security', 'Keep your credit score healthy'],
];

const AutoPay = () => (
  <OwnBill title={title}>
    <Benefits />
  </OwnBill>
);
export default AutoPay;

function Benefits() {
  const navigation = useNavigation();
  // A failed check has its own value, because treating it like 'none' would offer a second mandate
  // to a customer who may already have one.
  const [state, setState] = useState<'asking' | 'none' | 'unknown'>('asking');
  // Checks for an existing mandate first, because links also open this page for customers who already have AutoPay.
  const checkMandate = () => {
    // Withdraws an earlier result on a retry or when the customer comes back, as a mandate may
    // have been set up in the meantime.
    setState('asking');
    findRunningMandate().then(
      (page) => (page ? navigation.replace(page) : setState('none')),
      () => setState('unknown'),
    );
  };
  useFocusEffect(() => {
    JusPayHelper.preFetchAutoPay();
    checkMandate();
  });
  const setUp = () => {
    EventLogger.actionEvent({ pageName: 'AutoPay', action: 'Action_AutoPay_Setup' });
    navigation.navigate('ConfirmAutoDebitDetails');
  };
  return (
    <RepaymentPage
      title={title}
      isLoading={state === 'asking'}
      isError={state === 'unknown'}
      errorConfig={{ onRetryPress: checkMandate }}
      footer={<VynButton text="Set Up Auto-Pay Now" onPress={setUp} />}
    >
      <View style={styles.picture}>
        <AutoPayIllustration />
      </View>
      {benefits.map(([icon, text]) => (
        <View key={text} style={styles.benefit}>
          <RoundIcon name={icon} />
          <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
            {text}
          </VynText>
        </View>
      ))}
    </RepaymentPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1 },
});
