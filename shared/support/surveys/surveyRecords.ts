import { required } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

type Item = Record<string, unknown>;

/** Poll or survey for the customer. `isRecorded` is true if the customer has already answered. */
export interface OpenItem {
  pollsSurveysUUId: string;
  isPoll: boolean;
  title: string;
  isRecorded: boolean;
}

export const readOpenItems = (answer: unknown): OpenItem[] =>
  required(objectsAt('', answer), 'list').flatMap((item) => {
    const pollsSurveysUUId = stringAt('pollsSurveysUUId', item);
    if (!pollsSurveysUUId) return [];
    return {
      pollsSurveysUUId,
      isPoll: stringAt('type', item)?.toLowerCase() === 'poll',
      title: stringAt('metaData.title', item) ?? '',
      isRecorded: booleanAt('customerStatus.recorded', item) === true,
    };
  });

export interface Selection {
  /** Id of the option. If the backend sends no id, this field is "" and the customer can't select the option. */
  choiceSelectionUUId: string;
  displayText: string;
}

const readSelections = (question: Item): Selection[] =>
  required(objectsAt('selections', question), 'selections').map((selection) => ({
    choiceSelectionUUId: stringAt('choiceSelectionUUId', selection) ?? '',
    displayText: stringAt('displayText', selection) ?? '',
  }));

export interface SurveyQuestion {
  choiceUUId: string;
  type: 'TEXT' | 'SINGLE_SELECT_RADIO' | 'MULTIPLE_SELECT' | (string & {});
  title: string;
  subtitle: string;
  skipAllowed: boolean;
  /**
   * Options that the customer can select. A text question has one option. The typed text is sent with the id of this
   * option.
   */
  selections: readonly Selection[];
}

export const readQuestions = (answer: unknown): SurveyQuestion[] =>
  required(objectsAt('choices', answer), 'choices').map((question) => ({
    choiceUUId: required(stringAt('choiceUUId', question), 'choiceUUId'),
    type: stringAt('type', question) ?? '',
    title: stringAt('title', question) ?? '',
    subtitle: stringAt('subtitle', question) ?? '',
    skipAllowed: booleanAt('skipAllowed', question) === true,
    selections: readSelections(question),
  }));

interface Poll {
  title: string;
  selections: readonly Selection[];
}

export function readPoll(answer: unknown): Poll {
  const question = required(objectAt('question', answer), 'question');
  return { title: stringAt('title', question) ?? '', selections: readSelections(question) };
}

/** Poll with the percentage of votes for each option. A percentage is undefined if it is unknown. */
export interface PollResult extends Poll {
  shares: readonly (number | undefined)[];
}

export function readPollResult(answer: unknown): PollResult {
  const poll = readPoll(answer);
  const options = objectAt('pollStatus.options', answer);
  const shares = poll.selections.map(({ choiceSelectionUUId }) =>
    numberAt('displayPercentage', options?.[choiceSelectionUUId]),
  );
  return { ...poll, shares };
}

/** Answer to a question: the selected options or the typed text, by option id. */
export type Options = Record<string, { recorded: true; text?: string }>;

/** Answers by question id. Questions that the customer has skipped are missing. */
export type SurveyResponse = Record<string, { options: Options }>;

export interface SurveySubmission {
  surveyUUID: string | null;
  /** Null if the customer hasn't answered any question. */
  response: SurveyResponse | null;
}

export const chosen = (...ids: string[]): Options =>
  Object.fromEntries(ids.map((id) => [id, { recorded: true }]));

export const written = ({ selections }: SurveyQuestion, text: string): Options => ({
  [selections[0]?.choiceSelectionUUId ?? '']: { recorded: true, text },
});

export const withAnswer = (
  response: SurveyResponse | null,
  { choiceUUId }: SurveyQuestion,
  options: Options,
): SurveyResponse => ({ ...response, [choiceUUId]: { options } });
