import { isEmpty, isFilled } from './texts';
import { type FieldResult, resultOf, type ValidationResult } from './ValidationResult';

interface Field {
  val: unknown;
  type: string;
}

export const basicStringValidator = ({ val, type }: Field): FieldResult =>
  resultOf(`${type}Error`, isEmpty(val) ? 'Input is compulsory' : '');

/** Validates a required radio button. `false` and 0 are valid values. */
export function radioBasicValidator({ val, type }: Field): FieldResult {
  const isChosen = isFilled(val) || typeof val === 'boolean' || typeof val === 'number';
  return resultOf(`${type}Error`, isChosen ? '' : 'Please select an option');
}

/** Validates a nickname while the customer types it, so an empty text is valid. */
export function checkNickName(text: string): ValidationResult {
  const isValid = /^[A-Za-z0-9 ]{0,30}$/.test(text);
  return {
    isError: !isValid,
    errMsg: isValid ? '' : 'Please use letters and numbers only, up to 30 characters',
  };
}
