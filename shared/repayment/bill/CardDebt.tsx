import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { getMoney } from '../../../ui/money/getMoney';
import { lastBillWithOutstanding, outstandingOf } from '../lastBill';

interface CardDebtProps {
  /** Somebody who may never have had a card isn't told that its bill couldn't be read. */
  hadCard?: boolean;
}

/** For customers who can't use their card any more: what they still owe on it, and the way to pay it. */
export function CardDebt({ hadCard = false }: CardDebtProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isPrimary = useSession((data) => data.relationshipLevel) === 0;
  const { data: bill, hasFailed } = lastBillWithOutstanding.use();
  useEffect(() => {
    // It may have been paid elsewhere meanwhile.
    if (isFocused && isPrimary) lastBillWithOutstanding.refetch().catch(() => {});
  }, [isFocused, isPrimary]);

  const openBill = () => navigation.navigate('ConfirmAmount');
  if (!isPrimary) return null;
  if (!bill)
    return hadCard && hasFailed ? (
      <ActionRow
        icon="credit-card"
        title="Your bill"
        text="We couldn’t check if you have anything left to pay."
        onPress={openBill}
      />
    ) : null;
  const owed = outstandingOf(bill);
  return owed > 0 ? (
    <ActionRow
      icon="credit-card"
      tone="amber"
      title={`Pay ${getMoney(owed)}`}
      text="This amount is still due on your card."
      onPress={openBill}
    />
  ) : null;
}
