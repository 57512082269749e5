/*
 * Wraps the onboarding checkbox around a picture of the RuPay card with the customer's name, and
 * turns off the warning icon beside the note.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { CARD_ASPECT_RATIO, QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { TransactionCard } from './TransactionCard';

const HEIGHT = 200;

export function RupayCard(item: { id: string; title: string; note: string }) {
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  return (
    <TransactionCard {...item} isWarning={false}>
      <View style={styles.face}>
        <QuorvelFront network="RUPAY" firstName={firstName} lastName={lastName} />
      </View>
    </TransactionCard>
  );
}

/**
 * The width is derived from the height, so changing `HEIGHT` scales the picture without distorting
 * it.
 */
const styles = StyleSheet.create({
  face: { alignSelf: 'center', height: HEIGHT, width: HEIGHT * CARD_ASPECT_RATIO },
});
