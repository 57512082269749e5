/*
 * Shows a question in a box that opens to reveal its answer as a bulleted list. Each box keeps its
 * own open state, so several can be open at once and opening one doesn't close another.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextList } from '../../../ui/boxes/TextList';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ExpandableDropDownProps {
  text: string;
  /**
   * Paragraphs of the answer. Each one gets its own bullet.
   */
  expandedTextData: readonly string[];
}

/** Shows a frequently asked question. The answer is hidden until the customer presses the question. */
export function ExpandableDropDown({ text, expandedTextData }: ExpandableDropDownProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Puts each paragraph into the shape that `TextList` takes, with a small dot as its logo. `as
  // const` keeps the type of 'logo' from widening to `string`.
  const notes = expandedTextData.map((note) => ({
    text: note,
    logoType: 'logo' as const,
    logoData: { logo: () => <View style={styles.dot} /> },
  }));
  // The whole box is the button, so a press on the open answer closes it too. The expanded state
  // is passed on as well, since the arrow alone tells a screen reader nothing.
  return (
    <Touchable onPress={() => setIsOpen(!isOpen)} state={{ expanded: isOpen }} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.bar} />
        <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
          {text}
        </VynText>
        <Icon
          name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          size={20}
          color={THEME.waitlist_blue}
        />
      </View>
      {isOpen && (
        <>
          <DashedLine style={styles.line} />
          <TextList data={[{ backgroundColor: THEME.bg_white, comps: notes }]} extraStyles={styles.notes} />
        </>
      )}
    </Touchable>
  );
}

/**
 * `PANEL_STYLE` comes last in `card`, so its values would win over the width and padding before it
 * if it had the same keys.
 */
const styles = StyleSheet.create({
  card: { width: '90%', padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  bar: { width: 3, height: 20, borderRadius: 2, backgroundColor: THEME.waitlist_blue },
  text: { flex: 1, lineHeight: 20 },
  line: { marginVertical: DIMENSIONS.SPACING.sm },
  notes: { width: '100%', marginVertical: 0, paddingVertical: 0 },
  dot: { width: 6, height: 6, marginTop: 6, borderRadius: 3, backgroundColor: THEME.waitlist_blue },
});
