/*
 * Lets the customer pick a tenure, see its costs and activate a plan. The outer component decides
 * once between the plan and a redirect; Plan then takes its state and handlers from usePayInParts
 * and passes the same plan object to the consent footer. A chosen tenure goes to handleTenure, and
 * the cards redraw from the schedule and term that the hook returns. The footer's button calls
 * press, while the impact dialog confirms through confirm.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayInIndia } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { EmiValueAndTenureSelection } from '../../../shared/emi/EmiValueAndTenureSelection';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { repaidSince } from '../lateBill';
import { ImpactModal } from './ImpactModal';
import { SettlementInfo } from './SettlementInfo';
import { hasImpact, hasPartsOffer, type Schedule } from './schedule';
import { usePayInParts } from './usePayInParts';

/** Lets the customer pay an overdue bill in equal parts, over a tenure of their choice. */
export default function PayInpartsSchedule() {
  // If the repayment offers aren't loaded yet, for example after a deep link, the page with all offers opens instead.
  const [isOffered] = useState(hasPartsOffer);
  // The answer from the first render is kept, so a refetch that drops the offer doesn't replace
  // the plan with a redirect while the customer is using it.
  return isOffered ? <Plan /> : <Redirect to="RepaymentAvail" />;
}

/**
 * Until the hook returns a schedule, the page counts as loading and has neither cards nor footer.
 * The footer tests the pending down payment against undefined and not for truth, because a down
 * payment of 0 still needs a button that activates the plan.
 */
function Plan() {
  const navigation = useNavigation();
  const plan = usePayInParts(navigation);
  const { schedule, tenureList, term } = plan;
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'RepPlan_Details', impact: hasImpact() }));

  // The selector works with positions and the hook with tenures, so both directions are converted
  // here. With tenures 3, 6 and 9 and a term of 6, the selected index is 1; choosing index 2 calls
  // handleTenure with 9. The due day is today's day of the month in India, so on the 10th the card
  // says day 10.
  return (
    <RepaymentPage
      title="Pay in parts"
      isLoading={!schedule}
      footer={
        schedule?.pendingDownpayment !== undefined && (
          <Consent plan={plan} pending={schedule.pendingDownpayment} />
        )
      }
    >
      {schedule && (
        <>
          <View style={[styles.card, styles.monthly]}>
            <VynText size="xs" color={THEME.text_body_main}>
              You pay each month
            </VynText>
            <MoneyComp amount={schedule.monthlyAmount} size="xxxl" adjustsFontSizeToFit numberOfLines={1} />
            <VynText size="xs" color={THEME.text_body_main}>
              {`Due on day ${dayInIndia().getDate()} of each month`}
            </VynText>
          </View>
          <View style={styles.card}>
            <EmiValueAndTenureSelection
              tenureArray={tenureList}
              tenureUnit="M"
              selectedInstalmentIndex={tenureList.indexOf(term)}
              changeTenure={(index) => plan.handleTenure(tenureList[index])}
            />
          </View>
          <Costs schedule={schedule} />
          <SettlementInfo
            infotext={[
              plan.isImpact
                ? 'This plan will show in your credit report.'
                : 'This plan won’t show in your credit report.',
            ]}
          />
        </>
      )}
      <ImpactModal
        isVisible={plan.isImpactModalOpen}
        closeModal={plan.closeImpactModal}
        onConfirm={plan.confirm}
      />
    </RepaymentPage>
  );
}

/**
 * The amounts follow the schedule of the selected tenure, except the amount already paid:
 * repaidSince takes no schedule, so that row doesn't depend on the tenure.
 */
const Costs = ({ schedule }: { schedule: Schedule }) => (
  <View style={styles.card}>
    <Cost name="Total Amount Due" amount={schedule.principal} isMain />
    <Cost name="Processing fees" amount={schedule.totalFee} />
    <Cost name="Interest charges" amount={schedule.totalInterest} />
    <Cost name="Amount Already Paid" amount={repaidSince()} />
    <Cost name="Waiver" amount={schedule.totalWaiver} color={THEME.waitlist_blue} />
  </View>
);

const Cost = ({
  name,
  amount,
  isMain,
  color,
}: {
  name: string;
  amount: number;
  isMain?: boolean;
  /**
   * Colours the amount only. The colour of the name follows from isMain.
   */
  color?: string;
}) => (
  <View style={styles.cost}>
    <VynText size="xs" fontStyle={isMain ? 'bold' : 'normal'} color={isMain ? 'black' : THEME.text_body_main}>
      {name}
    </VynText>
    <MoneyComp amount={amount} size="xs" textColor={color} />
  </View>
);

/**
 * Once consent has been given, a note takes the place of the checkbox, and the button then depends
 * on the plan's flags alone.
 */
function Consent({ plan, pending }: { plan: ReturnType<typeof usePayInParts>; pending: number }) {
  // Busy is tested first, so a plan that can be confirmed still shows a loading button while its
  // request runs.
  const type = plan.isBusy
    ? VynButtonTypes.LOADING
    : plan.canConfirm
      ? VynButtonTypes.ACTIVE
      : VynButtonTypes.INACTIVE;
  // The overdue colour is passed only to an active button of a plan with impact; in the other
  // states the color prop is absent and the button uses its own colours. A pending amount of 0 is
  // falsy and gives the text "Activate", any other amount is named in the text.
  return (
    <>
      {plan.isConsentGiven ? (
        <View style={styles.given}>
          <Icon name="check" size={18} color={THEME.state_success} />
          <VynText size="xxs" color="inactive">
            Consent already given!
          </VynText>
        </View>
      ) : (
        <CheckBoxContainer
          isChecked={plan.isChecked}
          onChecked={plan.handleCheck}
          text="I agree to the above terms and conditions. Any previous consent corresponding to all repayment options will be overridden."
        />
      )}
      <VynButton
        type={type}
        {...(type === VynButtonTypes.ACTIVE && plan.isImpact && { color: THEME.text_overdue })}
        text={pending ? `Pay ${getMoney(pending)} to activate` : 'Activate'}
        onPress={plan.press}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  monthly: { alignItems: 'center' },
  cost: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.s },
  given: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
});
