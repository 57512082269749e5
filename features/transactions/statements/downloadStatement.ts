/*
 * Asks the server for a link to a statement's PDF and hands that link to openLink. The outcome
 * reaches the customer as the opened file or as a toast. Failures inside the try block are caught
 * here, so callers get no result to check.
 */
import { recordValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { twoDigits } from '../../../core/helpers/dates';
import type { DayRecord } from '../../../core/helpers/dayRecords';
import { stringAt } from '../../../core/helpers/lookups';
import { schemeOf } from '../../../core/links/addresses';
import { openLink } from '../../../core/links/openLink';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { toast } from '../../../platform/toast';
import { headersOf, type ProductDetails } from '../../../shared/repayment/oldCard/MigrationCache';

/**
 * Downloads the PDF of a statement and opens it in another app. Pass `card` only if the statement belongs to the card
 * that the customer had before moving to another bank.
 */
export async function downloadStatementPdf(billDate: DayRecord, card?: ProductDetails): Promise<void> {
  // The month is sent with two digits, so a monthValue of 3 becomes "03".
  const { monthValue, year } = billDate;
  try {
    const { displayMessage, fileUrl = '' } = await new APIService(API_URLS.downloadBillStatement, {
      pathParams: '/',
      queryParams: { month: twoDigits(monthValue), year },
      customHeaders: card && headersOf(card),
      validator: (answer) => ({
        displayMessage: stringAt('displayMessage', recordValidator(answer)),
        fileUrl: stringAt('fileUrl', answer),
      }),
    }).sendRequest();
    // A message from the server comes first, and the file is then not opened even if a link came
    // with it. Only http and https links are opened; any other scheme ends in the toast below.
    if (displayMessage) toast.show(displayMessage, 'long');
    else if (['https', 'http'].includes(schemeOf(fileUrl))) await openLink(fileUrl);
    else toast.show('Unable to download the statement', 'long');
  } catch (error) {
    // Reports only errors that have no HTTP status and aren't an expired session, such as an error
    // thrown while reading the answer. The customer sees a toast in each case.
    if (httpStatusOf(error) === undefined && !isSessionExpired(error))
      sendErrorToFirebase(`Error in downloadStatementPdf in QuorvelStatement ${error}`);
    showStandardErrorToast(error);
  }
}
