/*
 * Draws one payment of the UPI history and opens its details when pressed. The row arrives with
 * its texts, colors and amount already prepared, so this code only picks a logo and arranges the
 * parts. The `action` of the row isn't drawn but handed to the details page. The height is fixed,
 * and the list relies on it through `ROW_HEIGHT`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { isRouteName } from '../../../core/navigation/navigate';
import { drawNetworkLogo } from '../../../shared/card/details/networkLogo';
import { UpiLogo } from '../../../shared/upi/home/UpiLogo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { TransactionRow } from './formatTransactionList';

/**
 * Height of a row plus the gap below it. Both parts must equal `height` and `marginBottom` of the
 * `row` style: if `xl` were 20, each row would take up 75. Change them together, or the list would
 * calculate with wrong row positions.
 */
export const ROW_HEIGHT = 55 + DIMENSIONS.SPACING.xl;

/**
 * The order matters. The two known images come first, then any other "png" value gets the bank
 * icon, so that the name of an image is never printed as text. What remains is short text such as
 * "rk", which is shown as "RK".
 */
function Logo({ type, value }: TransactionRow['logo']) {
  if (type === 'png' && value === 'Rupay') return drawNetworkLogo('RUPAY', 'COLORED', 11);
  if (type === 'png' && value === 'Lite') return <UpiLogo height={13} />;
  if (type === 'png' || value === '')
    return <Icon name="account-balance" size={20} color={THEME.waitlist_blue} />;
  return (
    <VynText size="m" fontStyle="bold">
      {value.toUpperCase()}
    </VynText>
  );
}

/**
 * Reads the current route before navigating, because afterwards the details page may be the
 * current one. A name that `isRouteName` rejects is passed as undefined. `NavigationService`
 * spares each row a navigation prop.
 */
function openDetails({ action: transactionData }: TransactionRow): void {
  const service = new NavigationService();
  const current = service.currentRouteName;
  service.navigate('UPITransactionDetails', {
    transactionData,
    returnScreen: isRouteName(current) ? current : undefined,
  });
}

/**
 * `memo` skips the render as long as `transaction` is the same object. A changed payment must
 * therefore arrive as a new object, because a change inside the old one wouldn't be drawn.
 */
export const UpiHistoryTab = memo(function UpiHistoryTab({ transaction }: { transaction: TransactionRow }) {
  const { name, time, logo, amount, status } = transaction;
  return (
    <Touchable onPress={() => openDetails(transaction)} style={styles.row}>
      <View style={styles.logo}>
        <Logo {...logo} />
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1} style={styles.fill}>
            {name}
          </VynText>
          {amount.prefix && <Icon name={amount.prefix} size={12} color={amount.color} />}
          <MoneyComp amount={amount.money} size="xs" textColor={amount.color} />
          <Icon name="chevron-right" size={14} color={THEME.text_gray} />
        </View>
        <View style={styles.line}>
          <VynText size="xxs" fontStyle="semiBold" color="inactive" textAlign="left" style={styles.fill}>
            {time}
          </VynText>
          <VynText size="xxs" fontStyle="semiBold" color={status.color}>
            {status.text}
          </VynText>
        </View>
      </View>
    </Touchable>
  );
});

/**
 * `height` and `marginBottom` of `row` are the counterpart of `ROW_HEIGHT`. `fill` takes the free
 * width of a line, so a long name is cut off instead of pushing the amount out of the row. The
 * logo is a circle, because its radius of 28 is at least half of 55.
 */
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 55,
    marginBottom: DIMENSIONS.SPACING.xl,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  logo: {
    width: 55,
    height: 55,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: THEME.waitlist_blue,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lines: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  fill: { flex: 1 },
});
