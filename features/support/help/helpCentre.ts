/*
 * Loads all content of the help section with one request and turns the answer into a `HelpCentre`.
 * `helpCentre` is the query that runs `fetchHelp`, and `fetchHelp` takes the language from the
 * shared `HelpCentreState`. To change the language, `fetchData` therefore writes that state first
 * and then refetches. Incomplete entries are dropped one by one, so a bad entry doesn't spoil the
 * rest of its list.
 */
import { required } from '../../../core/errors/basicValidators';
import { arrayAt, idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { type FaqCategory, read, readCategory } from './faq';
import { ENGLISH, HelpCentreState } from './HelpCentreState';
import { type HelpPrediction, readPredictions } from './predictions';

/** Frequently asked question on the first page of the help section. */
export interface TopQuery {
  text: string;
  q_id: string;
  cat_id: string;
}

export interface TopVideo {
  vid_id: string;
  vidURL: string;
  text: string;
}

/** Language that the customer can choose. The app shows `label` and sends `language` to the backend. */
export type LanguageChoice = readonly [label: string, language: string];

export interface HelpCentre {
  language: string;
  categories: readonly FaqCategory[];
  topQueries: readonly TopQuery[];
  topVideos: readonly TopVideo[];
  predictions: readonly HelpPrediction[];
  languages: readonly LanguageChoice[];
}

/**
 * A question without one of its ids is left out, because both are needed to open its answer.
 */
function readTopQuery(query: Record<string, unknown>): TopQuery | undefined {
  const [text, q_id, cat_id] = [stringAt('text', query), idAt('q_id', query), idAt('cat_id', query)];
  return text && q_id && cat_id ? { text, q_id, cat_id } : undefined;
}

/**
 * Only the URL is required. A missing id or text becomes an empty string.
 */
function readTopVideo(video: Record<string, unknown>): TopVideo | undefined {
  const vidURL = stringAt('vidURL', video);
  return vidURL
    ? { vid_id: idAt('vid_id', video) ?? '', vidURL, text: stringAt('text', video) ?? '' }
    : undefined;
}

/**
 * Reads a pair such as ["हिन्दी", "Hindi"] by its positions. The pair is wrapped in another array
 * because `flatMap` removes one level. A bare pair would end up as two separate strings.
 */
function readLanguage(choice: unknown): LanguageChoice[] {
  const [label, language] = [stringAt('0', choice), stringAt('1', choice)];
  return label && language ? [[label, language]] : [];
}

async function fetchHelp(): Promise<HelpCentre> {
  // Read once, so the result names the language that was requested even if the state changes while
  // the request runs.
  const { language } = HelpCentreState;
  return new APIService(API_URLS.getFaq, {
    queryParams: language === ENGLISH ? undefined : { language },
    // Only a missing `categoryListV2` makes the whole answer invalid. The other lists become empty
    // if they are missing.
    validator: (answer) => ({
      language,
      categories: required(objectsAt('categoryListV2', answer), 'categoryListV2').flatMap(
        (category) => readCategory(category) ?? [],
      ),
      topQueries: read('topQueries', answer, readTopQuery),
      topVideos: read('topVideos', answer, readTopVideo),
      predictions: readPredictions(answer),
      languages: (arrayAt('languages', answer) ?? []).flatMap(readLanguage),
    }),
  }).sendRequest();
}

export const helpCentre = createQuery({ request: fetchHelp });

/** Loads the help texts in another language. If the request fails, the previous language stays selected. */
export async function fetchData(language: string): Promise<void> {
  const before = HelpCentreState.language;
  // Must come before the refetch, because `fetchHelp` reads the language from this state.
  HelpCentreState.language = language;
  try {
    await helpCentre.refetch();
  } catch (error) {
    // Restores the language, then passes the error on so that the caller can tell the customer.
    HelpCentreState.language = before;
    throw error;
  }
}
