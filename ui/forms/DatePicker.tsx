/*
 * Asks for one date in either of two ways, which differ in how the answer comes back. The dialog
 * is opened by an effect when `isVisible` becomes true, and answers once through a promise. The
 * sheet keeps the turned date in its own state until the customer confirms it. `isVisible` belongs
 * to the parent, which must set it to false after either callback before it can ask again.
 */
import { useEffect, useRef, useState } from 'react';
import { type DateRange, datePicker } from '../../platform/datePicker';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { Drawer } from '../sheets/Drawer';
import { DrawerMarker } from '../sheets/DrawerMarker';
import { DIMENSIONS } from '../theme/THEME';
import { HeaderText } from '../VynText';

interface DatePickerProps extends DateRange {
  isVisible: boolean;
  title: string;
  /** Date that is selected when the picker opens. */
  start: Date;
  onChoose: (date: Date) => void;
  onCancel: () => void;
}

/** Lets the customer choose a date in the system's date dialog, or in a sheet on platforms without this dialog. */
export function DatePicker(props: DatePickerProps) {
  return datePicker.hasDialog() ? <DateDialog {...props} /> : <DateSheet {...props} />;
}

function DateDialog(props: DatePickerProps) {
  const { isVisible } = props;
  // Holds the newest props, so that the effect can depend on `isVisible` alone and the answer
  // still reaches the current callbacks. If the effect depended on the props, a render with a new
  // `onChoose` would ask again.
  const latest = useRef(props);
  latest.current = props;
  useEffect(() => {
    if (!isVisible) return undefined;
    // Becomes true when the picker is hidden or unmounted, so that a late answer calls neither
    // callback.
    let isGone = false;
    datePicker.ask(latest.current).then((date) => {
      if (isGone) return;
      if (date) latest.current.onChoose(date);
      else latest.current.onCancel();
    });
    return () => {
      isGone = true;
    };
  }, [isVisible]);
  return null;
}

function DateSheet({ isVisible, title, start, earliest, latest, onChoose, onCancel }: DatePickerProps) {
  // Null until the wheel is turned. Confirming an untouched wheel therefore chooses `start`, and
  // the reset in `onHidden` makes the next opening begin at `start` again.
  const [chosen, setChosen] = useState<Date | null>(null);
  return (
    <Drawer isVisible={isVisible} closeModal={onCancel} label={title} onHidden={() => setChosen(null)}>
      <DrawerMarker />
      <HeaderText style={{ marginBottom: DIMENSIONS.SPACING.r }}>{title}</HeaderText>
      <datePicker.Wheel value={chosen ?? start} earliest={earliest} latest={latest} onChange={setChosen} />
      <VynButton
        text="Confirm"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => onChoose(chosen ?? start)}
      />
    </Drawer>
  );
}
