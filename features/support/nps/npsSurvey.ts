import { required } from '../../../core/errors/basicValidators';
import type { SurveyQuestion } from '../../../shared/support/surveys/surveyRecords';
import { fetchNpsSurveys, fetchSurveyQuestions } from '../../../shared/support/surveys/surveyRequests';

export interface NpsSurvey {
  surveyUUID: string;
  /**
   * Steps of the survey: a score, a comment and a final question with two options. A question with too few options is
   * left out.
   */
  steps: readonly { kind: 'score' | 'comment' | 'closing'; question: SurveyQuestion }[];
}

/**
 * Kinds of questions, in the order of the backend's response, each with the minimum number of options that the question
 * must have.
 */
const kinds = [
  ['score', 10],
  ['comment', 1],
  ['closing', 2],
] as const;

/** Returns the first satisfaction survey for this customer. Throws if there is none. */
export const checkForNpsEligibility = async () => required((await fetchNpsSurveys())[0], 'NPS survey');

export async function fetchNpsQuestions(surveyUUID: string): Promise<NpsSurvey> {
  const questions = await fetchSurveyQuestions(surveyUUID);
  const steps = kinds.flatMap(([kind, selections], index) => {
    const question = questions[index];
    return question?.selections.length >= selections ? [{ kind, question }] : [];
  });
  required(steps[0], 'question');
  return { surveyUUID, steps };
}
