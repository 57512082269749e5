import { needed } from '../../../core/errors/basicValidators';
import { idAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { isRefusal } from '../../../core/requests/isRefusal';
import { renew } from '../../../core/requests/renew';
import { landlords } from '../landlords/landlords';

export interface NewLandlord {
  /** Rupees a month. */
  rentAmount: number;
  paidFor: string;
}

/** A landlord of whom only this is known yet. Answers the id by which the set-up goes on. */
export async function addLandlord({ rentAmount, paidFor }: NewLandlord): Promise<string> {
  try {
    const id = await new APIService(API_URLS.rentGetRecepients, {
      method: 'POST',
      body: { service: 'RENT', rentAmount, paidFor },
      validator: (answer) => needed(idAt('id', answer), 'id'),
    }).sendRequest();
    // Whoever has gone back meanwhile sees it there, and adds nobody twice.
    renew([landlords]);
    return id;
  } catch (error) {
    if (isRefusal(error)) throw error;
    // Each customer has few places: one that was taken without an answer is gone on with.
    const { activeRecipients } = await landlords.readAgain();
    const same = activeRecipients.find(
      (each) => each.rentState === 'AMOUNT' && each.rentAmount === rentAmount && each.paidFor === paidFor,
    );
    if (!same) throw error;
    return same.id;
  }
}
