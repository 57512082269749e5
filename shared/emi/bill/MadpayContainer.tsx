/*
 * Tells the customer that a down payment is due before the conversion, and shows its amount in a
 * row inside an `EmiNote`.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { VynText } from '../../../ui/VynText';
import { EmiNote } from '../EmiNote';

interface MadpayContainerProps {
  amount: number;
  /** "MAD" if the customer must pay the minimum amount due. */
  downPaymentType?: string;
}

export function MadpayContainer({ amount, downPaymentType }: MadpayContainerProps) {
  // Each type other than "MAD", including a missing one, gets the general name. The name only
  // changes the text, not the amount.
  const kind = downPaymentType === 'MAD' ? 'Minimum Amount Due' : 'Down Payment Amount';
  return (
    <EmiNote icon="info" title="Kindly Note" text={`You have to pay the ${kind} before converting to EMI.`}>
      <View style={styles.amount}>
        <VynText fontStyle="bold">Payable Amount</VynText>
        <MoneyComp amount={amount} size="xs" />
      </View>
    </EmiNote>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', justifyContent: 'space-between' } });
