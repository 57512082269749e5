import { lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { type ChosenContact, contactPicker } from '../../../platform/contactPicker';

/** Opens the phone's own contact picker. Returns null if the customer chose no contact or the picker failed. */
export async function pickContact(): Promise<ChosenContact | null> {
  try {
    const contact = await contactPicker.pick();
    return contact && { ...contact, number: lastTenDigits(contact.number) };
  } catch (error) {
    sendErrorToFirebase(`Error in pickContact, ${error}`);
    return null;
  }
}
