import { objectAt, objectsAt } from '../helpers/lookups';
import { createQuorvelError } from './errorFactory';
import { errorNames, services } from './QuorvelError';

/** What a request does with an answer when its caller names nothing else: it is what the caller says it is. */
const unchanged = <T>(data: unknown) => data as T;
export const defaultValidator = unchanged;
export const defaultFormatter = unchanged;
export const defaultHandleErrorResp = unchanged;

/**
 * For validators that say what an answer is: it must hold this.
 *
 *     validator: (answer) => ({ limit: required(numberAt('creditLimit', answer), 'creditLimit') })
 */
export function required<T>(value: T | undefined, name: string): T {
  if (value === undefined)
    throw createQuorvelError(`No ${name} in the answer`, services.Default, errorNames.ValidatorFailed);
  return value;
}

/** An answer that must be a record, whatever it holds. */
export const recordValidator = (answer: unknown) => required(objectAt('', answer), 'record');

/** The same where one of these fields must be there: without them it is about nothing. */
export const recordWith =
  (...fields: string[]) =>
  (answer: unknown) => {
    const record = recordValidator(answer);
    return required(fields.some((field) => record[field] != null) ? record : undefined, fields.join(' or '));
  };

/** A record in which an absent list means none: words in the place of data say that nobody could look. */
export function dataValidator(answer: unknown) {
  const record = recordValidator(answer);
  const isMessage = 'message' in record && Object.values(record).every((value) => typeof value !== 'object');
  return required(isMessage ? undefined : record, 'data');
}

/** An answer that must be a list; what is no record in it is left out. */
export const listValidator = (answer: unknown) => required(objectsAt('', answer), 'list');
