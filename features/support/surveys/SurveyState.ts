import { createGlobalState } from '../../../core/records/createGlobalState';
import type { SurveySubmission } from '../../../shared/support/surveys/surveyRecords';

/** What the customer has answered so far. It outlives the survey's page, which is gone before the answers arrive. */
export const SurveyState = createGlobalState((): SurveySubmission => ({ surveyUUID: null, response: null }));
