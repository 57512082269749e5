/*
 * Shows a membership plan as a row with its title and a date, and a status tag at the top edge.
 * The status selects both the label and the timestamp, and the date text disappears if no valid
 * day results. A press reports the position of the card in the carousel rather than the plan
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate, shortMonthOf } from '../../../../core/helpers/dates';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { shortenText } from '../../../bills/shortenText';
import { getTagText, PlanStatus } from '../../../subscriptions/PlanStatus';
import type { CardProps } from '../CardProps';

/**
 * Either form that the `Date` constructor accepts: a date string or a number of milliseconds.
 */
type Time = string | number;

interface ActivatedPlan {
  metaData?: { title?: string };
  enrollmentStatus?: { status?: string; startTimestamp?: Time; endTimestamp?: Time };
}

/** Formats a date as "Mar 07,2025". Returns "" if the date is invalid. */
function dayOf(time: Time | undefined): string {
  // `?? Number.NaN` makes a missing time an invalid date. In particular, a null from the backend
  // would otherwise count as 0 and show a day around the start of 1970.
  const date = new Date(time ?? Number.NaN);
  if (Number.isNaN(date.getTime())) return '';
  return `${shortMonthOf(date)} ${formatDate(date, 'DD,YYYY')}`;
}

/**
 * Returns the label and the day separately, so that the card can leave out the label too if the
 * day is empty. An active plan with an invalid end date gives "Valid till " and "", and nothing is
 * shown. Statuses other than these two have no date, and neither has a plan without
 * `enrollmentStatus`, thanks to the default.
 */
function validityOf({ status, startTimestamp, endTimestamp }: ActivatedPlan['enrollmentStatus'] = {}) {
  if (status === PlanStatus.ACTIVATED) return ['Valid till ', dayOf(endTimestamp)];
  if (status === PlanStatus.UPCOMING) return ['Starts on ', dayOf(startTimestamp)];
  return ['', ''];
}

/** Shows one of the customer's membership plans, and until when it is valid. */
export function ActivatedPlansCard({ data, index, pressAction }: CardProps<ActivatedPlan, [index: number]>) {
  const { metaData, enrollmentStatus } = data;
  const [label, day] = validityOf(enrollmentStatus);
  return (
    <Touchable onPress={() => pressAction?.(index)} style={styles.card}>
      <View style={styles.tag}>
        <VynText size="xxxs" fontStyle="semiBold" color="success">
          {getTagText(enrollmentStatus?.status)}
        </VynText>
      </View>
      <VynText size="s" fontStyle="bold" textAlign="left" style={styles.title}>
        {shortenText(metaData?.title, 20, 15)}
      </VynText>
      {day !== '' && (
        <VynText size="xxxs" fontStyle="semiBold" color="inactive">
          {label + day}
        </VynText>
      )}
    </Touchable>
  );
}

/**
 * The tag is positioned absolutely, so it takes no width from the row. The title's `flex: 1` fills
 * the remaining space and pushes the date to the right.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.85,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.xl,
    paddingBottom: DIMENSIONS.SPACING.r,
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: THEME.text_blue,
    backgroundColor: THEME.bg_blue_tint,
    ...SHADOW.level_1,
  },
  tag: {
    position: 'absolute',
    top: 0,
    right: DIMENSIONS.SPACING.l,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: THEME.bg_good,
  },
  title: { flex: 1 },
});
