/*
 * Shows a card that either asks for a payment date or displays the date already promised, with
 * broken promises listed below. The data comes from the shared `promisesToPay` query, and the
 * number of days until the next bill decides whether the card appears at all. Choosing a date and
 * pressing the button calls `postPTP`, which refetches that query. The container then renders
 * again and swaps the selector for the promised date, so no result is passed back by hand.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { dayFromToday, dayInIndia, daysLeftFromCurrentDate, formatDate } from '../../../core/helpers/dates';
import { type DayRecord, dateOf } from '../../../core/helpers/dayRecords';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useTask } from '../../../core/navigation/useTask';
import { outlined, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ButtonsSelector } from '../../../ui/forms/ButtonsSelector';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { postPTP, promisesToPay } from './ptp';

/**
 * Converts the timestamp with `dayInIndia`, as `postPTP` does when it looks for a saved promise,
 * so the date shown is the date compared there.
 */
const written = (promised: number) => formatDate(dayInIndia(promised), 'DD MMM,YYYY');

/** Lets a customer with an overdue bill promise a payment date, or shows the promised date. */
export function PTPContainer({ nextBillDay }: { nextBillDay: DayRecord | undefined }) {
  // A failed fetch counts as no data, so the card disappears instead of offering dates based on an
  // unknown state.
  const promise = promisesToPay.useData(({ data, hasFailed }) => (hasFailed ? undefined : data));
  // A missing bill day falls back to today. That leaves 0 days, so the card stays hidden and
  // nothing is requested.
  const daysToBill = daysLeftFromCurrentDate(dateOf(nextBillDay) ?? dayInIndia());
  const isAsked = daysToBill > 0;
  // Promises may have been cached since the login, and one may have been broken in the meantime.
  // Revalidating when the card opens picks that up.
  useEffect(() => {
    if (isAsked) promisesToPay.revalidate();
  }, [isAsked]);
  // Must stay below the hooks, because React needs the same hooks in the same order on each
  // render. `PTPStatus` is null if the entries for pending or broken promises are missing.
  if (!isAsked || !promise?.PTPStatus) return null;

  // A null `nextPTPDate` means that no promise is pending, so a date can be chosen. The choice
  // ends at the limit or at the bill day, whichever comes first: with a limit of 5 and 3 days to
  // the bill, 3 dates are offered.
  const { nextPTPDate, brokenPTPDates, maxPTPLimit } = promise;
  return (
    <View style={styles.card}>
      {nextPTPDate === null ? (
        <PTPnotSelectedContainer days={Math.min(maxPTPLimit, daysToBill)} />
      ) : (
        <PTPselectedDate ptpDate={nextPTPDate} />
      )}
      {brokenPTPDates.length > 0 && <PTPBrokenDates brokenPTPDates={brokenPTPDates} />}
    </View>
  );
}

function PTPnotSelectedContainer({ days }: { days: number }) {
  // Starts at tomorrow, so today can't be promised. With `days` = 3, the options are 1, 2 and 3
  // days ahead, as timestamps that can be compared with `===`.
  const options = Array.from({ length: days }, (_, index) => dayFromToday(index + 1).getTime());
  // Undefined until the customer presses a date. Tomorrow is then preselected, and also if a later
  // render no longer offers the chosen timestamp.
  const [chosen, setChosen] = useState<number>();
  // Stores the selected date instead of the number of days, because "tomorrow" means a different date after midnight.
  const day = options.find((option) => option === chosen) ?? dayFromToday(1).getTime();
  const { isBusy, run } = useTask();
  const promise = () =>
    run(async () => {
      // Index 0 is tomorrow, so the third option gives 3. `day` and `options` come from the same
      // render, so the date sent is the one that was highlighted.
      const daysAhead = options.indexOf(day) + 1;
      EventLogger.actionEvent({ pageName: 'PTPContainer', action: 'PromiseToPay', days: daysAhead });
      try {
        // Success needs no state change here, because the refetch inside `postPTP` updates the
        // container.
        await postPTP(new Date(day));
      } catch (error) {
        // A refused promise leaves the selector open for another try. An expired session isn't
        // reported as an error.
        if (!isSessionExpired(error))
          sendErrorToFirebase(`Error in postPTP ${error}`, 'Something went wrong');
      }
    });
  return (
    <>
      <VynText fontStyle="bold" textAlign="left">
        When can you pay?
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
        Choose the date by which you’ll pay your bill.
      </VynText>
      <ButtonsSelector
        options={options}
        selectedValue={day}
        nameOf={(option) => formatDate(new Date(option), 'DD\nMMM')}
        onSelectValue={setChosen}
      />
      <VynButton
        type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        {...outlined}
        text="I’ll pay by this date"
        width="100%"
        onPress={promise}
      />
    </>
  );
}

function PTPselectedDate({ ptpDate }: { ptpDate: number }) {
  const days = daysLeftFromCurrentDate(ptpDate);
  // 3 gives "3 days left" and 1 gives "Due Tomorrow". Values below 1 give "Due Today".
  const left = days > 1 ? `${days} days left` : days === 1 ? 'Due Tomorrow' : 'Due Today';
  return (
    <>
      <VynText size="xxs" fontStyle="semiBold" color={palette.blue} style={styles.badge}>
        {left}
      </VynText>
      <VynText fontStyle="bold" textAlign="left" style={styles.text}>
        {`You have selected ${written(ptpDate)} for your bill payment`}
      </VynText>
      <VynText size="xxs" fontStyle="semiBold" color={THEME.text_gray} textAlign="left" style={styles.text}>
        Kindly pay by the selected date to avoid any further impact on bureau score.
      </VynText>
    </>
  );
}

/**
 * Numbers the dates from 1 in the order in which the backend lists them. The timestamps serve as
 * React keys, so they must be distinct.
 */
const PTPBrokenDates = ({ brokenPTPDates }: { brokenPTPDates: readonly number[] }) => (
  <View style={styles.broken}>
    <VynText size="xxs" textAlign="left" style={styles.text}>
      <VynText size="xxs" fontStyle="bold">
        Kindly Note:
      </VynText>
      {" You've previously missed paying your dues by the following agreed date/s."}
    </VynText>
    {brokenPTPDates.map((date, index) => (
      <VynText key={date} size="xxs" fontStyle="bold" color={THEME.bg_brick_red} textAlign="left">
        {`${index + 1}.  ${written(date)}`}
      </VynText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  text: { lineHeight: 20 },
  badge: {
    alignSelf: 'flex-end',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
    backgroundColor: palette.blueTint,
  },
  broken: {
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.repaymentCard,
  },
});
