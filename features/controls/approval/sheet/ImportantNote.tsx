/*
 * Draws a tinted box with a fixed title and one bulleted line for each note.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * The text of a note is also its React key, so the list must not contain the same note twice.
 */
export function ImportantNote({ noteList }: { noteList: readonly string[] }) {
  // Without notes, the title would stand alone in the box.
  if (noteList.length === 0) return null;
  return (
    <View style={styles.box}>
      <VynText size="xxs" fontStyle="bold" textAlign="left">
        Important Things to Note
      </VynText>
      {noteList.map((note) => (
        <VynText key={note} size="xxs" color={THEME.text_body_main} textAlign="left">
          {`• ${note}`}
        </VynText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_yellow_info,
  },
});
