/*
 * Asks whether the ticket's problem was solved and offers two thumbs as the answer. The component
 * keeps no state: a press reports the rating to the parent, and the new `selected` value changes
 * the question and the highlighted thumb.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export type Rating = 'up' | 'down';

/**
 * `as const` keeps the ratings as the literals "up" and "down", so they fit `Rating` and form the
 * icon names `thumb-up` and `thumb-down`.
 */
const thumbs = [
  { rating: 'up', label: 'Yes, this helped' },
  { rating: 'down', label: 'No, this didn’t help' },
] as const;

interface ThumbsUpDownButtonProps {
  /**
   * While this is undefined, neither thumb is checked and the question is shown.
   */
  selected: Rating | undefined;
  /**
   * Also called when the thumb that is already selected is pressed, so the parent decides what a
   * repeated press means.
   */
  onPress: (rating: Rating) => void;
}

export const ThumbsUpDownButton = ({ selected, onPress }: ThumbsUpDownButtonProps) => (
  <View style={styles.row}>
    <VynText textAlign="left" style={styles.question}>
      {selected === 'down'
        ? 'Please reply, and we’ll check your problem again.'
        : 'Did we solve your problem?'}
    </VynText>
    {thumbs.map(({ rating, label }) => (
      <Touchable
        key={rating}
        label={label}
        role="radio"
        state={{ checked: rating === selected }}
        onPress={() => onPress(rating)}
        style={[styles.thumb, rating === selected && styles.selected]}
      >
        <Icon
          name={`thumb-${rating}`}
          size={20}
          color={rating === selected ? THEME.text_white : THEME.waitlist_blue}
        />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    marginBottom: DIMENSIONS.SPACING.l,
    padding: DIMENSIONS.SPACING.sm,
    ...PANEL_STYLE,
  },
  question: { flex: 1 },
  thumb: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  selected: { backgroundColor: THEME.waitlist_blue },
});
