/*
 * Lets the customer pick a trip's arrival and departure date, while the dates themselves stay with
 * the parent. Tapping a field stores its name in `open`, which decides the one picker that is
 * visible. A picked day goes through `arriveOn` or `leaveOn`, and the resulting dates go to
 * `onChange`.
 */
import { useState } from 'react';
import { formatDate, localDay } from '../../../core/helpers/dates';
import { toast } from '../../../platform/toast';
import { DatePicker } from '../../../ui/forms/DatePicker';
import { TripField } from './TripField';
import { arriveOn, leaveOn, type TripDates } from './tripDates';

interface DateFieldsProps {
  place: string;
  dates: TripDates;
  onChange: (dates: TripDates) => void;
}

export function DateFields({ place, dates, onChange }: DateFieldsProps) {
  const [open, setOpen] = useState<'arrival' | 'departure'>();
  const today = new Date();
  // Falls back to today while no arrival is chosen, so the departure picker has a lower limit in
  // that case too.
  const arrival = dates.startDate ? localDay(dates.startDate) : today;
  const close = () => setOpen(undefined);
  // `onChange` also runs after a refusal, because the dates can still have changed. With
  // 2026-03-10 to 2026-03-15, picking arrival 2026-03-16 keeps the 10th but clears the departure.
  // The format matters too: the rules compare dates as strings, which works only with year, month
  // and day in this order.
  const apply = (change: typeof arriveOn) => (picked: Date) => {
    close();
    const { dates: changed, refusal } = change(formatDate(picked, 'YYYY-MM-DD'), dates);
    if (refusal) toast.show(refusal, 'long');
    onChange(changed);
  };
  return (
    <>
      <TripField
        label="Arrival Date*"
        icon="calendar-today"
        value={dates.startDate}
        onPress={() => setOpen('arrival')}
      />
      <TripField
        label="Departure Date*"
        icon="calendar-today"
        value={dates.endDate}
        onPress={() => setOpen('departure')}
      />
      <DatePicker
        isVisible={open === 'arrival'}
        title={`When will you arrive in ${place}?`}
        start={arrival}
        earliest={today}
        onChoose={apply(arriveOn)}
        onCancel={close}
      />
      <DatePicker
        isVisible={open === 'departure'}
        title={`When will you leave from ${place}?`}
        start={arrival}
        earliest={arrival}
        onChoose={apply(leaveOn)}
        onCancel={close}
      />
    </>
  );
}
