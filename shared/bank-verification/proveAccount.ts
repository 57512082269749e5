import { required } from '../../core/errors/basicValidators';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { getMaskedNumber } from '../../core/helpers/getMaskedNumber';
import { booleanAt, checkInNested, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { type Operation, sendRupee } from './sendRupee';

/** What the account is for: a loan, a refund, the deposit of a card that is closed, a landlord's rent. */
export type AccountPurpose = 'PLCC' | 'EXCESS_REFUND' | 'SCCA' | 'VYNSTORE';

/** What became of the rupee that was sent to an account. */
export interface AccountProof {
  status: boolean;
  nameMatched: boolean;
  nameMismatched: boolean;
  /** As the bank knows them. */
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
  /** The landlord whose account it is; without it, it is the customer's own. */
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

/** Returns what the backend said about an account that it refused. Such an account is never verified. */
export const proofOfRefusal = (error: unknown): AccountProof => ({
  ...proofOf(checkInNested('data.answer', error, true)),
  nameMatched: false,
});

/** Whose a bank account is. Undefined: nobody knows yet, and the customer was told. */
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
    // The response body has a `status` of its own, so it is kept beside the HTTP status.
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
