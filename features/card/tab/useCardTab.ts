import { errorNames, QuorvelError } from '../../../core/errors/QuorvelError';
import { checkForKey, checkInNested } from '../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SessionRecord } from '../../../core/session/SessionRecord';
import { createStore } from '../../../core/stores/createStore';
import { toast } from '../../../platform/toast';
import { FdDetailsState } from '../../fd/FdDetailsState';
import { type EmiSummary, fetchDeposits, fetchEmiSummary } from '../manage/ManageListService';

export interface LastBill {
  billedSummary?: {
    statementState?: string;
    tad?: number;
    mad?: number;
    remainingDue?: number;
    dueDate?: { year: number; monthValue: number; dayOfMonth: number };
  };
}

interface CardTab {
  showSessionExpiredModal: boolean;
  billLastStatus: LastBill | null;
  showStatementPlaceHolder: boolean;
  emi: EmiSummary | null;
  showEmiPlaceHolder: boolean;
  isFdDetailsLoading: boolean;
  /** The deposits couldn't be read: nothing is said about them. */
  hasFdFailed: boolean;
  /** A loan on the card is on offer. */
  showVynCashBanner: boolean;
  setVynCashBanner: (show: boolean) => void;
  expireSession: () => void;
  getLastBillStatusCo: () => Promise<void>;
  getEmiSummary: () => Promise<void>;
  getFdDetails: () => Promise<void>;
  getIncreaseLimitDataApiCall: () => Promise<void>;
}

const isExpired = (error: unknown) =>
  error instanceof QuorvelError && error.name === errorNames.SessionExpired;
const hasStatus = (error: unknown) => checkInNested('data.status', error)[0];

/** Whether the backend offers a higher limit. */
export const isLimitOffered = (offer: SessionRecord['latestCreditOfferData']): boolean =>
  (checkForKey('creditLimit', offer, true) ?? null) !== null;

/** What the card tab shows beside the card itself. Each part loads and fails alone. */
export const useCardTab = createStore<CardTab>((set) => {
  const noteExpiry = (error: unknown) => {
    if (isExpired(error)) set({ showSessionExpiredModal: true });
  };

  return {
    showSessionExpiredModal: false,
    billLastStatus: null,
    showStatementPlaceHolder: true,
    emi: null,
    showEmiPlaceHolder: true,
    isFdDetailsLoading: true,
    hasFdFailed: false,
    showVynCashBanner: false,
    setVynCashBanner: (showVynCashBanner) => set({ showVynCashBanner }),
    expireSession: () => set({ showSessionExpiredModal: true }),

    async getLastBillStatusCo() {
      GLOBAL_DATA.callBillingApiInMyQuorvel[0] = false;
      set({ showStatementPlaceHolder: true });
      try {
        const request = new APIService<LastBill>(API_URLS.customerBillLastStatus, { queryParams: { co: 1 } });
        set({ billLastStatus: await request.sendRequest() });
      } catch (error) {
        noteExpiry(error);
        set({ billLastStatus: null });
        if (!isExpired(error) && !hasStatus(error)) {
          toast.show('Error in Service', 'long');
          sendErrorToFirebase(`Error in getLastBillStatusCo in DashBoardMyQuorvel index ${error}`);
        }
      }
      set({ showStatementPlaceHolder: false });
    },

    async getEmiSummary() {
      GLOBAL_DATA.callEmiApiInMyQuorvel[0] = false;
      set({ showEmiPlaceHolder: true });
      try {
        set({ emi: await fetchEmiSummary() });
      } catch (error) {
        noteExpiry(error);
        set({ emi: null });
      }
      set({ showEmiPlaceHolder: false });
    },

    async getFdDetails() {
      try {
        FdDetailsState.data = (await fetchDeposits()) ?? [];
        set({ isFdDetailsLoading: false, hasFdFailed: false });
      } catch (error) {
        noteExpiry(error);
        set({ isFdDetailsLoading: false, hasFdFailed: true });
      }
    },

    async getIncreaseLimitDataApiCall() {
      try {
        const request = new APIService<Record<string, unknown>>(API_URLS.getLatestCreditOffer);
        GLOBAL_DATA.latestCreditOfferData = await request.sendRequest();
      } catch (error) {
        noteExpiry(error);
        if (!isExpired(error) && !hasStatus(error))
          sendErrorToFirebase(`Error in getIncreaseLimitDataApiCall in DashboardMyQuorvel index, ${error}`);
        return;
      }
      if (isLimitOffered(GLOBAL_DATA.latestCreditOfferData))
        amplitudeLogEvent(amplitudeEvents.CREDIT_LIMIT_INCREASE_FLOW, {
          screen_name: 'DashboardMyQuorvel',
          status: 'ELIGIBLE_FOR_CLI',
        });
    },
  };
});
