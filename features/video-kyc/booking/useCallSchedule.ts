import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { getFormattedMoment } from '../../../core/helpers/dates';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { sendNewest } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { setActiveMode } from '../../../shared/kyc-hub/kycRouting';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { formatTimeList, type Slot } from './formatTimeList';

const getTheAvailableTimeSlots = (date: string) =>
  new APIService(API_URLS.availableSlots, {
    queryParams: { date, language: 'english' },
    validator: (answer) => formatTimeList(date, answer),
  }).sendRequest();

/** Books the video call. If the applicant already has an appointment, the new one replaces it. */
const scheduleAppointment = (appointmentDate: string, { selection, slotId }: Slot) =>
  new APIService(VKYC_CONFIG.data.isReschedule ? API_URLS.scheduleVkyc : API_URLS.bookVkyc, {
    method: 'POST',
    body: { appointmentDate, appointmentTime: selection, slotId },
    validator: () => true,
  }).sendRequest();

async function findBooking(appointmentDate: string, { selection }: Slot): Promise<true | undefined> {
  const call = await KycAPI.getVkycStatus();
  if (call.navToScreen || call.status !== 'APPOINTMENT_BOOKED') return undefined;
  const booked = getFormattedMoment(await KycAPI.getAppointmentBooked()).getTime();
  const wanted = getFormattedMoment({ appointmentDate, appointmentTime: selection }).getTime();
  return booked === wanted || undefined;
}

function showError(error: unknown, funcName: string): void {
  if (isSessionExpired(error)) return;
  sendErrorToFirebase(`Error in ${funcName} in CallSchedule, ${error}`);
  const hasAnswer = httpStatusOf(error) !== undefined;
  toast.show(hasAnswer ? 'Something went wrong! Please try again later.' : 'Error in Service', 'long');
}

/** Loads the available days and time slots, and books a video call for the slot that the applicant chooses. */
export function useCallSchedule(navigation: ScreenNavigation) {
  const [availableDates, setAvailableDates] = useState<string[]>([]);
  const [selectedDate, setSelectedDate] = useState('');
  const [timeSlots, setTimeSlots] = useState<Slot[] | 'loading' | 'unknown'>('loading');
  const [selectedSlot, setSelectedSlot] = useState<Slot>();
  /**
   * Time slot that is being booked. `selectedSlot` may change during the request, because the applicant can still turn
   * the wheel with the time slots.
   */
  const [booking, setBooking] = useState<Slot | null>(null);
  const { isBusy, run } = useTask();
  const asked = useRef('');

  async function chooseDate(date: string): Promise<void> {
    asked.current = date;
    setSelectedDate(date);
    setTimeSlots('loading');
    setSelectedSlot(undefined);
    // Ignores the response if the applicant has chosen another day in the meantime.
    const isWanted = () => asked.current === date;
    try {
      const slots = await getTheAvailableTimeSlots(date);
      if (!isWanted()) return;
      setTimeSlots(slots);
      setSelectedSlot(slots[0]);
    } catch (error) {
      if (!isWanted()) return;
      showError(error, 'getTheAvailableTimeSlots');
      setTimeSlots('unknown');
    }
  }

  useEffect(() => {
    let isOpen = true;
    const leave = () =>
      navigation.whenFocused(() => {
        // Selects the video call first, because `KycLandingPage` shows the KYC method that was selected last.
        setActiveMode('VIDEO_KYC', { calledFrom: 'CallSchedule' });
        navigation.navigate('KycLandingPage');
      });
    KycAPI.availableDates()
      .then((dates) => {
        if (!isOpen) return;
        setAvailableDates(dates);
        if (dates.length > 0) return chooseDate(dates[0]);
        toast.show('Error in Service', 'long');
        leave();
      })
      .catch((error) => {
        if (!isOpen || isSessionExpired(error)) return;
        showError(error, 'getTheAvailableDates');
        leave();
      });
    return () => {
      isOpen = false;
      asked.current = '';
    };
  }, [navigation]);

  /**
   * Shows why the booking was refused. If another applicant has taken the time slot, loads the slots that are still
   * free.
   */
  async function showRefusal(error: unknown, { selection }: Slot): Promise<void> {
    const free = isSessionExpired(error)
      ? undefined
      : await getTheAvailableTimeSlots(selectedDate).catch(() => undefined);
    if (!free || free.some((slot) => slot.selection === selection))
      return showError(error, 'scheduleAppointment');
    toast.show('Someone else has just booked this time. Please choose another time.', 'long');
    setTimeSlots(free);
    setSelectedSlot(free[0]);
  }

  /** Books the selected time slot. If the response is lost, asks the backend whether the call is booked. */
  const book = () =>
    run(async () => {
      if (!selectedSlot) return;
      setBooking(selectedSlot);
      const sent = await sendNewest({
        id: 'video call',
        send: () => scheduleAppointment(selectedDate, selectedSlot),
        find: () => findBooking(selectedDate, selectedSlot),
        texts: {
          made: 'Your video call is booked',
          notMade: 'We couldn’t book your video call. Please try again.',
        },
      });
      if (sent.is === 'refused') await showRefusal(sent.error, selectedSlot);
      setBooking(null);
      if (sent.is === 'made') return () => navigation.navigate('StatusScreen');
    });

  return {
    availableDates,
    selectedDate,
    chooseDate,
    timeSlots,
    selectedSlot: booking ?? selectedSlot,
    setSelectedSlot,
    isConfirmLoading: isBusy,
    book,
  };
}
