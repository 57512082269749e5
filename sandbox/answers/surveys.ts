/*
 * Serves polls and surveys for the app's pages and records which ones a customer has answered. The
 * list request picks the items by page and customer, further requests return the questions of one
 * item, and the two POST handlers add its id to `person.answeredSurveys`. The list request reads
 * these ids to hide or mark answered items. Polls and surveys share the type `Item`, and the array
 * that holds an item decides its kind.
 */
import { on, reply } from '../handlers';
import type { Person } from '../records/person';

interface Selection {
  choiceSelectionUUId: string;
  displayText: string;
}

interface Question {
  choiceUUId: string;
  type: 'TEXT' | 'SINGLE_SELECT_RADIO' | 'MULTIPLE_SELECT';
  title: string;
  subtitle?: string;
  skipAllowed?: boolean;
  selections: Selection[];
}

/**
 * Ids are counted from 1 within a question: the second text of `next` gets the id `next-2`.
 * Changing the order of the texts therefore changes which id belongs to which text.
 */
const selectionsOf = (key: string, texts: readonly string[]): Selection[] =>
  texts.map((displayText, index) => ({ choiceSelectionUUId: `${key}-${index + 1}`, displayText }));

/**
 * `more` is spread last, so it can add optional fields or replace the others. Questions of the
 * type `TEXT` also need one entry in `texts`, even an empty one, to get a selection with an id,
 * such as `more-1`.
 */
const question = (
  choiceUUId: string,
  type: Question['type'],
  title: string,
  texts: readonly string[],
  more: Partial<Question> = {},
): Question => ({ choiceUUId, type, title, selections: selectionsOf(choiceUUId, texts), ...more });

interface Item {
  id: string;
  /** Name of the app's page that shows the survey. */
  screenName: string;
  title: string;
  questions: Question[];
  /** Returns true if the customer gets the survey. If this function is undefined, all customers get the survey. */
  isFor?: (person: Person) => boolean;
}

const isAsha = ({ name }: Person) => name === 'asha';

/**
 * A poll needs at least one question, because `pollRecord` reads the first one. Further questions
 * of a poll wouldn't be sent.
 */
const polls: Item[] = [
  {
    id: 'ps-1',
    screenName: 'OFFERS',
    title: 'What should your points buy next?',
    questions: [
      question('next', 'SINGLE_SELECT_RADIO', 'What should your points buy next?', [
        'Airport lounges',
        'Cinema tickets',
        'A part of my bill',
      ]),
    ],
    isFor: isAsha,
  },
];

const surveys: Item[] = [
  {
    id: 'sv-1',
    screenName: 'OFFERS',
    title: 'How do you like the new offers?',
    questions: [
      question('like', 'SINGLE_SELECT_RADIO', 'How do you like the new offers?', [
        'A lot',
        'They are fine',
        'Not much',
      ]),
      question('kinds', 'MULTIPLE_SELECT', 'Which ones do you use?', ['Food', 'Travel', 'Electronics'], {
        subtitle: 'Choose as many as you like',
        skipAllowed: true,
      }),
      question('more', 'TEXT', 'What is missing?', [''], { skipAllowed: true }),
    ],
    isFor: isAsha,
  },
  {
    id: 'survey-cli',
    screenName: 'CLI',
    title: 'Not interested',
    questions: [
      question('why', 'SINGLE_SELECT_RADIO', 'Why don’t you want a higher limit?', [
        'My current limit is enough',
        'I worry that I may spend more',
        'I use another card for large purchases',
        'Something else',
      ]),
      question('words', 'TEXT', 'Tell us more', ['In your own words']),
    ],
  },
  {
    id: 'sv-prize',
    screenName: 'ADHOC_CAMPAIGN_1',
    title: 'Your prize',
    questions: [
      question('prize', 'SINGLE_SELECT_RADIO', 'Which prize would you like?', [
        'A weekend by the sea',
        'Headphones',
        '5,000 points',
      ]),
      question('where', 'TEXT', 'Where should we send it?', ['Your address']),
    ],
  },
  {
    id: 'nps-1',
    screenName: 'NPS',
    title: 'Rate Quorvel',
    questions: [
      question(
        'score',
        'SINGLE_SELECT_RADIO',
        'How likely are you to recommend Quorvel to a friend?',
        Array.from({ length: 10 }, (_, index) => String(index + 1)),
      ),
      question('comment', 'TEXT', 'What is the reason for your score?', ['']),
      question('call', 'SINGLE_SELECT_RADIO', 'May we call you about it?', ['Yes, gladly', 'No, thanks']),
    ],
  },
];

