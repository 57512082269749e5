/*
 * Lets the customer pick a number with two step buttons or with preset chips, and hands it back
 * when the sheet closes. The page owns the confirmed number, while the sheet keeps a draft of its
 * own. Steps and chips go through the same range check, which either updates the draft or shows an
 * error. Once the sheet is hidden, the draft is dropped, so the next opening starts from the
 * page's number again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Chip } from '../../../ui/forms/Chip';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CountSheetProps {
  isVisible: boolean;
  title: string;
  question: string;
  /**
   * Number that the sheet shows when it opens. It is also handed back if the customer changes
   * nothing.
   */
  count: number;
  /**
   * Called with the chosen number when the sheet closes, even if the customer swipes the sheet down or presses the back
   * button.
   */
  onClose: (count: number) => void;
  /**
   * Highest number allowed, itself included. The lowest is fixed at 1.
   */
  most: number;
  /** Error messages: `tooFew` for numbers below 1, `tooMany` for numbers above `most`. */
  tooFew: string;
  tooMany: string;
  presets?: readonly { text: string; count: number }[];
}

/**
 * Sheet in which the customer chooses a number. The page only gets the number when the sheet closes, because the page
 * sends a request to the backend for each new number.
 */
export function CountSheet(props: CountSheetProps) {
  const { isVisible, title, question, count, onClose, most, tooFew, tooMany, presets = [] } = props;
  // Undefined until the customer makes a valid choice. Until then, the sheet follows `count`, even
  // if the page changes it.
  const [changed, setChanged] = useState<number>();
  const [error, setError] = useState('');
  const shown = changed ?? count;
  // Shared by the Confirm button and the drawer, so swiping the sheet down confirms the number as
  // well. There is no way to cancel.
  const close = () => onClose(shown);
  // Keeps the last valid number if `next` is out of range. With `most` at 10 and 10 shown, "+"
  // asks for 11: `tooMany` appears and the number stays 10. A "-" then chooses 9 and clears the
  // error. Nothing is clamped, so a preset above `most` is refused too.
  const choose = (next: number) => {
    setError(next < 1 ? tooFew : next > most ? tooMany : '');
    if (next >= 1 && next <= most) setChanged(next);
  };
  // Runs when the drawer is hidden and not in `close`, so the number doesn't jump while the sheet
  // is still visible. Without it, an old draft would hide a new `count`, and an old error would
  // still be there at the next opening.
  const forget = () => {
    setChanged(undefined);
    setError('');
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} onHidden={forget} label={title}>
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        <View style={styles.row}>
          <VynText textAlign="left" style={styles.question}>
            {question}
          </VynText>
          <Step icon="remove" label="Decrease by 1" onPress={() => choose(shown - 1)} />
          <AnnouncedText size="m" fontStyle="bold" style={styles.count}>
            {shown}
          </AnnouncedText>
          <Step icon="add" label="Increase by 1" onPress={() => choose(shown + 1)} />
        </View>
        {presets.length > 0 && (
          <View style={styles.chips}>
            {presets.map((preset) => (
              <Chip
                key={preset.count}
                role="radio"
                title={preset.text}
                isSelected={preset.count === shown}
                onPress={() => choose(preset.count)}
              />
            ))}
          </View>
        )}
        {error !== '' && (
          <AnnouncedText size="xxs" color="error">
            {error}
          </AnnouncedText>
        )}
        <VynButton text="Confirm" onPress={close} />
      </View>
    </Drawer>
  );
}

/**
 * The button only contains an icon, so `label` is what describes it in words.
 */
const Step = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Touchable label={label} onPress={onPress} style={styles.step}>
    <Icon name={icon} size={20} color={THEME.text_blue} />
  </Touchable>
);

/**
 * `count` has a minimum width so that the step buttons don't move when the number goes from 9 to
 * 10. The radius of half the touch size makes the step buttons round.
 */
const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.r,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  question: { flex: 1, lineHeight: 21 },
  count: { minWidth: 32 },
  step: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MIN_TOUCH_SIZE / 2,
    backgroundColor: THEME.bg_blue_tint,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
});
