import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type FilterOption, getTransactionFilterUiConfig } from './historyFilters';
import { type TransactionFilter, useTransactionList } from './useTransactionList';

/** Narrows the history down. What is chosen counts once it is applied. */
export function TransactionFilterModal() {
  const { showFilterModal, changeState, resetFilters, getFreshTransactionList } = useTransactionList();
  const [options] = useState(getTransactionFilterUiConfig);
  const close = () => changeState({ showFilterModal: false });
  const apply = () => {
    close();
    getFreshTransactionList();
  };
  const reset = () => {
    resetFilters();
    apply();
  };
  return (
    <Drawer
      isVisible={showFilterModal}
      closeModal={close}
      onBack={() => {}}
      propagateSwipe
      label="Filter transactions"
    >
      <DrawerMarker />
      <SheetScroll
        foot={
          <View style={styles.buttons}>
            <VynButton
              text="Reset"
              type={VynButtonTypes.SECONDARY_ACTIVE}
              width={VynButtonWidthSize.SMALL}
              onPress={reset}
            />
            <VynButton
              text="Apply"
              type={VynButtonTypes.ACTIVE}
              width={VynButtonWidthSize.SMALL}
              onPress={apply}
            />
          </View>
        }
      >
        <View style={styles.groups}>
          <FilterOptionGroup title="Month" stateId="MONTH" data={options.lastSixMonths} />
          <FilterOptionGroup
            title="Account Type"
            stateId="ACCOUNT_TYPE"
            data={options.accountTypeOptionsData}
          />
          <FilterOptionGroup title="Status" stateId="STATUS" data={options.paymentStatus} />
        </View>
      </SheetScroll>
    </Drawer>
  );
}

interface FilterOptionGroupProps {
  title: string;
  stateId: keyof TransactionFilter;
  data: readonly FilterOption[];
}

function FilterOptionGroup({ title, stateId, data }: FilterOptionGroupProps) {
  const { transactionFilter, changeState } = useTransactionList();
  const chosen = transactionFilter[stateId];
  return (
    <View style={styles.group}>
      <VynText size="s" fontStyle="semiBold" textAlign="left">
        {title}
      </VynText>
      <View style={styles.chips}>
        {data.map(({ title: text, value, icon }) => {
          const isChosen = value === chosen;
          const choose = () =>
            changeState({ transactionFilter: { ...transactionFilter, [stateId]: isChosen ? null : value } });
          return (
            <Touchable
              key={text}
              role="checkbox"
              state={{ checked: isChosen }}
              onPress={choose}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              {icon}
              <VynText
                fontStyle={isChosen ? 'bold' : 'semiBold'}
                color={isChosen ? 'primary' : THEME.text_gray}
              >
                {text}
              </VynText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  group: { gap: DIMENSIONS.SPACING.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
  chip: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: 18,
    backgroundColor: THEME.featured_card_bg,
  },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: '#eef5fc' },
  buttons: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: DIMENSIONS.SPACING.l,
  },
});
