/*
 * Turns a purchase without loaded details into a message page. The state selects the picture,
 * title and paragraphs, while the product and the amount come from the data that was handed over
 * after the payment, so nothing has to be loaded here. `PurchasePage` also uses it for a
 * successful purchase whose details couldn't be loaded. It supplies the buttons as `footer`, since
 * they differ between gift cards and plans.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountAt } from '../../../core/helpers/money';
import { type OrderStateName, orderStates } from '../../../shared/orders/orderStates';
import { MessagePage } from '../../../ui/MessagePage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { OutcomeMark } from '../OutcomeMark';
import type { PaidPurchase } from '../PaidPurchase';

interface StatusViewProps extends PaidPurchase {
  /**
   * Passed separately from `orderData`, because `PurchasePage` gets it from `usePurchase`. This
   * component doesn't work it out again.
   */
  state: OrderStateName;
  onBack: () => true;
  footer: ReactNode;
}

/** Explains that a purchase is pending or has failed. */
export function StatusView({ state, orderData, productDetails, onBack, footer }: StatusViewProps) {
  const { name, iconUrl, label } = productDetails;
  // The texts depend on the state alone, so a gift card and a plan in the same state have the same
  // message.
  const { title, paragraphs } = orderStates[state].store;
  return (
    <MessagePage
      picture={<OutcomeMark state={state} />}
      title={title}
      paragraphs={paragraphs}
      subject={
        <View style={styles.product}>
          <View style={styles.icon}>
            <VynStoreImage uri={iconUrl} containerStyle={styles.picture} />
          </View>
          <View style={styles.texts}>
            <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
              {name}
            </VynText>
            {label && (
              <VynText size="xxs" textAlign="left" color={THEME.text_gray} numberOfLines={1}>
                {label}
              </VynText>
            )}
            <MoneyComp amount={amountAt('netAmount', orderData) ?? '₹ –'} size="l" />
          </View>
        </View>
      }
      onBackPress={onBack}
      footer={footer}
    >
      <VynText size="xxs" fontStyle="semiBold" color={THEME.text_gray} selectable>
        {`Order ID #${orderData.orderNo}`}
      </VynText>
    </MessagePage>
  );
}

/**
 * `texts` takes the width that the icon leaves, so that long names are cut within the card. The
 * icon's box of 80 has a border of 1, which leaves 13 on each side of the picture of 52.
 */
const styles = StyleSheet.create({
  product: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_primary_background,
  },
  icon: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: THEME.borderColor,
    backgroundColor: THEME.bg_white,
  },
  picture: { width: 52, height: 52 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
