import { checkForKey } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { APPLICATION_FORM_DATA } from './APPLICATION_FORM_DATA';
import { storeQuestion } from './bureauQuestion';

type Open = (navigation: AppNavigation) => void;

function pageFor(data: Record<string, unknown>, calledFrom?: string): Open | undefined {
  const holds = (key: string) => Boolean(checkForKey(key, data, true));
  const questions = checkForKey('questions', data, true);
  if (holds('alternateMobile')) return (navigation) => navigation.navigate('CibilAltMobile', { data });
  if (holds('questionKey'))
    return (navigation) => {
      APPLICATION_FORM_DATA.otpData = data;
      navigation.navigate('CibilOtp', { calledFrom });
    };
  if ((Array.isArray(questions) && questions.length > 0) || holds('kba'))
    return (navigation) => {
      APPLICATION_FORM_DATA.kbaData = data;
      navigation.navigate('CibilMobExists');
    };
}

/**
 * Stores the credit bureau's question from a response, and returns a function that opens the page of the question.
 * Returns undefined if the response contains no question.
 */
export function questionIn(data: Record<string, unknown>, calledFrom?: string): Open | undefined {
  const open = pageFor(data, calledFrom);
  if (open) storeQuestion(data, calledFrom);
  return open;
}

/**
 * If the response `data` contains a question of the credit bureau, opens the page of the question and returns true.
 * Otherwise opens the application status and returns false.
 */
export function checkForValidationMethod(
  data: Record<string, unknown>,
  navigation: AppNavigation,
  calledFrom?: string,
): boolean {
  try {
    const open = questionIn(data, calledFrom);
    if (open) open(navigation);
    else navigation.navigate('ApplicationStatus');
    return open !== undefined;
  } catch (error) {
    sendErrorToFirebase(`checkForValidationKeys Error, ${error}`);
    return false;
  }
}
