/*
 * Draws a header that opens and closes the list below it. The open state belongs to the parent,
 * which has to flip isOpen in onPress. Closing unmounts the children, so any state they hold is
 * lost and they start afresh when the section is opened again.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { TurningArrow } from '../../../ui/icons/TurningArrow';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PreviousSectionProps {
  isOpen: boolean;
  onPress: () => void;
  /** Previous statements. They are only rendered while the section is open. */
  children: ReactNode;
}

export const PreviousSection = ({ isOpen, onPress, children }: PreviousSectionProps) => (
  <>
    <Touchable state={{ expanded: isOpen }} onPress={onPress} style={styles.header}>
      <VynText size="s" fontStyle="bold" textAlign="left" style={styles.title}>
        {`${isOpen ? 'Hide' : 'Show'} Previous Statements`}
      </VynText>
      <TurningArrow isOpen={isOpen} />
    </Touchable>
    {isOpen && children}
  </>
);

/**
 * The fixed container width with alignSelf lines the header up with the statement cards, which use
 * the same two values.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 44,
  },
  title: { flex: 1 },
});
