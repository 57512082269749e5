import type { ComponentType } from 'react';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { BBPS_NAV_PARAMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { PHYSICAL_GOOD_ORDER, TransactionDetailType } from '../../../shared/orders/TransactionDetailType';
import { Redirect } from '../../../ui/Redirect';
import { PhysicalGoodOrderDetails } from '../goods/PhysicalGoodOrderDetails';
import { PlanDetails } from '../plans/PlanDetails';
import type { OrderPageProps } from './OrderPage';
import { PlainOrder } from './PlainOrder';
import { TransactionDetailRecharge } from './TransactionDetailRecharge';
import { VoucherDetail } from './VoucherDetail';

const views: Readonly<Record<string, ComponentType<OrderPageProps>>> = {
  [PHYSICAL_GOOD_ORDER]: PhysicalGoodOrderDetails,
  [BBPS_NAV_PARAMS.MobRechargePrePaid]: TransactionDetailRecharge,
  [TransactionDetailType.SUBSCRIPTION]: PlainOrder,
  [TransactionDetailType.HOME_SERVICES]: PlanDetails,
};

/** Page of any order, not only of gift cards. What the page shows depends on the type of the order. */
export default function VoucherOrderDetails() {
  const { orderNo, kind = '', returnScreen } = useParams('VoucherOrderDetails') ?? {};
  const onBack = useReturnToScreen(returnScreen);
  if (!orderNo) return <Redirect to="OrderHistory" />;
  const View = Object.hasOwn(views, kind) ? views[kind] : VoucherDetail;
  // The key resets the page's state if a link opens another order on this page.
  return <View key={orderNo} orderNo={orderNo} onBack={onBack} />;
}
