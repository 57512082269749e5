import { useState } from 'react';
import { useOnForeground } from '../../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { useTask } from '../../../../core/navigation/useTask';
import { logVisitPage } from '../logVisitPage';
import { Subheader } from '../Subheader';
import { VisitPage } from '../VisitPage';
import { SlotButtons } from './SlotButtons';
import { saveVisitSlot } from './saveVisitSlot';
import { dateSlots, timeSlots } from './visitTimes';

export default function PkycChooseSlot() {
  const navigation = useNavigation();
  const hasStepBefore = useParams('PkycChooseSlot')?.pkycBack === true;
  const [days, setDays] = useState(dateSlots);
  const [dateSelected, setDateSelected] = useState<string | null>(null);
  const [slotSelected, setSlotSelected] = useState<number | null>(null);
  const { isBusy, run } = useTask();

  useFocusEffect(() => logVisitPage('PkycChooseSlot'));
  // Updates the days when the applicant returns to the app, because the date may have changed.
  useOnForeground(() => setDays(dateSlots()));
  /** Day that the applicant has chosen. Undefined if no day is chosen, or if the chosen day is no longer available. */
  const day = days.find(({ value }) => value === dateSelected);
  const confirm = () =>
    run(async () => {
      if (day && slotSelected !== null && (await saveVisitSlot(day, slotSelected)))
        return () => navigation.navigate('PkycAppointmentSummary', { pkycBack: false });
    });
  const goBack = () => {
    // Going back is blocked during the request, because the applicant wouldn't see its result.
    if (!isBusy) navigation.navigate('PkycLocationConfirm');
  };

  return (
    <VisitPage
      title="Choose day and time"
      step={3}
      isLoading={isBusy}
      onBack={hasStepBefore ? goBack : undefined}
      button={{ text: 'Confirm', isReady: day !== undefined && slotSelected !== null, onPress: confirm }}
    >
      <Subheader text="Which day should the agent visit?" />
      <SlotButtons label="Day" slots={days} chosen={dateSelected} onChoose={setDateSelected} width="32%" />
      <Subheader text="At what time should the agent visit?" />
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
