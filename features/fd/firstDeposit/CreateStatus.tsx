import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { idAt } from '../../../core/helpers/lookups';
import { openLegalLink } from '../../../core/links/openLegalLink';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { SectionTitle } from '../../../ui/SectionTitle';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PaymentMethods } from '../payment/PaymentMethods';
import { WaysToPaySheet } from './WaysToPaySheet';

interface CreateStatusProps {
  amount: number | null;
  fdInterestRate: number;
  bankName: string;
  paymentMethods: readonly string[];
  /** The account from which the deposit is paid. */
  bankDetails: unknown;
  getPaymentOrderSdk: (method: string, tncAccepted: boolean) => void;
  /** To the terms. The page knows it: whoever comes back from the checkout has agreed already. */
  hasAgreed: boolean;
  setHasAgreed: (hasAgreed: boolean) => void;
  /** What there is to say of an earlier payment. */
  children?: ReactNode;
}

/** The applicant reads what is to be paid, agrees and chooses how to pay. */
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
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.deposit}>
        <VynText color={THEME.text_body_main}>Your Fixed Deposit</VynText>
        <MoneyComp amount={amount} hideSuperScript size="t36" />
        <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
          {`At ${bankName}, with ${fdInterestRate}% interest a year`}
        </VynText>
        {account && (
          <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
            {`Please pay from your account ${getMaskedNumber(account, { showOnlyLast: 4 })}`}
          </VynText>
        )}
      </View>
      {children}
      <CheckBoxContainer
        isChecked={hasAgreed}
        onChecked={setHasAgreed}
        text={[
          'I agree to the ',
          <VynText
            key="terms"
            size="xxs"
            underline
            color="primary"
            accessibilityRole="link"
            onPress={() => openLegalLink('tnc')}
          >
            Terms and Conditions
          </VynText>,
          ' of the fixed deposit',
        ]}
      />
      <SectionTitle
        title="How would you like to pay?"
        more={{ text: 'Compare', label: 'Compare the ways to pay', onPress: () => setIsComparing(true) }}
      />
      <PaymentMethods methods={paymentMethods} onPress={getPaymentOrderSdk} tncAccepted={hasAgreed} />
      <BrandAndBankContainer />
      <WaysToPaySheet isVisible={isComparing} onClose={() => setIsComparing(false)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  deposit: { ...CARD, alignItems: 'center', gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.l },
  text: { lineHeight: 20 },
});
