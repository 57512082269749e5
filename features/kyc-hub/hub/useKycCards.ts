import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { onSessionEnd } from '../../../core/session/endSession';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import { isCallApproved } from '../../../shared/kyc-hub/call/isCallApproved';
import { consumeKycError } from '../../../shared/kyc-hub/consumeKycError';
import { getOfferRewindNav } from '../../../shared/kyc-hub/getOfferRewindNav';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { kyc } from '../../../shared/kyc-hub/kyc';
import { type DigilockerStatus, isIn, kycConfig } from '../../../shared/kyc-hub/kycConfig';
import { outcomeIn } from '../../../shared/kyc-hub/webSession';
import type { CallEnd } from '../../../shared/video-kyc/endOfCall';
import { type CardMode, type Cards, initialKycCards } from './cards';
import { landingEvent, readCall } from './readCall';

const { SCREEN_LIST, STATUS_SCREEN_LIST, VALID_CARD_LIST } = kycConfig;

/** Result of a KYC web page: the reason why the video call ended, or the URL to which the page redirected. */
export type SessionEnd = CallEnd | { address: string };

interface KycCards extends Cards {
  /**
   * Called when the KYC page gets the focus. Loads the status of the KYC methods if it isn't loaded yet, or if another
   * page has selected a KYC method in the meantime.
   */
  enter: (navigation: AppNavigation) => void;
  setActiveMode: (navigation: AppNavigation) => Promise<void>;
  /** Call this function when the KYC page loses the focus, so that late responses don't open another page. */
  leave: () => void;
  aadharGetStarted: (navigation: AppNavigation) => Promise<void>;
  getDigiLockerLink: () => Promise<void>;
  DocReadyAndPermissionCheck: (navigation: AppNavigation) => void;
  /**
   * Requests an agent and opens the video call. `waitingPage` is the navigation object of the page where the applicant
   * waits.
   */
  getAgents: (waitingPage: AppNavigation & Pick<ScreenNavigation, 'isFocused'>) => Promise<void>;
  handleWebViewClosing: (navigation: AppNavigation, end: SessionEnd | 'left') => Promise<void>;
  showOtherWays: (isShown: boolean) => void;
  optForAlternateKyc: (navigation: AppNavigation, way: 'ckyc' | 'pkyc') => Promise<void>;
  documentNeededNavigation: (navigation: AppNavigation) => void;
  closePrompts: () => void;
}

/** Delay before the video call starts automatically, in milliseconds. */
const START_DELAY_MS = 4000;
/** Timer that starts the video call or opens another page automatically. */
let goingOn: ReturnType<typeof setTimeout> | undefined;
onSessionEnd(() => clearTimeout(goingOn));

/**
 * Number of the current visit to the KYC page. Increases each time the page loads its data, and each time the applicant
 * leaves the page. Responses to requests from an earlier visit open no pages.
 */
let turn = 0;
const isStillHere = () => {
  const asked = turn;
  return () => asked === turn;
};

