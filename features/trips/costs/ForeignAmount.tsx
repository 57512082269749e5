import { getMoney } from '../../../ui/money/getMoney';
import { type FontSize, type FontStyle, VynText } from '../../../ui/VynText';
import { symbolOf } from '../currencies/CURRENCY_SYMBOLS';
import { isForeign } from '../currencies/countries';

interface ForeignAmountProps {
  /** Undefined if the backend sent no amount in the foreign currency. The component then renders nothing. */
  amount: number | undefined;
  currencyCode: string | undefined;
  size?: FontSize;
  fontStyle?: FontStyle;
  color?: string;
  hidesDecimals?: boolean;
}

/**
 * Shows an amount in a foreign currency, such as "฿ 49,800". Renders nothing if the currency is the rupee, because the
 * page already shows the amount in rupees.
 */
export const ForeignAmount = ({
  amount,
  currencyCode,
  size = 'xxs',
  fontStyle,
  color = 'inactive',
  hidesDecimals = false,
}: ForeignAmountProps) =>
  amount === undefined || !isForeign(currencyCode) ? null : (
    <VynText size={size} fontStyle={fontStyle} color={color}>
      {symbolOf(currencyCode)} {getMoney(amount, hidesDecimals, true)}
    </VynText>
  );
