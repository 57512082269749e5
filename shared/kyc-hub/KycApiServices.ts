/*
 * Validates the responses of the KYC requests and turns them into small results for the pages.
 * Each static method takes the raw answer, and some also take the HTTP status, because the same
 * request can lead to a result, a status or another screen. Data that a page can't do without
 * causes an error, while optional data gets a default. The methods return their results without
 * storing them, except `kycModes`, which also writes to `GLOBAL_DATA`.
 */
import { dataValidator } from '../../core/errors/basicValidators';
import { createKycError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { parseDate } from '../../core/helpers/dates';
import { arrayAt, booleanAt, checkForKey, objectAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { type AnswerInfo, APIService, type RequestOptions } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { VKYC_CONFIG } from '../video-kyc/VKYC_CONFIG';
import { getOfferRewindNav } from './getOfferRewindNav';
import {
  type AadharStatus,
  type CallStatus,
  type DigilockerStatus,
  isIn,
  kycConfig,
  screenOf,
} from './kycConfig';
import { createWebKycUrl } from './webSession';

// Error messages don't include the responses, because the responses contain personal data and one-time links.

const invalid = (message: string) => createKycError(message, errorNames.ValidatorFailed);
/**
 * Returns `value`, or throws if it is undefined. Null, zero and an empty string pass, so callers
 * that can't use those must check for them.
 */
function given<T>(value: T | undefined, message: string): T {
  if (value === undefined) throw invalid(message);
  return value;
}

const callStatuses = Object.keys(VKYC_CONFIG.statusObj) as CallStatus[];

export interface Appointment {
  appointmentDate: unknown;
  appointmentTime: unknown;
  /** Duration of the video call in minutes. */
  slotTime: number;
}
/** Status of the video call, and the agents' working hours. */
export interface VkycRecord {
  /**
   * A status that the app doesn't know arrives here as "DEFAULT", so pages can rely on a key of
   * `VKYC_CONFIG.statusObj` or that fallback.
   */
  status: CallStatus;
  /** Start of the agents' working hours. */
  startTime?: unknown;
  endTime?: unknown;
  askAlternateEmail: boolean;
  /** KYC methods that the applicant can use instead of the video call. */
  alternativeKyc: readonly unknown[];
  scheduleOptionEnabled: boolean;
  rejectHeader: string | null;
  rejectReason: string | null;
  statusDesc: string | null;
  /**
   * Never set. It lets callers read `navToScreen` on the union that `vkycStatus` returns and so
   * tell a record from a change of screen.
   */
  navToScreen?: undefined;
}
/**
 * Exactly one of three outcomes: a link to open, no agent for now, or a screen that explains the
 * failure.
 */
type AgentAnswer =
  | { Link: string }
  | { status: 'AGENTS_TIMEOUT'; areBusy: boolean }
  | { navToScreen: 'EmptyScreen'; navObj: { reason: string } };

/** Request of a KYC page. The static methods validate the responses. */
export class KycApiServices<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    // `service` comes after the spread, so errors of these requests are assigned to KYC whatever
    // the options contain.
    super(url, { ...options, service: services.kyc });
  }

  /**
   * `this: void` allows `KycAPI` to pass the method on as a plain function. It must therefore not
   * use `this`, and the same applies to the other validators.
   */
  static kycModes(this: void, answer: unknown, { status }: AnswerInfo) {
    if (status === 412) {
      // A 412 without a `kycStatus` counts as a rewind. A different status in the response is an
      // error, because the rewind screen wouldn't fit it.
      const kycStatus = stringAt('kycStatus', answer) ?? kycConfig.STATUS_LIST.REWIND;
      if (kycStatus !== kycConfig.STATUS_LIST.REWIND) throw invalid('Required kycStatus.value to be REWIND');
      const navObj = getOfferRewindNav(stringAt('rewindRejectReason', answer));
      return { navToScreen: 'OfferRewind', navObj } as const;
    }
    const kycModes = stringsAt('', answer) ?? [];
    // Covers both a missing and an empty list, so `kycModes[0]` exists below.
    if (kycModes.length === 0) throw invalid('Required array with lenth greater than 0');
    GLOBAL_DATA.kycModes = kycModes;
    // The first KYC method decides which screen opens. If it has no screen, the applicant gets the
    // failure screen.
    return { navToScreen: screenOf(kycModes[0]) ?? kycConfig.STATUS_SCREEN_LIST.FAILED, kycModes } as const;
  }

  /**
   * Returns the KYC methods that the bank requires. If the response doesn't contain them, returns an empty list instead
   * of throwing, because the applicant can still use the KYC method that the bank has requested.
   */
  static cardList(this: void, answer: unknown) {
    return { cardList: stringsAt('kycModes', dataValidator(answer)) ?? [] };
  }

  static aadharLink(this: void, answer: unknown) {
    const url = stringAt('url', answer);
    // Stops on a missing or empty `url` before `createWebKycUrl` gets a copy of the whole answer.
    if (!url) throw createKycError('Required url but recived url');
    return { Link: createWebKycUrl({ ...objectAt('', answer) }) };
  }

  static aadharStatus(this: void, answer: unknown, { status }: AnswerInfo): { status: AadharStatus } {
    // The status 200 alone isn't enough: `success` must be exactly true. Other statuses skip this
    // check and are translated by the table below, with "ERROR" for a status that the table
    // doesn't contain.
    if (status === 200 && booleanAt('success', answer) !== true)
      throw invalid('key success missing in /webpull API Response');
    return { status: kycConfig.AADHAR_WEBPULL_RESPONSE_CODES[status] ?? 'ERROR' };
  }

  static vkycStatus(
    this: void,
    answer: unknown,
    info: AnswerInfo,
  ): VkycRecord | { navToScreen: 'CifFailedScreen' } {
    // Returns before the body is read, so a 412 needs no valid content.
    if (info.status === 412) return { navToScreen: 'CifFailedScreen' };
    const { status, startTime, endTime } = given(
      objectAt('', answer),
      'The status of the call is not an object',
    );
    // `startTime` and `endTime` are passed on unchecked, which is why `VkycRecord` types them as
    // unknown. The other fields fall back to a default if they are missing, so an incomplete
    // answer still gives a full record.
    return {
      status: isIn(callStatuses, status) ? status : 'DEFAULT',
      startTime,
      endTime,
      askAlternateEmail: booleanAt('askAlternateEmail', answer) ?? false,
      alternativeKyc: arrayAt('alternativeKyc', answer) ?? [],
      scheduleOptionEnabled: booleanAt('scheduleOptionEnabled', answer) ?? false,
      rejectHeader: stringAt('rejectHeader', answer) ?? null,
      rejectReason: stringAt('rejectReason', answer) ?? null,
      statusDesc: stringAt('statusDesc', answer) ?? null,
    };
  }

  /**
   * Returns whether today is a holiday without video calls. If the response doesn't contain `holiday`, applicants can
   * still try to call.
   */
  static holiday(this: void, answer: unknown) {
    return { holiday: booleanAt('holiday', answer) ?? VKYC_CONFIG.config.DAFAULT_HOLIDAY };
  }

  /** Returns the link to the video call. If the response contains no valid link, no agent is available. */
  static agent(this: void, answer: unknown, { status }: AnswerInfo): AgentAnswer {
    if (status === 500) return { navToScreen: 'EmptyScreen', navObj: { reason: 'LINK_CREATION_FAILURE' } };
    // Reached for statuses other than 200 and 500. For example, 412 gives `areBusy: true`, and 403
    // would give `areBusy: false`.
    if (status !== 200) return { status: 'AGENTS_TIMEOUT', areBusy: status === 412 };
    // A missing `agentAvailability` is an error, but a missing link inside it is a normal answer
    // that means nobody can take the call.
    if (!checkForKey('agentAvailability', answer)[0]) throw invalid('Key Missing in GetAgentApi api');
    const Link = stringAt('agentAvailability.vkycLink', answer);
    return Link ? { Link } : { status: 'AGENTS_TIMEOUT', areBusy: false };
  }

  static appointment(this: void, answer: unknown): Appointment {
    // Builds the paths "appointment.appointmentDate" and "appointment.appointmentTime". If either
    // is missing, the whole appointment is rejected, so callers never get half of it.
    const [appointmentDate, appointmentTime] = ['Date', 'Time'].map((part) =>
      given(stringAt(`appointment.appointment${part}`, answer), 'Key Missing in appointment api'),
    );
    const slotTime = given(amountAt('appointment.slotTime', answer), 'Key Missing in appointment api');
    return { appointmentDate, appointmentTime, slotTime };
  }

  static days(this: void, answer: unknown): string[] {
    // Drops entries that aren't valid days instead of rejecting the list. For example,
    // ["2026-03-05", null] becomes ["2026-03-05"]. The filter keeps the order of the response and
    // doesn't sort.
    const isDay = (date: unknown) => typeof date === 'string' && parseDate(date, 'YYYY-MM-DD') !== null;
    return (arrayAt('availableDates', answer) ?? []).filter(isDay) as string[];
  }

  static alternateEmail(this: void, answer: unknown, { status }: AnswerInfo): string | undefined {
    // Undefined tells the caller that the address wasn't saved. A 200 without `savedAltEmail`
    // throws instead, because it is unclear what was saved.
    if (status !== 200) return undefined;
    return given(stringAt('savedAltEmail', answer), 'Key Missing in ask alternate email');
  }

  static digilockerLink(this: void, answer: unknown, { status }: AnswerInfo) {
    return { Link: given(stringAt('link', answer), `DigiLocker get url Error status:${status}`) };
  }

  static documents(
    this: void,
    answer: unknown,
    { status }: AnswerInfo,
  ): { success: boolean } | { status: DigilockerStatus } {
    // Has to come first, because the checks below apply to the body of a 200 answer.
    if (status !== 200) return { status: kycConfig.AADHAR_WEBPULL_RESPONSE_CODES[status] ?? 'ERROR' };
    const [exists, documents] = checkForKey('documents', answer);
    if (!exists) throw invalid(`DigiLocker get Available Document Error status:${status}`);
    // Separates two cases: null means `success: false`, while a list without the Aadhaar document
    // gives "MISSING_DOCUMENT". A response without the key at all has already thrown.
    if (documents === null) return { success: false };
    const isThere = arrayAt('documents', answer)?.includes(kycConfig.DOCUMENT_LIST.AADHAAR);
    return isThere ? { success: true } : { status: 'MISSING_DOCUMENT' };
  }
}