/** Store of `KycLandingPage`: the status of each KYC method, and the functions to start them. */
export const useKycCards = createSessionStore<KycCards>((set, get) => {
  let loadedVisit = 0;
  const dropStart = () => {
    clearTimeout(goingOn);
    set({ isAboutToStart: false });
  };
  const fail = (navigation: AppNavigation, error: unknown) => {
    consumeKycError({ error, navigationCallBack: () => navigation.navigate(STATUS_SCREEN_LIST.FAILED) });
    // Keeps the loader if the session has expired. Without the loader, the page would show all KYC steps as open behind
    // the session dialog.
    set({ ...initialKycCards(), isLoading: isSessionExpired(error) });
  };
  const openCallDetails = (navigation: AppNavigation) => {
    set({ isLoading: false, askAlternateEmail: false, isAboutToStart: false });
    navigation.navigate('DeltaDetails');
  };
  const openSession = (session: CardMode, Link: string, pageName: string) => {
    kyc.setData({ Link });
    set({ isLoading: false, session });
    EventLogger.pageEvent({ pageName, flow: 'kyc' });
  };

  /** Opens the next KYC method in the bank's list, or `StatusScreen` after the last method. */
  async function goOnAfter(navigation: AppNavigation, mode: CardMode, isHere: () => boolean): Promise<void> {
    const { kycCardList } = useKycData.getState();
    const next = kycCardList[kycCardList.indexOf(mode) + 1];
    // Selects the next KYC method even if the applicant has left the page, so that they continue with this method when
    // they return.
    kyc.setActiveMode(next, { calledFrom: 'handleWebViewClosing' });
    if (!isHere()) return;
    if (isIn(VALID_CARD_LIST, next)) await get().setActiveMode(navigation);
    else navigation.navigate('StatusScreen');
  }

  return {
    ...initialKycCards(),

    enter(navigation) {
      if (get().isLoading || useKycData.getState().visits !== loadedVisit) get().setActiveMode(navigation);
    },

    async setActiveMode(navigation) {
      dropStart();
      turn++;
      const isHere = isStillHere();
      const { currentKycMode, visits } = useKycData.getState();
      loadedVisit = visits;
      set(initialKycCards());
      if (!currentKycMode) return navigation.navigate(STATUS_SCREEN_LIST.FAILED);
      try {
        const [{ cardList }, call] = await Promise.all([
          KycAPI.getCardList(),
          currentKycMode === 'VIDEO_KYC' ? readCall() : { cards: {} as Partial<Cards> },
        ]);
        if (!isHere()) return;
        // The current KYC method always gets a card on the page, even if the bank's list doesn't contain the method.
        kyc.setData({
          kycCardList: cardList.includes(currentKycMode) ? cardList : [...cardList, currentKycMode],
        });
        EventLogger.statusEvent({
          statusKey: 'kycCardList',
          statusValue: cardList,
          flow: 'Kyc',
          calledFrom: 'setActiveMode',
        });
        if ('leadsTo' in call) {
          goingOn = setTimeout(() => navigation.navigate(call.leadsTo), call.delay);
          return;
        }
        if (currentKycMode !== 'VIDEO_KYC') landingEvent(currentKycMode);
        if (currentKycMode === 'DIGILOCKER') set({ AADHAAR_EKYC_WEB: 'ALREADY_COMPLETED' });
        set({ isLoading: false, ...call.cards });
        if (call.cards.isAboutToStart)
          goingOn = setTimeout(() => openCallDetails(navigation), START_DELAY_MS);
      } catch (error) {
        if (isHere()) fail(navigation, error);
      }
    },

    leave() {
      turn++;
      dropStart();
    },

    async aadharGetStarted(navigation) {
      dropStart();
      EventLogger.actionEvent({
        action: 'aadhaarGetStarted',
        pageName: 'KycLandingPage',
        status: get().AADHAAR_EKYC_WEB,
      });
      set({ isLoading: true });
      const isHere = isStillHere();
      try {
        const { Link } = await KycAPI.generateSession();
        if (isHere()) openSession('AADHAAR_EKYC_WEB', Link, 'AadharWebView');
      } catch (error) {
        if (isHere()) fail(navigation, error);
      }
    },

    async getDigiLockerLink() {
      dropStart();
      set({ isLoading: true });
      const isHere = isStillHere();
      try {
        const { Link } = await KycAPI.getDigilockerLink();
        if (isHere()) openSession('DIGILOCKER', Link, 'DigilockerWebView');
      } catch {
        if (!isHere()) return;
        toast.show('Something Went Wrong! Try Again Later', 'short');
        set({ isLoading: false });
      }
    },

    DocReadyAndPermissionCheck(navigation) {
      dropStart();
      EventLogger.actionEvent({
        action: 'vkycGetStarted',
        pageName: 'KycLandingPage',
        status: get().VIDEO_KYC,
      });
      if (!kyc.checkForOutsideWorkingHours()) return openCallDetails(navigation);
      landingEvent('VIDEO_KYC', 'OUTSIDE_WORKING_HOURS');
      set({ VIDEO_KYC: 'OUTSIDE_WORKING_HOURS' });
    },

    async getAgents(navigation) {
      let answer: Awaited<ReturnType<typeof KycAPI.getAgent>> = { status: 'AGENTS_TIMEOUT', areBusy: false };
      try {
        const isApproved = await isCallApproved();
        if (!navigation.isFocused()) return;
        if (isApproved) return navigation.navigate('StatusScreen');
        kyc.createVkycClosingUrls();
        answer = await KycAPI.getAgent();
      } catch (error) {
        if (isSessionExpired(error)) return;
        // The error needs no message, because the KYC page shows that no agent is available.
        consumeKycError({ error });
      }
      // Ignores the response if the applicant has left the page, because an agent is requested again on return.
      if (!navigation.isFocused()) return;
      if ('navToScreen' in answer) return navigation.navigate(answer.navToScreen, answer.navObj);
      if ('Link' in answer) openSession('VIDEO_KYC', answer.Link, 'VkycWebView');
      else {
        set({ VIDEO_KYC: answer.status, isLoading: false });
        landingEvent('VIDEO_KYC', answer.status);
      }
      navigation.navigate('KycLandingPage');
    },

    async handleWebViewClosing(navigation, end) {
      const { session } = get();
      if (!session) return;
      set({ session: null });
      // Deletes `Link`, because this one-time URL gives access to the applicant's session.
      kyc.setData({ Link: null });
      if (session === 'VIDEO_KYC') {
        if (end === 'timeout') set({ VIDEO_KYC: 'AGENTS_TIMEOUT' });
        else if (end === 'permission') set({ lacksPermission: true });
        else await get().setActiveMode(navigation);
        return;
      }
      if (typeof end === 'string') return;
      set({ isLoading: true });
      const isHere = isStillHere();
      try {
        const status =
          session === 'AADHAAR_EKYC_WEB'
            ? (await KycAPI.getAadharWebStatus(outcomeIn(end.address))).status
            : await takeDocument();
        if (status === 'SUCCESS' || status === 'ALREADY_COMPLETED')
          return await goOnAfter(navigation, session, isHere);
        set({ isLoading: false, [session]: status });
        if (status === 'AADHAR_NOT_LINKED' && isHere())
          navigation.navigate('OfferRewind', getOfferRewindNav('AADHAAR_NOT_LINKED'));
      } catch (error) {
        // The backend may have accepted the verification even though the request failed. The KYC method is therefore
        // shown as pending, and the applicant can check its status on the KYC page.
        consumeKycError({ error, showMessage: true });
        set({ isLoading: false, [session]: 'PENDING' });
      }
    },

    showOtherWays(isShown) {
      dropStart();
      set({ showAltenateKycModal: isShown });
    },

    async optForAlternateKyc(navigation, way) {
      set({ showAltenateKycModal: false, isLoading: true });
      const isHere = isStillHere();
      try {
        if (way === 'ckyc') await KycAPI.optForCkyc();
        if (!isHere()) return;
        navigation.navigate(way === 'ckyc' ? 'CkycStatus' : SCREEN_LIST.PHYSICAL_KYC.inHub);
        set({ isLoading: false });
      } catch (error) {
        if (isHere()) fail(navigation, error);
      }
    },

    documentNeededNavigation: openCallDetails,
    closePrompts: () => set({ askAlternateEmail: false, lacksPermission: false }),
  };
});

/** Downloads the Aadhaar from the documents that the applicant has shared in DigiLocker. */
async function takeDocument(): Promise<DigilockerStatus> {
  const documents = await KycAPI.getAvailableDocumentList();
  if ('status' in documents) return documents.status;
  return documents.success ? (await KycAPI.downloadDocument()).status : 'MISSING_DOCUMENT';
}
