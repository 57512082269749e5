import { recordWith } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { type Order, orderOf } from '../../../shared/orders/Order';
import { showInLists } from '../../../shared/orders/orderLists';
import type { StoreService } from '../../../shared/orders/StoreService';

interface Question {
  orderNo: string;
  service: StoreService;
}

const ask = (url: string, { orderNo, service }: Question): Promise<Order> =>
  new APIService(url, {
    queryParams: {
      service,
      orderNo,
      ...(service === 'BILL' && { customerNo: GLOBAL_DATA.customerNo[0] ?? '' }),
    },
    service: services.VynStore,
    validator: recordWith('itemName', 'tags', 'stage'),
    formatter: (record): Order => ({ ...orderOf({ ...record, orderNo }), orderNo }),
  }).sendRequest();

/** Query for an order. New data also updates the order's status in the order lists. */
export const orderDetails = memoize((question: Question) =>
  createQuery({ request: () => ask(API_URLS.getOrderDetails, question), onData: showInLists }),
);

/**
 * Query for the details on the page after a successful payment, such as the code of a gift card or the membership of a
 * plan.
 */
export const successDetails = memoize((question: Question) =>
  createQuery({ request: () => ask(API_URLS.storeOrderDetailsSuccess, question) }),
);
