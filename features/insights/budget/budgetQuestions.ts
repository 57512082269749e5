import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkInNested, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { BudgetApiService } from './BudgetApiService';

export interface ChoiceSelection {
  /** Id of the answer. An answer without an id is visible but can't be selected. */
  choiceSelectionUUId?: string;
  /** Text of the answer if the question has checkboxes. */
  displayText: string;
  /** Text of the answer if the question has radio buttons. */
  label: string;
}

/** Question that the customer answers before creating a budget. */
export interface BudgetChoice {
  choiceUUId: string;
  title: string;
  subtitle: string;
  displayText: string;
  icon?: string;
  /** "SINGLE_SELECT_RADIO" if the customer can select only one answer. All other types allow several answers. */
  type?: string;
  selections: readonly ChoiceSelection[];
  submitButtonText: string;
}

function questionOf(record: Record<string, unknown>): BudgetChoice[] {
  const choiceUUId = stringAt('choiceUUId', record);
  const selections = (objectsAt('selections', record) ?? []).map((selection) => ({
    choiceSelectionUUId: stringAt('choiceSelectionUUId', selection),
    displayText: stringAt('displayText', selection) ?? stringAt('label', selection) ?? '',
    label: stringAt('label', selection) ?? stringAt('displayText', selection) ?? '',
  }));
  const [isTold, isRecorded] = checkInNested('customerStatus.recorded', record);
  // Skips questions that are already answered, and questions that have no selectable answers, because the customer
  // couldn't continue there.
  const canAnswer = selections.some((selection) => selection.choiceSelectionUUId);
  if (!choiceUUId || !canAnswer || !isTold || isRecorded) return [];
  return [
    {
      choiceUUId,
      title: stringAt('title', record) ?? '',
      subtitle: stringAt('subtitle', record) ?? '',
      displayText: stringAt('displayText', record) ?? '',
      icon: stringAt('icon', record),
      type: stringAt('type', record),
      selections,
      submitButtonText: stringAt('metaData.submitButtonText', record) ?? 'Ok',
    },
  ];
}

const failed = (message: string) =>
  createQuorvelError(message, services.BudgetPlanner, errorNames.ValidatorFailed);

/** Fetches the questions that the customer hasn't answered yet. */
export const getBudgetChoice = (): Promise<BudgetChoice[]> =>
  new BudgetApiService(API_URLS.getBudgetChoice, {
    queryParams: { location: 'spends_analyzer_onboarding_1', feature: 'VYN_PLANNER' },
    validator(answer) {
      if (!checkInNested('choices', answer)[0]) throw failed('Choices not found');
      const choices = objectsAt('choices', answer);
      if (!choices?.length) throw failed('Choices has diffrent dataType or isEmpty');
      return choices.flatMap(questionOf);
    },
  }).sendRequest();

export const addBudgetChoice = (choiceUuid: string, selectionUUIds: readonly string[]): Promise<unknown> =>
  new BudgetApiService(API_URLS.addBudgetChoice, {
    method: 'POST',
    body: { choiceUuid, selectionUUIds },
  }).sendRequest();
