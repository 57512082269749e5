/*
 * Shows the chosen plan in a drawer for a last check and builds the order for it. The plan and the
 * operator data arrive together in `chosen`, and null closes the drawer. The payment itself
 * doesn't start here: the button passes the finished order to `onPay`, together with the
 * customer's choice about saving the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MOBILE_NUMBER } from '../../../shared/bills/Bill';
import { useRechargeStartStore } from '../../../shared/bills/useRechargeStartStore';
import type { OrderSummary } from '../../../shared/orders/bill/orderSummary';
import { RechargeOrderInfo } from '../../../shared/orders/bill/RechargeOrderInfo';
import { type CardConsent, TokenizeCard } from '../../../shared/store/checkout/TokenizeCard';
import { STORE_MITC } from '../../../shared/store/STORE_MITC';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BillOrder } from '../payment/BillCheckout';
import type { OperatorData, Plan } from './useRechargePlansStore';

/**
 * Both parts are held as one value, so a plan stays with the operator data that it was selected
 * for.
 */
export interface ChosenPlan {
  plan: Plan;
  operatorData: OperatorData;
}

interface ProceedRechargeModalProps {
  chosen: ChosenPlan | null;
  close: () => void;
  onPay: (order: BillOrder) => void;
}

/**
 * Goes into the order and into the data for `TokenizeCard`, so both name the same category.
 */
const category = 'RECHARGES';

export function ProceedRechargeModal({ chosen, close, onPay }: ProceedRechargeModalProps) {
  // Keeps the last plan after `chosen` has become null, so the drawer still has its content while
  // it closes.
  const shown = useLastNonNull(chosen);
  const { subCategory } = useRechargeStartStore();
  // Belongs to the component and not to one opening of the drawer. A choice made for one plan is
  // therefore still set when the customer opens the drawer for another.
  const [consent, setConsent] = useState<CardConsent>({ saveCard: false });
  // True only until the first plan is chosen. The return must stay below the hooks, because React
  // needs the same hooks in each render.
  if (!shown) return null;

  const { plan, operatorData } = shown;
  const { mobileNumber, rechargeUserName, operatorName, itemIconUrl } = operatorData;
  // The drawer shows this same object that goes into the order, so the customer checks the details
  // that are passed on.
  const summary: OrderSummary = {
    subCategory,
    mobileNumber,
    name: rechargeUserName,
    billerName: operatorName,
    itemIconUrl,
    amount: plan.price,
  };
  // In `bill`, later entries win: a field of `operatorData` replaces one of the same name in
  // `plan`, and the entries written out after the two spreads can't be overridden by either. The
  // number appears twice, once from `operatorData` and once in `customerParams` under
  // `MOBILE_NUMBER`.
  const pay = () =>
    onPay({
      category,
      subCategory,
      amount: plan.price,
      bill: {
        ...plan,
        ...operatorData,
        subCategory,
        billerName: operatorName,
        customerParams: { [MOBILE_NUMBER]: mobileNumber },
      },
      consent,
      summary,
    });
  return (
    <Drawer isVisible={chosen !== null} closeModal={close} label="Check your recharge details and pay">
      <DrawerMarker />
      <SheetScroll
        footer={
          <VynButton text={`Pay ${getMoney(plan.price)}`} width={VynButtonWidthSize.LARGE} onPress={pay} />
        }
      >
        <View style={styles.content}>
          <RechargeOrderInfo summary={summary} />
          <VynText size="xxs" color={THEME.text_body_main}>
            {[plan.planName, plan.validity, plan.data].filter(Boolean).join(' · ')}
          </VynText>
          <TokenizeCard
            service="BILL"
            bodyData={{ category, subCategory }}
            consent={consent}
            setConsent={setConsent}
            handleFeatureTnc={() => STORE_MITC.openStoreLink('legal')}
          />
        </View>
      </SheetScroll>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
});
