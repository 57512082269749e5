/*
 * Shows a long toast with the text for an error code, or a general text for other codes.
 */
import { toast } from '../../../platform/toast';

const texts: Readonly<Record<string, string>> = {
  OP003: 'Limit with these details already exists',
  OP004: "This category code doesn't exist!",
  OP005: 'Your budget is more than total monthly budget!',
  OP006: 'Amount set cannot be less than any other limit amount!',
};

/**
 * Object.hasOwn keeps inherited names such as "toString" from counting as codes.
 */
export const showToastBasedOnErrorEnum = (code: string): void =>
  toast.show(
    Object.hasOwn(texts, code) ? texts[code] : 'Something went wrong. Please try again later!',
    'long',
  );
