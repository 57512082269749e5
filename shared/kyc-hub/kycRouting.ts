import { stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import type { Answer } from '../../core/requests/apiFetchInstance';
import { fetchWithRetry } from '../../core/requests/fetchWithRetry';
import { consumeKycError } from './consumeKycError';
import { getOfferRewindNav } from './getOfferRewindNav';
import { KycAPI } from './KycAPI';
import { useKycData } from './KycData';
import { isIn, kycConfig, screenOf } from './kycConfig';

const { STATUS_SCREEN_LIST, PROCESSING_REASONS, VALID_CARD_LIST, BY_PASS_INPROGRESS } = kycConfig;

interface Wanted {
  navigation: AppNavigation;
}
interface Told extends Wanted {
  res: Answer;
}
/** The backend's decision about the KYC, taken from a response. */
interface Decision extends Wanted {
  kycMode: string | undefined;
  reason: string | undefined;
  calledFrom: string;
}
type Step = (decision: Decision) => void | Promise<void>;

/** Selects the KYC method that the KYC page shows first. Methods without a card on that page are ignored. */
export function setActiveMode(mode?: string, { calledFrom = 'Unknown' }: { calledFrom?: string } = {}): void {
  if (!isIn(VALID_CARD_LIST, mode)) return;
  EventLogger.statusEvent({ statusKey: 'currentKycMode', statusValue: mode, flow: 'Kyc', calledFrom });
  useKycData.setState(({ visits }) => ({ currentKycMode: mode, visits: visits + 1 }));
}

/** Fetches the KYC methods that the bank allows, and opens the first one. */
export async function getKycModes({ navigation }: Wanted): Promise<void> {
  const calledFrom = 'getKycModes';
  try {
    const answer = await fetchWithRetry(KycAPI.getKycModes);
    if (answer.navToScreen === 'OfferRewind') {
      navigation.navigate(answer.navToScreen, answer.navObj);
      return;
    }
    const { kycModes, navToScreen } = answer;
    EventLogger.statusEvent({ statusKey: 'kycModes', statusValue: kycModes, flow: 'Kyc', calledFrom });
    setActiveMode(kycModes[0], { calledFrom });
    navigation.navigate(navToScreen);
  } catch (error) {
    consumeKycError({ error, navigationCallBack: () => navigation.navigate(STATUS_SCREEN_LIST.FAILED) });
  }
}

const processing =
  (reason: keyof typeof PROCESSING_REASONS): Step =>
  ({ navigation }) =>
    navigation.navigate(STATUS_SCREEN_LIST.PROCESSING, { reason: PROCESSING_REASONS[reason] });
const opening =
  (status: 'REJECTED' | 'INPROGRESS' | 'FAILED'): Step =>
  ({ navigation }) =>
    navigation.navigate(STATUS_SCREEN_LIST[status]);

/**
 * Returns a function that opens the KYC method which the backend has chosen (`kycMode`). If the backend has chosen
 * none, `whenMissing` runs. If this app version doesn't know the method, `whenUnknown` runs.
 */
const openingMode =
  (whenUnknown: Step, whenMissing: Step): Step =>
  (decision) => {
    const { kycMode, navigation, calledFrom } = decision;
    if (!kycMode) return whenMissing(decision);
    setActiveMode(kycMode, { calledFrom });
    const screen = screenOf(kycMode);
    return screen ? navigation.navigate(screen) : whenUnknown(decision);
  };

/**
 * Next step for each KYC status, grouped by the request that has returned the status. "MISSING" is for responses
 * without a status. If the status is unknown, the error page opens.
 */
const steps = {
  handleKycForCardholderCreate: {
    REJECTED: opening('REJECTED'),
    INPROGRESS: (decision) =>
      isIn(BY_PASS_INPROGRESS, decision.kycMode)
        ? openingMode(opening('INPROGRESS'), opening('INPROGRESS'))(decision)
        : opening('INPROGRESS')(decision),
    STEP_UP: openingMode(opening('FAILED'), processing('KYC')),
    REWIND: ({ navigation, reason }) => navigation.navigate('OfferRewind', getOfferRewindNav(reason)),
    MISSING: ({ navigation }) => getKycModes({ navigation }),
  },
  handleKycForStatus: {
    REJECTED: opening('REJECTED'),
    INPROGRESS: processing('KYC'),
    STEP_UP: openingMode(opening('FAILED'), opening('FAILED')),
    MISSING: processing('POSIDEX'),
  },
  handleKycForCardCreation: {
    REJECTED: processing('POSIDEX'),
    INPROGRESS: processing('KYC'),
    STEP_UP: openingMode(opening('FAILED'), opening('FAILED')),
    MISSING: processing('POSIDEX'),
  },
} satisfies Record<string, Record<string, Step>>;

export const answerRouter =
  (calledFrom: keyof typeof steps & string) =>
  async ({ res, navigation }: Told): Promise<void> => {
    const kycStatus = stringAt('kycStatus', res.data);
    const kycMode = stringAt('kycMode', res.data);
    const reason = stringAt('rewindRejectReason', res.data);
    EventLogger.statusEvent({
      statusKey: 'kycStatus',
      statusValue: kycStatus,
      kycMode,
      ...(reason && { rewindRejectReason: reason }),
      flow: 'Kyc',
      calledFrom,
    });
    const table: Readonly<Record<string, Step>> = steps[calledFrom];
    const name = kycStatus ?? 'MISSING';
    const step = Object.hasOwn(table, name) ? table[name] : opening('FAILED');
    await step({ navigation, kycMode, reason, calledFrom });
  };
