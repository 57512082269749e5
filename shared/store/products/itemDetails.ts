import { memoize } from '../../../core/helpers/memoize';
import { createQuery } from '../../../core/requests/createQuery';
import { getDetails } from './getDetails';

interface Question {
  itemNo: string;
  /** Service name in the backend: "STORE", or "FACILITIES" for home services. */
  service: string;
}

export const itemDetails = memoize(({ itemNo, service }: Question) =>
  createQuery({ request: () => getDetails(itemNo, service) }),
);
