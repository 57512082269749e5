/*
 * Takes the monthly amount and creates the budget with it. The typed text is the only input kept
 * in state; `rupees` is derived from it at each render and decides the look of the button as well
 * as the amount that is sent. `createBudget` shows its own error messages, so this page only has
 * to navigate if it returns a budget.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { wholeRupeesOf } from '../../../core/helpers/money';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { getMoney } from '../../../ui/money/getMoney';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BudgetHeaderComponent } from './BudgetHeaderComponent';
import { createBudget } from './budget';
import { typedAmount } from './typedAmount';

const pageName = 'BudgetMonthlySpends';
/**
 * Serves as the question in the heading and as the label of the field, so both have the same
 * wording.
 */
const LABEL = 'How much do you want to spend in a month?';

/** Last page of creating a budget: the customer enters the monthly amount. */
export default function BudgetMonthlySpends() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [typed, setTyped] = useState('');
  const rupees = wholeRupeesOf(typed);
  // Logs the page once per mount, unlike `BudgetBenefits`, which logs each visit.
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.BUDGET_FLOW, { screen_name: pageName });
  }, []);

  // Leads to `BudgetBenefits` instead of one page back, so the questions that were already
  // answered are skipped.
  const onBackPress = () => {
    // Ignores the back button while the budget is being saved, because the amount can't be changed any more.
    if (!isBusy) navigation.navigate('BudgetBenefits');
    // Returned for an ignored press too. In React Native's back handling, true means that the
    // press is dealt with.
    return true;
  };
  const updateBudget = () =>
    run(async () => {
      // Undefined means that creating the budget failed. The page then stays open with the typed
      // amount.
      const created = await createBudget(rupees);
      return created && (() => navigation.navigate('BudgetSpendsPlanner', { toShowNotiAlert: true }));
    });
  // Read directly at each render, without a subscription. The sentence about the spends needs a
  // month and an amount above 0; a missing amount becomes NaN or 0 and hides it.
  const { month, spends } = GLOBAL_DATA;
  // An amount of 0 or one that isn't a number makes the button inactive. While saving, the loading
  // type takes precedence.
  const type = Number(rupees) > 0 ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return (
    <Screen
      navigation={navigation}
      onBackPress={onBackPress}
      footer={
        <VynButton text="Set Budget" type={isBusy ? VynButtonTypes.LOADING : type} onPress={updateBudget} />
      }
    >
      <CommonHeader text="" onBackPress={onBackPress} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <BudgetHeaderComponent
          title="Your monthly budget"
          subTitle="You can change your budget at any time"
          objective={LABEL}
        />
        <RupeeField
          label={LABEL}
          isWrong={false}
          autoFocus
          contextMenuHidden
          editable={!isBusy}
          value={typed}
          onChangeText={(text) => setTyped(typedAmount(text, typed))}
        />
        {month !== null && Number(spends) > 0 && (
          <VynText color={THEME.text_body_main}>{`You have spent ${getMoney(spends)} in ${month}.`}</VynText>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
});
