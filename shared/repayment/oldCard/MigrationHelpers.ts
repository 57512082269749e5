import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { getCustomText } from '../../../core/helpers/getCustomText';
import { checkForKey } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { setMigrationOffer } from '../../../core/session/migrationOffer';
import { askBillSummary, type BillSummary, billSummaryOf } from '../../cardBill/billSummary';
import { fetchMigrationOffer } from '../../decision/cardOffer';
import { type MigrationOffer, migrationData } from '../../fd/migrationData';
import { askTransactions } from '../../transactions/askTransactions';
import { type CardTransaction, transactionOf } from '../../transactions/CardTransaction';
import { headersOf, MigrationCache, type ProductDetails } from './MigrationCache';

export interface MigrationMessage {
  title: string;
  subTitle: string;
  btnText: string;
  /** Value of the field `type` in analytics events. */
  msgType: string;
  cohortCode?: string;
}

const defaultMigrationMessages: MigrationMessage = {
  title: 'Upgrade your card',
  subTitle: 'Move to a new Quorvel card with more benefits',
  btnText: 'Know More',
  msgType: 'STANDARD',
};

/**
 * Result of a request about the customer's previous card or the offer to migrate to another card. "ERROR": the backend
 * has refused the request or returned an error. "CATCH": there was no response.
 */
export interface Callback<Data> {
  callbackType: 'SUCCESS' | 'ERROR' | 'CATCH';
  data: Data | null;
  status: number | null;
  error: unknown;
}

interface Month extends ProductDetails {
  startDate: string;
  endDate: string;
  /** Key under which the transactions of the month are cached in `MigrationCache.transactions`. */
  date: string;
}

const known = <Data>(data: Data): Callback<Data> => ({
  callbackType: 'SUCCESS',
  data,
  status: null,
  error: null,
});

async function callbackOf<Data>(request: APIService<Data>): Promise<Callback<Data>> {
  try {
    return { ...known(await request.sendRequest()), status: 200 };
  } catch (error) {
    const status = httpStatusOf(error) ?? null;
    return { callbackType: status === null ? 'CATCH' : 'ERROR', data: null, status, error };
  }
}

const fileName = 'MigrationHelpers';
const { errorTypes } = EventLogger;

function cohortOf(offer: MigrationOffer | null): string | undefined {
  const codes = offer?.cohortCodes;
  return Array.isArray(codes) ? String(codes[0]).split(':')[1] : undefined;
}

