import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Spinner } from '../../../ui/Spinner';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ChipLink } from '../home/ChipLink';
import { Pill } from '../home/Pill';
import { balanceLook } from './liteAmounts';
import { useUpiLite } from './useUpiLite';

/**
 * Minimum width of the UPI Lite button, so that its row doesn't wrap when the balance appears. Wrapping would move the
 * buttons below.
 */
const WIDTH_WHEN_FULL = 146;

/**
 * Shows the UPI Lite balance, or a button to set up UPI Lite. Shows nothing until the app knows whether the customer
 * has UPI Lite.
 */
export function UPILiteButton() {
  const { upiLiteState, liteAccount, currentBalance, isCurrentBalanceLoading, startProcess } = useUpiLite();
  if (upiLiteState === null) return null;
  if (upiLiteState !== 'ACTIVE')
    return <ChipLink value={liteAccount ? 'UPI Lite' : 'Set up UPI Lite'} onPress={startProcess} />;
  const { balanceColor } = balanceLook(currentBalance);
  return (
    <Pill
      backgroundColor={THEME.pl_border_blue}
      extraStyle={{ minWidth: WIDTH_WHEN_FULL }}
      onPress={startProcess}
      disabled={isCurrentBalanceLoading}
    >
      <VynText size="xxs" fontStyle="bold">
        UPI Lite :
      </VynText>
      {isCurrentBalanceLoading ? (
        <Spinner size="small" color={THEME.waitlist_blue} />
      ) : (
        <>
          <MoneyComp amount={currentBalance} size="xxs" textColor={balanceColor} />
          <Icon name="chevron-right" size={14} color={balanceColor} />
        </>
      )}
    </Pill>
  );
}
