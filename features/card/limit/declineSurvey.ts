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

/** Survey for customers who decline a new credit limit. They choose a reason and can write a comment. */
export interface DeclineSurvey {
  surveyUUID: string;
  choices: [reason: SurveyQuestion, words: SurveyQuestion];
}

/** Checks that a question has a title and possible answers. Throws an error if not. */
function complete(question: SurveyQuestion | undefined): SurveyQuestion {
  const { title, selections } = required(question, 'question');
  required(title || undefined, 'title');
  required(selections[0], 'selection');
  for (const { choiceSelectionUUId } of selections) required(choiceSelectionUUId || undefined, 'selection');
  return question as SurveyQuestion; // This cast is safe, because the `required` calls above check the fields.
}

/**
 * Fetches the survey that asks why the customer declines a higher credit limit. Returns null if there is no survey or
 * the customer has already answered it. `onTitle` receives the label for the button that declines the offer.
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
