import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { getMoney } from '../../../ui/money/getMoney';
import { lastBillWithOutstanding, outstandingOf } from '../../cardBill/lastBill';

interface CardDebtProps {
  /** True if the customer once had a card. If the bill can't be loaded, only these customers see an error. */
  hadCard?: boolean;
}

/** Shows the outstanding amount to customers who can no longer use their card. Pressing it opens the payment page. */
export function CardDebt({ hadCard = false }: CardDebtProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isMainHolder = useIsMainHolder();
  const { data: bill, hasFailed } = lastBillWithOutstanding.useData();
  useEffect(() => {
    // Refetches the bill, because the customer may have paid it on another phone.
    if (isFocused && isMainHolder) lastBillWithOutstanding.refetch().catch(() => {});
  }, [isFocused, isMainHolder]);

  const openBill = () => navigation.navigate('ConfirmAmount');
  if (!isMainHolder) return null;
  if (!bill)
    return hadCard && hasFailed ? (
      <ActionRow
        icon="credit-card"
        title="Your bill"
        text="We couldn’t load your bill. Tap to try again."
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
