import { on, reply } from '../handlers';
import { daysFromNow } from '../records/dates';

// Another credit limit: the offer, the customer's answer to it, and what became of earlier ones.

on('getLatestCreditOffer', 'GET', ({ person }) =>
  person.offeredLimit === null
    ? {}
    : { creditLimit: { approvedOffer: person.offeredLimit, expiryDate: daysFromNow(20) } },
);

on<{ accepted: boolean }>('updateCreditLimit', 'POST', ({ person, body }) => {
  if (!body.accepted || person.offeredLimit === null) return reply(409);
  const { creditLimit: previousLimit, offeredLimit: newLimit } = person;
  person.limitUpdates.unshift({ date: daysFromNow(0), previousLimit, newLimit });
  Object.assign(person, { creditLimit: newLimit, offeredLimit: null });
  return reply(202);
});

on('getCreditLimitUpdateHistory', 'GET', ({ person }) => ({ limitUpdates: person.limitUpdates }));

const SURVEY = 'survey-cli';

on('getPollsAndSurveys', 'GET', ({ person, query }) =>
  query.get('screenName') === 'CLI'
    ? [
        {
          pollsSurveysUUId: SURVEY,
          type: 'survey',
          metaData: { title: 'Not interested' },
          customerStatus: { recorded: person.answeredSurveys.includes(SURVEY) },
        },
      ]
    : [],
);

const reasons = [
  'My current limit is enough',
  'I worry that I may spend more',
  'I use another card for large purchases',
  'Something else',
];
on('getPollsSurveysOptions', 'GET', () => ({
  choices: [
    {
      choiceUUId: 'why',
      title: 'Why don’t you want a higher limit?',
      selections: reasons.map((displayText, index) => ({
        choiceSelectionUUId: `why-${index + 1}`,
        displayText,
      })),
    },
    {
      choiceUUId: 'words',
      title: 'Tell us more',
      selections: [{ choiceSelectionUUId: 'words-1', displayText: 'In your own words' }],
    },
  ],
}));
on<{ surveyUUID: string }>('surveySelected', 'POST', ({ person, body }) => {
  person.answeredSurveys.push(body.surveyUUID);
  return {};
});
