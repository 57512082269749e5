import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import type { Picture } from '../../../platform/camera';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';
import { systemDialog } from '../../../platform/systemDialog';
import { toast } from '../../../platform/toast';

type DocumentType = 'PAN' | 'PHOTO';

/** Timeout of the upload in milliseconds, long enough for a slow connection. */
const UPLOAD_TIMEOUT_MS = 60_000;

/** Uploads a picture to the bank's document storage. If the upload fails, shows an error and returns false. */
export async function uploadDocument(documentType: DocumentType, picture: Picture): Promise<boolean> {
  const link = await getDocUploadUrl(documentType);
  if (!link || !(await uploadDoc(link.uploadLink, documentType, picture))) return false;
  // The bank must be notified of new selfies, but detects new pictures of PAN cards automatically.
  return documentType === 'PAN' || notifyUpload(documentType, link.fileName);
}

const showRefusal = (status: number) =>
  toast.show(status === 500 ? 'Service Unavailable.' : 'Please try after some time.', 'long');

/**
 * Logs a failed request and shows a toast. Does nothing if the session has expired, because the app shows a dialog
 * then.
 */
function report(error: unknown, what: string, text: string): void {
  if (isSessionExpired(error)) return;
  sendErrorToFirebase(`Error in ${what} in uploadDocument ${error}`);
  toast.show(text, 'long');
}

async function getDocUploadUrl(documentType: DocumentType) {
  const query = `/?documentType=${encodeURIComponent(documentType)}&documentFormat=JPG`;
  try {
    const { status, data } = await apiFetchInstance(API_URLS.retrieve_doc_upload_url + query, 'GET');
    if (status !== 200) return void showRefusal(status);
    const uploadLink = stringAt('signedUrlMeta.uploadLink', data);
    const fileName = stringAt('signedUrlMeta.fileName', data);
    if (!uploadLink || !fileName) throw new Error('The response contains no upload link or file name');
    return { uploadLink, fileName };
  } catch (error) {
    return void report(error, 'getDocUploadUrl', 'Please try after some time.');
  }
}

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

/**
 * Uploads the picture to a signed URL. The request has no session headers, because the signed URL already contains the
 * permission to upload.
 */
async function uploadDoc(link: string, documentType: DocumentType, { base64 }: Picture): Promise<boolean> {
  const sent = { method: 'PUT', headers: { 'Content-Type': 'image/jpeg' }, body: bytesOf(base64) };
  const response = await dropAfterSignOut(fetchWithTimeout(link, sent, UPLOAD_TIMEOUT_MS)).catch(
    () => undefined,
  );
  if (response?.status === 200) return true;
  const responseText = (await response?.text().catch(() => '')) ?? '';
  if (documentType === 'PHOTO') sendErrorToFirebase(` uploadDoc error status is ${response?.status}`);
  // For PAN cards, the dialog contains the error message of the document storage, because it helps the support team.
  const reason = documentType === 'PAN' && response ? ` ${response.status} ${responseText},` : '';
  systemDialog.tell(`Please try again.${reason}`);
  return false;
}

async function notifyUpload(documentType: DocumentType, documentName: string): Promise<boolean> {
  try {
    const body = { documentType, documentName };
    const { status } = await apiFetchInstance(API_URLS.notify_successful_doc_upload, 'POST', body);
    if (status !== 200) showRefusal(status);
    return status === 200;
  } catch (error) {
    report(error, 'notifyUpload', 'Service Unavailable.');
    return false;
  }
}
