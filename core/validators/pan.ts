import { isFilled, isSame } from './texts';
import { type FieldResult, firstErrorOf, resultOf } from './ValidationResult';

/** Validates the PAN of a person. The fourth letter of a person's PAN is always "P". */
export function isValidPan(pan: unknown, field: string): FieldResult {
  const errType = `${field}Error`;
  if (!isFilled(pan)) return resultOf(errType, 'Input is compulsory');
  const isPan = /[A-Z]{3}P[A-Z]\d{4}[A-Z]/.test(pan.toUpperCase());
  return resultOf(errType, isPan ? null : 'Please enter a valid PAN number.');
}

export function checkPanValidations({ pan, rePan }: { pan?: string; rePan?: string }): FieldResult {
  const areSame = isSame(pan, rePan);
  return firstErrorOf(
    () => isValidPan(pan, 'pan'),
    () => isValidPan(rePan, 'rePan'),
    () => resultOf('rePanError', areSame ? null : 'Kindly ensure you enter and confirm the same PAN.'),
  );
}
