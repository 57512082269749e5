/*
 * Shows the transactions of a single group in a drawer, below its name, total and count.
 * `GroupedSpends` holds the state: passing a group opens the drawer, and passing null hides it.
 * Nothing is fetched here, because the group already carries its transactions.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { LINE_HEIGHT } from '../../../shared/transactions/row/TransactionLine';
import { TransactionView } from '../../../shared/transactions/row/TransactionView';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { VynText } from '../../../ui/VynText';
import { countOf } from './GroupRow';
import type { SpendGroup } from './groupSpends';

interface GroupSheetProps {
  /** Category or merchant whose transactions the sheet shows. The sheet is hidden while `group` is null. */
  group: SpendGroup | null;
  /**
   * Must set the parent's group back to null, because the drawer's visibility depends on nothing
   * else.
   */
  close: () => void;
  screen: 'CategorywiseTransactions' | 'MerchantwiseTransactions';
}

/**
 * Transactions without an id get a list key from their position, such as "at 3", so that several
 * of them don't share one key.
 */
export function GroupSheet({ group, close, screen }: GroupSheetProps) {
  const navigation = useNavigation();
  // Keeps the last group after `group` has become null, so that the name and the list don't vanish
  // while the drawer is closing. It is null until a group is opened for the first time.
  const shown = useLastNonNull(group);
  return (
    <Drawer isVisible={group !== null} closeModal={close} propagateSwipe label={shown?.name}>
      <DrawerMarker />
      {shown && (
        <>
          <View style={styles.head}>
            <VynText size="r" fontStyle="bold" numberOfLines={1} accessibilityRole="header">
              {shown.name}
            </VynText>
            <VynText size="xxs" color={THEME.text_body_main}>
              {`${getMoney(shown.amount)} · ${countOf(shown)}`}
            </VynText>
          </View>
          <VynList
            data={shown.transactions}
            rowHeight={LINE_HEIGHT}
            keyExtractor={({ transactionId }, index) => transactionId ?? `at ${index}`}
            renderItem={({ item, index }) => (
              <TransactionView
                element={{ item, index }}
                navigation={navigation}
                screen={screen}
                swipeToRedeem
              />
            )}
            style={styles.list}
          />
        </>
      )}
    </Drawer>
  );
}

/**
 * `flexGrow: 0` lets a short list take only the height of its rows. A long one scrolls within 60%
 * of the screen, which is 480 of 800 points.
 */
const styles = StyleSheet.create({
  head: { width: '85%', gap: 4, paddingBottom: 12 },
  list: { width: SCREEN_WIDTH, flexGrow: 0, maxHeight: SCREEN_HEIGHT * 0.6 },
});
