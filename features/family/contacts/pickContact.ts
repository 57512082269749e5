import { lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { type ChosenContact, contactPicker } from '../../../platform/contactPicker';

/** Lets the customer choose in the phone's own contact list. Null when nobody was chosen; a number can still be typed. */
export async function pickContact(): Promise<ChosenContact | null> {
  try {
    const contact = await contactPicker.pick();
    return contact && { ...contact, number: lastTenDigits(contact.number) };
  } catch (error) {
    sendErrorToFirebase(`Error in pickContact, ${error}`);
    return null;
  }
}
