import { useState } from 'react';
import { parseMobileNumber } from '../../../core/helpers/mobileNumbers';
import { checkMobileNumber } from '../../../core/validators/checkMobileNumber';
import { isValidEmail } from '../../../core/validators/email';
import type { ChosenContact } from '../../../platform/contactPicker';

const nobody = { mobileNumber: '', name: '', email: '', note: '' };
export type GiftField = keyof typeof nobody;
type Errors = Partial<Record<GiftField, string>>;

export type ShareMode = 'WhatsApp' | 'Email';

function errorsOf({ mobileNumber, name, email }: typeof nobody, sharedVia: ShareMode): Errors {
  const errors: Errors = {};
  const wrongNumber = checkMobileNumber({ mobileNumber }).errMsg;
  if (wrongNumber) errors.mobileNumber = wrongNumber;
  if (!name.trim()) errors.name = 'Please enter name.';
  const wrongEmail = sharedVia === 'Email' && isValidEmail(email).errMsg;
  if (wrongEmail) errors.email = wrongEmail;
  return errors;
}

/** State and validation of the gift card form: whether to send it as a gift, the recipient, and the greeting. */
export function useGiftCard() {
  const [isGift, setIsGift] = useState(false);
  const [values, setValues] = useState(nobody);
  const [errors, setErrors] = useState<Errors>({});
  const [sharedVia, setSharedVia] = useState<ShareMode>('WhatsApp');
  const [theme, setTheme] = useState('');

  const change = (changed: Partial<typeof nobody>) => {
    setValues((before) => ({ ...before, ...changed }));
    // Removes a field's error message when the customer edits the field.
    const corrected = Object.fromEntries(Object.keys(changed).map((field) => [field, undefined]));
    setErrors((before) => ({ ...before, ...corrected }));
  };

  return {
    isGift,
    setIsGift,
    values,
    errors,
    sharedVia,
    setSharedVia,
    theme,
    setTheme,
    setValue: (value: string, field: GiftField) => change({ [field]: value }),

    /** Fills in the recipient from a contact. Only Indian mobile numbers are accepted, in any format. */
    pick({ displayName, number }: ChosenContact) {
      const mobileNumber = parseMobileNumber(number) ?? '';
      change({ name: displayName, mobileNumber });
      const wrongNumber = checkMobileNumber({ mobileNumber }).errMsg ?? undefined;
      setErrors((before) => ({ ...before, mobileNumber: wrongNumber }));
    },

    /** Validates the form. Returns the recipient's data for the order, or shows error messages at the fields. */
    runAllValidations(): { doesHasError: boolean; data: { customerRecipient?: object } } {
      if (!isGift) return { doesHasError: false, data: {} };
      const found = errorsOf(values, sharedVia);
      setErrors(found);
      const { email, note, mobileNumber } = values;
      const byEmail = sharedVia === 'Email' ? { email, note: note.trim() } : {};
      const customerRecipient = { name: values.name.trim(), mobileNumber, ...byEmail, theme, sharedVia };
      return { doesHasError: Object.keys(found).length > 0, data: { customerRecipient } };
    },
  };
}

export type GiftForm = ReturnType<typeof useGiftCard>;
