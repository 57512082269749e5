import { oncePer } from '../../../core/helpers/oncePer';
import { createReading } from '../../../core/requests/createReading';
import { getDetails } from './getDetails';

interface Question {
  itemNo: string;
  /** "STORE", or "FACILITIES" for home services. */
  service: string;
}

/** All that the store says of a gift card or of a plan. */
export const itemDetails = oncePer(({ itemNo, service }: Question) =>
  createReading({ request: () => getDetails(itemNo, service) }),
);
