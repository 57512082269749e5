import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { os } from '../../../platform/os';
import { upiSuggestions } from '../../../platform/upiSuggestions';
import { readProfile } from '../../../shared/card/details/CardCustomer';

/** Returns the email ID of the applicant's profile, or null if there is no profile yet. */
async function emailOfProfile(): Promise<string | null> {
  const { cardHolderToken } = GLOBAL_DATA;
  if (cardHolderToken === null) return null;
  return stringAt('emailId', await readProfile(cardHolderToken)) ?? null;
}

/** Returns UPI IDs that may belong to the applicant, without duplicates. */
export async function suggestedUpiIds(): Promise<string[]> {
  if (os.name !== 'android') return [];
  try {
    const email = await emailOfProfile().catch((error) => {
      if (isSessionExpired(error)) throw error;
      return null;
    });
    return [...new Set(await upiSuggestions.getSuggestions(GLOBAL_DATA.mobileNumber, email))];
  } catch (error) {
    if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getSuggestions in PennyDropDetails ${error}`);
    return [];
  }
}
