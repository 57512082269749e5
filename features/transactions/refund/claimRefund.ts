import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refreshBill } from '../../../shared/repayment/payment/refreshBill';
import type { RefundAccount } from '../../../shared/support/closure/refundAccounts';

interface Claim {
  /** What goes to the bank account, of the purchase's own amount. */
  amount: number;
  origTxnId: string;
  origTxnAmount?: number;
  account: RefundAccount;
}

/** Sends money that came back on to a bank account. Nothing may send it a second time by itself. */
export async function claimRefund({ amount, origTxnId, origTxnAmount, account }: Claim): Promise<void> {
  const { accountNumber, ifscCode: ifsc } = account;
  const claim = new APIService(API_URLS.claimRefund, {
    method: 'POST',
    body: {
      amount,
      transactionType: 'REFUND_CLAW_BACK_TXN',
      additionalData: { origTxnId, origTxnAmount, accountNumber, ifsc },
    },
  });
  // Without an answer the money may have left the card all the same.
  await claim.sendRequest().finally(refreshBill);
}
