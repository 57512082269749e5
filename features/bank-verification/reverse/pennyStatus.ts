/*
 * Fetches the status of the ₹1 payment and turns the answer into what the status page shows: a
 * known status, a text about attempts and labelled account details.
 */
import { createKycError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { checkInNested, idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { PennyApiService } from '../../../shared/bank-verification/PennyApiService';

/**
 * One list serves both the check at run time and the `Status` type, so the two can't drift apart.
 */
const statuses = ['success', 'pending', 'fail'] as const;
type Status = (typeof statuses)[number];

export interface PennyStatus {
  status: Status;
  /** Text about the remaining attempts after a failed verification. */
  attempts: string;
  /**
   * Empty unless the status is success.
   */
  rows: { label: string; value: string }[];
}

/** Formats the number of remaining attempts: 2 → "2 attempts left for today." */
export function attemptsText(left: unknown): string {
  if (left === undefined || left === null) return '';
  // Text that is not a number parses to NaN, which is not above 0, so "x" reads as exhausted, just
  // like 0.
  return Number.parseInt(String(left), 10) > 0
    ? `${left} attempts left for today.`
    : 'You have exhausted your attempts for the day.';
}

/**
 * The keys are the field names in the answer's `bankAccountDetails`, and their order is the order
 * of the rows.
 */
const labels = {
  bankAccountNumber: 'Bank Account Number',
  bankAccountIfsc: 'IFSC Code',
  bankAccountName: 'Account Name',
};

function statusValidator(answer: unknown): PennyStatus {
  const response = objectAt('RESPONSE', answer);
  const said = stringAt('status', response)?.toLowerCase();
  const status = statuses.find((each) => each === said);
  // A missing status ends here too. The rejected request makes the status page show its unknown
  // view.
  if (!status)
    throw createKycError(`Unknown status : ${said} in reversePennyStatus`, errorNames.ValidatorFailed);
  return {
    status,
    attempts: attemptsText(checkInNested('attemptsLeft', response, true)),
    rows: Object.entries(labels).flatMap(([name, label]) => {
      // A detail missing from the answer drops its row and doesn't fail the whole status.
      const value = status === 'success' ? idAt(`bankAccountDetails.${name}`, response) : undefined;
      return value ? [{ label, value }] : [];
    }),
  };
}

/** Fetches the status of the customer's payment of ₹1. */
export const readPennyStatus = (): Promise<PennyStatus> =>
  new PennyApiService(API_URLS.reversePennyStatus, { validator: statusValidator }).sendRequest();
