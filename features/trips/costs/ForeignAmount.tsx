import { getMoney } from '../../../ui/money/getMoney';
import { type FontSize, type FontStyle, VynText } from '../../../ui/VynText';
import { symbolOf } from '../currencies/CURRENCY_SYMBOLS';
import { isForeign } from '../currencies/countries';

interface ForeignAmountProps {
  /** Without one of the two there is nothing to say. */
  amount: number | undefined;
  currencyCode: string | undefined;
  size?: FontSize;
  fontStyle?: FontStyle;
  color?: string;
  hidesDecimals?: boolean;
}

/** What rupees come to where they are spent: "฿ 49,800". */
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
