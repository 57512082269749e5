/*
 * Starts the store's payment flow with sample purchases and records how each one ends. Pressing a
 * product notes its name in a ref and calls `initFlow` on the mounted `InAppPayment`; the
 * completion handler then pairs the result with that name and appends it to the list. Pressing a
 * listed result passes both to `openOutcome`, which looks up the product again by name to choose
 * the page.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { type ScreenNavigation, useNavigation } from '../../core/navigation/useNavigation';
import { settings } from '../../core/settings';
import { BBPS_NAV_PARAMS } from '../../shared/bills/BBPS_CATEGORY_ENUMS';
import { PHYSICAL_GOOD_ORDER } from '../../shared/orders/TransactionDetailType';
import { InAppPayment, type InAppPaymentHandle } from '../../shared/store/payment/InAppPayment';
import type { PaymentCompletionResult, PaymentFlowOptions } from '../../shared/store/payment/PaymentFlow';
import { Button } from '../../ui/buttons/Button';
import { tinted, VynButton } from '../../ui/buttons/VynButton';
import { CommonHeader } from '../../ui/headers/CommonHeader';
import { Screen } from '../../ui/Screen';

/**
 * The base for most samples below, which spread it and change only what they test. `as const`
 * keeps values such as 'PAYMENT' as literal types.
 */
const giftCard = {
  flowType: 'PAYMENT',
  service: 'VOUCHER',
  sequence: ['CHECKOUT'],
  itemNo: '101',
  amount: 2000,
  paymentConsent: true,
  rewardPoints: 40,
} as const;
const plan = { ...giftCard, service: 'FACILITIES', itemNo: '301', amount: 1499, rewardPoints: 0 } as const;
const goods = {
  flowType: 'PAYMENT',
  service: 'PHYSICAL_GOODS',
  sequence: ['PHYSICAL_CHECKOUT'],
  itemNo: '202',
  amount: 6499,
} as const;
/**
 * The amount is a string here, whereas the other samples use numbers.
 */
const bill = {
  flowType: 'PAYMENT',
  service: 'BILL',
  amount: '1499.00',
  category: 'BBPS',
  subCategory: 'ELECTRICITY',
  paymentConsent: true,
  transactionLimit: 0,
  deviceDetails: { ip: '10.0.0.2', mac: 'dev-1' },
  bbps: { bill: { billerId: 'bl-city', billerName: 'City Power' } },
} as const;

/**
 * Each key is the button's text, the product name given to the order page and the key by which
 * `openOutcome` finds the purchase. The samples without a price and with an unknown service show
 * how the flow copes with odd options.
 */
const purchases: Readonly<Record<string, PaymentFlowOptions>> = {
  'A gift card': giftCard,
  'A large gift card': { ...giftCard, itemNo: '103', amount: 6000, rewardPoints: 120 },
  'A gift for Ravi': { ...giftCard, itemNo: '106', amount: 500, customerRecipient: { name: 'Ravi' } },
  'A home-service plan': plan,
  'Running shoes': goods,
  'A notebook': { ...goods, itemNo: '203', amount: 400 },
  'A bill': bill,
  'Something without a price': { ...giftCard, amount: undefined },
  'Something of an unknown service': { ...giftCard, service: 'LOTTERY' },
  'A merchant’s debit': {
    flowType: 'SUBSCRIPTION',
    reqBody: { mandateId: 'm-1-1', optinStatus: 'SUCCESS', notificationId: 'n-1' },
  },
};

/**
 * Joins the parts that are present: status SUCCESS with order number 17 and no stage gives
 * "SUCCESS 17". The data is added only if there is an error type.
 */
const textOf = (result: PaymentCompletionResult) =>
  [
    'stage' in result && result.stage,
    result.status,
    result.orderNo,
    result.errorType && JSON.stringify(result.data),
  ]
    .filter(Boolean)
    .join(' ');

/** Opens the order's page after a payment, or the order history if the result contains no order. */
function openOutcome(navigation: ScreenNavigation, bought: string, result: PaymentCompletionResult): void {
  // This check also narrows the type, so `orderNo` can be read as part of a result with a stage
  // below.
  if (!('stage' in result)) {
    navigation.navigate('OrderHistory');
    return;
  }
  const { orderNo } = result;
  // The cast is needed because the debit sample has no `service`. It is then undefined, and the
  // last branch below applies.
  const { service } = purchases[bought] as { service?: string };
  const handed = {
    data: {
      orderData: result,
      productDetails: { name: bought, iconUrl: `${settings.baseUrl}/sandbox/pictures/icons/redeem-blue.svg` },
    },
    returnScreen: 'GalleryPayments',
  };
  // Goods and bills open the details page by order number and kind. The others get the whole
  // result in `handed`: a plan goes to `FacilitiesOrderStatus`, and everything else, even an
  // unknown service, to `VoucherOrderStatus`.
  if (service === 'PHYSICAL_GOODS')
    navigation.navigate('VoucherOrderDetails', { orderNo, kind: PHYSICAL_GOOD_ORDER });
  else if (service === 'BILL')
    navigation.navigate('VoucherOrderDetails', {
      orderNo,
      kind: BBPS_NAV_PARAMS.MobRechargePrePaid,
    });
  else navigation.navigate(service === 'FACILITIES' ? 'FacilitiesOrderStatus' : 'VoucherOrderStatus', handed);
}

/**
 * Page on which developers can test the store's checkout with sample products. The payment results are listed, and
 * pressing a result opens its order.
 */
export default function GalleryPayments() {
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  // A ref is enough because nothing on the page displays this name; it only has to last until the
  // completion handler reads it.
  const bought = useRef('');
  const [results, setResults] = useState<{ bought: string; result: PaymentCompletionResult }[]>([]);
  return (
    <>
      <Screen navigation={navigation}>
        <CommonHeader text="Payments" onBackPress={navigation.goBack} />
        <ScrollView contentContainerStyle={{ gap: 12, paddingBottom: 48 }}>
          {Object.entries(purchases).map(([text, options]) => (
            <Button
              key={text}
              text={text}
              onPress={() => {
                // Must be set before the flow starts, or a result could be listed under the
                // product pressed before.
                bought.current = text;
                payment.current?.initFlow(options);
              }}
            />
          ))}
          {results.map((each, index) => (
            <VynButton
              // The index is a safe key here, because results are only added at the end of the list.
              key={`${index} ${each.bought}`}
              text={textOf(each.result)}
              {...tinted}
              onPress={() => openOutcome(navigation, each.bought, each.result)}
            />
          ))}
        </ScrollView>
      </Screen>
      <InAppPayment
        ref={payment}
        onCompletionHandler={(result) =>
          setResults((before) => [...before, { bought: bought.current, result }])
        }
      />
    </>
  );
}
