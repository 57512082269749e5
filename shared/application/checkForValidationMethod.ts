import { checkForKey } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { APPLICATION_FORM_DATA } from './APPLICATION_FORM_DATA';
import { keepQuestion } from './bureauQuestion';

/** Opens the question that the credit bureau asks to know the applicant, or the status when it asks none: false. */
export function checkForValidationMethod(
  data: Record<string, unknown>,
  navigation: AppNavigator,
  calledFrom?: string,
): boolean {
  const holds = (key: string) => Boolean(checkForKey(key, data, true));
  const questions = checkForKey('questions', data, true);
  try {
    if (holds('alternateMobile')) {
      keepQuestion(data);
      navigation.navigate('CibilAltMobile', { data });
    } else if (holds('questionKey')) {
      keepQuestion(data, calledFrom);
      APPLICATION_FORM_DATA.otpData = data;
      navigation.navigate('CibilOtp', { calledFrom });
    } else if ((Array.isArray(questions) && questions.length > 0) || holds('kba')) {
      APPLICATION_FORM_DATA.kbaData = data;
      navigation.navigate('CibilMobExists');
    } else {
      navigation.navigate('ApplicationStatus');
      return false;
    }
    return true;
  } catch (error) {
    sendErrorToFirebase(`checkForValidationKeys Error, ${error}`);
    return false;
  }
}
