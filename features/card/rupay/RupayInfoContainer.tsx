/*
 * Shows a heading that opens and closes a numbered list. A tap flips `isOpen`, which mounts the
 * list, and the list's layout event then calls `onUnfold`, so the parent can react once the new
 * height is known. Closing removes the list and reports nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UpiInfoContainer } from '../../../ui/boxes/UpiInfoContainer';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { InfoBadge } from '../../../ui/icons/InfoBadge';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The numbers on the screen follow this order: the first entry starts with "1. Virtual Card: ".
 * The titles are also the React keys, so they must be unique.
 */
const points = [
  {
    title: 'Virtual Card',
    text: 'The RuPay card will be a virtual card provided in addition to your existing Visa/Mastercard Quorvel.',
  },
  {
    title: 'Single billing',
    text: 'Your expenses on the RuPay card will be included in your existing Quorvel bill.',
  },
  {
    title: 'No separate limit',
    text: 'Your overall Quorvel credit limit remains the same and will be shared between the Visa/Mastercard and RuPay as per your usage.',
  },
];

/**
 * List of facts about the RuPay card, which the customer can expand. `onUnfold` is called when the expanded list has
 * its final height.
 */
export function RupayInfoContainer({ onUnfold }: { onUnfold: () => void }) {
  // The list exists only while this is true, so each opening mounts it again and causes a new
  // layout event. React Native also sends that event if the layout changes while the list is open,
  // for example because the text wraps differently. `onUnfold` must therefore tolerate more than
  // one call per opening.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <UpiInfoContainer color="#e4edff">
      <Touchable
        onPress={() => setIsOpen(!isOpen)}
        state={{ expanded: isOpen }}
        hitSlop={hitSlopFor(HEADING_HEIGHT)}
        style={styles.heading}
      >
        <InfoBadge size={20} />
        <VynText size="xxs" fontStyle="semiBold" textAlign="left" style={styles.title}>
          Important points to note about the RuPay card
        </VynText>
        <View style={isOpen && styles.turned}>
          <Icon name="chevron-right" size={16} />
        </View>
      </Touchable>
      {isOpen && (
        <View onLayout={onUnfold} style={styles.points}>
          {points.map(({ title, text }, index) => (
            <VynText key={title} size="xxs" textAlign="left" style={styles.point}>
              {`${index + 1}.`}
              <VynText size="xxs" fontStyle="semiBold">{` ${title}: `}</VynText>
              {text}
            </VynText>
          ))}
        </View>
      )}
    </UpiInfoContainer>
  );
}

/**
 * Used for both the minimum height and the `hitSlop` of the heading, so the touch area stays in
 * step with the height. The component may read it although it's declared further down, because
 * rendering starts only after the module has loaded.
 */
const HEADING_HEIGHT = 24;

/**
 * The chevron points to the right while the list is closed, and the rotation by 90 degrees makes
 * it point down while the list is open.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    minHeight: HEADING_HEIGHT,
  },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '90deg' }] },
  points: {
    gap: DIMENSIONS.SPACING.sm,
    marginTop: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.r,
    borderTopWidth: 1,
    borderTopColor: '#e4edff',
  },
  point: { lineHeight: 18 },
});
