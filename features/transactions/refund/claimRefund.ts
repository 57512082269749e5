import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isUnanswered } from '../../../core/errors/isUnanswered';
import { errorNames } from '../../../core/errors/QuorvelError';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { readAtPress } from '../../../core/requests/readAtPress';
import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { refetchBill } from '../../../shared/cardBill/refetchBill';
import type { RefundAccount } from '../../../shared/support/closure/refundAccounts';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { getMoney } from '../../../ui/money/getMoney';
import { type Refund, readRefund } from '../details/transactionRequests';

interface Claim {
  /** Refund that the page has shown to the customer. */
  refund: Refund;
  transaction: CardTransaction;
  account: RefundAccount;
  /** Called once when the result of the transfer is known. This can be long after the request. */
  onEnd: () => void;
}

/** Returns the bank's name and the last digits of the account number, such as "State Bank of India xxxx1012". */
export const accountName = ({ bankName = 'your account', accountNumber }: RefundAccount): string =>
  `${bankName} ${getMaskedNumber(accountNumber, { mask: 'xxxx' })}`.trim();

/** Returns how much of the refund was used to pay the customer's dues, in rupees. */
const adjustedOf = (refund: Refund | null): number =>
  (refund?.billedAdjustedAmount ?? 0) + (refund?.currentAdjustedAmount ?? 0);

/**
 * Returns true if the refund was transferred since the page has loaded it (`shown`). The refund wasn't transferred if
 * the money is still available, or if it was used for the card's bill instead.
 */
function wasTransferred(now: Refund | null, shown: Refund): boolean {
  const isLeft = now?.eligible && now.transferAmount;
  return !isLeft && adjustedOf(now) <= adjustedOf(shown);
}

/**
 * Transfers a refund to a bank account. Repeated taps can't transfer the refund twice. If the transfer succeeds, `made`
 * in the result is the bank account that receives the money.
 */
export async function claimRefund({
  refund,
  transaction,
  account,
  onEnd,
}: Claim): Promise<Sent<RefundAccount>> {
  const { transferAmount: amount = 0 } = refund;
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
  const what = `Your refund of ${getMoney(amount)}`;
  const notMade = `${what} was not sent. You can try the transfer again.`;
  const sent = await sendOnce({
    id: `refund ${origTxnId}`,
    async send() {
      // The customer may have transferred the refund to another account on another phone.
      const now = await readAtPress(readRefund(transaction));
      if (now !== undefined && wasTransferred(now, refund)) {
        toast.show('Your refund was already sent to your account.', 'long');
        throw createQuorvelError('The refund was already transferred', undefined, errorNames.LogicFailed);
      }
      try {
        await claim.sendRequest();
      } catch (error) {
        if (isUnanswered(error))
          sendErrorToFirebase(`Error in getting postRefundRequest in SelectRefundBankAccount ${error}`);
        throw error;
      }
      return account;
    },
    find: async () => (wasTransferred(await readRefund(transaction), refund) ? account : undefined),
    onEnd() {
      refetchBill();
      onEnd();
    },
    texts: {
      made: `${what} will be sent to ${accountName(account)}`,
      notMade,
    },
  });
  // If the status is 500, an earlier toast has said that the app is still checking the transfer. This toast then says
  // that the transfer has failed. Other refusals show no message.
  if (sent.is === 'refused' && httpStatusOf(sent.error) === 500) toast.show(notMade, 'long');
  return sent;
}
