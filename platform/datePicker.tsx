import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ComponentType } from 'react';
import { os } from './os';

export interface DateRange {
  earliest: Date;
  /** Latest date that the customer can choose. Undefined if there is no limit. */
  latest?: Date;
}

export interface DateWheelProps extends DateRange {
  value: Date;
  onChange: (date: Date) => void;
}

export interface DatePicker {
  /** Opens Android's date dialog. Returns null if the customer closes the dialog without a choice. */
  ask(question: DateRange & { title: string; start: Date }): Promise<Date | null>;
  /** Returns true if the system has a date dialog. Otherwise the app shows `Wheel` in a bottom sheet. */
  hasDialog(): boolean;
  Wheel: ComponentType<DateWheelProps>;
}

export const datePicker: DatePicker = {
  hasDialog: () => os.name === 'android',
  ask: ({ title, start, earliest, latest }) =>
    new Promise((resolve) =>
      DateTimePickerAndroid.open({
        title,
        mode: 'date',
        value: start,
        minimumDate: earliest,
        maximumDate: latest,
        onValueChange: (_, date) => resolve(date),
        onDismiss: () => resolve(null),
      }),
    ),
  Wheel: ({ value, earliest, latest, onChange }) => (
    <DateTimePicker
      mode="date"
      display="spinner"
      value={value}
      minimumDate={earliest}
      maximumDate={latest}
      onValueChange={(_, date) => onChange(date)}
    />
  ),
};
