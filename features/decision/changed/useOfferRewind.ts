import { useState } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';

const read = (offerType: string) =>
  new APIService(API_URLS.offerRewind, {
    queryParams: { offerType },
    validator: (answer) => ({
      header: required(stringAt('header', answer), 'header'),
      subHeader: stringAt('subHeader', answer) ?? '',
    }),
  }).sendRequest();
const accept = (offerType?: string) => () =>
  new APIService(API_URLS.acceptOfferRewind, { method: 'POST', body: { offerType } }).sendRequest();

/**
 * Returns true if the offer no longer exists, because it was already accepted. If the connection breaks, the phone may
 * send the acceptance twice, and the backend then refuses the second request.
 */
const isGone = (offerType = '') =>
  read(offerType).then(
    () => false,
    (error) => httpStatusOf(error) === 404,
  );

/** Loads and accepts the offer of another bank. */
export function useOfferRewind() {
  const navigation = useNavigation();
  const [offer, setOffer] = useState<{ offerType: string; header: string; subHeader: string }>();
  const { isBusy, run } = useTask();
  const [failure, setFailure] = useState<'notFound' | 'unread'>();

  return {
    state: {
      isLoading: !offer,
      header: offer?.header ?? '',
      subHeader: offer?.subHeader ?? '',
      isBtnLoading: isBusy,
      /** True if no other bank has an offer for the applicant. */
      notFound: failure === 'notFound',
      /** True if the offer couldn't be loaded. There may still be an offer. */
      hasFailed: failure === 'unread',
    },

    async getRewindOffer(offerType: string): Promise<void> {
      try {
        setOffer({ offerType, ...(await read(offerType)) });
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in getRewindOffer, ${error}`);
        setFailure(httpStatusOf(error) === 404 ? 'notFound' : 'unread');
      }
    },

    acceptRewindOffer: () =>
      run(async () => {
        const sent = await sendOnce({ id: 'way to another bank', send: accept(offer?.offerType) });
        if (sent.is === 'refused') {
          if (isSessionExpired(sent.error)) return;
          if (!(await isGone(offer?.offerType))) {
            sendErrorToFirebase(`Error in acceptRewindOffer, ${sent.error}`);
            return toast.show('Something Went Wrong!', 'long');
          }
        }
        // Opens the application status even if the response was lost, because that page shows the result.
        return () => navigation.navigate('ApplicationStatus');
      }),
  };
}
