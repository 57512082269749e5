import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { idAt } from '../../../core/helpers/lookups';
import { TermsConsent } from '../../../shared/fd/TermsConsent';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PageColumn } from '../PageColumn';
import { PaymentMethods } from '../payment/PaymentMethods';
import { WaysToPaySheet } from './WaysToPaySheet';

interface CreateStatusProps {
  amount: number | null;
  fdInterestRate: number;
  bankName: string;
  paymentMethods: readonly string[];
  /** Bank account from which the customer must pay for the FD. */
  bankDetails: unknown;
  getPaymentOrderSdk: (method: string, tncAccepted: boolean) => void;
  /**
   * True if the customer has accepted the terms of the FD. The page that renders this component keeps the value,
   * because this component unmounts during the payment.
   */
  hasAgreed: boolean;
  setHasAgreed: (hasAgreed: boolean) => void;
  /** Notice about an earlier payment. */
  children?: ReactNode;
}

/** Shows the amount of the first FD. The applicant must accept the terms before they can choose a payment method. */
export function CreateStatus({
  amount,
  fdInterestRate,
  bankName,
  paymentMethods,
  bankDetails,
  getPaymentOrderSdk,
  hasAgreed,
  setHasAgreed,
  children,
}: CreateStatusProps) {
  const [isComparing, setIsComparing] = useState(false);
  const account = idAt('accountNumber', bankDetails);
  return (
    <PageColumn>
      <View style={styles.deposit}>
        <VynText color={THEME.text_body_main}>Your Fixed Deposit</VynText>
        <MoneyComp amount={amount} hideSuperScript size="t36" />
        <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
          {`${bankName} will pay you ${fdInterestRate}% interest a year`}
        </VynText>
        {account && (
          <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
            {`Please pay from your bank account ${getMaskedNumber(account)}`}
          </VynText>
        )}
      </View>
      {children}
      <TermsConsent
        isChecked={hasAgreed}
        onChecked={setHasAgreed}
        before="I agree to the "
        after=" of the fixed deposit"
      />
      <SectionTitle
        title="How would you like to pay?"
        more={{ text: 'Compare', label: 'Compare the ways to pay', onPress: () => setIsComparing(true) }}
      />
      <PaymentMethods methods={paymentMethods} onPress={getPaymentOrderSdk} tncAccepted={hasAgreed} />
      <BrandAndBankContainer bankLogoSize={{ width: 90, height: 40 }} />
      <WaysToPaySheet isVisible={isComparing} onClose={() => setIsComparing(false)} />
    </PageColumn>
  );
}

const styles = StyleSheet.create({
  deposit: {
    ...PANEL_STYLE,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.l,
  },
  text: { lineHeight: 20 },
});
