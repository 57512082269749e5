import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import type { Hours } from '../../../core/helpers/dates';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { analytics } from '../../../platform/analytics';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import type { VkycRecord } from '../../../shared/kyc-hub/KycApiServices';
import { isIn, kycConfig } from '../../../shared/kyc-hub/kycConfig';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { checkforTime } from './checkforTime';

const { statusObj, config, data: handOff } = VKYC_CONFIG;
/** Maximum number of retries after connection errors. The count starts again when the applicant returns to the app. */
const MAX_RETRIES = 5;
type Code = (typeof statusObj)[keyof typeof statusObj];

export type EntryStatus = 'initiate' | 'pending' | 'approved';
interface View {
  status: EntryStatus;
  timeSlot: Hours;
  /** True if the last video call failed because of the phone or its internet connection. */
  hasDeviceError?: boolean;
}

/** Statuses that `StartVideoKyc` shows itself. All other statuses open another page. */
const shownHere: Partial<Record<Code, Omit<View, 'timeSlot'>>> = {
  initiate: { status: 'initiate' },
  network_device_error: { status: 'initiate', hasDeviceError: true },
  pending: { status: 'pending' },
  approved: { status: 'approved' },
};

interface Known {
  code: Code;
  timeSlot: Hours;
  statusDesc?: string;
}

/**
 * Statuses for which `StartVideoKyc` opens another page, with the function that opens it. `StartVideoKyc` shows the
 * statuses in `shownHere` itself. All other statuses open the error page.
 */
const pages: Partial<Record<Code, (navigation: ScreenNavigation, known: Known) => void>> = {
  booked: (navigation, { timeSlot }) => navigation.navigate('AppointmentBooked', { timeSlot }),
  expired: (navigation, { timeSlot }) => navigation.navigate('AppointmentMissed', { timeSlot }),
  dropped: openDropped,
  dropped_reschedule: openDropped,
  rejected: (navigation) => navigation.navigate('KycFailed'),
  inCall: (navigation) => navigation.navigate('CallInProgress'),
  aadhar_required: (navigation) => navigation.navigate('StartAadharWebEkyc'),
  droped_at_prerequisite: (navigation, known) =>
    openSoftRejected(navigation, { ...known, statusDesc: undefined }),
  soft_rejected: openSoftRejected,
};

function openDropped(navigation: ScreenNavigation, { timeSlot }: Known): void {
  navigation.navigate('CallDropped', { timeSlot });
}

function openSoftRejected(navigation: ScreenNavigation, { code, timeSlot, statusDesc }: Known): void {
  navigation.navigate('kycSoftRejected', { rejectionStatus: code, timeSlot, statusDesc });
}

/** Fetches the status of the video KYC each time the page gets the focus. Some statuses open another page. */
export function useStartVideoKyc(navigation: ScreenNavigation) {
  /** Status that the page shows. Null while the status is loading. */
  const [view, setView] = useState<View | null>(null);
  const [retries, setRetries] = useState(0);
  const visit = useRef(0);
  const redirect = useRef<ReturnType<typeof setTimeout>>(undefined);

  /**
   * Fetches the status of the video KYC. If `keepsPage` is true, a failed request keeps the current status on the page
   * instead of opening the error page.
   */
  async function getStatuses({ keepsPage = false } = {}): Promise<void> {
    const asked = ++visit.current;
    const mostTries = keepsPage ? 1 : undefined;
    analytics.event('Onboarding_Status', { page: 'StartVideoKyc' });
    try {
      const holidays = fetchWithRetry(KycAPI.checkIfHoliday, mostTries);
      // `holidays` is awaited later. Without this line, a failed request could cause an unhandled rejection before
      // that.
      holidays.catch(() => {});
      const call = await fetchWithRetry(KycAPI.getVkycStatus, mostTries);
      if (call.navToScreen) {
        if (asked === visit.current) navigation.navigate(call.navToScreen);
        return;
      }
      const { holiday } = await holidays;
      if (asked === visit.current) dispatch(call, holiday);
    } catch (error) {
      if (isSessionExpired(error) || asked !== visit.current) return;
      sendErrorToFirebase(`Error in getStatuses in StartVideoKyc, ${error}`);
      if (!keepsPage) navigation.navigate('ErrorScreen');
    }
  }

  function dispatch(call: VkycRecord, isHoliday: boolean): void {
    const code = statusObj[call.status];
    const timeSlot = { startTime: call.startTime, endTime: call.endTime };
    EventLogger.pageEvent({ pageName: 'StartVideoKyc', status: code, holiday: isHoliday });
    Object.assign(handOff, { status: code, isHoliday });
    if (isIn(kycConfig.SHOULD_RESCHEDULE_APPOINTMENT, call.status)) handOff.isReschedule = true;

    const shown = shownHere[code];
    if (!shown) {
      const openPage = pages[code] ?? (() => navigation.navigate('ErrorScreen'));
      const statusDesc = call.statusDesc ?? call.rejectReason ?? undefined;
      openPage(navigation, { code, timeSlot, statusDesc });
      return;
    }
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setView({ ...shown, timeSlot });
    if (code === 'initiate') checkforTime(navigation, timeSlot);
    if (code === 'approved')
      redirect.current = setTimeout(() => navigation.navigate('StatusScreen'), config.REDIRECT_DELAY);
  }

  useFocusEffect(() => {
    getStatuses();
    return () => {
      visit.current++;
      clearTimeout(redirect.current);
    };
  });
  // If the page asks the applicant to wait for the bank or for a better connection, fetches the status again when they
  // return to the app. If this request fails, the page stays as it is.
  useOnForeground(() => {
    if (!navigation.isFocused() || !(view?.status === 'pending' || view?.hasDeviceError)) return;
    setRetries(0);
    getStatuses({ keepsPage: true });
  });

  return {
    view,
    checkStatus() {
      setView(null);
      getStatuses();
    },
    canRetry: retries < MAX_RETRIES,
    retryAfterDeviceError() {
      // A status request may still be running. Ignores the response to this request, because the response would show
      // the error again.
      visit.current++;
      setRetries(retries + 1);
      setView((now) => now && { ...now, hasDeviceError: false });
    },
    startCall() {
      if (!view) return;
      setView(null);
      checkforTime(navigation, view.timeSlot, true);
    },
    scheduleCall() {
      setView(null);
      EventLogger.actionEvent({ action: 'ScheduleVideoCall', pageName: 'StartVideoKyc' });
      navigation.navigate('CallSchedule');
    },
  };
}
