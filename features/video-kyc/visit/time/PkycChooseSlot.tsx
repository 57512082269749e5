import { useState } from 'react';
import { useReturnToApp } from '../../../../core/helpers/useReturnToApp';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { logVisitPage } from '../logVisitPage';
import { Subheader } from '../Subheader';
import { saveVisitStep } from '../saveVisitStep';
import { VisitPage } from '../VisitPage';
import { VkycAppointmentState } from '../VkycAppointmentState';
import { SlotButtons } from './SlotButtons';
import { dateSlots, getTimeSlot, timeSlots } from './visitTimes';

/** When the agent shall come. */
export default function PkycChooseSlot() {
  const navigation = useNavigation();
  const hasStepBefore = useParams('PkycChooseSlot')?.pkycBack === true;
  const [days, setDays] = useState(dateSlots);
  const [dateSelected, setDateSelected] = useState<string | null>(null);
  const [slotSelected, setSlotSelected] = useState<number | null>(null);
  const [isSaving, setIsSaving] = useState(false);

  useFocusEffect(() => logVisitPage('PkycChooseSlot'));
  // Whoever comes back tomorrow finds other days.
  useReturnToApp(() => {
    const now = dateSlots();
    setDays(now);
    setDateSelected((date) => (now.some(({ value }) => value === date) ? date : null));
  });

  /** What the company says after an answer was lost. */
  const isBookedAlready = async () => {
    const day = days.find(({ value }) => value === dateSelected);
    const summary = await VkycAppointmentState.readAgain().catch(() => null);
    return summary?.timeSlot === `${day?.label}, ${getTimeSlot(slotSelected ?? undefined)}`;
  };
  const saveVisitSlot = async () => {
    setIsSaving(true);
    let isUnanswered = false;
    const answer = await saveVisitStep({
      url: API_URLS.pkycSaveVisitSlot,
      body: {
        scheduleRequest: {
          schedule: { dateSelected, slotSelected },
          attemptToReschedule: GLOBAL_DATA.reschedulePkycAttempt[0],
        },
      },
      success: 201,
      onUnanswered: () => {
        isUnanswered = true;
      },
      funcName: 'saveVisitSlot',
      fileName: 'PkycChooseSlot',
    });
    const isBooked = answer !== null || (isUnanswered && (await isBookedAlready()));
    setIsSaving(false);
    if (isBooked && navigation.isFocused())
      navigation.navigate('PkycAppointmentSummary', { pkycBack: false });
  };

  return (
    <VisitPage
      title="Choose day and time"
      step={3}
      isLoading={isSaving}
      onBack={hasStepBefore ? () => navigation.navigate('PkycLocationConfirm') : undefined}
      button={{
        text: 'Confirm',
        isReady: dateSelected !== null && slotSelected !== null,
        onPress: saveVisitSlot,
      }}
    >
      <Subheader text="On which day shall the agent come?" />
      <SlotButtons label="Day" slots={days} chosen={dateSelected} onChoose={setDateSelected} width="32%" />
      <Subheader text="At what time?" />
      <SlotButtons
        label="Time"
        slots={timeSlots}
        chosen={slotSelected}
        onChoose={setSlotSelected}
        width="48.5%"
      />
    </VisitPage>
  );
}
