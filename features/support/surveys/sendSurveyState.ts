import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { toast } from '../../../platform/toast';
import { postSurvey } from '../../../shared/support/surveys/surveyRequests';
import { SurveyState } from './SurveyState';
import { LATER } from './useSurveyRecord';

/**
 * Sends the answers while the customer reads the thanks. Where that fails, the thanks go, and the customer is back
 * where the survey was opened; a customer who has gone on stays there.
 */
export async function sendSurveyState(): Promise<void> {
  const sent = { ...SurveyState };
  try {
    await postSurvey(sent);
    // Another survey may have begun meanwhile.
    if (SurveyState.response === sent.response)
      Object.assign(SurveyState, { surveyUUID: null, response: null });
  } catch (error) {
    if (isSessionExpired(error)) return;
    toast.show(LATER, 'long');
    const navigation = new NavigationService();
    if (navigation.currentRouteName === 'FeedbackSubmitted') navigation.goBack();
  }
}
