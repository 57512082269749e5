/*
 * Introduces the budget planner and leads into creating a budget. Each visit loads the budget
 * questions into `budgetChoiceData`, and the footer button depends on that state: null means that
 * there are no questions to work with yet, an empty list skips straight to the monthly amount, and
 * a filled list goes to `BudgetGoalSpends` as a parameter. If loading fails, the page shows a
 * toast and leaves, because its button would otherwise stay in the loading state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BudgetIllustration } from './BudgetIllustration';
import { type BudgetChoice, getBudgetChoice } from './budgetQuestions';

const pageName = 'BudgetBenefits';

/**
 * The fields are spread into `ActionRow`, so their names must match its props. The title is also
 * the React key, so two benefits can't share one.
 */
const benefits = [
  {
    icon: 'insert-chart',
    title: 'A monthly budget',
    text: 'After every purchase, see how much of your budget is left',
  },
  {
    icon: 'tune',
    title: 'A budget for each category',
    text: 'Set a budget for food, travel and more',
  },
  {
    icon: 'notifications',
    title: 'Get alerts',
    text: 'We’ll tell you before you use up your budget',
  },
] as const;

export default function BudgetBenefits() {
  const navigation = useNavigation();
  const [budgetChoiceData, setBudgetChoiceData] = useState<readonly BudgetChoice[] | null>(null);

  // Fetches the budget questions at each visit, because the customer may have answered some of them since the last
  // visit.
  useFocusEffect(() => {
    // Belongs to one visit. The cleanup sets it to false, so a late response can neither fill the
    // state nor show a toast and navigate while another page is in front.
    let isInFront = true;
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.BUDGET_FLOW, { screen_name: pageName });
    // Drops the questions of the previous visit, so that `start` can't pass on a list with
    // questions that have been answered since.
    setBudgetChoiceData(null);
    getBudgetChoice().then(
      (choices) => isInFront && setBudgetChoiceData(choices),
      (error) => {
        // An expired session ends here without a toast, an error report or navigation.
        if (!isInFront || isSessionExpired(error)) return;
        sendErrorToFirebase(`Response ${httpStatusOf(error) ?? 'none'} in getBudgetChoice in ${pageName}`);
        toast.show('Something went wrong!', 'long');
        // Without a page to go back to, the home screen takes its place.
        if (navigation.canGoBack()) navigation.goBack();
        else navigation.navigate('HomeScreen');
      },
    );
    return () => {
      isInFront = false;
    };
  });

  const start = () => {
    // Null and an empty list differ here: null stops with a toast before the action is logged,
    // whereas an empty list is a valid result without questions.
    if (!budgetChoiceData) return toast.show('Please try again later', 'long');
    EventLogger.actionEvent({ action: 'GetStarted', pageName });
    if (budgetChoiceData.length === 0) navigation.navigate('BudgetMonthlySpends');
    else navigation.navigate('BudgetGoalSpends', { budgetChoiceData });
  };
  return (
    <Screen
      navigation={navigation}
      footer={
        <VynButton
          text="Get Started"
          // While the questions are loading, ignores the second tap of a double tap that has opened this page.
          isHarmless={budgetChoiceData !== null}
          loading={!budgetChoiceData}
          onPress={start}
        />
      }
    >
      <CommonHeader text="VynPlanner" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <BudgetIllustration />
        <VynText size="xl" fontStyle="bold" accessibilityRole="header">
          Stay within your budget
        </VynText>
        <VynText color={THEME.text_body_main}>
          Set your monthly budget. We’ll show you how much of it you have spent with your card.
        </VynText>
        <View style={styles.benefits}>
          {benefits.map((benefit) => (
            <ActionRow key={benefit.title} {...benefit} isInCard />
          ))}
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * `page` centres its children, which would shrink the list of benefits to the width of its
 * content. `benefits` therefore stretches itself.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  benefits: { alignSelf: 'stretch' },
});
