import { useEffect } from 'react';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { hideSheet, useSwipeToPay } from '../store/useSwipeToPay';
import { PurchaseLine } from './PurchaseLine';
import { StepFrame } from './StepFrame';

const failed = "Transaction failed; it won't be processed or converted to EMI.";

const states = {
  APPROVED: {
    title: 'Transaction Verified!',
    note: "We're collecting your intent for 'Convert to EMI' Approval depends on EMI eligibility. *T&Cs apply.",
  },
  DECLINED: { title: 'Verification Failed!', note: failed },
  CANCELLED: { title: 'Verification Cancelled!', note: failed },
};

/** Milliseconds. The customer wants to get back to the shop; only a failure waits until it has been read. */
const SHOWN = 5000;

/** What the backend was told. */
export function TransactionStatus() {
  const status = useSwipeToPay((state) => state.data.TRANSACTION_STATUS.status) ?? 'DECLINED';
  const wantedInstalments = useSwipeToPay((state) => Boolean(state.tenureSelected));

  useEffect(() => {
    if (status === 'DECLINED') return;
    const timer = setTimeout(hideSheet, SHOWN);
    return () => clearTimeout(timer);
  }, [status]);

  const { title, note } = states[status];
  const isGood = status === 'APPROVED';
  return (
    <StepFrame>
      <StatusMark isGood={isGood} />
      <VynText
        size="l"
        fontStyle="bold"
        color={isGood ? 'success' : 'error'}
        accessibilityLiveRegion="polite"
      >
        {title}
      </VynText>
      <PurchaseLine />
      {/* Both notes speak of the instalments. */}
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
