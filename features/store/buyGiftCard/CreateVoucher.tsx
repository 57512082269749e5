/*
 * Sells one gift card: the page collects an amount and, if wanted, a recipient, and hands the
 * order to the payment flow of `SellingPage`. The typed amount is kept here as text, while
 * `useGiftCard` holds the recipient's details that `GiftCardDetails` edits. Pressing the button
 * checks the amount against the shown item, then the recipient, then the amount again against
 * freshly requested item data. The payment gets the order and the recipient, whereas analytics get
 * the order alone.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { InfoBottom } from '../../../shared/store/giftCards/InfoBottom';
import { Product } from '../../../shared/store/Product';
import type { InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import type { PaymentFlowOptions } from '../../../shared/store/payment/PaymentFlow';
import { calculateRewards } from '../../../shared/store/products/calculateRewards';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import type { ProductPageProps } from '../products/ProductPageProps';
import { SellingPage } from '../selling/SellingPage';
import { amountErrorOf, readGiftAmount } from './amounts';
import { BuyVoucher } from './BuyVoucher';
import { GiftCardDetails } from './GiftCardDetails';
import { useGiftCard } from './useGiftCard';

/**
 * Used for the analytics of this component. `SellingPage` is given a different name,
 * "CreateVoucher".
 */
const pageName = 'VoucherProductDetails';
/**
 * Shown when the form's own validation fails, and also passed to `SellingPage` as `whenRefused`.
 */
const WRONG_DETAILS = 'Please enter valid gift card details';

/** Page that sells a gift card. The customer can keep the gift card or send it as a gift. */
export function CreateVoucher({ title, item, askAgain, goBack }: ProductPageProps) {
  const { itemNo, name } = item;
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const [typed, setTyped] = useState('');
  const gift = useGiftCard();
  const { isBusy, run } = useTask();
  const page = useRef<ScrollView>(null);
  // Vertical position of the gift form in the scrolled content. It's a ref because a change
  // needn't render the page again.
  const giftTop = useRef(0);
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  // Gift cards without a maximum price can't be bought, because no amount would be valid.
  const isDisable = item.isDisable || !item.maxPrice;

  // Input is checked before anything is requested, so a wrong amount or recipient costs no
  // request.
  const buy = () =>
    run(async () => {
      // Parsing waits until the press, so the field keeps the text as typed: "1,500" becomes 1500
      // here, and text that isn't an amount becomes 0, which `amountErrorOf` refuses.
      const amount = readGiftAmount(typed);
      const wrongAmount = amountErrorOf(amount, item);
      if (wrongAmount) return toast.show(wrongAmount, 'long');
      // If the gift option is off, this returns no error and an empty `data`, so spreading `data`
      // into the payment options adds no recipient.
      const { doesHasError, data } = gift.runAllValidations();
      if (doesHasError) {
        // Scrolls to the fields with errors, because they may be outside the visible part of the page.
        page.current?.scrollTo({ y: giftTop.current });
        return toast.show(WRONG_DETAILS, 'long');
      }
      try {
        // Both requests run at the same time. If the rewards can't be calculated, the purchase
        // goes on with 0 points, but a failure of `askAgain` ends in the `catch` below.
        const [now, points] = await Promise.all([
          askAgain(),
          calculateRewards(itemNo, amount).catch(() => 0),
        ]);
        // Shows no message, because the page already shows that the gift card is sold out.
        if (now.isDisable) return;
        // The limits may differ from those on the page: 500 passes the first check with a maximum
        // of 1000, but is refused here if the maximum is now 400.
        const changed = amountErrorOf(amount, now);
        if (changed) return toast.show(changed, 'long');
        const order = {
          itemNo,
          paymentConsent: true,
          amount,
          flowType: 'PAYMENT',
          service: 'VOUCHER',
          rewardPoints: points || null,
        } as const;
        // Hands `run` a function instead of starting the payment inside the task. `data` goes into
        // the first argument only, which keeps the recipient out of `told`.
        return () => start({ ...order, sequence: ['CHECKOUT'], ...data }, order);
      } catch (error) {
        showErrorToast(error, {}, 'Something went wrong!', 'long');
      }
    });

  /** `told` is logged for analytics, so it must not contain the recipient. */
  const start = (options: PaymentFlowOptions, told: object) => {
    // Not awaited, so the event is logged without waiting for the outcome of the payment.
    void payment.current?.initFlow(options);
    VynStoreEvent.logAction({
      action: 'BuyNow',
      productType: Product.productTypes.VOUCHERS,
      pageName,
      ...told,
      ...VynStoreEvent.itemName(name),
    });
  };

  return (
    <SellingPage
      payment={payment}
      pageName="CreateVoucher"
      itemNo={itemNo}
      whenRefused={WRONG_DETAILS}
      onOrdered={(orderData) =>
        navigation.navigate('VoucherOrderStatus', {
          data: { orderData, productDetails: item },
          returnScreen: 'VynStoreProduct',
        })
      }
      title={title}
      onBackPress={goBack}
      footer={
        <VynButton
          text="Buy Now"
          type={isDisable ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
          loading={isBusy}
          disabled={isBusy || isDisable}
          onPress={buy}
        />
      }
    >
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <BuyVoucher voucher={item} typed={typed} onType={setTyped} isDisable={isDisable} editable={!isBusy} />
        {!isDisable && (
          <View
            onLayout={({ nativeEvent }) => {
              // `y` is relative to the scrolled content, so `buy` can use it directly as the
              // scroll offset.
              giftTop.current = nativeEvent.layout.y;
            }}
          >
            <GiftCardDetails gift={gift} disabled={isBusy} />
          </View>
        )}
        <InfoBottom
          data={[
            { header: 'About', description: item.shortDescription },
            { header: 'How To Redeem', description: item.howToRedeem },
            { header: 'Terms & Conditions', description: item.description },
          ]}
        />
      </ScrollView>
    </SellingPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
