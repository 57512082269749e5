/*
 * Lays out the payment step of a top-up without holding state of its own. The caller supplies the
 * amount, the methods and the callback, while the account details come from
 * CreditLimitIncreaseState and update the view when they change. Pressing a method hands control
 * back through getPaymentOrderSdk.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { useObserved } from '../../../core/records/observable';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { PaymentMethods } from '../payment/PaymentMethods';
import { TopUpMoneyComp } from './TopUpMoneyComp';

interface TopUpCreateStatusProps {
  /**
   * Shown under the label "Fixed Deposit Amount", so the caller passes the deposit here. Null
   * appears as ₹ 0.
   */
  updatedCreditLimit: number | null;
  /**
   * Adds a notice about the refund; the payment methods stay available either way.
   */
  isRefunded: boolean;
  paymentMethods: readonly string[];
  /**
   * Called with the pressed method. This component doesn't wait for the payment or show its
   * progress.
   */
  getPaymentOrderSdk: (method: string) => void;
  /** Notice about an earlier payment. */
  children?: ReactNode;
}

/** Shows the amount of an FD top-up, the bank account from which the customer must pay, and the payment methods. */
export function TopUpCreateStatus({
  updatedCreditLimit,
  isRefunded,
  paymentMethods,
  getPaymentOrderSdk,
  children,
}: TopUpCreateStatusProps) {
  // bankDetails can be missing, and destructuring null or undefined would throw. The empty object
  // leaves both fields undefined, so their rows are left out and the rest still renders.
  const { accountNumber, ifsc } = useObserved(() => CreditLimitIncreaseState.bankDetails) ?? {};
  return (
    <PageColumn>
      <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
        Please make sure you have sufficient balance in your bank account to create FD
      </VynText>
      <View style={styles.deposit}>
        <VynText color={THEME.text_body_main}>Fixed Deposit Amount</VynText>
        <TopUpMoneyComp amount={updatedCreditLimit} size="big" />
        {accountNumber && (
          <VynText size="xs" color={THEME.text_body_main}>
            {`Account No: ${getMaskedNumber(accountNumber, { mask: 'xxxx', showOnlyLast: 2 })}`}
          </VynText>
        )}
        {ifsc && (
          <VynText size="xs" color={THEME.text_body_main}>
            {`IFSC: ${ifsc}`}
          </VynText>
        )}
      </View>
      {isRefunded && (
        <InfoNoteContainer text="Your previous additional FD was refunded due to an unexpected error." />
      )}
      {children}
      <PaymentMethods methods={paymentMethods} tncAccepted onPress={getPaymentOrderSdk} />
      <BrandAndBankContainer
        brandLogoSize={{ width: 60, height: 40 }}
        bankLogoSize={{ width: 90, height: 40 }}
      />
    </PageColumn>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  deposit: {
    ...PANEL_STYLE,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.l,
  },
});
