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

/** Nobody waits longer than this for the backend's search, since the phone can search too. */
const TIMEOUT_MS = 5000;

/** The backend's own search, which reads the answers too. */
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

/** All questions, ready to be searched. */
export const entriesOf = (categories: readonly FaqCategory[]): SearchHit[] =>
  categories.flatMap((category) =>
    questionsOf(category).map(({ id, title }) => ({ quesId: id, catId: category.id, title })),
  );

/** The questions that hold every word, in their order. */
function match(input: string, entries: readonly SearchHit[]): SearchHit[] {
  const words = plainApostrophes(input).toLowerCase().split(' ');
  return entries.filter(({ title }) => {
    const text = plainApostrophes(title).toLowerCase();
    return words.every((word) => text.includes(word));
  });
}

/** At most ten questions that fit. The backend knows only the English ones. */
export async function search(
  input: string,
  entries: readonly SearchHit[],
  language: string,
): Promise<SearchHit[]> {
  if (input === '') return [];
  const found = language === ENGLISH && input.length >= 2 ? await getHelpSectiondata({ text: input }) : [];
  return (found.length > 0 ? found : match(input, entries)).slice(0, HITS);
}
