/*
 * Keeps the state of the application status page and polls for the bank's decision with one timer
 * per visit. Entering the page schedules the first request, and processApplicationData turns each
 * response into state through a callback that can also schedule the next one. Requesting a credit
 * report or starting a verification sets the repeat count back to zero, and a successful report
 * leads to a question or straight to a new decision request. After waiting, the code compares its
 * own visit with the stored one, so a late response can't plan requests or navigate for a page
 * that has closed.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, checkForAllKeys, objectAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { countWhenAnswered } from '../../../shared/application/bureauQuestion';
import { questionIn } from '../../../shared/application/checkForValidationMethod';
import { type BureauCount, countRequest } from '../../../shared/decision/bureauCounts';
import { requestDecision } from '../../../shared/decision/requestDecision';
import { MAX_RETRIES, processApplicationData, type StatusData } from './processApplicationData';

const pageName = 'Page_ApplicationStatus';
const FIRST_DELAY_MS = 5000;
/** Delay before the next poll or retry, in milliseconds. */
const RETRY_DELAY_MS = 5000;

/**
 * Each entry names the loading flag, the counter and the event that belong to one bureau, so
 * generateReport needs no branches for them. The keys are also sent to the server as reportType,
 * so renaming a key changes the request.
 */
export const bureaus = {
  CIBIL: { loading: 'cibilLoading', count: 'cibilRetryCount', action: 'Action_CIBILRetry' },
  EXPERIAN: { loading: 'experianLoading', count: 'experianRetryCount', action: 'Action_ExperianRetry' },
} as const satisfies Record<string, { loading: string; count: BureauCount; action: string }>;
type Bureau = keyof typeof bureaus;

const verifications = {
  id: ['VerifyBasicDetails', 'Action_IdentityVerify'],
  address: ['SelectAddress', 'Action_AddressVerify'],
} as const;

/** One visit to the status page. Timers and responses of an earlier visit are ignored. */
interface Visit {
  navigation: AppNavigation;
  /**
   * planRequest replaces this in place, without a store update, so scheduling a request doesn't
   * notify the components.
   */
  timer?: ReturnType<typeof setTimeout>;
}

interface ApplicationStatusState {
  /**
   * Null while the page is closed. Polling and report requests return at once in that case.
   */
  visit: Visit | null;
  /** Applicant data that is missing or still being checked, and the number of requests to each credit bureau. */
  statusData: StatusData | null;
  isLoading: boolean;
  cibilLoading: boolean;
  experianLoading: boolean;
  /** True while a sheet tells the applicant that the credit bureau accepts no more requests today. */
  retryModal: boolean;
  /** Number of requests that the app has repeated because the bank was still deciding. */
  retryCount: number;
  /** Number of requests for the bank's decision that have failed in a row. */
  failureCount: number;
  /** Starts to poll for the bank's decision when the page opens. Returns a function that stops polling. */
  enter: (visit: Visit) => () => void;
  refresh: () => void;
  getTheUnderWritingStatus: () => Promise<void>;
  generateReport: (bureau: Bureau) => Promise<void>;
  verify: (row: keyof typeof verifications) => void;
  closeModal: () => void;
  reset: () => void;
}

const log = (action: string) => {
  analytics.event(action);
  postHogCapture.tocuhEvent({ action, pageName });
};

