/*
 * Keeps its own open or closed state and starts closed, so callers can't control it from outside.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { TurningArrow } from '../../../ui/icons/TurningArrow';
import { DIMENSIONS } from '../../../ui/theme/THEME';

/** Shows a line that expands or collapses the content below it when pressed. */
export function Folded({ line, children }: { line: ReactNode; children: ReactNode }) {
  // While this is false, the children aren't mounted. Any state inside them is therefore lost on
  // collapsing and starts afresh on the next opening.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Touchable state={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)} style={styles.line}>
        <View style={styles.fill}>{line}</View>
        <TurningArrow isOpen={isOpen} />
      </Touchable>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm, minHeight: 48 },
  fill: { flex: 1 },
});
