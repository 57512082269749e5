import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { InAppPayment, type InAppPaymentHandle } from '../../shared/store/payment/InAppPayment';
import type { PaymentCompletionResult, PaymentFlowOptions } from '../../shared/store/payment/PaymentFlow';
import { Button } from '../../ui/buttons/Button';
import { CommonHeader } from '../../ui/headers/CommonHeader';
import { Screen } from '../../ui/Screen';
import { VynText } from '../../ui/VynText';

const giftCard = {
  flowType: 'PAYMENT',
  service: 'VOUCHER',
  sequence: ['CHECKOUT'],
  itemNo: '101',
  amount: 2000,
  paymentConsent: true,
  rewardPoints: 40,
} as const;
const goods = {
  flowType: 'PAYMENT',
  service: 'PHYSICAL_GOODS',
  sequence: ['PHYSICAL_CHECKOUT'],
  itemNo: '202',
  amount: 6499,
} as const;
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

const purchases: Readonly<Record<string, PaymentFlowOptions>> = {
  'A gift card': giftCard,
  'A large gift card': { ...giftCard, itemNo: '103', amount: 6000, rewardPoints: 120 },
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

const textOf = (result: PaymentCompletionResult) =>
  [
    'stage' in result && result.stage,
    result.status,
    result.orderNo,
    result.errorType && JSON.stringify(result.data),
  ]
    .filter(Boolean)
    .join(' ');

/** Sells what the store will sell, and tells each result. */
export default function GalleryPayments() {
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const [results, setResults] = useState<string[]>([]);
  return (
    <>
      <Screen navigation={navigation}>
        <CommonHeader text="Payments" onBackPress={navigation.goBack} />
        <ScrollView contentContainerStyle={{ gap: 12, paddingBottom: 48 }}>
          {Object.entries(purchases).map(([text, options]) => (
            <Button key={text} text={text} onPress={() => payment.current?.initFlow(options)} />
          ))}
          {results.map((result, index) => (
            <VynText key={`${index} ${result}`}>{result}</VynText>
          ))}
        </ScrollView>
      </Screen>
      <InAppPayment
        ref={payment}
        onCompletionHandler={(result) => setResults((before) => [...before, textOf(result)])}
      />
    </>
  );
}
