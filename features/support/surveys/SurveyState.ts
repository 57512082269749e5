import { createGlobalState } from '../../../core/records/createGlobalState';
import type { SurveySubmission } from '../../../shared/support/surveys/surveyRecords';

/**
 * Answers to the current survey. They are stored globally, because the survey page closes before the answers are sent.
 */
export const SurveyState = createGlobalState((): SurveySubmission => ({ surveyUUID: null, response: null }));
