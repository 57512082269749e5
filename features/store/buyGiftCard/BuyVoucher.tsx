/*
 * Shows a gift card as a ticket with its name, a share button and the controls for choosing an
 * amount. The parent owns the amount as text, and the number, the error, the selected chip and the
 * hints are derived from it at each render. Typing and tapping a chip both report through
 * `onType`, so they can't disagree. A gift card that can't be bought shows a notice in place of
 * all amount controls.
 */
import { StyleSheet, View } from 'react-native';
import { shareProduct, useProductSharing } from '../../../shared/sharing/storeSharing';
import { GiftCardTicketFrame } from '../../../shared/store/giftCards/GiftCardTicketFrame';
import { Product } from '../../../shared/store/Product';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Chip } from '../../../ui/forms/Chip';
import { ErrorLine } from '../../../ui/forms/FormCard';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { suggestedAmounts } from '../giftCards/suggestedAmounts';
import { AmountHints } from './AmountHints';
import { amountErrorOf, readGiftAmount } from './amounts';

interface BuyVoucherProps {
  voucher: StoreItem;
  /** Text of the amount field. */
  typed: string;
  /**
   * Receives the complete new text of the field. The parent must pass it back as `typed`, or the
   * field and the chips won't change.
   */
  onType: (text: string) => void;
  /**
   * Replaces the amount controls with a notice. `editable`, by contrast, leaves them visible and
   * just blocks changes.
   */
  isDisable: boolean;
  editable: boolean;
}

export function BuyVoucher({ voucher, typed, onType, isDisable, editable }: BuyVoucherProps) {
  // The defaults of 0 serve the range text below. The check of the amount gets the whole voucher
  // and doesn't see them.
  const { itemNo, name, iconUrl, tagLine, minPrice = 0, maxPrice = 0 } = voucher;
  const amount = readGiftAmount(typed);
  // An empty string means that the amount is valid. The error is held back while the field is
  // empty, so the customer first sees the allowed range, but it still stops `AmountHints` from
  // getting an amount.
  const error = amountErrorOf(amount, voucher);
  // A chip counts as selected if its number equals the amount that was read, so typing 500 by hand
  // also selects a chip of 500. Tapping that chip sends "500" through the same path as typing.
  // While `editable` is false, taps on chips are ignored, because the chip itself isn't disabled.
  return (
    <GiftCardTicketFrame circleColor={THEME.bg_primary_background}>
      <View style={styles.row}>
        <VynStoreImage uri={iconUrl} containerStyle={styles.icon} />
        <View style={styles.texts}>
          <VynText size="m" fontStyle="bold" textAlign="left" numberOfLines={3}>
            {name || 'Gift card'}
          </VynText>
          {tagLine && (
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={2}>
              {tagLine}
            </VynText>
          )}
        </View>
        <ShareButton voucher={voucher} />
      </View>
      {isDisable ? (
        <AnnouncedText size="s" fontStyle="semiBold">
          You can’t buy this gift card right now.
        </AnnouncedText>
      ) : (
        <View style={styles.column}>
          <RupeeField
            label="Gift card amount"
            value={typed}
            onChangeText={onType}
            editable={editable}
            maxLength={12}
            placeholder="Amount"
            isWrong={typed !== '' && error !== ''}
          />
          {typed !== '' && error !== '' ? (
            <ErrorLine text={error} />
          ) : (
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.range}>
              {`Enter an amount from ${getMoney(minPrice, true)} to ${getMoney(maxPrice, true)}`}
            </VynText>
          )}
          <View accessibilityRole="radiogroup" style={styles.chips}>
            {suggestedAmounts(voucher).map((each) => (
              <Chip
                key={each}
                role="radio"
                title={getMoney(each, true)}
                isSelected={each === amount}
                onPress={() => editable && onType(String(each))}
              />
            ))}
          </View>
          <AmountHints itemNo={itemNo} amount={error ? undefined : amount} />
        </View>
      )}
    </GiftCardTicketFrame>
  );
}

function ShareButton({ voucher }: { voucher: StoreItem }) {
  // The loading state comes from a shared store and not from this button, so it also covers a
  // share that was started elsewhere. The selector limits re-renders to changes of this one value.
  const isLoading = useProductSharing((state) => state.isLoading);
  return (
    <Touchable
      label="Share"
      disabled={isLoading}
      state={{ busy: isLoading }}
      onPress={() => shareProduct(voucher, Product.productTypes.VOUCHERS)}
      style={[styles.share, isLoading && styles.sharing]}
    >
      <Icon name="share" size={20} color={THEME.waitlist_blue} />
    </Touchable>
  );
}

/**
 * `texts` takes the width left between the picture and the share button, so long names wrap
 * instead of pushing the button out. The share button is larger than its 20-point icon, which
 * gives fingers the minimum touch size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  icon: { width: 64, height: 64, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  share: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  sharing: { opacity: 0.4 },
  column: { gap: DIMENSIONS.SPACING.sm },
  // This padding gives the price range the same height as the error message that replaces it.
  range: { paddingVertical: DIMENSIONS.SPACING.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
});
