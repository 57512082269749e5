/*
 * Runs the checkout step for couriered products. `useCheckout` supplies the amount and the payment
 * choice, from which the button text, the payment rows, the earned points and the order data are
 * derived. The selected address is shared with `DeliveryCard`. On "Buy", that address first
 * becomes the default, and then the order data goes to `getNextState`; the parent reports through
 * `isOrdering` that the order is in progress.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { idAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { getBtnText, getOrderCreationData, getPaymentDetails } from '../checkout/choice';
import { PaymentDetails } from '../checkout/PaymentDetails';
import { PaymentNote } from '../checkout/PaymentNote';
import { UpperShadow } from '../checkout/UpperShadow';
import { useCheckout } from '../checkout/useCheckout';
import { useEarnedPoints } from '../checkout/useEarnedPoints';
import type { StepProps } from '../payment/PaymentFlow';
import { addresses, deliverTo } from './addresses';
import { DeliveryCard } from './DeliveryCard';
import { DeliveryDetails } from './DeliveryDetails';
import { PaymentOptions } from './PaymentOptions';
import { productDetails } from './productDetails';

/** Checkout of products that are delivered by courier: delivery address and payment option. */
export default function PhysicalCheckout({ options, getNextState, onBackPress, isOrdering }: StepProps) {
  const query = productDetails(idAt('itemNo', options) ?? '');
  const product = query.useData(({ data }) => data);
  // Reward points count as disabled until the product has loaded.
  const checkout = useCheckout(options, product?.payWithRewardsEnabled ?? false);
  const { amount, choice, isLoading } = checkout;
  const earned = useEarnedPoints(options, choice);
  const { paymentDetails, totalAmount } = getPaymentDetails(amount, choice);
  const [selectedId, setSelectedId] = useNewestAddress();
  const { isBusy: isSending, run } = useTask();
  // `productDetails` has to return the same query for the same item number, because a new object
  // in each render would run this effect each time. `void` drops the result, since an effect may
  // return only a cleanup function.
  useEffect(() => void query.fetchIfNeeded(), [query]);

  // Checks the id against the loaded addresses, so that "Buy" is blocked if nothing is selected or
  // the selected address is no longer in the list.
  const hasAddress = addresses.useData(({ data }) => data?.some(({ id }) => id === selectedId) ?? false);
  const confirm = () =>
    run(async () => {
      // The button is already disabled in this case; the check also narrows the type to a number
      // for the calls below.
      if (selectedId === null) return;
      // Reads the payment option before the request, so that the order matches what the page showed when the customer
      // pressed "Buy".
      const decided = { ...getOrderCreationData(choice), saveCard: false };
      // If `deliverTo` returns false, no order data is passed on and the page stays open. An
      // exception leads to the toast instead.
      try {
        // The backend always delivers to the default address, so the selected address becomes the default first.
        if (await deliverTo(selectedId)) getNextState({ ...decided, addressId: selectedId });
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      }
    });
  // Covers both the request for the address and the order that follows. Meanwhile the button, the
  // page content and the arrow in the header don't react.
  const isBusy = isSending || isOrdering;
  const canBuy = hasAddress && !isLoading;

  // `PaymentOptions` must not mount while `isLoading` is true, because its first render decides
  // whether the EMIs go above or below the full amount.
  return (
    <Screen
      navigation={useNavigation()}
      // Blocks the back gesture, because an accidental swipe would lose the customer's selection. The arrow in the
      // header still works.
      onBackPress={() => true}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <UpperShadow height={12} />
          <VynButton
            text={isLoading ? 'Buy Now' : getBtnText(amount, choice)}
            type={canBuy ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            loading={isBusy}
            disabled={!canBuy || isBusy}
            onPress={confirm}
          />
        </>
      }
    >
      <CommonHeader text="Checkout" onBackPress={isBusy ? undefined : onBackPress} />
      {isLoading ? (
        <VynLoader />
      ) : (
        <View style={styles.fill} pointerEvents={isBusy ? 'none' : 'auto'}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
            <DeliveryDetails product={product} price={amount} />
            <DeliveryCard selectedId={selectedId} setSelectedId={setSelectedId} />
            <PaymentOptions {...checkout} />
            <PaymentDetails rows={paymentDetails} total={totalAmount} />
            <PaymentNote way={choice.by} earned={earned} />
          </ScrollView>
        </View>
      )}
    </Screen>
  );
}

/**
 * Stores the id of the selected address. If the customer adds an address while the checkout is open, the new address
 * gets selected.
 */
function useNewestAddress() {
  const [selectedId, setSelectedId] = useState<number | null>(null);
  // Joins the ids into one string, such as "12,13", so that the effect below compares them by
  // value and doesn't run again after a fetch that returns the same ids.
  const ids = addresses.useData(({ data }) => data?.map(({ id }) => id).join());
  const known = useRef<string>(undefined);
  // Runs at each focus, and so also when the customer returns from the address form.
  useFocusEffect(() => void addresses.fetchIfNeeded());
  useEffect(() => {
    if (ids === undefined) return;
    // Undefined for the first list that loads, which is therefore only remembered: the customer
    // has to pick an existing address.
    const before = known.current?.split(',');
    // If "12,13" becomes "12,13,14", this finds "14". Splitting an empty list gives one empty
    // string, which must not count as an id.
    const added = before && ids.split(',').find((id) => id !== '' && !before.includes(id));
    if (added) setSelectedId(Number(added));
    // Has to come after the comparison, because the list would otherwise be compared with itself.
    known.current = ids;
  }, [ids]);
  return [selectedId, setSelectedId] as const;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
});
