import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { CARD_ASPECT_RATIO, QuorvelFront } from '../../card/face/QuorvelFront';
import { TransactionCard } from './TransactionCard';
import { RUPAY } from './useCardControlsOnboarding';

const HEIGHT = 200;

/** The RuPay card on UPI, with the customer's name on it. */
export function RupayCard() {
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  return (
    <TransactionCard
      id={RUPAY}
      title="Quorvel Credit Card on UPI"
      note="Activate virtual RuPay Credit Card to scan & pay on merchant QR"
    >
      <View style={styles.face}>
        <QuorvelFront network="RUPAY" firstName={firstName} lastName={lastName} />
      </View>
    </TransactionCard>
  );
}

const styles = StyleSheet.create({
  face: { alignSelf: 'center', height: HEIGHT, width: HEIGHT * CARD_ASPECT_RATIO },
});
