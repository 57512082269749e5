import { isEmpty, isFilled } from './texts';
import { type FieldResult, resultOf, type ValidationResult } from './ValidationResult';

interface Field {
  val: unknown;
  type: string;
}

/** A text that must be there. */
export const basicStringValidator = ({ val, type }: Field): FieldResult =>
  resultOf(`${type}Error`, isEmpty(val) ? 'Input is compulsory' : '');

/** A choice that must be made; "no" is one. */
export function radioBasicValidator({ val, type }: Field): FieldResult {
  const isChosen = isFilled(val) || typeof val === 'boolean' || typeof val === 'number';
  return resultOf(`${type}Error`, isChosen ? '' : 'Please select an option');
}

/** Runs on every keystroke, so an empty or short nickname is fine. */
export function checkNickName(text: string): ValidationResult {
  const isValid = /^[A-Za-z0-9 ]{0,30}$/.test(text);
  return { isError: !isValid, errMsg: isValid ? '' : 'Nickname can have up to 30 letters and numbers' };
}