export const MigrationHelpers = {
  async getMigrationOffer() {
    const none = { data: null, showBanner: false, messageObj: defaultMigrationMessages };
    const log = { showMessage: false, funcName: 'getMigrationOffer', fileName };
    try {
      const response = await fetchMigrationOffer(GLOBAL_DATA.cardHolderToken);
      if (response.status === 200) {
        const data = checkForKey<MigrationOffer>('offer', response.data, true);
        if (!data) return none;
        setMigrationOffer(true);
        return { ...none, data, showBanner: true };
      }
      // Status 412 means that the customer isn't offered a migration to another card, so it isn't logged as an error.
      if (response.status !== 412)
        EventLogger.errorLog({ ...log, type: errorTypes.API, respStatus: response.status });
    } catch (error) {
      EventLogger.errorLog({ ...log, type: errorTypes.CATCH, error });
    }
    return none;
  },

  /**
   * Returns the texts of the banner that offers the customer a migration to another card. They depend on the cohort
   * that the backend has assigned to the offer.
   */
  async updateMessaging(offer: MigrationOffer | null): Promise<MigrationMessage> {
    try {
      const cohortCode = cohortOf(offer);
      if (!cohortCode) return getCustomText(offer, defaultMigrationMessages);
      const texts = remoteConfigValues.migration?.cohortMessageObj;
      if (!texts) return { ...getCustomText(offer, defaultMigrationMessages), cohortCode };
      const own = checkForKey<MigrationMessage>(cohortCode, texts.cohortMessages, true);
      const chosen = own ?? texts.standardMessaging;
      if (!chosen) return getCustomText(offer, defaultMigrationMessages);
      return { ...getCustomText(offer, chosen), cohortCode };
    } catch (error) {
      EventLogger.errorLog({
        showMessage: false,
        type: errorTypes.LOGIC,
        error,
        funcName: 'updateMessaging',
        fileName: 'HelpersForMigration',
      });
      return defaultMigrationMessages;
    }
  },

  /**
   * Returns the groups of customers ("cohorts") that skip the page about the migration to another card. The group
   * "VCDN" is left out, because its customers haven't accepted the migration yet.
   */
  getCohortCodeForDirectStatus(configured: unknown): string[] {
    if (!Array.isArray(configured) || configured.length === 0) return ['KYCIP', 'KYCDN'];
    const needsPage = configured.indexOf('VCDN');
    return configured.filter((_, index) => index !== needsPage);
  },

  /**
   * Returns true if customers of this cohort skip the page that presents the migration to another card. `StatusScreen`
   * then opens the next page.
   */
  isDirect: (cohortCode: string): boolean =>
    MigrationHelpers.getCohortCodeForDirectStatus(
      remoteConfigValues.migration?.cohortCodeForDirectStatus,
    ).includes(cohortCode),

  /**
   * Returns the page that opens when the customer presses the banner about the migration to another card. If this is
   * `StatusScreen`, switches the session to the new card first.
   */
  async getNextScreen({ cohortCode, data }: { cohortCode?: string; data: MigrationOffer }) {
    if (!cohortCode || !MigrationHelpers.isDirect(cohortCode)) return migrationData.screens.MIGRATION_SCREEN;
    MigrationHelpers.clearDataForMigration(data);
    return 'StatusScreen' as const;
  },

  /**
   * Switches the session to the new card of a migration. If the offer is incomplete, returns false and changes nothing.
   */
  clearDataForMigration({ product, bank, tenantId, network }: MigrationOffer): boolean {
    if (!product || !bank || !tenantId || !network) return false;
    Object.assign(GLOBAL_DATA, { product, bankCode: bank, tenantId, network });
    Object.assign(GLOBAL_DATA, { isInFlow: false, isMigrationFlow: true, family: false });
    return true;
  },

  /**
   * Accepts the offer to migrate to another card. `whatsappConsent` is true if the customer allows messages on
   * WhatsApp.
   */
  acceptMigrationOffer: (whatsappConsent: boolean): Promise<Callback<unknown>> =>
    callbackOf(
      new APIService(API_URLS.fetch_credit_offer, {
        method: 'PUT',
        pathParams: `${GLOBAL_DATA.cardHolderToken}/offer/migration/accept`,
        body: { whatsappConsent },
      }),
    ),

  /** Returns the outstanding amount. The customer must pay it before the current card can be closed. */
  isOutstanding(): { isExist: boolean; amount: number } {
    const [amount] = GLOBAL_DATA.outstandingBalance;
    return typeof amount === 'number' && amount > 0
      ? { isExist: true, amount }
      : { isExist: false, amount: 0 };
  },

  /** Returns the bills of the previous card, from the cache if possible. */
  async getBillSummary(card: ProductDetails): Promise<Callback<BillSummary>> {
    if (MigrationCache.statements) return known(MigrationCache.statements);
    const answer = await callbackOf(
      askBillSummary({ customHeaders: headersOf(card), validator: billSummaryOf }),
    );
    if (answer.data) MigrationCache.statements = answer.data;
    return answer;
  },

  /** Returns the transactions of the previous card in one month, from the cache if possible. */
  async getTransactions({ startDate, endDate, date, ...card }: Month): Promise<Callback<CardTransaction[]>> {
    const kept = MigrationCache.transactions[date];
    if (kept) return known(kept);
    const answer = await callbackOf(
      askTransactions(
        { fromDate: startDate, toDate: endDate },
        { customHeaders: headersOf(card), toRows: transactionOf },
      ),
    );
    if (answer.data) MigrationCache.transactions = { ...MigrationCache.transactions, [date]: answer.data };
    return answer;
  },
};
