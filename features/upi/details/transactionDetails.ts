/*
 * Fetches the status of a UPI transaction and converts the response into the data that the details
 * page renders. `getTransactionStatus` checks the reference, asks the SDK and passes the merged
 * answer to `formatTransactionData`, which adds `uiData` with all buttons switched off.
 * `getButtons` is a separate step for the caller, because it may need another request and the
 * details shouldn't wait for it.
 */
import { catchAndThrowQuorvelUPI } from '../../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { sdkEnums } from '../../../shared/paymentSdk/sdkMessages';
import { getAllBankList, type TopBank, upiTopBanks } from '../../../shared/upi/bridge/banks';
import { upiSession } from '../../../shared/upi/bridge/sessionToken';
import { getTransactionStatus as askForStatus, getValidVpa } from '../../../shared/upi/bridge/upiRunners';
import type { TransactionReference } from '../../../shared/upi/details/TransactionReference';
import {
  getInitiatedFrom,
  getStatusPillData,
  getTimelineUiData,
  getTitleBar,
  type Transaction,
} from '../../../shared/upi/details/transactionParts';
import { entryOf, getTransactionType } from '../../../shared/upi/details/transactionTypes';

interface PaidBank {
  bankName: string;
  /** Logo of the bank. Undefined for less known banks. */
  logo?: TopBank['logo'];
}

/** Returns the bank and the masked number of the customer's account in a transaction. */
async function getPaidBank(transaction: Transaction): Promise<PaidBank> {
  const account = stringAt('maskedAccountNumber', transaction) ?? '';
  const code = stringAt('bankCode', transaction);
  const find = <Bank extends { iin: string }>(banks: readonly Bank[]) =>
    banks.find(({ iin }) => iin === code);
  // Keeps the last six characters of the masked number: `XXXXXX4321` at Arbor Bank gives `Arbor
  // Bank XX4321`. `trim` removes the trailing space if there is no number.
  const named = (name: string) => `${name} ${account.slice(-6)}`.trim();
  // The built-in top banks are searched first, so the full list is needed only for the other
  // banks.
  const topBank = find(Object.values(upiTopBanks).flat());
  if (topBank) return { bankName: named(topBank.name), logo: topBank.logo };
  // If the list can't be loaded, the search runs on an empty list and the masked number alone
  // becomes the title. The details still appear.
  const bank = find(await getAllBankList().catch(() => []));
  return { bankName: bank ? named(bank.name) : account };
}

/**
 * Without a reference number, `utr` and `copyHandler` are both absent, and the page then leaves
 * out the number and its copy button.
 */
async function getReceivedTo(transaction: Transaction) {
  const entry = entryOf(transaction);
  const utr = stringAt('gatewayReferenceId', transaction);
  return {
    header: entry?.receivedText ?? '',
    ...(await getPaidBank(transaction)),
    ...(utr && { utr: `UTR : ${utr}`, copyHandler: { str: utr, copyMsg: 'UTR is copied' } }),
  };
}

interface TransactionButtons {
  showPayAgain: boolean;
  showRaiseComplaint: boolean;
}
const noButtons: TransactionButtons = { showPayAgain: false, showRaiseComplaint: false };

/**
 * Returns the buttons for a transaction. A payment to a person has a button to pay again, unless the payment is
 * pending. A payment to a merchant has a button to complain.
 */
export async function getButtons(
  transaction: Transaction,
  reference: TransactionReference,
): Promise<TransactionButtons> {
  const { type } = transaction;
  if (type !== 'CUSTOMER_DEBITED_VIA_PAY' && type !== 'CUSTOMER_DEBITED_VIA_COLLECT') return noButtons;
  // In these two types the customer is the payer, so the VPA to look up is the payee's.
  const customerVpa = stringAt('payeeVpa', transaction);
  // `??` lets a known `false` count as an answer; only a missing flag leads to the lookup. Without
  // a VPA to look up, the payee is treated as a person. A failed lookup rejects, and the caller
  // has to handle that.
  const isMerchant =
    reference.isP2MTransaction ?? (customerVpa ? (await getValidVpa({ customerVpa })).isMerchant : false);
  return {
    showRaiseComplaint: isMerchant,
    showPayAgain:
      !isMerchant &&
      type === 'CUSTOMER_DEBITED_VIA_PAY' &&
      transaction.gatewayResponseCode !== sdkEnums.NPCI_RESPONSE_CODE.PENDING,
  };
}

export type TransactionDetails = Awaited<ReturnType<typeof formatTransactionData>>;

/**
 * The response is spread into the result and also kept as `uiData.transactionData`, so components
 * that receive only `uiData` can still read its raw fields.
 */
async function formatTransactionData(transaction: Transaction) {
  return {
    ...transaction,
    uiData: {
      titleBar: getTitleBar(transaction),
      timeline: getTimelineUiData(transaction),
      statusPillData: getStatusPillData(transaction),
      initiatedFrom: getInitiatedFrom(transaction),
      receivedFrom: await getReceivedTo(transaction),
      buttons: noButtons,
      transactionData: transaction,
    },
  };
}

export async function getTransactionStatus(reference: TransactionReference) {
  // The `return await` inside this block matters: with a plain `return`, errors from the
  // formatting would bypass the `catch`.
  try {
    // Empty strings count as missing too. A reference with only `upiRequestId` fails here and
    // names `type`, before any request is sent.
    const missing = (['upiRequestId', 'type'] as const).filter((name) => !reference[name]);
    if (missing.length > 0)
      throw createQuorvelUPIError(
        `${missing.join(', ')} are missing in the transactionPayload`,
        errorNames.MissingValues,
      );
    const { upiRequestId, transactionTimestamp } = reference;
    const type = getTransactionType(reference);
    // Has to finish before the status request, which needs the customer's VPA. The first account
    // is used; with no accounts, `vpa` is undefined.
    const { vpaAccounts } = await upiSession.ensureData();
    const { payload } = await askForStatus({
      upiRequestId,
      transactionType: type,
      vpa: vpaAccounts[0]?.vpa,
      ...(transactionTimestamp && { transactionTimestamp }),
    });
    // The bank's response codes may be in the nested object `transactionStatus`.
    const answer = { ...objectAt('', payload), ...objectAt('transactionStatus', payload) };
    // Checked after the merge, so the code may come from either level; if both have one, the
    // nested code wins. An answer without a code counts as a failure, not as a pending payment.
    if (!stringAt('gatewayResponseCode', answer))
      throw createQuorvelUPIError('The response contains no payment status', errorNames.MissingValues);
    // Adds the requested `type`, because some responses don't contain it.
    return await formatTransactionData({ ...answer, type });
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, 'getTransactionStatus');
  }
}
