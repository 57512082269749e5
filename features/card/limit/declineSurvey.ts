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

/** Why a customer turns the offer down: a reason to choose, and a few words of their own. */
export interface DeclineSurvey {
  surveyUUID: string;
  choices: [reason: SurveyQuestion, words: SurveyQuestion];
}

/** One that can be shown and answered. */
function complete(question: SurveyQuestion | undefined): SurveyQuestion {
  const { title, selections } = required(question, 'question');
  required(title || undefined, 'title');
  required(selections[0], 'selection');
  for (const { choiceSelectionUUId } of selections) required(choiceSelectionUUId || undefined, 'selection');
  return question as SurveyQuestion; // Just looked at.
}

/** Null when there is nothing to ask. `onTitle` hears what the survey calls turning the offer down. */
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
