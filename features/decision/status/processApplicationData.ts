import { arrayAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { checkForNetwork } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { openQuestion } from '../../../shared/application/bureauQuestion';
import { checkForValidationMethod } from '../../../shared/application/checkForValidationMethod';
import { mayApplicationArrive } from '../../../shared/application/unansweredApplication';
import type { BureauCounts } from '../../../shared/decision/bureauCounts';
import { navigateOfferScreen } from '../../../shared/decision/navigateOfferScreen';
import type { Decision } from '../../../shared/decision/requestDecision';
import { dataCodes, getCibilNotFound, triggerScoreAndStatusEvent } from './applicationStatusValue';
import { processScoreInfo } from './scores';

/**
 * Data that the application status page shows: the backend's response, and the number of requests for each credit
 * report.
 */
export type StatusData = Record<string, unknown> & BureauCounts;

interface StatusChanges {
  statusData?: StatusData;
  isLoading?: boolean;
  retryCount?: number;
}

interface Routed {
  respData: Decision;
  /**
   * State of the application status page. `retryCount` is the number of requests that the page has already repeated
   * because the bank was still deciding.
   */
  state: { retryCount: number };
  /** Updates the status page. If `callBack` is true, the page polls again after a delay. */
  setData: (change: { data: StatusChanges; callBack?: boolean }) => void;
  navigation: AppNavigation;
}

type Offer = Record<string, unknown>;

/**
 * Maximum number of retries when the app requests the bank's decision. Retries while the bank is still deciding and
 * retries after failed requests are counted separately.
 */
export const MAX_RETRIES = 5;
/**
 * Response statuses after which the app resets `hasLockedOffer`. This flag is true if the applicant has chosen an
 * offer. After other statuses, the flag is still needed to tell the applicant that the bank has withdrawn this offer.
 */
const settleTheLock = [200, 202, 206, 306, 410, 412, 422];

/** Opens the page that belongs to the bank's decision. */
export async function processApplicationData(routed: Routed): Promise<void> {
  const { respData, navigation } = routed;
  const { status, body } = respData;
  try {
    countScores(body);
    EventLogger.pageEvent({ pageName: 'MultiOfferStatus', status });
    if (settleTheLock.includes(status)) GLOBAL_DATA.hasLockedOffer = false;
    await (outcomes[status] ?? fail)(routed, objectsAt('offers', body) ?? []);
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, funcName: 'processApplicationData' });
    navigation.navigate('ErrorScreen');
  }
}

function countScores(body: Decision['body']): void {
  try {
    processScoreInfo(body);
  } catch {
    // Ignores the error, because an analytics error must not stop the card application.
  }
}

type DecisionOutcome = (routed: Routed, offers: Offer[]) => void | Promise<void>;

const fail: DecisionOutcome = ({ navigation }) => navigation.navigate('ErrorScreen');
const decline: DecisionOutcome = ({ navigation }) => navigation.navigate('IneligibleUsers');

const outcomes: Readonly<Record<number, DecisionOutcome>> = {
  200: (routed, offers) => (offers.length === 1 ? openOffer(routed, offers[0]) : fail(routed, offers)),

  201(routed, offers) {
    const { navigation } = routed;
    if (offers.length === 0) return fail(routed, offers);
    if (offers.length === 1 && offers[0].bankCode === PRODUCT_CONSTANTS.banks.BOB)
      return navigation.navigate('QuorvelActivateScreen', { offers: offers[0] });
    navigation.navigate('MultiOffer', { offers });
  },

  202(routed, [data]) {
    const { navigation, respData } = routed;
    if (!data) return fail(routed, []);
    if (respData.body.reserved === true) return navigation.navigate('DirectCardReserved', { data });
    navigation.navigate('CardOfferReserved', { data });
  },

  async 206(routed, offers) {
    const { navigation, respData, setData } = routed;
    const { value, counts } = await triggerScoreAndStatusEvent(respData.body);
    if (value === undefined || !counts) return decline(routed, offers);
    const question = dataCodes('missingData', respData.body).includes('CCM') ? openQuestion() : undefined;
    if (question && checkForValidationMethod(question.data, navigation, question.calledFrom)) return;
    if (getCibilNotFound(value)) return navigation.navigate('EmptyScreen', { reason: 'CIBIL_NOT_FOUND' });
    setData({ data: { statusData: { ...respData.body, ...counts }, isLoading: false } });
  },

  306({ navigation, state, setData }) {
    if (state.retryCount < MAX_RETRIES)
      return setData({ data: { retryCount: state.retryCount + 1 }, callBack: true });
    navigation.navigate('OnboardingProcessing', { reason: 'ApplicationOfferProcessing' });
  },

  410: ({ navigation }) => navigation.navigate('OfferExpired'),

  412(routed, offers) {
    const { navigation, respData } = routed;
    const codes = arrayAt('underwritingDeclineCodes', respData.body) ?? [];
    if (codes.includes('aadharPANNotLinked'))
      return navigation.navigate('AadharPanNotLinked', { calledFrom: 'ApplicationStatus' });
    if (codes.includes('UnapprovedCity')) return navigation.navigate('LocationUnserviceable');
    if (codes.includes('DEDUPE')) return navigation.navigate('EmptyScreen', { reason: 'DEVICE_DEDUPE' });
    if (codes.includes('PAN_EXISTS')) return navigation.navigate('IneligibleUsers', { reason: 'panExists' });
    return decline(routed, offers);
  },

  417({ navigation, setData }) {
    if (mayApplicationArrive()) return setData({ data: {}, callBack: true });
    navigation.navigate('BasicDetails');
  },
  422: decline,
};

const bankNames: Readonly<Record<string, string>> = PRODUCT_CONSTANTS.bankName;

/**
 * Tells the applicant if the offer isn't from the bank that they have chosen last. This happens if the backend receives
 * an earlier choice late.
 */
function tellAboutOtherBank(bankCode = ''): void {
  const [offering, chosen] = [bankNames[bankCode], bankNames[GLOBAL_DATA.preLockedBank ?? '']];
  GLOBAL_DATA.preLockedBank = null;
  if (offering && chosen && offering !== chosen)
    toast.show(`This offer is from ${offering}, not from ${chosen}.`, 'long');
}

/** Stores the bank and the product of the offer in the session, then opens the offer. */
function openOffer({ navigation }: Routed, data: Offer): Promise<void> {
  checkForNetwork(data, 'network');
  const product = stringAt('productCode', data) ?? null;
  if (product === PRODUCT_CONSTANTS.unSecuredProducts.QV) logAppsFlyerEvent('CONVERSION_UNSECUREDOFFER_QVD');
  Object.assign(GLOBAL_DATA, {
    product,
    bankCode: stringAt('bankCode', data) ?? null,
    tenantId: data.bankId ?? null,
  });
  tellAboutOtherBank(stringAt('bankCode', data));
  return navigateOfferScreen({ data, navigation });
}
