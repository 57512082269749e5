import { createRecord } from '../../../core/records/createRecord';
import type { SurveySubmission } from '../../../shared/support/surveys/surveyRecords';

/** What the customer has answered so far. It outlives the survey's page, which is gone before the answers arrive. */
export const SurveyState = createRecord((): SurveySubmission => ({ surveyUUID: null, response: null }));
