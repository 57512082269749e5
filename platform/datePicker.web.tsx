/*
 * Shows the browser's date field as the wheel. There is no dialog here, so `hasDialog` returns
 * false and `ask` resolves to null at once.
 */
import type { DatePicker } from './datePicker';

/** Formats a date in the phone's time zone: "1994-08-14". */
const textOf = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part, place) => String(part).padStart(place ? 2 : 4, '0'))
    .join('-');

export const datePicker: DatePicker = {
  hasDialog: () => false,
  ask: async () => null,
  Wheel: ({ value, earliest, latest, onChange }) => (
    <input
      type="date"
      aria-label="Date"
      defaultValue={textOf(value)}
      min={textOf(earliest)}
      max={latest && textOf(latest)}
      onChange={({ currentTarget }) => {
        // `valueAsDate` is midnight UTC of the chosen day. West of Greenwich, that moment still
        // belongs to the previous day, so 1994-08-14 would turn into 13 August without the
        // conversion from UTC parts to a local date.
        const { valueAsDate: date, validity } = currentTarget;
        // An emptied field gives null, and a date outside `min` and `max` is invalid. Neither
        // reaches `onChange`.
        if (date && validity.valid)
          onChange(new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()));
      }}
      style={{ width: '100%', boxSizing: 'border-box', padding: 14, font: 'inherit', fontSize: 18 }}
    />
  ),
};
