import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { refreshBill } from '../../../shared/repayment/payment/refreshBill';
import type { RefundAccount } from '../../../shared/support/closure/refundAccounts';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { readRefund } from '../details/transactionRequests';

interface Claim {
  /** What goes to the bank account, of the purchase's own amount. */
  amount: number;
  transaction: CardTransaction;
  account: RefundAccount;
}

/**
 * Sends money that came back on to a bank account. Nothing may send it a second time by itself: without an answer it
 * tells as `holds` whether it has gone.
 */
export function claimRefund({ amount, transaction, account }: Claim) {
  const { transactionId: origTxnId, amount: origTxnAmount } = transaction;
  const { accountNumber, ifscCode: ifsc } = account;
  const claim = new APIService(API_URLS.claimRefund, {
    method: 'POST',
    body: {
      amount,
      transactionType: 'REFUND_CLAW_BACK_TXN',
      additionalData: { origTxnId, origTxnAmount, accountNumber, ifsc },
    },
  });
  const hasGone = async () => {
    const left = await readRefund(transaction);
    return !left?.eligible || !left.transferAmount;
  };
  return makeChange(() => claim.sendRequest(), hasGone).finally(refreshBill);
}
