/*
 * Shows a searchable bank list with tiles for the top banks above the rows. The search hook turns
 * `bankList` into the rows shown, while the tiles come straight from `topBanks` and stay during a
 * search. Rows and tiles report a press through the same `onBankSelect`. The search field sits
 * outside the loading switch, so it stays mounted while banks load.
 */
import { memo, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Bank, TopBank } from '../../../shared/upi/bridge/banks';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SearchField } from '../../../ui/forms/SearchField';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BankLogo } from './BankLogo';
import { useBankSearch } from './useBankSearch';

interface UPIBankListProps {
  bankList: readonly Bank[];
  topBanks: readonly TopBank[];
  isBankLoading: boolean;
  onBankSelect: (bank: Bank | TopBank) => void;
  numberOfLoader?: number;
  header?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Used both for the row style and for the calculated positions, so the two can't drift apart.
 * Separators or a gap between rows would have to be added to the calculation too.
 */
const ROW_HEIGHT = 56;

/** Lists banks by name, with the well-known banks at the top. The customer can search for a name. */
export function UPIBankList({
  bankList,
  topBanks,
  isBankLoading,
  onBankSelect,
  numberOfLoader = 5,
  header,
  containerStyle,
}: UPIBankListProps) {
  const { searchedKey, onSearch, shown } = useBankSearch(bankList);
  // Measured height of the list header, which shifts every row. With a header of 200, row 10
  // starts at 200 + 56 * 10 = 760. The measuring view is rendered even without top banks, so the
  // value can return to 0 when they disappear.
  const [top, setTop] = useState(0);
  return (
    <View style={[styles.column, containerStyle]}>
      {header ? <ListHeader header={header} /> : null}
      <SearchField label="Search Banks" value={searchedKey} onChangeText={onSearch} />
      {isBankLoading ? (
        <View style={styles.loader}>
          <ListLoader noOfLoader={numberOfLoader} separatorHeight={25} loaderType="UPI_BANK_LIST" />
        </View>
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ iin }) => iin}
          renderItem={({ item }) => <UPIBank bank={item} onPress={onBankSelect} />}
          // Calculates the row positions, so that a fast scroll doesn't stop at the last rendered row.
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: top + ROW_HEIGHT * index, index })}
          initialNumToRender={12}
          ListHeaderComponent={
            <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.height)}>
              {topBanks.length > 0 && <TopBanks banks={topBanks} onPress={onBankSelect} />}
            </View>
          }
          ListEmptyComponent={<ListError header="No bank found with this name" description="" />}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      )}
    </View>
  );
}

/**
 * Memoized because typing or a new header height renders the list again. A row is skipped as long
 * as `bank` and `onPress` are the same references, so a caller that passes a new function on each
 * render loses this benefit.
 */
const UPIBank = memo(function UPIBank({ bank, onPress }: { bank: Bank; onPress: (bank: Bank) => void }) {
  return (
    <Touchable onPress={() => onPress(bank)} style={styles.bank}>
      <VynText fontStyle="medium" textAlign="left" numberOfLines={2}>
        {bank.name}
      </VynText>
    </Touchable>
  );
});

interface TopBanksProps {
  banks: readonly TopBank[];
  onPress: (bank: TopBank) => void;
}

/**
 * A tile has room for one short line, so a trailing " Bank" is cut: "Harbour Bank" becomes
 * "Harbour", while a name with "Bank" elsewhere stays whole. The "Other Banks" header closes this
 * block because the rows follow directly below it.
 */
const TopBanks = ({ banks, onPress }: TopBanksProps) => (
  <View style={styles.top}>
    <ListHeader header="Top Banks" />
    <View style={styles.tiles}>
      {banks.map((bank) => (
        <Touchable key={bank.iin} onPress={() => onPress(bank)} style={styles.tile}>
          <BankLogo logo={bank.logo} />
          <VynText size="xxxs" fontStyle="semiBold" numberOfLines={1}>
            {bank.name.replace(/ Bank$/, '')}
          </VynText>
        </Touchable>
      ))}
    </View>
    <ListHeader header="Other Banks" />
  </View>
);

/**
 * Four tiles fit in a row: 4 * 23% plus 3 gaps of 2.6% make 99.8%. A slightly larger width or gap
 * would wrap the fourth tile.
 */
const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: DIMENSIONS.SPACING.r },
  loader: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  list: { flexShrink: 1 },
  bank: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: ROW_HEIGHT,
    alignSelf: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: THEME.divider_grey,
  },
  top: { gap: DIMENSIONS.SPACING.sm, paddingBottom: DIMENSIONS.SPACING.s },
  tiles: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: '2.6%',
  },
  tile: {
    width: '23%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.xs,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
