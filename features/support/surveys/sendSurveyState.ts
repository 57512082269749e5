import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { toast } from '../../../platform/toast';
import { postSurvey } from '../../../shared/support/surveys/surveyRequests';
import { SurveyState } from './SurveyState';
import { LATER } from './useSurveyRecord';

/**
 * Sends the answers to the survey while the thank-you page is visible. If the request fails, shows a message and closes
 * the thank-you page if it is still open.
 */
export async function sendSurveyState(): Promise<void> {
  const sent = { ...SurveyState };
  try {
    await postSurvey(sent);
    // Only clears the answers if the customer hasn't started another survey meanwhile.
    if (SurveyState.response === sent.response)
      Object.assign(SurveyState, { surveyUUID: null, response: null });
  } catch (error) {
    if (isSessionExpired(error)) return;
    toast.show(LATER, 'long');
    const navigation = new NavigationService();
    if (navigation.currentRouteName === 'FeedbackSubmitted') navigation.goBack();
  }
}
