/*
 * Shows the notes of a bill in a sheet that scrolls once the list is taller than half the screen.
 * The parent can render it before the summary has loaded, because an empty list keeps the sheet
 * hidden.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Sheet with notes about the bill. The sheet opens automatically if there are any notes. */
export function TipModal({ notes }: { notes: readonly string[] }) {
  // Starts as true, so the sheet opens as soon as notes arrive, even long after mounting. Once
  // closed it stays closed while mounted: a refresh that brings other notes doesn't open it again.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Drawer
      isVisible={isOpen && notes.length > 0}
      closeModal={() => setIsOpen(false)}
      propagateSwipe
      label="Notes"
    >
      <DrawerMarker />
      <RoundIcon name="info" />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.notes}>
        {notes.map((note) => (
          <VynText key={note} textAlign="left" style={styles.note}>
            <VynText fontStyle="bold">Note:</VynText>
            {` ${note}`}
          </VynText>
        ))}
      </ScrollView>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, maxHeight: SCREEN_HEIGHT * 0.5, marginTop: DIMENSIONS.SPACING.r },
  notes: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  note: { lineHeight: 20 },
});
