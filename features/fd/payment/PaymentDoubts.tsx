/*
 * Warns of an unsettled payment in two independent ways: a row that leads to `check`, shown for an
 * unsettled order of this `kind`, and a dialog that depends only on `doubt.isOpen` and asks
 * whether to wait or pay again.
 */
import { useObserved } from '../../../core/records/observable';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Dialog } from '../../../ui/sheets/Dialog';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type DepositKind, unsettledOrders } from './orders';
import type { useDepositPayment } from './useDepositPayment';

interface PaymentDoubtsProps {
  kind: DepositKind;
  payment: Pick<ReturnType<typeof useDepositPayment>, 'check' | 'doubt'>;
}

/**
 * Shared by the dialog's label and its visible header, so that the two can't differ.
 */
const title = 'A payment may be under way';

/** What a page that pays says of an earlier payment, whose end nobody knows yet. */
export function PaymentDoubts({ kind, payment: { check, doubt } }: PaymentDoubtsProps) {
  // Reads only the order of this `kind`, so a top-up page shows no row for an unsettled first
  // deposit. Transfers get no row either.
  const unsettled = useObserved(() => unsettledOrders[kind]);
  // Closing the dialog counts as waiting: only the "Pay again" button calls `payAnew`.
  return (
    <>
      {unsettled && !unsettled.isTransfer && (
        <ActionRow
          icon="schedule"
          tone="amber"
          title="Have you paid already?"
          text="Your last payment isn’t confirmed yet. See what became of it."
          onPress={check}
        />
      )}
      <Dialog isVisible={doubt.isOpen} label={title} onClose={doubt.wait}>
        <StatusMark isGood={null} size={64} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        <VynText color={THEME.text_body_main} style={{ lineHeight: 21 }}>
          Your bank hasn’t confirmed your last payment yet. If you pay again, you may pay twice; what is too
          much is sent back to you.
        </VynText>
        <VynButton text="Wait for it" onPress={doubt.wait} />
        <VynButton text="Pay again" {...tinted} onPress={doubt.payAnew} />
      </Dialog>
    </>
  );
}
