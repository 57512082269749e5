import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createMonths, type OrderMonth } from '../../../shared/orders/getOrderList';
import { Touchable } from '../../../ui/buttons/Touchable';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface MonthModalProps {
  isVisible: boolean;
  close: () => void;
  /** Month whose purchases the list shows. Undefined if the list shows all months. */
  month: OrderMonth | undefined;
  /** Called with the selected month, or without a month to show all purchases again. */
  onApply: (month?: OrderMonth) => void;
}

/** Sheet that filters the purchases by month. The customer must press "Apply Filter" to change the list. */
export function MonthModal({ isVisible, close, month, onApply }: MonthModalProps) {
  const [months] = useState(createMonths);
  const [draft, setDraft] = useState<{ chosen: OrderMonth; before: OrderMonth | undefined }>();
  // Uses the month that the customer has selected in this sheet, unless the filter of the list has changed since then.
  const chosen = draft && draft.before === month ? draft.chosen : month;
  const apply = (next?: OrderMonth) => {
    close();
    setDraft(undefined);
    onApply(next);
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} label="Choose Month">
      <DrawerMarker />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Choose Month
      </VynText>
      <View style={styles.months}>
        {months.map((each) => {
          const isChosen = each.api === chosen?.api;
          return (
            <Touchable
              key={each.api}
              role="radio"
              state={{ checked: isChosen }}
              onPress={isChosen ? undefined : () => setDraft({ chosen: each, before: month })}
              style={[styles.month, isChosen && styles.chosen]}
            >
              <VynText
                size={isChosen ? 's' : 'xs'}
                fontStyle={isChosen ? 'bold' : 'normal'}
                color={isChosen ? 'primary' : 'black'}
              >
                {each.displayMonth}
              </VynText>
            </Touchable>
          );
        })}
      </View>
      <View style={styles.buttons}>
        <VynButton
          text="Apply Filter"
          type={chosen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={() => apply(chosen)}
        />
        <VynButton text="Clear Filter" {...tinted} onPress={() => apply()} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  months: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
    marginVertical: DIMENSIONS.SPACING.l,
  },
  month: {
    flexGrow: 1,
    flexBasis: '30%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: THEME.borderColor,
  },
  chosen: { borderWidth: 1.5, borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  buttons: { gap: DIMENSIONS.SPACING.sm },
});
