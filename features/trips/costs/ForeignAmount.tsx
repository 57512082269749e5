import { getMoney } from '../../../ui/money/getMoney';
import { type FontSize, type FontStyle, VynText } from '../../../ui/VynText';
import { symbolOf } from '../currencies/CURRENCY_SYMBOLS';
import { isForeign } from '../currencies/countries';

interface ForeignAmountProps {
  /** Amount in the foreign currency. Nothing is rendered if the amount or the currency is undefined. */
  amount: number | undefined;
  currencyCode: string | undefined;
  size?: FontSize;
  fontStyle?: FontStyle;
  color?: string;
  hidesDecimals?: boolean;
}

/** Shows an amount in a foreign currency, such as "฿ 49,800". Renders nothing for rupees. */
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
