/*
 * Lists the requests of the KYC pages as methods of one object. Each method picks a URL and
 * options and passes them through `ask` or `post` to a new `KycApiServices` object, whose static
 * methods serve as validators. Several requests name error statuses such as 412 in `successResp`,
 * because their validators turn those statuses into a result or a screen instead of a failure.
 */
import { createKycError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import type { RequestOptions } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { KycApiServices as Services } from './KycApiServices';
import type { WebOutcome } from './webSession';

/** Expected HTTP statuses of Aadhaar requests. `AADHAR_WEBPULL_RESPONSE_CODES` contains the meaning of each status. */
const aadharAnswers = [200, 226, 400, 403, 406, 409, 412, 417, 422];

/**
 * Creates a new service object for each request, so no options carry over from one request to the
 * next.
 */
const ask = <Valid>(url: string, options: RequestOptions<Valid>) =>
  new Services<Valid>(url, options).sendRequest();
/**
 * `method` comes after the spread, so it wins over a method in `options`.
 */
const post = <Valid = unknown>(url: string, options: RequestOptions<Valid> = {}) =>
  ask(url, { ...options, method: 'POST' });

export const KycAPI = {
  async getKycModes() {
    const { tenantId, product } = GLOBAL_DATA;
    // Without this check, the path would contain "undefined" or an empty part. The method is
    // `async`, so callers get a rejected promise and not a synchronous exception.
    if (!tenantId || !product)
      throw createKycError('The tenant id or the product is missing', errorNames.MissingValues);
    const pathParams = `/${tenantId}/${product}/modes`;
    // 412 counts as an answer here, because `Services.kycModes` turns it into the "OfferRewind"
    // screen.
    return ask(API_URLS.kycModes, { pathParams, successResp: [200, 412], validator: Services.kycModes });
  },
  getCardList: () => ask(API_URLS.kycCardList, { validator: Services.cardList }),

  generateSession: () => ask(API_URLS.aadharWebSdk, { validator: Services.aadharLink }),
  getAadharWebStatus: (body: WebOutcome) =>
    post(API_URLS.aadharWebStatus, { body, successResp: aadharAnswers, validator: Services.aadharStatus }),

  getDigilockerLink: () =>
    ask(API_URLS.getDigilockerLink, { successResp: [200, 201], validator: Services.digilockerLink }),
  getAvailableDocumentList: () =>
    ask(API_URLS.getAvailableDocument, { successResp: aadharAnswers, validator: Services.documents }),
  downloadDocument: () =>
    ask(API_URLS.downloadDigiDocument, { successResp: aadharAnswers, validator: Services.aadharStatus }),

  getVkycStatus: () => ask(API_URLS.vkycStatus, { successResp: [200, 412], validator: Services.vkycStatus }),
  checkIfHoliday: () => ask(API_URLS.vkycHolidayStatus, { validator: Services.holiday }),
  getAppointmentBooked: () => ask(API_URLS.vkycAppointmentStatus, { validator: Services.appointment }),
  /** Fetches the days on which appointments are available, such as "2026-03-05". The earliest day comes first. */
  availableDates: () => ask(API_URLS.availableDates, { validator: Services.days }),
  // `Services.agent` is passed twice, as validator and as error handler, so that one function
  // decides what any of these statuses means for the applicant.
  getAgent: () =>
    ask(API_URLS.agentAvailable, {
      queryParams: { language: 'english' },
      successResp: [200, 412, 500],
      validator: Services.agent,
      handleErrorResp: Services.agent,
    }),
  vkycDolater: (doLaterReasons: readonly string[]) =>
    post(API_URLS.vkycDolater, { body: { doLaterReasonRequest: { doLaterReasons } } }),
  /** Saves a second email ID and returns it. Returns undefined if it wasn't saved. */
  askAlterneteEmail: (altEmail: string) =>
    post(API_URLS.askAlternateEmail, {
      body: { altEmail },
      validator: Services.alternateEmail,
      handleErrorResp: Services.alternateEmail,
    }),
  getDeltaDetails: () => ask(API_URLS.getDelta, {}),
  optForCkyc: () => post(API_URLS.optCkyc),
};
