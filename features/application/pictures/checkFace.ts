/*
 * Sends the selfie to a face check service and turns the answer into true or false. Two requests
 * run in order, because the second one needs the keys that the first one fetches. Answers with an
 * error status show their own toast and give false, while thrown errors end in the single `catch`
 * of `checkFace`. False therefore means that the applicant can't go on with this selfie, whether
 * the picture or the service was the reason.
 */
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { getRandomUUID } from '../../../core/helpers/getRandomUUID';
import { booleanAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { jsonHeaders } from '../../../core/requests/getHeaders';
import { readAnswer } from '../../../core/requests/readAnswer';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { analytics } from '../../../platform/analytics';
import type { Picture } from '../../../platform/camera';
import { fetchWithTimeout } from '../../../platform/fetchWithTimeout';
import { toast } from '../../../platform/toast';

/**
 * Timeout of the face check in milliseconds. The timeout is long, so that the picture can be uploaded over a slow
 * connection.
 */
const CHECK_TIMEOUT_MS = 60_000;

/**
 * The properties are named like the HTTP headers, because the object is spread into the headers of
 * the request.
 */
interface Keys {
  'api-key': string;
  'account-id': string;
}

/** Returns true if the selfie shows one clear face. Otherwise shows a toast with the reason. */
export async function checkFace(selfie: Picture): Promise<boolean> {
  // Remembers which request is running, because one `catch` reports the errors of both.
  let step = 'getIdfyParams';
  try {
    const keys = await getIdfyParams();
    if (!keys) return false;
    step = 'faceImageValidationIdfy';
    // Without `await`, a rejected promise would be returned to the caller and the `catch` below
    // wouldn't see it.
    return await faceImageValidationIdfy(selfie, keys);
  } catch (error) {
    // An expired session is neither reported nor shown as an error of the service.
    if (isSessionExpired(error)) return false;
    sendErrorToFirebase(`Error in ${step} in SelfieScreen ${error}`);
    toast.show('Error in Service');
    return false;
  }
}

/** Fetches the API keys of the face check service. The keys aren't stored in the app. */
async function getIdfyParams(): Promise<Keys | undefined> {
  const url = `${API_URLS.sdkInitParameters}IDFY/default/params`;
  const { status, data } = await apiFetchInstance(url, 'GET');
  // The toast is shown here, so `checkFace` can stop on undefined without a second message.
  if (status !== 200) {
    toast.show(status === 500 ? 'Service Unavailable' : 'Please try after some time');
    return undefined;
  }
  // If a key is missing, `required` throws, and the applicant sees "Error in Service" before any
  // picture is sent.
  return {
    'api-key': required(stringAt('api-key', data), 'api-key'),
    'account-id': required(stringAt('account-id', data), 'account-id'),
  };
}

async function faceImageValidationIdfy({ base64 }: Picture, keys: Keys): Promise<boolean> {
  // Each attempt gets its own `task_id`, while `group_id` ties the attempts of one card holder
  // together.
  const body = {
    task_id: await getRandomUUID(),
    group_id: GLOBAL_DATA.cardHolderToken,
    data: { document1: base64, detect_nsfw: true },
  };
  // Sends only the JSON headers and the keys, because the session's headers are not meant for this
  // service. The wait for the answer and the later wait for its body are both wrapped in
  // `dropAfterSignOut`, because the customer can sign out during either.
  const response = await dropAfterSignOut(
    fetchWithTimeout(
      `${settings.livenessUrl}/v3/tasks/sync/check_photo_liveness/face`,
      { method: 'POST', headers: { ...jsonHeaders, ...keys }, body: JSON.stringify(body) },
      CHECK_TIMEOUT_MS,
    ),
  );
  const { status } = response;
  if (status === 200) return accepts(await dropAfterSignOut(readAnswer(response, true)));
  // Status 422 goes to the error log, and other failures are only counted in analytics.
  if (status === 422) {
    sendErrorToFirebase(`Response in  faceImageValidationIdfy in SelfieScreen ${status}`);
    toast.show('Service Unavailable');
  } else {
    analytics.event('FaceIdfy_ApiFailResponse', { api_response_status: status });
    toast.show('Please Try After Some Time');
  }
  return false;
}

/**
 * Throws if one of the three objects is missing, so an incomplete answer ends as "Error in
 * Service".
 */
function accepts(answer: unknown): boolean {
  const result = required(objectAt('result', answer), 'result');
  const quality = required(objectAt('face_quality', result), 'face_quality');
  const coverage = required(objectAt('face_coverage', result), 'face_coverage');
  // Sent before the decision, so that rejected selfies are recorded too.
  analytics.event('DataIdfy_FaceValidation', {
    face_coverage_percentage: coverage.percentage,
    face_coverage_status: coverage.status,
    face_quality_status: quality.status,
    face_detected: result.face_detected,
    multiple_faces_detected: result.multiple_faces_detected,
    is_live: result.is_live,
    is_nsfw: result.is_nsfw,
  });
  const isDetected = booleanAt('face_detected', result);
  const areSeveral = booleanAt('multiple_faces_detected', result);
  // The explicit comparisons demand a definite answer: a flag that is neither true nor false
  // doesn't pass.
  if (isDetected === true && areSeveral === false && quality.status === 'optimal') return true;
  // Only the first matching reason is shown, so a dark picture without a face gives "No Face
  // Detected".
  if (isDetected === false) toast.show('No Face Detected');
  else if (areSeveral === true) toast.show('Multiple Faces Detected');
  else toast.show('Image quality not optimal');
  return false;
}
