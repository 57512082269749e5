import { objectAt, objectsAt } from '../helpers/lookups';
import { createQuorvelError } from './errorFactory';
import { errorNames, services } from './QuorvelError';

/** Returns the response unchanged. Requests use this function if their caller passes no validator or formatter. */
const unchanged = <T>(data: unknown) => data as T;
export const defaultValidator = unchanged;
export const defaultFormatter = unchanged;
export const defaultHandleErrorResp = unchanged;

/**
 * Returns the value, or throws if it is undefined. Use this function in validators for fields that a response must
 * contain:
 *
 *     validator: (answer) => ({ limit: required(numberAt('creditLimit', answer), 'creditLimit') })
 */
export function required<T>(value: T | undefined, name: string): T {
  if (value === undefined)
    throw createQuorvelError(`No ${name} in the answer`, services.Default, errorNames.ValidatorFailed);
  return value;
}

export const recordValidator = (answer: unknown) => required(objectAt('', answer), 'record');

/** Creates a validator for a response that must be an object with at least one of these fields. */
export const recordWith =
  (...fields: string[]) =>
  (answer: unknown) => {
    const record = recordValidator(answer);
    return required(fields.some((field) => record[field] != null) ? record : undefined, fields.join(' or '));
  };

/**
 * Validates that a response contains data. Throws if the response contains nothing but a message, such as "Try later".
 * An empty object is valid, because the backend leaves out empty lists.
 */
export function dataValidator(answer: unknown) {
  const record = recordValidator(answer);
  const isMessage = 'message' in record && Object.values(record).every((value) => typeof value !== 'object');
  return required(isMessage ? undefined : record, 'data');
}

/** Validates that a response is an array, and removes the items that aren't objects. */
export const listValidator = (answer: unknown) => required(objectsAt('', answer), 'list');
