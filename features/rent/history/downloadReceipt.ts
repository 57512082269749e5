/*
 * Asks the backend for a link to the receipt and hands it to `openLink` if it is a usable web
 * address. Failures end here as a toast, so the caller needs no error handling of its own.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { stringAt } from '../../../core/helpers/lookups';
import { webOriginOf } from '../../../core/links/addresses';
import { openLink } from '../../../core/links/openLink';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { toast } from '../../../platform/toast';

/** Fetches the receipt of a rent payment and opens it outside the app. */
export async function downloadReceipt(orderNo: string): Promise<void> {
  try {
    const url = await new APIService(API_URLS.generateRentReceipt, {
      method: 'POST',
      body: { service: 'RENT', orderNo },
      // Reduces the answer to its `url`; null, for example, leads to the toast below.
      validator: (answer) => stringAt('url', answer),
    }).sendRequest();
    // Awaited inside the `try`, so a link that fails to open is handled like a failed request.
    if (url && webOriginOf(url)) await openLink(url);
    else toast.show('Unable to download the receipt', 'short');
  } catch (error) {
    showErrorToast(
      error,
      { 0: 'Error in Service', 500: 'Service Unavailable' },
      'Please try after some time',
    );
    // Reports only errors without an HTTP status, and not an expired session.
    if (!isSessionExpired(error) && httpStatusOf(error) === undefined)
      sendErrorToFirebase(`Error in downloadReceipt of a rent ${error}`);
  }
}
