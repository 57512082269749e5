/*
 * Draws the sheet with the filter of the UPI history: one group of chips each for month, account
 * type and status. The sheet has no props, because its visibility and the chosen values live in
 * the `useTransactionList` store, which the history page shares. Pressing a chip updates
 * `transactionFilter` there, and the two buttons then request a fresh list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { OptionChips } from '../filter/OptionChips';
import { type FilterOption, getTransactionFilterUiConfig } from './historyFilters';
import { type TransactionFilter, useTransactionList } from './useTransactionList';

/** Sheet that filters the UPI payments. The customer must press "Apply" to change the filter. */
export function TransactionFilterModal() {
  const { showFilterModal, changeState, resetFilters, getFreshTransactionList } = useTransactionList();
  // The function itself is passed, not its result, so the options are built once when the sheet
  // mounts and stay the same in later renders.
  const [options] = useState(getTransactionFilterUiConfig);
  const close = () => changeState({ showFilterModal: false });
  // Passes no filter on, because the chips have already written the choices to the store. The
  // sheet closes without waiting for the new list.
  const apply = () => {
    close();
    getFreshTransactionList();
  };
  // The filter must be cleared before `apply` requests the list, or the request would start with
  // the old choices. The customer doesn't have to press "Apply" afterwards.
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
        footer={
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
  /**
   * Field of the filter that this group reads and writes. `keyof` makes a misspelled field a type
   * error.
   */
  stateId: keyof TransactionFilter;
  data: readonly FilterOption[];
}

/**
 * Hands `changeState` a complete filter, copied from the current one with a single field replaced.
 * This way, a chosen `MONTH` survives when the customer then chooses a `STATUS`.
 */
function FilterOptionGroup({ title, stateId, data }: FilterOptionGroupProps) {
  const { transactionFilter, changeState } = useTransactionList();
  return (
    <OptionChips
      title={title}
      options={data}
      chosen={transactionFilter[stateId]}
      onChoose={(value) => changeState({ transactionFilter: { ...transactionFilter, [stateId]: value } })}
    />
  );
}

const styles = StyleSheet.create({
  groups: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  buttons: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: DIMENSIONS.SPACING.l,
  },
});
