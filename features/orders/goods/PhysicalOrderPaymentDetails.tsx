import type { Order } from '../../../shared/orders/Order';
import { CheckoutCard } from '../../../shared/store/checkout/CheckoutCard';
import { DashedLine } from '../../../ui/DashedLine';
import { VynText } from '../../../ui/VynText';
import { PaymentDetail } from '../details/PaymentDetailsList';

/** The price, and what the card has paid of it. */
export const PhysicalOrderPaymentDetails = ({ orderDetails }: { orderDetails: Order }) => (
  <CheckoutCard>
    <VynText size="s" fontStyle="bold" textAlign="left" accessibilityRole="header">
      Payment Details
    </VynText>
    <DashedLine />
    <PaymentDetail
      item={{ title: 'Transaction Amount', value: orderDetails.payeeAmount ?? '₹ –', valueType: 'money' }}
    />
    <DashedLine />
    <PaymentDetail
      item={{ title: 'Total amount paid', value: orderDetails.netAmount ?? '₹ –', valueType: 'money' }}
    />
  </CheckoutCard>
);
