import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { plainApostrophes } from '../../../core/helpers/plainApostrophes';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type FaqCategory, questionsOf } from './faq';
import { ENGLISH } from './HelpCentreState';

export interface SearchHit {
  quesId: string;
  catId: string;
  title: string;
}

const HITS = 10;

/**
 * Timeout of the search in the backend, in milliseconds. After the timeout, the phone searches the questions itself.
 */
const TIMEOUT_MS = 5000;

/** Searches the help questions in the backend. Unlike the search on the phone, it also searches the answers. */
const fetchOpenSerachVM = ({ body }: { body: object }): Promise<SearchHit[]> =>
  new APIService(API_URLS.getOpenSearchHelp, {
    method: 'POST',
    body,
    timeout: TIMEOUT_MS,
    validator: (answer) =>
      (objectsAt('', answer) ?? []).flatMap((hit) => {
        const [quesId, catId, title] = [idAt('q_id', hit), idAt('cat_id', hit), stringAt('title', hit)];
        return quesId && catId && title ? [{ quesId, catId, title }] : [];
      }),
  }).sendRequest();

const getHelpSectiondata = (body: { text: string }) => fetchOpenSerachVM({ body }).catch(() => []);

export const entriesOf = (categories: readonly FaqCategory[]): SearchHit[] =>
  categories.flatMap((category) =>
    questionsOf(category).map(({ id, title }) => ({ quesId: id, catId: category.id, title })),
  );

function match(input: string, entries: readonly SearchHit[]): SearchHit[] {
  const words = plainApostrophes(input).toLowerCase().split(' ');
  return entries.filter(({ title }) => {
    const text = plainApostrophes(title).toLowerCase();
    return words.every((word) => text.includes(word));
  });
}

/**
 * Returns up to ten help questions that match `input`. Searches `entries` on the phone if the backend finds nothing, or
 * if the language isn't English.
 */
export async function search(
  input: string,
  entries: readonly SearchHit[],
  language: string,
): Promise<SearchHit[]> {
  if (input === '') return [];
  const found = language === ENGLISH && input.length >= 2 ? await getHelpSectiondata({ text: input }) : [];
  return (found.length > 0 ? found : match(input, entries)).slice(0, HITS);
}
