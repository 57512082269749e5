/*
 * Shows a date of birth as a field that opens a date picker when tapped. The component itself only
 * remembers whether the picker is open. The date belongs to the parent, which passes it as `dob`
 * and must store the new one that it gets through `setValue`. Cancelling closes the picker without
 * reporting anything.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate, parseDate } from '../../core/helpers/dates';
import { Touchable } from '../buttons/Touchable';
import { Skeleton } from '../placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { DatePicker } from './DatePicker';
import type { SetValue } from './FieldRecord';
import { ErrorLine, FormCard, fieldGround } from './FormCard';

interface BasicDobSelectorProps {
  /** Date of birth: year, month and day, separated by "/" or "-". */
  dob: string;
  /** Called with the chosen date in the format "YYYY-MM-DD". */
  setValue: SetValue<string>;
  /**
   * The error line depends on this prop alone: `errMsg` without `isError` shows nothing.
   */
  isError?: boolean;
  errMsg?: string | null;
  /**
   * True to show a placeholder instead of the date. The field can't be tapped meanwhile.
   */
  loading?: boolean;
  latest?: Date;
  labelColor?: string;
}

/**
 * Used for reading `dob` as well as for reporting the chosen date. Slashes become hyphens before
 * parsing, so "1992/01/31" is read as "1992-01-31".
 */
const WRITTEN = 'YYYY-MM-DD';
/**
 * `Date` counts months from 0, so this is 1 January 1900 in local time.
 */
const earliest = new Date(1900, 0, 1);
/** Latest date that can be chosen if `latest` isn't set. */
const usualLatest = new Date(2020, 1, 28);
/**
 * Date at which the picker starts if `dob` can't be parsed.
 */
const usualStart = new Date(1992, 0, 1);

export function BasicDobSelector({
  dob,
  setValue,
  isError,
  errMsg,
  loading = false,
  latest = usualLatest,
  labelColor = THEME.waitlist_blue,
}: BasicDobSelectorProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FormCard style={styles.card}>
      <VynText fontStyle="medium" textAlign="left" color={labelColor}>
        Date Of Birth
      </VynText>
      <Touchable
        label={`Date Of Birth, ${dob}`}
        disabled={loading}
        pressedOpacity={0.5}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        {loading ? (
          <Skeleton style={styles.loading} />
        ) : (
          <VynText fontStyle="medium" size="s" textAlign="left">
            {dob.replaceAll('/', ' / ')}
          </VynText>
        )}
      </Touchable>
      {isError && <ErrorLine text={errMsg ?? ''} />}
      <DatePicker
        earliest={earliest}
        latest={latest}
        isVisible={isOpen}
        title="Select Date Of Birth"
        start={parseDate(dob.replaceAll('/', '-'), WRITTEN) ?? usualStart}
        onChoose={(date) => {
          // The picker stays visible as long as `isOpen` is true, so choosing a date has to reset
          // it too.
          setIsOpen(false);
          setValue(formatDate(date, WRITTEN), 'dob');
        }}
        onCancel={() => setIsOpen(false)}
      />
    </FormCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.s, marginVertical: '2%' },
  field: { ...fieldGround, height: 50, justifyContent: 'center', paddingHorizontal: '3%', borderRadius: 10 },
  loading: { height: 16, width: '50%' },
});
