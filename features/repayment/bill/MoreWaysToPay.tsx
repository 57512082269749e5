import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useHasCard } from '../../../shared/card/useHasCard';
import type { BilledSummary } from '../../../shared/cardBill/lastBill';
import { useHasMandate } from '../../../shared/repayment/autoPay/openAutoPay';
import { canBeReminded, setBillReminder } from '../../../shared/repayment/bill/setBillReminder';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import { AutoPayEntry } from '../autoPay/AutoPayEntry';

interface MoreWaysToPayProps {
  navigation: Pick<ScreenNavigation, 'navigate'>;
  pageName: string;
  bill: BilledSummary | undefined;
}

/** Lists the alternatives to paying now: AutoPay, a bank transfer and a reminder. */
export function MoreWaysToPay({ navigation, pageName, bill }: MoreWaysToPayProps) {
  const hasCard = useHasCard();
  const hasMandate = useHasMandate();
  return (
    <RowPanel>
      {/*
       * Customers with a closed card can't set up AutoPay. An existing mandate is still shown, because it may pay the
       * last bill.
       */}
      {(hasCard || hasMandate) && <AutoPayEntry navigation={navigation} pageName={pageName} bill={bill} />}
      <ActionRow
        icon="account-balance"
        title="Pay by bank transfer"
        text="Send money from any bank account"
        onPress={() => navigation.navigate('QuorvelAccountDetails')}
      />
      {bill && canBeReminded(bill) && (
        <ActionRow
          icon="calendar-today"
          title="Remind me to pay"
          text="Add the due date to your calendar"
          onPress={() => setBillReminder(bill)}
        />
      )}
    </RowPanel>
  );
}
