import { aadhaarValidator, cardNumberValidator, expiryValidator } from '../../../core/validators/formats';
import type { ValidationResult } from '../../../core/validators/ValidationResult';
import { VynButtonTypes } from '../../../ui/buttons/VynButton';
import { type PinSetMethod, pinSetMethods } from '../bridge/upiEnums';

// Text fields for setting a UPI PIN. The bank verifies the customer by their debit card or their Aadhaar number.

interface Field {
  value: string;
  isError: boolean;
  errMsg: string | null;
}
export interface PinDetails {
  cardNumber: Field;
  expiry: Field;
  aadhaar: Field;
}
export type PinField = keyof PinDetails;

const digitsOf = (text: string) => text.replace(/\D/g, '');
const MASK = cardNumberValidator('').value;

const rules: Record<PinField, (text: string) => ValidationResult> = {
  // The customer only enters the last six digits. The other digits are shown as "XXXX XXXX XX".
  cardNumber: (text) => cardNumberValidator(MASK + digitsOf(text).slice(0, 6)),
  expiry: expiryValidator,
  aadhaar: aadhaarValidator,
};

const field = (value = ''): Field => ({ value, isError: false, errMsg: null });
export const noPinDetails: PinDetails = { cardNumber: field(MASK), expiry: field(), aadhaar: field() };

/** Returns `details` with the text that the customer has typed in the field `name`, formatted and validated. */
export function withTyped(details: PinDetails, text: string, name: PinField): PinDetails {
  const { isError, errMsg, value = '' } = rules[name](text);
  return { ...details, [name]: { isError, errMsg, value } };
}

/** Fills in the details of the customer's Quorvel card, so that the customer doesn't have to type them. */
export const withOwnCard = (
  details: PinDetails,
  card: { maskedCardNumber: string; expiryStr: string },
): PinDetails => ({ ...details, cardNumber: field(card.maskedCardNumber), expiry: field(card.expiryStr) });

const inputs = {
  cardNumber: { label: 'Enter last 6 digits of card', placeholder: 'XX XXXX', maxLength: 19, digits: 6 },
  expiry: { label: 'Card Expiry', placeholder: 'MM / YY', maxLength: 7, digits: 4 },
  aadhaar: { label: 'Enter first 6 digits of your Aadhaar', placeholder: 'XXXX XX', maxLength: 7, digits: 6 },
} as const;

export interface PinInput extends Field {
  type: PinField;
  label: string;
  placeholder: string;
  maxLength: number;
}

/**
 * Returns the text fields for the method by which the customer sets the UPI PIN. The button is active if all fields are
 * complete and valid.
 */
export function getPinInputs(
  details: PinDetails,
  method: PinSetMethod | null,
): { uiInputs: PinInput[]; btnType: VynButtonTypes } {
  const names: PinField[] = method === pinSetMethods.DEBIT ? ['cardNumber', 'expiry'] : ['aadhaar'];
  const isAccepted = (name: PinField) => {
    const { value, isError } = details[name];
    const { maxLength, digits } = inputs[name];
    return !isError && value.length === maxLength && digitsOf(value).length === digits;
  };
  return {
    uiInputs: names.map((type) => ({ type, ...inputs[type], ...details[type] })),
    btnType: names.every(isAccepted) ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE,
  };
}
