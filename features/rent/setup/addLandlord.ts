import { required } from '../../../core/errors/basicValidators';
import { idAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { type Sent, sendOnce } from '../../../core/requests/sendOnce';
import { landlords } from '../landlords/landlords';

interface NewLandlord {
  /** Monthly rent in rupees. */
  rentAmount: number;
  paidFor: string;
}

/**
 * Adds a landlord and returns the new id. If the response is lost, checks if the landlord was added, because a second
 * attempt could add the landlord twice and the number of landlords is limited.
 */
export function addLandlord({ rentAmount, paidFor }: NewLandlord): Promise<Sent<string>> {
  const before = landlords.getData()?.activeRecipients.map(({ id }) => id) ?? [];
  return sendOnce({
    id: `landlord ${rentAmount} ${paidFor}`,
    send: () =>
      new APIService(API_URLS.rentGetRecepients, {
        method: 'POST',
        body: { service: 'RENT', rentAmount, paidFor },
        validator: (answer) => required(idAt('id', answer), 'id'),
      }).sendRequest(),
    async find() {
      const { activeRecipients } = await landlords.refetch();
      const added = activeRecipients.find(
        (each) =>
          each.rentState === 'AMOUNT' &&
          each.rentAmount === rentAmount &&
          each.paidFor === paidFor &&
          !before.includes(each.id),
      );
      return added?.id;
    },
    // Refetches the landlords, because the customer may already have returned to the list.
    onEnd: (id) => id && refetchQueries([landlords]),
    texts: { made: 'Your new landlord has been added', notMade: 'We couldn’t add your new landlord' },
  });
}
