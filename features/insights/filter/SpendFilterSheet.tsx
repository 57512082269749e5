/*
 * Lets the customer edit a draft of the spend filter and commit it in one step. Opening copies the
 * applied filter into `edited`, which makes the drawer visible, and the chips change only that
 * draft. "Apply" turns the draft into the applied filter and refetches the spends if the month or
 * the members differ. Closing the drawer drops the draft.
 */
import { StyleSheet, View } from 'react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { familyList } from '../../../shared/family/familyList';
import { monthsToShow } from '../../../shared/transactions/createMonthlyHistory';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { kinds } from '../spends/kindOf';
import { MemberChips } from './MemberChips';
import { membersToChoose } from './members';
import { OptionChips } from './OptionChips';
import { useSpendFilter } from './useSpendFilter';

const types = kinds.map((kind) => ({ title: kind, value: kind }));

/**
 * Sheet that filters the spends by month and family member. The list of transactions can also be filtered by kind, such
 * as refunds. The customer must press "Apply" to change the filter.
 */
export function SpendFilterSheet({ isForList }: { isForList: boolean }) {
  // `edit` changes nothing while `edited` is undefined, so a late press can't reopen a closed
  // sheet.
  const { applied, edited, edit, close, handleSelectMemberFilter, handleApplyFilter } = useSpendFilter();
  // Called for its subscription, not its result: `membersToChoose` reads the list through
  // `getData`, which isn't a hook and wouldn't render the sheet again when the list arrives.
  familyList.useData();
  const members = membersToChoose();
  // The index is the number of months back, so three months get the values 0, 1 and 2. Pressing
  // the selected month again sends null, which is ignored below because a month must stay
  // selected.
  const months = Array.from({ length: monthsToShow() }, (_, back) => ({
    title: monthBack(back).title,
    value: back,
  }));
  // Falls back to the applied filter while the sheet is closed, so the chips have a selection to
  // show even without a draft.
  const shown = edited ?? applied;
  return (
    <Drawer isVisible={edited !== undefined} closeModal={close} propagateSwipe label="Filter">
      <DrawerMarker />
      <SheetScroll
        footer={
          <View style={styles.footer}>
            <VynButton text="Apply" onPress={handleApplyFilter} />
          </View>
        }
      >
        <View style={styles.groups}>
          {members.length > 0 && (
            <MemberChips
              members={members}
              chosen={shown.members}
              onPress={handleSelectMemberFilter}
              onAll={() => edit({ members: [] })}
            />
          )}
          <OptionChips
            title="Choose month"
            options={months}
            chosen={shown.back}
            onChoose={(back) => back !== null && edit({ back })}
          />
          {isForList && (
            <OptionChips
              title="Payment type"
              options={types}
              chosen={shown.paymentType}
              onChoose={(type) => edit({ paymentType: type ?? undefined })}
            />
          )}
        </View>
      </SheetScroll>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  groups: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  footer: { width: DIMENSIONS.CONTAINER_WIDTH, marginTop: DIMENSIONS.SPACING.l },
});
