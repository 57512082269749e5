import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import {
  chosen,
  type SurveyQuestion,
  withAnswer,
  written,
} from '../../../shared/support/surveys/surveyRecords';
import {
  fetchOpenItems,
  fetchSurveyQuestions,
  postSurvey,
} from '../../../shared/support/surveys/surveyRequests';

/** Survey for customers who decline the offer: a list of reasons and a text field. */
export interface DeclineSurvey {
  surveyUUID: string;
  choices: [reason: SurveyQuestion, words: SurveyQuestion];
}

/** Validates a question. Throws an error if the question can't be shown or answered. */
function complete(question: SurveyQuestion | undefined): SurveyQuestion {
  const { title, selections } = required(question, 'question');
  required(title || undefined, 'title');
  required(selections[0], 'selection');
  for (const { choiceSelectionUUId } of selections) required(choiceSelectionUUId || undefined, 'selection');
  return question as SurveyQuestion; // This cast is safe, because the `required` calls above check the fields.
}

/**
 * Fetches the survey. Returns null if there is none, or if the customer has already answered. `onTitle` receives the
 * survey's text for the decline button.
 */
export async function fetchDeclineSurvey(onTitle: (title: string) => void): Promise<DeclineSurvey | null> {
  try {
    const [survey] = await fetchOpenItems('CLI');
    if (!survey || survey.isRecorded) return null;
    if (survey.title) onTitle(survey.title);
    const [reason, words] = await fetchSurveyQuestions(survey.pollsSurveysUUId);
    return { surveyUUID: survey.pollsSurveysUUId, choices: [complete(reason), complete(words)] };
  } catch (error) {
    if (!isSessionExpired(error))
      sendErrorToFirebase(`Error in checking survey for Credit limit increase, ${error}`);
    return null;
  }
}

export function sendSurvey({ surveyUUID, choices }: DeclineSurvey, reasonId: string, text: string) {
  const [reason, words] = choices;
  const response = withAnswer(null, reason, chosen(reasonId));
  return postSurvey({
    surveyUUID,
    response: withAnswer(response, words, written(words, text.trim() || 'empty')),
  });
}
