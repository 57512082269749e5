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
 * Phones send a request again by themselves when the line breaks. The second one is refused, because the first has
 * taken the way: then it isn't there any more.
 */
const isGone = (offerType = '') =>
  read(offerType).then(
    () => false,
    (error) => httpStatusOf(error) === 404,
  );

/** The way to another bank for whom the first one has to let go. */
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
      /** No other bank would take the applicant. */
      notFound: failure === 'notFound',
      /** Whether one would couldn't be asked. */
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
        // The bank's next decision also tells what became of a request without an answer.
        return () => navigation.navigate('ApplicationStatus');
      }),
  };
}
