/*
 * Renders one row of the timeline: a colored disc with an icon, and a box that unfolds the events
 * of the step. The status determines the colors, and the code of the step determines the icon and
 * whether the booked time is shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { AgentAssignedSubStates } from './AgentAssignedSubStates';
import { lookOf } from './lookOf';
import { StepIcon } from './StepIcon';
import { bookedTime, type TrackingStep } from './tracking';

/** Shows a step of the agent's visit. The applicant can press the step to see its events. */
export function TrackPKYCStatus({ item }: { item: TrackingStep }) {
  // Each row has its own state, so several steps can be open at once. A row stays open after a
  // refetch as long as its index and code, which form its key in the list, stay the same.
  const [isOpen, setIsOpen] = useState(false);
  const { titleCode, title, status, subCategories } = item;
  // A step without events has nothing to unfold. It gets no arrow and isn't announced as a button.
  const canOpen = subCategories.length > 0;
  // A done step colors only the circle, and its box stays white. A pending step colors the box
  // too. A rejected step gets the neutral gray.
  const look = lookOf(status);
  // False for the other steps and "" if the day is unknown. The conditional below turns both into
  // null. Otherwise, this is a text such as "06 Mar, 12PM - 4PM".
  const when = titleCode === 'PICK_SCH' && bookedTime(item, 'DD MMM');
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.disc}>
          <View style={[styles.circle, { backgroundColor: look.fill, borderColor: look.ring }]}>
            <StepIcon
              titleCode={titleCode}
              color={status === 'don' ? THEME.state_success : THEME.text_gray}
            />
          </View>
        </View>
        <Touchable
          disabled={!canOpen}
          role={canOpen ? 'button' : 'none'}
          state={canOpen ? { expanded: isOpen } : undefined}
          onPress={() => setIsOpen(!isOpen)}
          style={[styles.box, status === 'pen' && { backgroundColor: look.fill }]}
        >
          <View style={styles.texts}>
            <VynText fontStyle="bold" textAlign="left">
              {title}
            </VynText>
            {when ? (
              <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
                {when}
              </VynText>
            ) : null}
          </View>
          {canOpen && <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} />}
        </Touchable>
      </View>
      {isOpen &&
        subCategories.map((sub, index) => (
          <AgentAssignedSubStates
            // The index makes the key unique, because an event can occur twice. New events are only added at the end.
            key={`${index} ${sub.titleCode}`}
            item={sub}
            isFirst={index === 0}
            isLast={index === subCategories.length - 1}
          />
        ))}
    </View>
  );
}

/**
 * The disc is 46 + 2 × 4 = 54 wide, so its center is at 27. The dashed line in TrackPKYCDetails
 * has the same left offset and would no longer run through the discs if these sizes changed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  disc: { padding: 4, borderRadius: 28, backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  circle: {
    width: 46,
    height: 46,
    borderWidth: 1,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
