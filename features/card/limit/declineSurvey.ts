import { checkForKey, checkInNested } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { crashReports } from '../../../platform/crashReports';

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

const isChoice = (choice: unknown): choice is Choice => {
  const selections = checkForKey('selections', choice, true);
  return Array.isArray(selections) && selections.length > 0;
};

/** Null when there is nothing to ask. `onTitle` hears what the survey calls turning the offer down. */
export async function fetchDeclineSurvey(onTitle: (title: string) => void): Promise<DeclineSurvey | null> {
  try {
    const listing = await apiFetchInstance(`${API_URLS.getPollsAndSurveys}/?screenName=CLI`, 'GET');
    const [first]: unknown[] = listing.status === 200 ? [listing.data].flat() : [];
    if (!first || checkInNested('customerStatus.recorded', first, true) === true) return null;
    const title = checkInNested<string>('metaData.title', first, true);
    if (title) onTitle(title);

    const surveyUUID = checkForKey<string>('pollsSurveysUUId', first, true);
    if (!surveyUUID) return null;
    const options = await apiFetchInstance(`${API_URLS.getPollsSurveysOptions}/${surveyUUID}`, 'GET');
    const choices = options.status === 200 && checkForKey('choices', options.data, true);
    if (!Array.isArray(choices)) return null;
    const [reason, words] = choices;
    return isChoice(reason) && isChoice(words) ? { surveyUUID, choices: [reason, words] } : null;
  } catch (error) {
    crashReports.record(`Error in checking survey for Credit limit increase, ${error}`);
    return null;
  }
}

export function surveyAnswer({ surveyUUID, choices }: DeclineSurvey, reasonId: string, text: string) {
  const [reason, words] = choices;
  const wordsId = words.selections[0].choiceSelectionUUId;
  return {
    surveyUUID,
    response: {
      [reason.choiceUUId]: { options: { [reasonId]: { recorded: true } } },
      [words.choiceUUId]: { options: { [wordsId]: { recorded: true, text: text.trim() || 'empty' } } },
    },
  };
}
