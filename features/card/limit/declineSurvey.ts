import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { flagAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

interface Choice {
  choiceUUId: string;
  title: string;
  selections: { choiceSelectionUUId: string; displayText: string }[];
}

/** Why a customer turns the offer down: a reason to choose, and a few words of their own. */
export interface DeclineSurvey {
  surveyUUID: string;
  choices: [reason: Choice, words: Choice];
}

function choiceOf(record: unknown): Choice {
  const text = (name: string, of: unknown) => needed(textAt(name, of), name);
  const selections = needed(recordsAt('selections', record), 'selections').map((selection) => ({
    choiceSelectionUUId: text('choiceSelectionUUId', selection),
    displayText: textAt('displayText', selection) ?? '',
  }));
  needed(selections[0], 'selection');
  return { choiceUUId: text('choiceUUId', record), title: text('title', record), selections };
}

/** Null when there is nothing to ask. `onTitle` hears what the survey calls turning the offer down. */
export async function fetchDeclineSurvey(onTitle: (title: string) => void): Promise<DeclineSurvey | null> {
  try {
    const [survey] = await new APIService(API_URLS.getPollsAndSurveys, {
      pathParams: '/',
      queryParams: { screenName: 'CLI' },
      validator: (answer) => needed(recordsAt('', answer), 'surveys'),
    }).sendRequest();
    if (!survey || flagAt('customerStatus.recorded', survey) === true) return null;
    const title = textAt('metaData.title', survey);
    if (title) onTitle(title);

    const surveyUUID = needed(textAt('pollsSurveysUUId', survey), 'pollsSurveysUUId');
    const [reason, words] = await new APIService(API_URLS.getPollsSurveysOptions, {
      pathParams: `/${encodeURIComponent(surveyUUID)}`,
      validator: (answer) => needed(recordsAt('choices', answer), 'choices'),
    }).sendRequest();
    return { surveyUUID, choices: [choiceOf(reason), choiceOf(words)] };
  } catch (error) {
    if (!isSessionExpired(error))
      sendErrorToFirebase(`Error in checking survey for Credit limit increase, ${error}`);
    return null;
  }
}

export function sendSurvey({ surveyUUID, choices }: DeclineSurvey, reasonId: string, text: string) {
  const [reason, words] = choices;
  const wordsId = words.selections[0].choiceSelectionUUId;
  return new APIService(API_URLS.surveySelected, {
    method: 'POST',
    body: {
      surveyUUID,
      response: {
        [reason.choiceUUId]: { options: { [reasonId]: { recorded: true } } },
        [words.choiceUUId]: { options: { [wordsId]: { recorded: true, text: text.trim() || 'empty' } } },
      },
    },
  }).sendRequest();
}
