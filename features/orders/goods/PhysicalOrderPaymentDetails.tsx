import type { Order } from '../../../shared/orders/Order';
import { StoreCard } from '../../../shared/store/StoreCard';
import { DashedLine } from '../../../ui/DashedLine';
import { VynText } from '../../../ui/VynText';
import { PaymentDetail, PaymentDetailsList } from '../details/PaymentDetailsList';
import { purchasedAt } from '../details/writeAboutOrder';
import { isPaid } from '../isPaid';

/** Shows the purchase date and the price. If the order was paid, also shows the paid amount. */
export const PhysicalOrderPaymentDetails = ({ orderDetails }: { orderDetails: Order }) => (
  <StoreCard>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
      Payment Details
    </VynText>
    <DashedLine />
    <PaymentDetailsList data={[{ title: 'Purchased on', value: purchasedAt(orderDetails) }]} />
    <PaymentDetail
      item={{ title: 'Transaction Amount', value: orderDetails.payeeAmount ?? '₹ –', valueType: 'money' }}
    />
    {isPaid(orderDetails) && (
      <>
        <DashedLine />
        <PaymentDetail
          item={{ title: 'Total amount paid', value: orderDetails.netAmount ?? '₹ –', valueType: 'money' }}
        />
      </>
    )}
  </StoreCard>
);
