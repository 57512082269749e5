/*
 * Renders one row from the parent's list of plans and selected index, and keeps only the drawer's
 * visibility itself. A choice in the drawer goes to the parent through `select` and comes back as
 * a new `selected`, which updates the text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { instalmentText } from './instalmentText';
import { type Instalments, TenureModal } from './TenureModal';

/** Shows the selected EMI plan and a button to choose another tenure. */
export function EmiTenureList(instalments: Instalments) {
  const [isOpen, setIsOpen] = useState(false);
  // Undefined if the index has no plan, for example with an empty list; the row then shows only
  // the button.
  const chosen = instalments.options[instalments.selected];
  return (
    <View style={styles.row}>
      <VynText size="s" fontStyle="semiBold" textAlign="left" style={styles.text}>
        {chosen && instalmentText(chosen)}
      </VynText>
      <UnderlineButton text="Choose Tenure" fontStyle="semiBold" onPress={() => setIsOpen(true)} />
      <TenureModal {...instalments} isVisible={isOpen} close={() => setIsOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  text: { flexGrow: 1 },
});
