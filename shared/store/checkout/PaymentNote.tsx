/*
 * Tells the customer what follows the purchase: the conversion to EMIs, the bonus points or both.
 */
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Way } from './useCheckout';

interface PaymentNoteProps {
  way: Way;
  earned?: number;
}

export function PaymentNote({ way, earned = 0 }: PaymentNoteProps) {
  // Full payment without points leaves nothing to say. `!(earned > 0)` also covers NaN, which
  // `earned <= 0` would let through to an empty text.
  if (way === 'fullAmount' && !(earned > 0)) return null;
  // The EMI sentence ends with a space, because the sentence about points may follow it.
  return (
    <VynText
      size="xxs"
      textAlign="left"
      color={THEME.text_body_main}
      style={{ width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', lineHeight: 19 }}
    >
      {way === 'emi' && 'Your spend will auto convert to an EMI within 2-3 days of transaction. '}
      {earned > 0 && (
        <>
          {'You will be earning '}
          <VynText size="xxs" fontStyle="bold">
            (<Coin size={12} />
            {` ${getMoney(earned, false, true)})`}
          </VynText>
          {' bonus points on this purchase.'}
        </>
      )}
    </VynText>
  );
}
