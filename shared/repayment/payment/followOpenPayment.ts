import { sleep } from '../../../core/helpers/sleep';
import { duringSession } from '../../../core/session/duringSession';
import { toast } from '../../../platform/toast';
import { askPaymentState } from './askPaymentState';
import { outcomeTexts } from './outcomeTexts';
import { refreshBill } from './refreshBill';

const AFTER_SECONDS = [10, 15, 20, 30, 60, 120, 300];

/** The customer was promised to hear of a payment that nobody could confirm: also the pages that still ask for it do. */
export async function followOpenPayment(transactionToken: string): Promise<void> {
  for (const seconds of AFTER_SECONDS) {
    await duringSession(sleep(seconds * 1000));
    const state = await askPaymentState({ transactionToken, provider: 'JUSPAY' }).catch(
      () => 'pending' as const,
    );
    if (state === 'pending') continue;
    toast.show(outcomeTexts[state], 'long');
    refreshBill();
    return;
  }
}
