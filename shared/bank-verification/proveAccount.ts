import { required } from '../../core/errors/basicValidators';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { getMaskedNumber } from '../../core/helpers/getMaskedNumber';
import { booleanAt, checkInNested, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { type Operation, sendRupee } from './sendRupee';

/**
 * Purpose of the account. "PLCC": payout of a loan. "EXCESS_REFUND": refund of a credit balance. "SCCA": refund of the
 * fixed deposit when the card is closed. "VYNSTORE": rent of a landlord.
 */
export type AccountPurpose = 'PLCC' | 'EXCESS_REFUND' | 'SCCA' | 'VYNSTORE';

/** Result of the verification of a bank account. */
export interface AccountProof {
  status: boolean;
  nameMatched: boolean;
  nameMismatched: boolean;
  accountHolderName?: string;
  accountNo?: string;
  ifscCode?: string;
  bankName?: string;
}

interface AccountToProve {
  accountNumber: string;
  ifscCode: string;
  bankName?: string;
  feature: AccountPurpose;
  /** Id of the landlord who owns the account. Undefined if the account belongs to the customer. */
  id?: string;
  operation?: Operation;
}

export const proofOf = (answer: unknown): AccountProof => ({
  status: booleanAt('status', answer) === true,
  nameMatched: booleanAt('nameMatched', answer) === true,
  nameMismatched: booleanAt('nameMismatched', answer) === true,
  accountHolderName: stringAt('accountHolderName', answer),
  accountNo: stringAt('accountNo', answer),
  ifscCode: stringAt('ifscCode', answer),
  bankName: stringAt('bankName', answer),
});

/**
 * Returns the account data from an error response. `nameMatched` is always false, because the backend refused the
 * account.
 */
export const proofOfRefusal = (error: unknown): AccountProof => ({
  ...proofOf(checkInNested('data.answer', error, true)),
  nameMatched: false,
});

/** Verifies who owns a bank account. If the result is unknown, shows a message and resolves with undefined. */
export function proveAccount(
  {
    accountNumber,
    ifscCode,
    bankName,
    feature,
    id,
    operation = 'pennyValidateBankAccount in BankAccount Profile',
  }: AccountToProve,
  isListed: () => Promise<boolean>,
): Promise<AccountProof | undefined> {
  const request = new APIService(API_URLS.accountVerificationV3, {
    method: 'POST',
    body: { bankAccountNo: accountNumber, bankIfsc: ifscCode, feature, id },
    validator(answer) {
      required(booleanAt('status', answer) ?? booleanAt('nameMatched', answer), 'status');
      return proofOf(answer);
    },
    // Keeps the response body in a separate field of the error (`answer`). Otherwise, the body's own `status` field
    // would replace the HTTP status.
    handleErrorResp(answer, { status, instance }) {
      const message = `Invalid Resp ${status} in ${instance.endPoint}`;
      throw createQuorvelError(message, instance.service, errorNames.ValidatorFailed, { status, answer });
    },
  });
  const account = { accountNo: accountNumber, ifscCode, bankName };
  const proved = { status: true, nameMatched: true, nameMismatched: false, ...account };
  return sendRupee({
    id: `${accountNumber} ${ifscCode} ${feature} ${id}`,
    send: () => request.sendRequest(),
    operation,
    find: async () => ((await isListed()) ? proved : undefined),
    name: `Bank account ${getMaskedNumber(accountNumber, { mask: 'xxxx' })}`,
  });
}
