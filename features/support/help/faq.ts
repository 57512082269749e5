import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

export interface FaqMediaItem {
  url: string;
  title: string;
}

/** Data that a help button passes to the support chat. */
export interface FaqChatAction {
  id: string;
  botType: string | null;
  redirectionType: string | null;
  botLaunchMessage: string | null;
}

/** Button below the answer to a help question. The button opens a page of the app, a web page or the support chat. */
export interface FaqLink extends FaqChatAction {
  text: string;
  value: string;
}

export interface FaqQuestion {
  id: string;
  title: string;
  answer: string;
  links: readonly FaqLink[];
  media: readonly FaqMediaItem[];
  chat_with_us: readonly FaqChatAction[];
}

export interface FaqCategory {
  id: string;
  name: string;
  sub_text: string;
  logo_url: string;
  section: readonly { question: readonly FaqQuestion[] }[];
}

type Item = Record<string, unknown>;

/** Parses the list at `path` with `toItem`. Items for which `toItem` returns undefined are left out. */
export const read = <Read>(path: string, record: unknown, toItem: (item: Item) => Read | undefined): Read[] =>
  (objectsAt(path, record) ?? []).flatMap((item) => toItem(item) ?? []);

const readChatAction = (action: Item): FaqChatAction => ({
  id: idAt('id', action) ?? '',
  botType: stringAt('botType', action) ?? null,
  redirectionType: stringAt('redirectionType', action) ?? null,
  botLaunchMessage: stringAt('botLaunchMessage', action) ?? null,
});

function readLink(link: Item): FaqLink | undefined {
  const text = stringAt('text', link);
  return text ? { ...readChatAction(link), text, value: stringAt('value', link) ?? '' } : undefined;
}

function readMedia(item: Item): FaqMediaItem | undefined {
  const url = stringAt('url', item);
  return url ? { url, title: stringAt('title', item) ?? '' } : undefined;
}

function readQuestion(question: Item): FaqQuestion | undefined {
  const [id, title] = [idAt('id', question), stringAt('title', question)];
  if (!id || !title) return undefined;
  return {
    id,
    title,
    answer: stringAt('answer', question) ?? '',
    links: read('links', question, readLink),
    media: read('media', question, readMedia),
    chat_with_us: read('chat_with_us', question, readChatAction),
  };
}

export function readCategory(category: Item): FaqCategory | undefined {
  const [id, name] = [idAt('id', category), stringAt('name', category)];
  if (!id || !name) return undefined;
  return {
    id,
    name,
    sub_text: stringAt('sub_text', category) ?? '',
    logo_url: stringAt('logo_url', category) ?? '',
    section: read('section', category, (section) => ({ question: read('question', section, readQuestion) })),
  };
}

export const questionsOf = ({ section }: FaqCategory) => section.flatMap(({ question }) => question);

/**
 * Finds a help question by its ids. The ids can be strings, because links contain text. If two questions have the same
 * id, the last one is returned.
 */
export function findQuestion(categories: readonly FaqCategory[], categoryId: unknown, questionId: unknown) {
  const category = categories.findLast(({ id }) => id === String(categoryId));
  const question = category && questionsOf(category).findLast(({ id }) => id === String(questionId));
  return { category, question };
}
