import { required } from '../../../core/errors/basicValidators';
import type { SurveyQuestion } from '../../../shared/support/surveys/surveyRecords';
import { fetchNpsSurveys, fetchSurveyQuestions } from '../../../shared/support/surveys/surveyRequests';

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
