import { useEffect } from 'react';
import { NavigationService } from '../../../../core/navigation/NavigationService';
import { refetchBill } from '../../../../shared/cardBill/refetchBill';
import type { TransactionState } from '../../../../shared/controls/approval/service/swipeToPayEnums';
import { hideSheet, useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { refreshHomeTab } from '../../../../shared/home/dashboard/refreshHomeTab';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { PurchaseLine } from './PurchaseLine';
import { StepFrame } from './StepFrame';

const failed = "Transaction failed; it won't be processed or converted to EMI.";

const states = {
  APPROVED: {
    title: 'Transaction Verified!',
    note: "We're collecting your intent for 'Convert to EMI'. Approval depends on EMI eligibility. *T&Cs apply.",
  },
  DECLINED: { title: 'Verification Failed!', note: failed },
  CANCELLED: { title: 'Verification Cancelled!', note: failed },
};

/**
 * Time until the sheet closes after a result, in milliseconds. Results that need an action from the customer stay open.
 */
const VISIBLE_MS = 5000;

/** Shows the result after the customer has approved or cancelled the purchase. */
export function TransactionStatus() {
  const status = useSwipeToPay((state) => state.data.TRANSACTION_STATUS.status) ?? 'UNKNOWN';
  const mayBeBought = status === 'APPROVED' || status === 'UNKNOWN';
  // Refetches the bill when this component unmounts, so that the page below the sheet shows the new available limit.
  useEffect(() => (mayBeBought ? refetchBill : undefined), [mayBeBought]);
  return status === 'UNKNOWN' ? <Unsettled /> : <Settled status={status} />;
}

function Settled({ status }: { status: Exclude<TransactionState, 'UNKNOWN'> }) {
  const wantedInstalments = useSwipeToPay((state) => Boolean(state.tenureSelected));
  const { lock, controls = [] } = useSwipeToPay((state) => state.data.TRANSACTION_STATUS);
  const isAllUndone = lock?.isLocked !== false && controls.every(({ isOff }) => isOff);

  useEffect(() => {
    if (status === 'DECLINED' || !isAllUndone) return;
    const timer = setTimeout(hideSheet, VISIBLE_MS);
    return () => clearTimeout(timer);
  }, [status, isAllUndone]);

  const { title, note } = states[status];
  const isGood = status === 'APPROVED';
  return (
    <StepFrame>
      <StatusMark isGood={isGood} />
      <AnnouncedText size="l" fontStyle="bold" color={isGood ? 'success' : 'error'}>
        {title}
      </AnnouncedText>
      <PurchaseLine />
      <UndoneNotes />
      {/* `note` is a text about the EMI plan, so it is only shown if the customer chose a plan. */}
      {wantedInstalments && (
        <VynText size="xxs" color={THEME.text_body_main}>
          {note}
        </VynText>
      )}
      <VynButton
        text="Done"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={hideSheet}
      />
    </StepFrame>
  );
}

/**
 * Shows whether the card is locked again, and whether its controls are off again, after the sheet has changed them for
 * this purchase.
 */
function UndoneNotes() {
  const { lock, controls = [] } = useSwipeToPay((state) => state.data.TRANSACTION_STATUS);
  return (
    <>
      {lock && <AnnouncedText color={lock.isLocked ? 'success' : 'error'}>{lock.text}</AnnouncedText>}
      {controls.map(({ isOff, text }) => (
        <AnnouncedText key={text} color={isOff ? 'success' : 'error'}>
          {text}
        </AnnouncedText>
      ))}
    </>
  );
}

/**
 * Shows that the result of the payment is unknown. The text must not say "failed", because the customer could then pay
 * twice.
 */
function Unsettled() {
  const openTransactions = () => {
    hideSheet();
    new NavigationService().navigate('HomeScreen');
    refreshHomeTab();
  };
  return (
    <StepFrame>
      <StatusMark isGood={null} />
      <AnnouncedText size="l" fontStyle="bold">
        Check before you pay again
      </AnnouncedText>
      <PurchaseLine />
      <AnnouncedText color={THEME.text_body_main} style={{ lineHeight: 22 }}>
        We don’t know yet if this purchase went through. If it did, you’ll see it in your transactions.
      </AnnouncedText>
      <UndoneNotes />
      <VynButton
        text="See your transactions"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={openTransactions}
      />
      <UnderlineButton text="Done" onPress={hideSheet} />
    </StepFrame>
  );
}
