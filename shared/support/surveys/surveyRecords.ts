import { required } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

type Item = Record<string, unknown>;

/** A poll or a survey that waits for the customer. */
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
  /** Empty for one that can't be chosen. */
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
  /** A text has one, which names its place in the answer. */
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

/** The same with each option's share of all votes, in percent, where it is known. */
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

/** What was chosen or written, by the selection's id. */
export type Options = Record<string, { recorded: true; text?: string }>;

/** By the question's id; a question that was skipped is missing. */
export type SurveyResponse = Record<string, { options: Options }>;

export interface SurveySubmission {
  surveyUUID: string | null;
  /** Null where nothing was answered. */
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