export const useApplicationStatus = createSessionStore<ApplicationStatusState>((set, get, store) => {
  // Clears the previous timer first, so two calls in a row still lead to a single request.
  const planRequest = (visit: Visit, wait: number) => {
    clearTimeout(visit.timer);
    visit.timer = setTimeout(get().getTheUnderWritingStatus, wait);
  };

  /** Counts a request to a credit bureau, both in the phone's storage and in `statusData`. */
  async function checkForRetryCount(key: BureauCount): Promise<void> {
    const count = await countRequest(key);
    // Merges into the newest statusData, which may have changed while the count was being stored.
    // If no status has arrived yet, it stays null.
    set(({ statusData }) => ({ statusData: statusData && { ...statusData, [key]: count } }));
  }

  return {
    visit: null,
    statusData: null,
    isLoading: true,
    cibilLoading: false,
    experianLoading: false,
    retryModal: false,
    retryCount: 0,
    failureCount: 0,

    // The caller must pass a new object for each visit, because visits are told apart by identity
    // and not by content.
    enter(visit) {
      set({ visit });
      // The fallback of 5000 ms also applies when the configured time is 0, because 0 is falsy.
      planRequest(visit, remoteConfigValues.qvApplicationFetchTime || FIRST_DELAY_MS);
      analytics.event(pageName);
      postHogCapture.screen({ pageName });
      analytics.event('Onboarding_Status', { page: 'ApplicationStatus' });
      return () => {
        clearTimeout(visit.timer);
        // If a newer visit has already been entered when this cleanup runs, that visit must stay
        // in the store.
        if (get().visit === visit) set({ visit: null });
      };
    },

    refresh() {
      set({ isLoading: true });
      get().getTheUnderWritingStatus();
    },

    async getTheUnderWritingStatus() {
      const { visit } = get();
      if (!visit) return;
      // Cancels the scheduled request, because the request below replaces it.
      clearTimeout(visit.timer);
      const { navigation } = visit;
      const isOver = () => get().visit !== visit;
      try {
        const respData = await fetchWithRetry(requestDecision, 1);
        if (isOver()) return;
        // Comes before the processing, so an error thrown while the data is processed is also
        // caught below and raises the count from 0 to 1.
        set({ failureCount: 0 });
        await processApplicationData({
          respData,
          state: get(),
          navigation,
          setData({ data, callBack }) {
            if (isOver()) return;
            set(data);
            if (callBack) planRequest(visit, RETRY_DELAY_MS);
          },
        });
      } catch (error) {
        if (isOver() || isSessionExpired(error)) return;
        sendErrorToFirebase(`Get underwriting status, ${error}`);
        const { failureCount } = get();
        // The count is compared before it is raised. If MAX_RETRIES were 3, failures one to three
        // would each plan a retry, and the fourth in a row would open the error page and plan
        // nothing more.
        if (failureCount === MAX_RETRIES) return navigation.navigate('ErrorScreen');
        set({ failureCount: failureCount + 1 });
        planRequest(visit, RETRY_DELAY_MS);
      }
    },

    async generateReport(bureau) {
      const { loading, count, action } = bureaus[bureau];
      // Reads only this bureau's flag, so a second press is ignored while a request to the other
      // bureau can still start.
      const { visit, [loading]: isRunning } = get();
      if (isRunning || !visit) return;
      set({ [loading]: true, retryCount: 0 });
      log(action);
      try {
        const { status, data } = await apiFetchInstance(API_URLS.creditReport, 'POST', {
          reportType: bureau,
        });
        // A 412 response is read like a 200, so its body can also report the daily limit or
        // contain a question. With other statuses the body stays undefined and the toast appears.
        const body = status === 200 || status === 412 ? objectAt('', data) : undefined;
        if (!body) {
          toast.show('Service Unavailable', 'long');
        } else if (booleanAt('dailyAttemptsExceeded', body) === true) {
          set({ retryModal: true });
          analytics.event('Page_Retry24Hours');
        } else {
          // Only a CIBIL response with all three keys is searched for a question. If none is
          // found, the flow continues as for a plain report.
          const mayAsk = bureau === 'CIBIL' && checkForAllKeys(body, ['kba', 'questionKey', 'questions']);
          const ask = mayAsk ? questionIn(body) : undefined;
          if (ask) countWhenAnswered();
          else await checkForRetryCount(count);
          // Checked after the counting, so a request still counts if the applicant left the page
          // while it was running.
          if (get().visit !== visit) return;
          set({ isLoading: true });
          if (ask) ask(visit.navigation);
          else get().getTheUnderWritingStatus();
        }
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Getting credit report ${bureau}, ${error}`);
        toast.show('Service Unavailable', 'long');
      } finally {
        // Also runs after the early returns above, so the button can't stay in its loading state.
        set({ [loading]: false });
      }
    },

    verify(row) {
      const [route, action] = verifications[row];
      set({ isLoading: true, retryCount: 0 });
      log(action);
      get().visit?.navigation.navigate(route);
    },

    closeModal: () => set({ retryModal: false }),
    // Replaces the whole state, including visit. A timer that is still pending then finds no visit
    // and sends nothing.
    reset: () => set(store.getInitialState(), true),
  };
});
