/*
 * Collects an amount and a remark for one payee, then passes them to `PaymentState`, which does
 * the sending. `PayScreen` guards the route params and `Payment` holds the form. An amount from
 * the params is fixed, otherwise the customer types it. Before navigating, `pay` lets `mayPay`
 * compare the payment with the unconfirmed ones, and a possible repeat is put to the customer in
 * `PayAgainDialog`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { mayPay, type PayAgainQuestion } from '../../../shared/payOnce/mayPay';
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { getAmountError, getAmountNumber, getAmText } from '../../../shared/upi/payment/upiAmounts';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { InputField } from '../../../ui/forms/InputField';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { Payee } from './Payee';
import { type Unconfirmed, unconfirmed } from './paymentOutcome';

/** Returns the amount in the payee's QR code, or "" if there is none. The customer can't change this amount. */
function amountIn(am: unknown): string {
  // A missing amount becomes "". Zero, negative numbers and NaN fail the comparison and also count
  // as no amount. "500" becomes "500.00".
  const rupees = getAmountNumber(String(am ?? ''));
  return rupees > 0 ? getAmText(rupees.toFixed(2)) : '';
}

export default function PayScreen() {
  const payee = useParams('PayScreen');
  if (!payee?.pa) return <Redirect to="UpiLandingPage" />;
  // The key resets the typed amount and remark if the page opens for another payee.
  return <Payment key={`${payee.pa} ${payee.am}`} {...payee} />;
}

/**
 * Without `mc`, `Number('')` is 0, so the payee is shown without the verified mark. This is the
 * case for payees opened from `RecentMerchants`.
 */
function Payment({ pa, pn = '', am, mc = '' }: NonNullable<Routes['PayScreen']>) {
  const navigation = useNavigation();
  // Computed once and kept apart from `amount`, because `given === ''` decides whether the field
  // can be edited. Testing `amount` instead would lock the field after the first typed digit.
  const [given] = useState(() => amountIn(am));
  const [amount, setAmount] = useState(given);
  const [remark, setRemark] = useState('');
  // `errorText` is false for a valid amount. The button follows it even while the field is empty,
  // but the message and the red field wait until there is some text.
  const { errorText } = getAmountError(amount);
  // People have the merchant category code 0000. All merchants on this page are verified, because `usePayeeCheck`
  // refuses unverified merchants.
  const isMerchant = Number(mc) > 0;

  // Empty text skips `getAmText`, so the customer can clear the field.
  const change = (typed: string) => {
    try {
      setAmount(typed === '' ? '' : getAmText(typed, { before: amount }));
    } catch {
      // `getAmText` throws if the amount is too large. The field then keeps its last value.
    }
  };
  // `mayPay` receives `show` and uses it to put its question here for the dialog. Meanwhile `pay`
  // waits at its `await`.
  const [question, show] = useState<PayAgainQuestion | null>(null);
  // The amount is brought to two decimals first, so a typed "500" and an earlier "500.00" count as
  // the same payment. Both payee and amount must match: 400 to the same payee is not a repeat. If
  // `mayPay` resolves to false, the page stays open with its fields unchanged.
  const pay = async () => {
    const payment = { payeeVpa: pa, amount: getAmountNumber(amount).toFixed(2) };
    const isSame = (item: Unconfirmed) => item.payeeVpa === pa && item.amount === payment.amount;
    if (!(await mayPay(unconfirmed, isSame, show))) return;
    // A remark of spaces only counts as empty and is sent as "UPI".
    const remarks = remark.trim() || 'UPI';
    navigation.navigate('PaymentState', { ...payment, payeeName: pn, payeeMcc: mc, remarks });
  };
  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text={amount ? `Pay ₹ ${amount}` : 'Pay'}
          type={errorText || !pa ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
          onPress={pay}
        />
      }
    >
      <CommonHeader text="Pay" onBackPress={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Payee name={pn} vpa={pa} isVerified={isMerchant} />
        <RupeeField
          label="Amount"
          isWrong={amount !== '' && errorText !== false}
          autoFocus={given === ''}
          editable={given === ''}
          value={amount}
          onChangeText={change}
        />
        {amount !== '' && errorText && (
          <AnnouncedText size="xxs" fontStyle="bold" color="error">
            {errorText}
          </AnnouncedText>
        )}
        <InputField label="Remark" value={remark} maxLength={50} setValue={setRemark} />
      </ScrollView>
      <PayAgainDialog question={question} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
