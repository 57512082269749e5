/*
 * Shows the recharge plans for the stored number, grouped in tabs, and takes the customer from a
 * plan to the payment. The operator data, the plans, the loading state and the fault come from the
 * recharge store. The pages for operator and region change that same store, so their corrections
 * appear here without being passed back. A pressed plan opens the drawer, and the order built
 * there goes to `BillCheckout` through a ref.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import type { ScreenErrorViewProps } from '../../../ui/errorPages/ScreenErrorView';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BillerHeader } from '../BillerHeader';
import { BillPage } from '../BillPage';
import { BillCheckout, type BillCheckoutHandle } from '../payment/BillCheckout';
import { PlanCard } from './PlanCard';
import { PlanTabs } from './PlanTabs';
import { type ChosenPlan, ProceedRechargeModal } from './ProceedRechargeModal';
import {
  fetchOperatorAndCircle,
  type OperatorData,
  type Plan,
  useRechargePlansStore,
} from './useRechargePlansStore';

/**
 * Action of the button on the error page, for each error. For other errors, the button returns to the page where the
 * customer enters the phone number.
 */
const waysOn: Partial<Record<keyof typeof ErrorEnums, ScreenErrorViewProps>> = {
  DATA_NOT_AVAILABLE: { onRetryPress: fetchOperatorAndCircle },
  OPERATOR_ERROR: { redirectTo: 'SelectOperator', redirectMethod: 'navigate' },
};

export default function SelectPlans() {
  const operatorData = useRechargePlansStore((state) => state.operatorData);
  if (!operatorData) return <Redirect backTo="RechargeStart" />;
  // The key ties the state to the number: with another number, `Plans` mounts anew and the open
  // tab and the selected plan are dropped. A corrected operator or region leaves the number as it
  // is, so that state stays.
  return <Plans key={operatorData.mobileNumber} operatorData={operatorData} />;
}

function Plans({ operatorData }: { operatorData: OperatorData }) {
  const navigation = useNavigation();
  const checkout = useRef<BillCheckoutHandle>(null);
  const { plans: groups, isLoading, fault } = useRechargePlansStore();
  // Holds the title of the tab and not its index. It stays "" until the customer presses a tab.
  const [tab, setTab] = useState('');
  /**
   * Selected plan, with a copy of `operatorData`, because the customer can change the mobile operator after selecting a
   * plan.
   */
  const [chosen, setChosen] = useState<ChosenPlan | null>(null);
  // Falls back to the first group if no title matches, which covers the initial "" as well as a
  // tab that the plans of another operator don't have. Without any groups the result is undefined,
  // hence the optional access below.
  const group = groups.find(({ title }) => title === tab) ?? groups[0];
  // Keeps its identity between renders, so the memoized plan cards needn't render again when the
  // drawer opens.
  const choose = useStableCallback((plan: Plan) => setChosen({ plan, operatorData }));

  const { mobileNumber, rechargeUserName, operatorName, itemIconUrl, circleName } = operatorData;
  // The header shows the name with the number below it, or the number as the title if there is no
  // name. A fault takes its texts from `ErrorEnums` and its button from `waysOn`, and a fault
  // without an entry there adds nothing to the texts. The index in the list keys keeps two plans
  // with the same name and price apart. `BillCheckout` stands outside `BillPage`, so it doesn't
  // depend on what the page shows while loading or after an error.
  return (
    <>
      <BillPage
        title="Select Plan"
        isLoading={isLoading}
        isError={fault !== null}
        errorConfig={fault ? { ...ErrorEnums[fault], ...waysOn[fault] } : undefined}
      >
        <View style={styles.head}>
          <BillerHeader
            biller={{ billerName: rechargeUserName || mobileNumber, itemIconUrl }}
            lines={[
              ...(rechargeUserName ? [mobileNumber] : []),
              [operatorName, circleName].filter(Boolean).join(', '),
            ]}
          />
          <View style={styles.corrections}>
            <UnderlineButton
              text="Change mobile operator"
              fontSize="xxs"
              onPress={() => navigation.navigate('SelectOperator')}
            />
            <UnderlineButton
              text="Change region"
              fontSize="xxs"
              onPress={() => navigation.navigate('SelectCircle')}
            />
          </View>
          <PlanTabs
            planKeys={groups.map(({ title }) => title)}
            selectedPlanTab={group?.title}
            setSelectedPlanTab={setTab}
          />
        </View>
        <FlatList
          // Gives each tab a list of its own, so that the list starts at the top when the customer opens another tab.
          key={group?.title}
          data={group?.plans}
          keyExtractor={({ planName, price }, index) => `${planName}${price} ${index}`}
          initialNumToRender={10}
          windowSize={5}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.plans}
          renderItem={({ item }) => <PlanCard plan={item} onPress={choose} />}
        />
        <ProceedRechargeModal
          chosen={chosen}
          close={() => setChosen(null)}
          onPay={(order) => {
            // Closing the drawer takes nothing from the payment, because `order` is already a
            // complete object and doesn't read `chosen` again.
            setChosen(null);
            checkout.current?.pay(order);
          }}
        />
      </BillPage>
      <BillCheckout ref={checkout} returnScreen="RechargeStart" />
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.r },
  corrections: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.l,
  },
  plans: { paddingTop: DIMENSIONS.SPACING.r },
});