/**
 * Returns the unanswered polls and surveys for a page. The page "CLI" (credit limit increase) also gets answered
 * surveys, because it shows which surveys are answered.
 */
on('getPollsAndSurveys', 'GET', ({ person, tail, query }) => {
  // The path `poll/ps-1` gives the kind `poll` and the id `ps-1`. With any other kind, including
  // an empty path, the handler goes on to the list for a page.
  const [kind, id] = tail.split('/');
  if (kind === 'poll') {
    const poll = polls.find((each) => each.id === id);
    return poll ? pollRecord(poll) : reply(404);
  }
  if (kind === 'survey') {
    const survey = surveys.find((each) => each.id === id);
    return survey ? { choices: survey.questions } : reply(404);
  }
  const screenName = query.get('screenName');
  const isRecorded = ({ id: item }: Item) => person.answeredSurveys.includes(item);
  // Polls come before surveys. An item must belong to the page and be meant for the customer.
  // After asha has answered `ps-1`, her list for `OFFERS` has only `sv-1`, but `survey-cli` stays
  // in the list for `CLI` with `recorded` set to true.
  return [...polls, ...surveys]
    .filter((item) => item.screenName === screenName && (item.isFor?.(person) ?? true))
    .filter((item) => screenName === 'CLI' || !isRecorded(item))
    .map((item) => ({
      pollsSurveysUUId: item.id,
      type: polls.includes(item) ? 'poll' : 'survey',
      metaData: { title: item.title },
      customerStatus: { recorded: isRecorded(item) },
    }));
});

/**
 * The question's id is sent as `questionUUId` here, while surveys send their questions unchanged
 * with `choiceUUId`.
 */
const pollRecord = ({ id, questions: [{ choiceUUId, title, selections }] }: Item) => ({
  pollsSurveysUUId: id,
  question: { questionUUId: choiceUUId, title, selections },
});

// Here the whole path is the id, without the kind in front. The reply is the same as for
// `survey/<id>` above.
on('getPollsSurveysOptions', 'GET', ({ tail }) => {
  const survey = surveys.find(({ id }) => id === tail);
  return survey ? { choices: survey.questions } : reply(404);
});

/**
 * Percentages for the poll's options, by position. They add up to 100 and are fixed, so the
 * customer's choice doesn't change them. A poll with more options needs more entries here.
 */
const shares = [62, 14, 24];
on<{ pollUUID: string }>('pollSelected', 'POST', ({ person, body }) => {
  const poll = polls.find(({ id }) => id === body.pollUUID);
  if (!poll) return reply(404);
  // Answering the same poll again adds the id once more, which changes nothing in the list,
  // because only its presence is checked.
  person.answeredSurveys.push(poll.id);
  const record = pollRecord(poll);
  // Pairs of option id and share, which `Object.fromEntries` turns into an object. For `ps-1`,
  // `next-1` gets 62, `next-2` gets 14 and `next-3` gets 24.
  const options = record.question.selections.map(({ choiceSelectionUUId }, index) => [
    choiceSelectionUUId,
    { displayPercentage: shares[index] },
  ]);
  return { ...record, pollStatus: { options: Object.fromEntries(options) } };
});

on<{ surveyUUID: string }>('surveySelected', 'POST', ({ person, body }) => {
  // Only the survey's id is kept. The answers aren't read.
  person.answeredSurveys.push(body.surveyUUID);
  return {};
});
