import { needed } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { readOpenItems, type SurveyQuestion } from '../../../shared/support/surveys/surveyRecords';
import { fetchSurveyOptions } from '../../../shared/support/surveys/surveyRequests';

export interface NpsSurvey {
  surveyUUID: string;
  /** Those of the three questions that can be asked: a score, a comment, and one more with two answers. */
  steps: readonly { kind: 'score' | 'comment' | 'closing'; question: SurveyQuestion }[];
}

/** How many selections each question needs, in their order. */
const kinds = [
  ['score', 10],
  ['comment', 1],
  ['closing', 2],
] as const;

/** The first of the customer's surveys of this kind. */
export const checkForNpsEligibility = () =>
  new APIService(API_URLS.getPollsAndSurveys, {
    queryParams: { screenName: 'NPS', type: 'SURVEY' },
    validator: (answer) => needed(readOpenItems(answer)[0], 'NPS survey'),
    service: services.PollsAndSurveys,
  }).sendRequest();

export async function fetchNpsQuestions(surveyUUID: string): Promise<NpsSurvey> {
  const questions = await fetchSurveyOptions(surveyUUID);
  const steps = kinds.flatMap(([kind, selections], index) => {
    const question = questions[index];
    return question?.selections.length >= selections ? [{ kind, question }] : [];
  });
  needed(steps[0], 'question');
  return { surveyUUID, steps };
}
