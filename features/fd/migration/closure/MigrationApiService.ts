import { required } from '../../../../core/errors/basicValidators';
import { booleanAt, idAt, objectAt, objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { amountAt } from '../../../../core/helpers/money';
import { APIService } from '../../../../core/requests/APIService';

/** Task that must be completed before the customer's old credit card can be closed. */
export interface PendingTask {
  statusText: string;
  /** This name is misspelled in the backend's response. */
  stausBody: string;
  statusMessage: string;
}

/** Balance of the customer's old credit card, and what the customer must do before they get the new card. */
export interface MigrationBalance {
  /** False if some `tasks` must be completed first. */
  eligibleForClosure: boolean;
  /** True if the customer owes more than the FD covers and must pay the rest first. */
  repaymentRequired: boolean;
  outstanding?: number;
  emiOutstanding?: number;
  fdAmount?: number;
  /** Part of the FD that is refunded to the customer. */
  refundAmount?: number;
  isBlocked: boolean;
  tasks: PendingTask[];
}

/** Bank account to which the FD of the old credit card can be refunded. */
export interface RefundAccount {
  bankUid: string;
  bankName: string;
  accountNo: string;
  eligibleForRefund: boolean;
}

/** Closed FD that secured the customer's old credit card. */
export interface OldDeposit {
  fdRefundTxnId?: string;
  fdClosureMaturityAmount?: number;
  ccRecoveredAmount?: number;
  fdRefundAmount?: number;
  /** Date of the refund. Undefined until the customer has received the refund. */
  fdRefundDate?: Record<string, unknown>;
}

export class MigrationApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  static checkMigrationBalance_Validator(this: void, answer: unknown): MigrationBalance {
    const eligibleForClosure = required(booleanAt('eligibleForClosure', answer), 'eligibleForClosure');
    return {
      eligibleForClosure,
      repaymentRequired: required(booleanAt('repaymentRequired', answer), 'repaymentRequired'),
      outstanding: amountAt('outstanding', answer),
      emiOutstanding: amountAt('emiOutstanding', answer),
      fdAmount: amountAt('fdAmount', answer),
      refundAmount: amountAt('refundAmount', answer),
      isBlocked: booleanAt('blocked', answer) === true,
      tasks: (objectsAt('tasks', answer) ?? []).map((task) => ({
        statusText: stringAt('statusText', task) ?? '',
        stausBody: stringAt('stausBody', task) ?? '',
        statusMessage: stringAt('statusMessage', task) ?? '',
      })),
    };
  }

  static fdRefundBankListValidator(this: void, answer: unknown): RefundAccount[] {
    return required(objectsAt('accounts', answer), 'accounts').flatMap((account) => {
      const bankUid = idAt('bankUid', account);
      if (!bankUid) return [];
      return [
        {
          bankUid,
          bankName: stringAt('bankName', account) ?? 'Bank',
          accountNo: idAt('accountNo', account) ?? '',
          eligibleForRefund: booleanAt('eligibleForRefund', account) === true,
        },
      ];
    });
  }

  static fdDetailsValidator(this: void, answer: unknown): OldDeposit[] {
    return required(objectsAt('accountInquiry', answer), 'deposits').map((deposit) => ({
      fdRefundTxnId: idAt('fdRefundTxnId', deposit),
      fdClosureMaturityAmount: amountAt('fdClosureMaturityAmount', deposit),
      ccRecoveredAmount: amountAt('ccRecoveredAmount', deposit),
      fdRefundAmount: amountAt('fdRefundAmount', deposit),
      fdRefundDate: objectAt('fdRefundDate', deposit),
    }));
  }
}
