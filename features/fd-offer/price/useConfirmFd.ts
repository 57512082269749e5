/*
 * Connects the confirmation of a deposit to useConfirmation, which gets the steps for sending the
 * request, looking up an already confirmed deposit, and keeping the result. The offer is passed as
 * a function and read anew in each step, so that a step doesn't work with an outdated offer.
 */
import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { analytics } from '../../../platform/analytics';
import type { OfferToConfirm, PricedOffer } from './PricedOffer';
import { useConfirmation } from './useConfirmation';

interface Options {
  pageName: string;
  offer: () => OfferToConfirm;
  /** Opens the next page. Called only while this page is visible. */
  goOn: () => void;
}

const confirmFd = ({ offerId, headers }: PricedOffer, amount: number) =>
  new APIService(API_URLS.confirmFd, {
    method: 'PUT',
    body: { amount, offerId },
    customHeaders: headers,
    // A credit limit of 0 is turned into undefined, so it counts as missing just like an absent
    // one.
    validator: (answer) => required(amountAt('creditLimit', answer) || undefined, 'creditLimit'),
  }).sendRequest();

export function useConfirmFd({ pageName, offer, goOn }: Options) {
  const { confirm, ...state } = useConfirmation(pageName);
  return {
    ...state,
    confirm: (fdAmount: number | null) =>
      confirm({
        async send() {
          const priced = offer();
          // An amount of 0 is refused like null, before any request is sent.
          if (!fdAmount || !priced.offerId)
            throw createQuorvelError(
              'The FD amount or the offer id is missing',
              services.FdService,
              errorNames.MissingValues,
            );
          return { fdAmount, creditLimit: await confirmFd(priced, fdAmount) };
        },
        async find() {
          // Asks the backend whether this same amount is already confirmed. Undefined means that
          // it isn't, or that no usable limit is known.
          const creditLimit = fdAmount ? await offer().limitFor(fdAmount) : undefined;
          return fdAmount && creditLimit ? { fdAmount, creditLimit } : undefined;
        },
        // Stores the amount and limit in the offer, where later pages read them.
        keep(confirmed) {
          analytics.event('Value_FdConfirm', { ...confirmed });
          offer().settle(confirmed);
        },
        goOn,
      }),
  };
}
