import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../../../core/helpers/dates';
import { DashedLine } from '../../../../ui/DashedLine';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { subLookOf } from './lookOf';
import { bookedTime, type SubState } from './tracking';

interface AgentAssignedSubStatesProps {
  item: SubState;
  isFirst: boolean;
  isLast: boolean;
}

/** Shows an event in the timeline of the visit, such as a new booking. */
export function AgentAssignedSubStates({ item, isFirst, isLast }: AgentAssignedSubStatesProps) {
  const { titleCode, title, message, status, eventTime } = item;
  const { fill, ring } = subLookOf(status);
  const isBooking = titleCode === 'PICK_SCH' || titleCode === 'PICK_RESCH';
  const when = isBooking && bookedTime(item, 'DD MMMM');
  return (
    <View style={styles.row}>
      {isFirst && <DashedLine style={styles.branch} />}
      <View style={styles.column}>
        <View style={[styles.dot, { backgroundColor: fill, borderColor: ring }]} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        {title ? (
          <VynText textAlign="left">
            {title}
            {when ? ' at ' : ''}
            {when ? <VynText color="#0093f7">{when}</VynText> : null}
          </VynText>
        ) : null}
        {message ? (
          <VynText size="xxs" textAlign="left">
            {message}
          </VynText>
        ) : null}
        {eventTime && (
          <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
            {formatDate(eventTime, 'DD MMM hh:mm A')}
          </VynText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.sm,
    marginLeft: 66,
    paddingTop: DIMENSIONS.SPACING.sm,
  },
  /** Dashed line that connects the event's dot to the vertical line of the timeline. */
  branch: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.sm + 7,
    left: -39,
    width: 39,
    borderColor: '#a6b1c0',
  },
  column: { alignItems: 'center' },
  dot: { width: 15, height: 15, borderWidth: 2, borderRadius: 7.5 },
  // The view is twice as wide as its border. Otherwise, iPhones would draw a solid line instead of a dashed line.
  line: {
    flex: 1,
    width: 2,
    marginRight: -1,
    marginTop: DIMENSIONS.SPACING.xs,
    marginBottom: -DIMENSIONS.SPACING.s,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#a6b1c0',
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
