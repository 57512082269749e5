/*
 * Reads the booked appointment whenever the page gains focus, the app returns to the foreground or
 * the countdown ends. `handleAppointment` turns the answer into a `BookedCall` and either shows it
 * or moves on to the page for missed calls. `TimerComponent` draws the matching button or
 * countdown and asks for a new read at the end. Because reads can overlap, each takes a number
 * from `visit`, and only the latest may change the page.
 */
import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { isUnanswered } from '../../../core/errors/isUnanswered';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { bookedCallOf } from '../../../shared/kyc-hub/bookedCall';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import type { Appointment } from '../../../shared/kyc-hub/KycApiServices';
import type { BookedCall } from '../../../shared/kyc-hub/KycData';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { BasicFullScreenLoader } from '../../../ui/BasicFullScreenLoader';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { logCallPage } from '../start/logCallPage';
import { TimerComponent } from './TimerComponent';

const pageName = 'AppointmentBooked';

/** Shows the time of the booked video call. The applicant can start the call from here when it is time. */
export default function AppointmentBooked() {
  const navigation = useNavigation();
  const timeSlot = useParams(pageName)?.timeSlot;
  // Never holds a call whose status is 'after', since `handleAppointment` navigates away instead
  // of storing it.
  const [call, setCall] = useState<BookedCall | 'loading' | 'unknown'>('loading');
  // A ref, because it is only a fallback for failed reads and changing it needn't draw the page
  // again.
  const lastRead = useRef<Appointment>(undefined);
  const visit = useRef(0);

  async function getAppointmentStatus(): Promise<void> {
    // If a second read starts while the first is under way, they hold 1 and 2 and `visit.current`
    // is 2, so the first one's answer is dropped whenever it arrives.
    const asked = ++visit.current;
    try {
      const appointment = await KycAPI.getAppointmentBooked();
      if (asked === visit.current) handleAppointment(appointment);
    } catch (error) {
      // An expired session and an outdated read are neither logged nor shown; the page keeps what
      // it has.
      if (isSessionExpired(error) || asked !== visit.current) return;
      EventLogger.errorLog({ error, funcName: 'getAppointmentStatus', fileName: pageName });
      // No answer, or an error with an HTTP status, counts as a failed request and says nothing
      // about the booking. Any other error is taken to mean that an answer came without an
      // appointment.
      const hasFailed = isUnanswered(error) || httpStatusOf(error) !== undefined;
      // The response contains no appointment, for example because the bank has cancelled the call.
      if (!hasFailed) lastRead.current = undefined;
      // After a failed request, uses the last known appointment to check if the call can start now.
      if (lastRead.current) handleAppointment(lastRead.current);
      else setCall('unknown');
    }
  }
  function handleAppointment(appointment: Appointment): void {
    const booked = bookedCallOf(appointment);
    // The raw appointment is kept rather than `booked`, so that a later fallback works out the
    // status again instead of repeating an old one.
    lastRead.current = appointment;
    if (booked.status === 'after')
      navigation.navigate('AppointmentMissed', timeSlot ? { timeSlot } : undefined);
    else setCall(booked);
  }

  useFocusEffect(() => {
    logCallPage(pageName);
    getAppointmentStatus();
    return () => {
      // Leaving the page outdates the read under way, so its answer can't navigate or change state
      // from behind another page.
      visit.current++;
    };
  });
  useOnForeground(() => {
    // The page can stay mounted beneath another one, where a return to the app must not trigger a
    // read that might navigate.
    if (navigation.isFocused()) getAppointmentStatus();
  });

  if (call === 'loading') return <BasicFullScreenLoader />;
  if (call === 'unknown')
    return (
      <ApplicationStoppedPage
        picture={<KycIllustration subject="call" mark="clock" />}
        title="Your video call"
        paragraphs={['We couldn’t load the time of your video call. Please try again.']}
      >
        <VynButton
          text="Try again"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          // Opens the start page of the video call, which checks whether the call is still booked.
          onPress={() => navigation.navigate('StartVideoKyc')}
        />
      </ApplicationStoppedPage>
    );
  // 'after' never gets this far, so any status other than 'between' means the call is still to
  // come.
  const hasBegun = call.status === 'between';
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="call" mark="check" />}
      title={hasBegun ? 'It’s time for your video call' : 'Your video call is booked'}
      paragraphs={[
        call.text ?? '',
        hasBegun
          ? 'Keep your original PAN card, a pen and paper ready.'
          : 'Keep your original PAN card, a pen and paper ready. Open this app at the time of your video call.',
      ]}
    >
      <TimerComponent call={call} onTimerEnds={getAppointmentStatus} />
    </ApplicationStoppedPage>
  );
}
