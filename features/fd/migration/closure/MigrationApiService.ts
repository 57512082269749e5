import { required } from '../../../../core/errors/basicValidators';
import { booleanAt, idAt, objectAt, objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { amountAt } from '../../../../core/helpers/money';
import { APIService } from '../../../../core/requests/APIService';

/** Something that has to end before the old card can be closed. */
export interface PendingTask {
  statusText: string;
  /** As the backend spells it. */
  stausBody: string;
  statusMessage: string;
}

/** What stands between the customer and the new card. */
export interface MigrationBalance {
  /** False: tasks are left. */
  eligibleForClosure: boolean;
  /** The deposit doesn't cover what is owed: that is paid first. */
  repaymentRequired: boolean;
  outstanding?: number;
  emiOutstanding?: number;
  fdAmount?: number;
  /** What comes back to the customer. */
  refundAmount?: number;
  /** The old card is. */
  isBlocked: boolean;
  tasks: PendingTask[];
}

/** Where the rest of the deposit can go. */
export interface RefundAccount {
  bankUid: string;
  bankName: string;
  accountNo: string;
  eligibleForRefund: boolean;
}

/** What became of one deposit of the old card. Amounts come as numbers or texts. */
export interface OldDeposit {
  fdRefundTxnId?: string;
  fdClosureMaturityAmount?: number;
  ccRecoveredAmount?: number;
  fdRefundAmount?: number;
  /** Absent until the money has arrived. */
  fdRefundDate?: Record<string, unknown>;
}

/** The requests with which an old card is closed for a new one, and what their answers are. */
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
