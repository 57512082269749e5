/*
 * Walks the customer through the questions that `BudgetBenefits` passes as a parameter, then opens
 * the page for the monthly amount. `budgetChoiceindex` picks the question, and `multiSelect` holds
 * the ids selected for that question alone. A tap only changes `multiSelect`; the footer button
 * sends it to the backend, and the next question appears only after the answer is saved.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { SquareCheckBoxContainer } from '../../../ui/forms/SquareCheckBox';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { BudgetHeaderComponent } from './BudgetHeaderComponent';
import { addBudgetChoice, type ChoiceSelection } from './budgetQuestions';

/** Asks questions about the purpose of the budget, one after the other. Each answer is saved immediately. */
export default function BudgetGoalSpends() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  // Without the parameter the list is empty, so there is no question at index 0 and the page
  // redirects to the monthly amount. The hooks all stand above that early return, because React
  // needs them to run in the same order at each render.
  const questions = useParams('BudgetGoalSpends')?.budgetChoiceData ?? [];
  const [budgetChoiceindex, setBudgetChoiceindex] = useState(0);
  /** Ids of the selected answers, in the sequence in which the customer selected them. */
  const [multiSelect, setMultiSelect] = useState<readonly string[]>([]);
  const question = questions[budgetChoiceindex];
  if (!question) return <Redirect to="BudgetMonthlySpends" />;

  const isSingle = question.type === 'SINGLE_SELECT_RADIO';
  // A single-choice question replaces the selection, and other types toggle the id. With a and b
  // selected, tapping a leaves b, and tapping a again gives b, a. Answers without an id are
  // ignored, and so are taps while an answer is being saved.
  const choose = ({ choiceSelectionUUId: id }: ChoiceSelection) => {
    if (!id || isBusy) return;
    if (isSingle) setMultiSelect([id]);
    else
      setMultiSelect(
        multiSelect.includes(id) ? multiSelect.filter((each) => each !== id) : [...multiSelect, id],
      );
  };
  // Position of the selected answer for `RadioRows`, which works with positions instead of ids. It
  // is -1 if nothing is selected.
  const chosen = question.selections.findIndex(
    ({ choiceSelectionUUId: id }) => id !== undefined && multiSelect.includes(id),
  );

  // Saves the answer to the current question. The result for `run` is a function that navigates
  // after the last question, and undefined otherwise.
  const updateBudgetChoice = async () => {
    try {
      await addBudgetChoice(question.choiceUUId, multiSelect);
    } catch (error) {
      // After a failure, the index and the selection stay as they are, so the customer can submit
      // the same answer again.
      if (!isSessionExpired(error)) toast.show('Something went wrong!', 'long');
      return undefined;
    }
    // With three questions, this applies at index 2. The index isn't raised any further, because
    // there is no question at index 3.
    if (budgetChoiceindex === questions.length - 1) return () => navigation.navigate('BudgetMonthlySpends');
    // The selection must be cleared together with the step to the next question. Otherwise the old
    // ids would be sent as part of the next answer.
    setBudgetChoiceindex(budgetChoiceindex + 1);
    setMultiSelect([]);
    return undefined;
  };
  // The button is only greyed while nothing is selected, not disabled, so that a tap can explain
  // what is needed.
  const submit = () => {
    if (multiSelect.length === 0) toast.show('Please select option', 'long');
    else run(updateBudgetChoice);
  };
  return (
    <Screen
      navigation={navigation}
      footer={
        <VynButton
          text={question.submitButtonText}
          color={multiSelect.length === 0 ? THEME.text_gray : THEME.bg_blue_fd}
          loading={isBusy}
          disabled={isBusy}
          onPress={submit}
        />
      }
    >
      <CommonHeader text="" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <BudgetHeaderComponent
          title={question.title}
          subTitle={question.subtitle}
          objective={question.displayText}
          displayIcon={question.icon}
        />
        {isSingle ? (
          <RadioRows
            label={question.displayText}
            options={question.selections.map(({ label }) => label)}
            chosen={chosen}
            onChoose={(place) => choose(question.selections[place])}
          />
        ) : (
          <View style={styles.ticks}>
            {question.selections.map((selection, place) => (
              <SquareCheckBoxContainer
                // The index is a stable key, because the sequence of the answers never changes.
                key={`${place} ${selection.displayText}`}
                text={selection.displayText}
                isChecked={multiSelect.includes(selection.choiceSelectionUUId ?? '')}
                disabled={isBusy}
                onChecked={() => choose(selection)}
              />
            ))}
          </View>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  ticks: { gap: DIMENSIONS.SPACING.l },
});
