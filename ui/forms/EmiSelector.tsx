/*
 * Draws one option of a single-choice list as a card whose look and behavior follow from `state`.
 * The component stores nothing: a tap only calls `onSelect`, and the parent must then pass new
 * states to this option and to the one that was selected before.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { ItemSeparator } from '../ItemSeparator';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { CheckBox } from './CheckBox';

/**
 * Each value equals its key, so `OptionState`, which is made from the keys, is also the type of
 * the values.
 */
export const optionListState = {
  LOCKED: 'LOCKED',
  SELECTED: 'SELECTED',
  NOT_SELECTED: 'NOT_SELECTED',
  HIDDEN: 'HIDDEN',
} as const;
export type OptionState = keyof typeof optionListState;

/**
 * Because of `memo`, a render of the parent reaches an option only if one of these props is a
 * different value or object. An inline `onSelect` or new JSX in `children` counts as different.
 */
interface EmiSelectorProps {
  header?: string;
  subHeader?: string;
  /**
   * `HIDDEN` if omitted, so an option without a state renders nothing.
   */
  state?: OptionState;
  /**
   * Not called for a locked option, whose row is disabled. A tap on the selected option does call
   * it again.
   */
  onSelect?: () => void;
  /** Content to show while the option is selected. */
  children?: ReactNode;
}

/** Shows one option of a list, such as a payment method. Selecting the option expands `children`. */
export const EmiSelector = memo(function EmiSelector({
  header = '',
  subHeader = '',
  state = optionListState.HIDDEN,
  onSelect,
  children,
}: EmiSelectorProps) {
  // Returning early is possible because this component calls no hooks. A hook added later must go
  // above this line.
  if (state === optionListState.HIDDEN) return null;
  const isSelected = state === optionListState.SELECTED;
  const isLocked = state === optionListState.LOCKED;

  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <Touchable
        role="radio"
        label={[header, subHeader].filter(Boolean).join(', ')}
        state={{ checked: isSelected }}
        disabled={isLocked}
        onPress={onSelect}
        style={styles.row}
      >
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left">
            {header}
          </VynText>
          {subHeader ? (
            <>
              <ItemSeparator height={DIMENSIONS.SPACING.xxs} />
              <VynText size="xxs" textAlign="left">
                {subHeader}
              </VynText>
            </>
          ) : null}
        </View>
        {isLocked ? (
          <Icon name="lock" size={26} color={THEME.text_black} />
        ) : (
          <CheckBox isChecked={isSelected} hasBorder={!isSelected} />
        )}
      </Touchable>
      {isSelected && children ? <View style={styles.content}>{children}</View> : null}
    </View>
  );
});

/**
 * The suffix `33` is the alpha part of a hex color: 0x33 is 51, and 51 / 255 gives 20% opacity. It
 * needs `THEME.waitlist_blue` to be a hex color with six digits.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_less_prone,
  },
  selected: { backgroundColor: `${THEME.waitlist_blue}33` },
  // The padding is in the row instead of the card, so that taps near the edge of the card also select the option.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.l,
  },
  texts: { flex: 1 },
  content: { paddingHorizontal: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.l },
});
