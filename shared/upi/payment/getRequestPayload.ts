import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { idAt } from '../../../core/helpers/lookups';
import { sdkEnums } from '../../paymentSdk/sdkMessages';
import { getVpaAccounts } from '../bridge/linkedAccounts';
import { usePinSetModal } from '../pin/usePinSetModal';
import type { Payment } from './PaymentRequest';
import type { PaymentInfo } from './UPIPayment';
import { getAmountNumber } from './upiAmounts';

/** Encodes characters that would end a parameter of the payment link or start a new one. */
const escaped = (text: string) => text.replace(/[%&#]/g, encodeURIComponent);
const escapedName = (text: string) => text.replace(/[%&#=]/g, encodeURIComponent);

/** Splits a query string into parameters in their original order. The values stay encoded. */
const parametersIn = (query: string) =>
  query.split('&').flatMap((pair) => {
    const [name = '', ...value] = pair.split('=');
    return name ? [[decode(name), value.join('=')] as const] : [];
  });
const decode = (text: string) => [...new URLSearchParams(`v=${text}`).values()][0] ?? '';

/**
 * Puts the payment details that the customer has confirmed into the payment link, such as the payee and the amount. All
 * other parameters of the link stay unchanged.
 */
export function getNewIntentUrl(intentUrl: string, info: Partial<PaymentInfo>): string {
  const [address, query = ''] = intentUrl.split('#')[0].split(/\?(.*)/s);
  const given = new Map(parametersIn(query));
  const parameters = new Map(
    [...given].map(([name, text]) => [name, name === 'sign' ? text : escaped(decode(text))]),
  );
  const values = {
    pa: info.upiId,
    pn: decode(given.get('pn') ?? '') || info.bankingName,
    am: getAmountNumber(info.amount ?? '').toFixed(2),
    mode: info.mode,
    mc: info.mc,
    tn: info.note || 'UPI',
  };
  for (const [name, value] of Object.entries(values)) if (value) parameters.set(name, escaped(value));
  return `${address}?${Array.from(parameters, ([name, value]) => `${escapedName(name)}=${value}`).join('&')}`;
}

/**
 * Lets the customer set a UPI PIN if the account has none. Checks the linked accounts first, because the PIN may have
 * been set after the account was selected.
 */
async function checkAndSetMpin({ selectedAccount }: Payment): Promise<void> {
  const { referenceId, mpinSet: known } = selectedAccount?.account ?? {};
  const linked = getVpaAccounts().find(({ account }) => account.referenceId === referenceId);
  const mpinSet = String(linked?.account.mpinSet ?? known ?? '');
  if (mpinSet === 'true') return;
  if (!selectedAccount || mpinSet !== 'false')
    throw createQuorvelUPIError(
      'PinSet value not present in the checkAndSetMpin',
      errorNames.ValidatorFailed,
    );
  const outcome = await usePinSetModal.getState().startProcess(selectedAccount);
  if (outcome === 'CLOSE_MODAL') throw createQuorvelUPIError(outcome, errorNames.LogicFailed);
}

/** Returns the fields that the SDK needs for the payment type. */
export async function getRequestPayload(payment: Payment): Promise<Record<string, unknown>> {
  const { paymentData, paymentInfo = {}, selectedAccount } = payment;
  const { paymentType, intentUrl = '', collectActionType: action, ...request } = paymentData;
  const accountReferenceId = selectedAccount?.account.referenceId;
  switch (paymentType) {
    case 'INTENT':
      await checkAndSetMpin(payment);
      return {
        upiIntentUrl: getNewIntentUrl(intentUrl, paymentInfo),
        signedUrl: intentUrl,
        accountReferenceId,
        customerVpa: selectedAccount?.vpa,
        payType: paymentInfo.payType,
        verifySign: paymentInfo.verifySign,
      };
    case 'MANDATE_INTENT':
      return { intentData: intentUrl };
    case 'MANDATE_COLLECT': {
      const { gatewayMandateId, gatewayReferenceId } = request;
      return { gatewayMandateId, gatewayReferenceId, action };
    }
    case 'COLLECT': {
      if (action !== sdkEnums.COLLECT_ACTIONS.DECLINE) await checkAndSetMpin(payment);
      const { gatewayTransactionId, payeeVpa, payeeName, payerVpa, collectType } = request;
      return {
        upiRequestId: gatewayTransactionId,
        payeeVpa,
        payeeName,
        customerVpa: payerVpa,
        amount: getAmountNumber(paymentInfo.amount ?? idAt('amount', request) ?? '').toFixed(2),
        collectType,
        action,
        ...(accountReferenceId && { accountReferenceId }),
      };
    }
    default:
      throw createQuorvelUPIError(
        `Unknown paymentType -> ${paymentType} provided in getRequestPayload`,
        errorNames.UnknownValue,
      );
  }
}
