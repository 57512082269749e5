/*
 * Shows the first few items of a list, with a button that switches between the short and the full
 * list. The caller draws the items through `children`.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface ShowAllProps<Item> {
  items: readonly Item[];
  /** Number of items that are visible before the customer presses "Show All". */
  first: number;
  children: (shown: readonly Item[]) => ReactNode;
}

/**
 * With 7 items and `first` = 4, `children` gets 4 items, then all 7 after a press. With 4 items or
 * fewer there is nothing to reveal, so the button is left out.
 */
export function ShowAll<Item>({ items, first, children }: ShowAllProps<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.column}>
      {children(isOpen ? items : items.slice(0, first))}
      {items.length > first && (
        <UnderlineButton
          text={isOpen ? 'Hide' : 'Show All'}
          onPress={() => setIsOpen(!isOpen)}
          btnStyle={styles.more}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: DIMENSIONS.SPACING.sm },
  more: { alignSelf: 'flex-end' },
});
