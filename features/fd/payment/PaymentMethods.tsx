import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import type { IconName } from '../../../ui/icons/Icon';
import { ListError } from '../../../ui/placeholders/ListError';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { isTransfer } from './useDepositPayment';

const icons: Readonly<Record<string, IconName>> = {
  upi: 'flash-on',
  netbanking: 'account-balance',
  smartcollect: 'swap-vert',
};

const labelOf = (method: string) =>
  method === 'SMARTCOLLECT' ? 'Bank Transfer (IMPS/NEFT)' : `Pay via ${method}`;

interface PaymentMethodsProps {
  /** Names of the payment methods in the backend, for example "UPI". */
  methods: readonly string[];
  onPress: (method: string, tncAccepted: boolean) => void;
  /** True if the customer has accepted the terms of the FD. The payment methods are disabled until then. */
  tncAccepted: boolean;
}

export function PaymentMethods({ methods, onPress, tncAccepted }: PaymentMethodsProps) {
  const navigation = useNavigation();
  return (
    <>
      <View style={[styles.list, !tncAccepted && styles.waiting]}>
        {methods.length === 0 && (
          <ListError header="You can’t pay for your FD right now." description="Please try again later." />
        )}
        {methods.map((method) => (
          <ActionRow
            key={method}
            icon={icons[method.toLowerCase()] ?? 'receipt'}
            title={labelOf(method)}
            onPress={tncAccepted ? () => onPress(method, tncAccepted) : undefined}
          />
        ))}
      </View>
      {/*
       * A bank transfer takes about a day, and this page asks for the payment until the money arrives. Customers who
       * have already sent the money can check their transfer here.
       */}
      {methods.some((method) => isTransfer({ method })) && (
        <UnderlineButton
          text="Already sent a transfer? Track it"
          onPress={() => navigation.navigate('BankTransferTransactionDetails')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: DIMENSIONS.SPACING.sm },
  waiting: { opacity: 0.5 },
});
