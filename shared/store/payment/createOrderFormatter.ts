import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, idAt, stringAt } from '../../../core/helpers/lookups';
import { readBase64 } from '../../../core/helpers/readBase64';
import { settings } from '../../../core/settings';

/** The first page of a gateway: an address, or the page itself. */
export type FirstPage = { url: string } | { html: string };

export interface CreatedOrder {
  orderNo: string;
  /** Its word stands in the addresses at which its pages end. */
  gateway: string;
  page: FirstPage;
}

/** Stands for the gateway of an order that none takes part in. */
const OURS = 'Quorvel';

/** Where a gateway's page leads when it is done. */
export const resultUrl = (gateway: string, result: 'success' | 'fail' | 'cancel') =>
  `${settings.paymentsUrl}/${gateway}/${result}`;

const fault = (message: string) =>
  createQuorvelError(message, services.InAppPayment, errorNames.FormatterFailed);

function addressIn(answer: unknown): string {
  const url = stringAt('url', answer);
  if (!url) throw fault('No url in the created order');
  return url;
}

/** By the kind of page that the answer names. */
const handlers: Readonly<
  Record<string, (answer: unknown, gateway: string) => Omit<CreatedOrder, 'orderNo'>>
> = {
  base64: (answer, gateway) => ({ gateway, page: { html: readBase64(addressIn(answer)) } }),
  redirect: (answer, gateway) => ({ gateway, page: { url: addressIn(answer) } }),
  // Nothing is left to pay: the way ends where it begins, whatever gateway the answer names.
  zero_payment: () => ({ gateway: OURS, page: { url: resultUrl(OURS, 'success') } }),
};

/** What the backend answers to a new order, or to a mandate that asks for a second proof. */
export function createOrderFormatter(answer: unknown): CreatedOrder {
  const [hasKey, key] = checkForKey('key', answer);
  const [hasGateway, gateway] = checkForKey('gateway', answer);
  if (!hasKey && !hasGateway) throw fault(`Does not have key -> ${key} | gateway -> ${gateway}`);
  if (typeof key !== 'string' || !Object.hasOwn(handlers, key)) throw fault(`Invalid key -> ${key}`);
  return {
    orderNo: idAt('orderNo', answer) ?? '',
    ...handlers[key](answer, stringAt('gateway', answer) ?? OURS),
  };
}
